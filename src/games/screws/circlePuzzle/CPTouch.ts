import { App } from '../../../core/app/App';
import type { TouchEvent } from '../../../engine';
import { distance } from '../../../engine/geometry';
import { tremor } from '../../../engine/units';
import { isMereTap } from '../../../kits/input/isTap';
import { TouchBase } from '../../../kits/input/TouchBase';
import { sayWish } from '../../../kits/screen/nudge';
import { CPBlockMgr } from './CPBlockMgr';
import { CPEventDef } from './CPDef';

/** This near to a circle's middle a fingertip that only slides would swing it right round. */
const middle = 40;

/** Announces the touches of one finger on the board. */
export class CPTouch extends TouchBase {
  /** The finger has proved to draw a stroke. */
  private isTurning = false;

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.isTurning = false;
    App.inst.dispatchEventWith(CPEventDef.TouchStart, event.location);
  }
  override onTouchMove(event: TouchEvent): void {
    const { location, startLocation, delta } = event;
    // Nothing of a stroke is lost: its first turn makes up for what was held back.
    const startPos = this.isTurning ? { x: location.x - delta.x, y: location.y - delta.y } : startLocation;
    this.isTurning ||= !this.isTap(event);
    if (this.isTurning) App.inst.dispatchEventWith(CPEventDef.TouchMove, { startPos, endPos: location });
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    const { hub } = this;
    const isTap = !this.isTurning && this.isTap(event);
    App.inst.dispatchEventWith(CPEventDef.TouchEnd);
    if (hub && isTap) sayWish(hub.node, '拖一拖');
  }

  private get hub() {
    return this.node.first(CPBlockMgr)!.selectedBlock;
  }
  private isTap(event: TouchEvent): boolean {
    const isAtMiddle = this.hub && distance(this.hub.worldPos, event.startLocation) < middle;
    return isMereTap(event, isAtMiddle ? undefined : tremor);
  }
}
