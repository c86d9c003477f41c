import { App } from '../../../core/app/App';
import type { Point, TouchEvent } from '../../../engine';
import { tremor } from '../../../engine/units';
import { isMereTap } from '../../../kits/input/isTap';
import { TouchBase } from '../../../kits/input/TouchBase';
import { sayWish } from '../../../kits/screen/nudge';
import { CPBlockMgr } from './CPBlockMgr';
import { CPEventDef } from './CPDef';

/** Announces the touches of one finger on the board. */
export class CPTouch extends TouchBase {
  private drawn: Point[] = [];

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.drawn = [event.location];
    App.inst.dispatchEventWith(CPEventDef.TouchStart, event.location);
  }
  override onTouchMove({ location, delta }: TouchEvent): void {
    this.drawn.push(location);
    const startPos = { x: location.x - delta.x, y: location.y - delta.y };
    App.inst.dispatchEventWith(CPEventDef.TouchMove, { startPos, endPos: location });
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    const hub = this.node.first(CPBlockMgr)!.selectedBlock;
    App.inst.dispatchEventWith(CPEventDef.TouchEnd);
    if (hub && isMereTap(event, this.drawn, tremor)) sayWish(hub.node, '拖一拖');
  }
}
