/*
 * Turns a touch into a Swipe along one axis and dispatches it when the finger lifts. The start is
 * kept from one handler to the other, since MBBlockMgr picks the block by where the swipe began.
 */
import { App } from '../../../core/app/App';
import type { Point, TouchEvent } from '../../../engine';
import { isTap } from '../../../kits/input/isTap';
import { TouchBase } from '../../../kits/input/TouchBase';
import { MBEventDef, type Swipe } from './MBEventDef';

/** Reads a swipe of the first finger. However short, it has a direction, unless it is exactly diagonal. */
export class MBTouch extends TouchBase {
  private touchStartPos: Point = { x: 0, y: 0 };

  override onTouchStart(touch: TouchEvent): void {
    super.onTouchStart(touch);
    this.touchStartPos = { ...touch.location };
  }
  override onTouchEnd(touch: TouchEvent): void {
    super.onTouchEnd(touch);
    const startPos = this.touchStartPos;
    const [x, y] = [touch.location.x - startPos.x, touch.location.y - startPos.y];
    // The longer part wins: (30, -12) gives {1, 0}. Equal parts, as in (5, 5) or (0, 0), give
    // zero.
    const dir = { x: Math.abs(x) > Math.abs(y) ? Math.sign(x) : 0, y: Math.abs(y) > Math.abs(x) ? Math.sign(y) : 0 };
    App.inst.dispatchEventWith(MBEventDef.TouchEnd, { startPos, dir, isTap: isTap(touch) } satisfies Swipe);
  }
}
