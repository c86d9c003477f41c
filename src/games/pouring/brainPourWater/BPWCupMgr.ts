import { CupMgr } from '../../../kits/pouring/CupMgr';
import type { CupNodeLogic } from '../../../kits/pouring/CupNodeLogic';

/** The cups of a level whose own rules judge each pour. */
export class BPWCupMgr extends CupMgr {
  /** Where the last pour went. */
  desCup?: CupNodeLogic;

  override startPour(from: CupNodeLogic, to: CupNodeLogic, count: number): void {
    this.desCup = to;
    super.startPour(from, to, count);
  }
  override checkIsAllFinished(): void {
    console.log('倒水结束');
  }
  /** A target holds a wrong colour. */
  checkPourResult(): boolean {
    return this.desCupArr.some((cup) => cup.checkIsGetWaterFinish().isWrong);
  }
}
