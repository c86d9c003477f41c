/*
 * Draws random snacks for the player and counts them. The record is ctInfoMap in the player's
 * saved data; the one shared instance keeps only a lookup by id and the last total.
 */
import { SnackCfg } from '../../core/save/SnackCfg';
import { StorageData } from '../../core/save/StorageData';
import { RankSnackSystem } from '../rankings/ScoreRank';

/** The juices that the player has collected. */
class PokerSnacks {
  readonly snackMap = new Map(SnackCfg.map((snack) => [snack.id, snack]));
  allNum = 0;

  initData(): void {
    RankSnackSystem.getLevelRankList();
  }
  getSnack(id: number): (typeof SnackCfg)[number] | undefined {
    return this.snackMap.get(id);
  }
  gainRandomSnack(): void {
    const drawn = Math.floor(Math.random() * SnackCfg.length);
    const snack = SnackCfg[drawn];
    console.log(drawn, '随机一个零食：', snack.name);
    const owned = StorageData.playerData?.ctInfoMap;
    if (owned) {
      // One entry for each id: a repeated snack raises its num, so the length of the list is the
      // number of kinds owned.
      const entry = owned.find(({ id }) => id === snack.id);
      if (entry) entry.num++;
      else owned.push({ id: snack.id, num: 1 });
      StorageData.savePlayerData();
    }
    RankSnackSystem.checkUploadScore();
  }
  mySnackNum(): number {
    // Summed afresh at each call, so allNum is only as recent as the last call.
    this.allNum = (StorageData.playerData?.ctInfoMap ?? []).reduce((sum, { num }) => sum + num, 0);
    return this.allNum;
  }
}

export const PokerSnackSystem = new PokerSnacks();
