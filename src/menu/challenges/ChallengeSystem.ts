import { EventDef } from '../../core/app/EventDef';
import { GameMoudle, GamingData } from '../../core/app/GamingData';
import { QuonEventDispatcher } from '../../core/app/QuonEvent';
import { MergeTenCfg } from '../../core/save/MergeTenCfg';
import { StorageData } from '../../core/save/StorageData';
import { CommonTipSystem } from '../../core/services/CommonTipSystem';
import { TimeSystem } from '../../core/services/TimeSystem';
import { RankDailySystem } from '../rankings/ScoreRank';

const mostPlayTimes = 3;

/** The make-ten challenge: play times, the hours of free play, and what a score is worth. */
class Challenge {
  /** The first game of a run explains the rules. */
  firstEnter = false;

  get unlockMtVideoCount(): number {
    return StorageData.playerData.mergeTenVideoCounter;
  }
  set unlockMtVideoCount(count: number) {
    StorageData.playerData.mergeTenVideoCounter = count;
    StorageData.savePlayerData();
  }
  /** The end of the free play, in server seconds. */
  get buffTime(): number {
    return StorageData.playerData.mergeTenBuffTime;
  }
  set buffTime(seconds: number) {
    StorageData.playerData.mergeTenBuffTime = seconds;
    this.unlockMtVideoCount = 0;
  }
  /** When play times were last given for passing days; saved with the next change. */
  get enterTime(): number {
    return StorageData.playerData.mergeTenLastPlayTime;
  }
  set enterTime(seconds: number) {
    StorageData.playerData.mergeTenLastPlayTime = seconds;
  }

  gainMtPlayTime(times = 1): void {
    if (times < 1) return;
    const player = StorageData.playerData;
    if (player.mergeTenPlayTime < MergeTenCfg.config.playLimit) {
      player.mergeTenPlayTime = Math.min(mostPlayTimes, player.mergeTenPlayTime + times);
      StorageData.savePlayerData();
    } else console.log('已满');
    QuonEventDispatcher.dispatchEventWith(EventDef.UpdateMtTime, times);
  }
  /** Play times come back with the days. */
  gainForDays(): void {
    const { enterTime } = this;
    // A clock that ran ahead has left a day to come, which counts as one.
    const days = Math.max(TimeSystem.dayOffsetBut3(enterTime), TimeSystem.isNextDay(enterTime) ? 1 : 0);
    if (days > 0) {
      console.log('需要增加体力:', days);
      this.enterTime = Math.round(Date.now() / 1000);
      this.gainMtPlayTime(days);
    } else {
      console.log('无需增加体力');
      QuonEventDispatcher.dispatchEventWith(EventDef.UpdateMtTime);
    }
  }
  useMtPlayTime(): void {
    if (this.isMtBuff()) return;
    StorageData.playerData.mergeTenPlayTime--;
    QuonEventDispatcher.dispatchEventWith(EventDef.UpdateMtTime);
    StorageData.savePlayerData();
  }
  /** Whether a game may begin now. */
  canPlay(): boolean {
    return this.isMtBuff() || StorageData.playerData.mergeTenPlayTime > 0;
  }
  isMtBuff(): boolean {
    return this.buffTime > 0 && TimeSystem.getServerTime() < this.buffTime;
  }
  gainBuff(): void {
    this.buffTime = TimeSystem.getServerTime() + MergeTenCfg.config.buffCool;
    CommonTipSystem.showCommonTip('6小时畅玩每日挑战');
    QuonEventDispatcher.dispatchEventWith(EventDef.UpdateMtTime);
  }
  /** The daily ladder draws the make-ten game too. There every result is a win, and leads on. */
  get isLadder(): boolean {
    return GamingData.curGameMoudle === GameMoudle.Challenge;
  }
  /** A game is over, and its result on the way: who closes the program before it shows has climbed all the same. */
  endGame(): void {
    if (this.isLadder) StorageData.climb();
  }
  gainScores(score: number): void {
    if (!(score > 0)) return;
    StorageData.playerData.mergeTenScore = score;
    RankDailySystem.checkUploadScore();
  }
  /** The percentage of players that a score beats. */
  getDefeatName(score: number): number {
    if (score <= 0) return 0;
    const { defeatCaltList, defeatShowList } = MergeTenCfg.config;
    const at = defeatCaltList.findIndex((threshold) => threshold >= score);
    return defeatShowList[at < 0 ? defeatCaltList.length : at];
  }
}

export const ChallengeSystem = new Challenge();
