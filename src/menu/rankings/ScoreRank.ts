import Config from '../../core/app/Config';
import { StorageData } from '../../core/save/StorageData';
import type { PlayerData } from '../../core/save/saveFields';
import { TimeSystem } from '../../core/services/TimeSystem';
import { GameServer } from '../../platform/GameServer';
import { HttpSystem } from '../../platform/HttpSystem';
import { Platform } from '../../platform/Platform';
import { PokerSnackSystem } from '../challenges/PokerSnackSystem';

export interface ScoreEntry {
  uid: string;
  nname: string;
  score: number;
  aUrl: string;
  /** The place, set for the player's own entry. */
  sort?: number;
}

interface RankRow {
  mapid: string;
  score: () => number;
  /** What the console calls it. */
  scoreName?: string;
  /** The field that keeps the score sent last. */
  sent: 'recMergeTenScore' | 'recMajiangScore' | 'recSnackScore';
  least: number;
  /** From this length on the list takes no score below its last. */
  full: number;
}

const own = (field: 'mergeTenScore' | 'majiangScore') => () =>
  (StorageData.playerData as PlayerData | undefined)?.[field] ?? 0;

/** A list of players by score on the game server. No server answers it yet, so it stays empty. */
export class ScoreRank {
  levelRankList: ScoreEntry[] = [];
  readonly requestSpaceTime = 70000;
  updateScoreRankTime = 0;
  isGetLevelRank = false;

  constructor(private readonly row: RankRow) {}

  getLevelRankList(done?: () => void): void {
    done?.();
  }
  getMyRank(): ScoreEntry | undefined {
    const place = this.levelRankList.findIndex(({ uid }) => uid === StorageData.playerData.userId);
    const mine = this.levelRankList[place];
    if (mine) mine.sort = place + 1;
    return mine;
  }

  /** Sends the score when it may enter the list. The console tells how far it came. */
  checkUploadScore(): void {
    const { score: read, scoreName, sent, least, full, mapid } = this.row;
    const player = StorageData.playerData;
    let step = 0;
    const passed = () => console.log(`checkUploadScore ${++step * 11}`);
    passed();
    const score = read();
    if (scoreName) console.log(scoreName, score);
    const gates = [
      () => score >= (player?.[sent] ?? 0),
      () => Platform.isMiniPlatform(),
      () => Boolean(player?.userId),
      () => score >= least,
      () => TimeSystem.getServerTime() - this.updateScoreRankTime >= this.requestSpaceTime,
      () => this.isGetLevelRank,
    ];
    for (const gate of gates) {
      if (!gate()) return;
      passed();
    }
    if (this.levelRankList.length >= full && score < this.levelRankList.at(-1)!.score) return;
    passed();
    player[sent] = score;
    StorageData.savePlayerData();
    this.updateScoreRankTime = TimeSystem.getServerTime();
    const params = { gameid: Config.gameId, userID: player.userId, mapid, score, valid: true };
    HttpSystem.Get(`${GameServer.httpRoot}/admin/gameapi/uploaduserscore`, params, (answer) =>
      console.log('uploadScore responseJson=', answer),
    );
  }
}

/** Each title with its highest score. */
const titles: readonly (readonly [name: string, highest: number])[] = [
  ['萌新', 30],
  ['雀士', 50],
  ['雀师', 60],
  ['雀杰', 70],
  ['雀豪', 80],
  ['雀王', 85],
  ['雀皇', 90],
  ['雀宗', 95],
  ['雀尊', 100],
  ['雀圣', 120],
  ['传说', 999],
];

class DailyRank extends ScoreRank {
  /** The title that a score earns, and its number from 1. */
  getName(score: number): { name: string; index: number } {
    const at = titles.findIndex(([, highest]) => score <= highest);
    const index = at < 0 ? titles.length : at + 1;
    const [name] = titles[index - 1];
    console.log('name:', name);
    return { name, index };
  }
}

export const RankDailySystem = new DailyRank({
  mapid: '8',
  score: own('mergeTenScore'),
  scoreName: 'curMergeTenScore：',
  sent: 'recMergeTenScore',
  least: 5,
  full: 1,
});
export const RankMJSystem = new ScoreRank({
  mapid: '6',
  score: own('majiangScore'),
  sent: 'recMajiangScore',
  least: 500,
  full: 50,
});
export const RankSnackSystem = new ScoreRank({
  mapid: '7',
  score: () => PokerSnackSystem.mySnackNum(),
  scoreName: 'curCardNum：',
  sent: 'recSnackScore',
  least: 1,
  full: 50,
});
