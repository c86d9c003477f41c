/*
 * Reports a hunter's drop together with its index in the rules' list of hunters. The same event
 * locks all hunters until the next DragCoolDown.
 */
import { App } from '../../../core/app/App';
import type { Point } from '../../../engine';
import { HunterManEventDef } from './HunterManEventDef';
import { PieceMover } from './PieceMover';

/** Lets the player drag a hunter. */
export class HunterMover extends PieceMover {
  index = 0;
  protected readonly dropEvent = HunterManEventDef.HunterMoveEnd;

  setIndex(index: number): void {
    this.index = index;
  }
  protected report(pos: Point): void {
    App.inst.dispatchEventWith(HunterManEventDef.HunterMoveEnd, { index: this.index, pos });
  }
}
