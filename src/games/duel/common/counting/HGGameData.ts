/*
 * Keeps the turn, the total and the running count of one duel in a single object, made on first
 * use and dropped by destroy. The numbers start at zero and mean something only after init. A
 * taking duel (拿) counts down from the total and the others count up from zero, a difference that
 * left hides from its callers.
 */
import { announce } from '../turns/announce';
import type { Side } from '../turns/TurnSeats';
import { HGEventDef1, HGGameType1, HGPlayerType } from './HGDef1';
import { HGGameConfig } from './HGGameConfig';

const countsDown = () => HGGameConfig.inst.gameType === HGGameType1.拿;

/** How the running duel stands. */
export class HGGameData {
  private static current?: HGGameData;
  static get inst(): HGGameData {
    HGGameData.current ??= new HGGameData();
    return HGGameData.current;
  }

  readonly optionNumArr: number[] = [];
  curOptionPlayer = HGPlayerType.自己;
  totalNum = 0;
  curNum = 0;

  /** The units still to go. */
  get left(): number {
    // With 10 units in all and 3 played, curNum is 7 counting down or 3 counting up, and left is 7
    // both ways.
    return countsDown() ? this.curNum : this.totalNum - this.curNum;
  }
  get side(): Side {
    return this.curOptionPlayer === HGPlayerType.AI ? 'ai' : 'player';
  }

  init(optionValues: readonly number[]): void {
    this.curOptionPlayer = HGGameConfig.inst.firstOptionPlayer;
    this.totalNum = HGGameConfig.inst.totalNum;
    this.curNum = countsDown() ? this.totalNum : 0;
    this.optionNumArr.push(...optionValues);
  }
  updateCurOptionPlayer(): void {
    this.curOptionPlayer = this.side === 'ai' ? HGPlayerType.自己 : HGPlayerType.AI;
  }
  updateCurNum(units: number): void {
    this.curNum += countsDown() ? -units : units;
    announce(HGEventDef1.ChangeAmountTipContent);
  }
  destroy(): void {
    HGGameData.current = undefined;
  }
}
