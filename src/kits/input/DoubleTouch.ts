import type { TouchEvent } from '../../engine';
import { TouchBase } from './TouchBase';

export enum DoubleTouchType {
  缩放 = 0,
}

/** Which way a pinch may change the size. */
export enum PinchScaleType {
  放大 = 0,
  缩小 = 1,
  任意 = 2,
}

/** Two fingers scale the node. */
export class DoubleTouch extends TouchBase {
  touchType = DoubleTouchType.缩放;
  scaleType = PinchScaleType.任意;
  /** −1: no pinch is under way. */
  originalTouchDistance = -1;
  originScale?: number;
  touchNum = -1;
  protected override hearsAllFingers = true;

  override onTouchMove({ touches }: TouchEvent): void {
    if (touches.length !== 2) return;
    this.touchNum = 2;
    const [{ location: a }, { location: b }] = touches;
    const distance = Math.hypot(a.x - b.x, a.y - b.y);
    if (this.originalTouchDistance === -1) {
      // Two fingers on one spot give no measure yet.
      if (distance > 0) this.originalTouchDistance = distance;
      this.originScale = this.node.scale;
      return;
    }
    const ratio = distance / this.originalTouchDistance;
    if (this.scaleType === PinchScaleType.放大 && ratio < 1) return;
    if (this.scaleType === PinchScaleType.缩小 && ratio > 1) return;
    this.node.scale = this.originScale! * ratio;
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    if (this.touchNum === -1) return;
    this.touchNum--;
    if (this.touchNum === 0) this.originalTouchDistance = -1;
  }
}
