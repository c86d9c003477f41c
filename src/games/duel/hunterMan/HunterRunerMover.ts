/*
 * Reports where a runner was dropped and leaves the verdict to the rules. Its own report is also
 * its dropEvent, so the drop locks it until DragCoolDown.
 */
import { App } from '../../../core/app/App';
import type { Point, TouchEvent } from '../../../engine';
import { HunterManEventDef } from './HunterManEventDef';
import { PieceMover } from './PieceMover';

/** On a runner whom the player can pick up. Drops of hunters don't lock it. */
export class HunterRunerMover extends PieceMover {
  protected readonly dropEvent = HunterManEventDef.RunerMoveEnd;

  override onDisable(): void {
    // Takes off the finger listeners that PieceMover set in onLoad, so a disabled runner no longer
    // reacts to touches.
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.off(type, undefined, this);
  }

  protected override onTouchStart(event: TouchEvent): void {
    console.log('--<<<>>touchStart!');
    super.onTouchStart(event);
  }
  protected override onTouchEnd(event: TouchEvent): void {
    console.log('--<<<>>touchEnd!');
    super.onTouchEnd(event);
  }
  protected report(pos: Point): void {
    App.inst.dispatchEventWith(HunterManEventDef.RunerMoveEnd, { pos });
  }
}
