import { App } from '../../../core/app/App';
import type { Point, TouchEvent } from '../../../engine';
import { ShieldLine } from '../common/shield/ShieldLine';
import SGEventDef, { type DrawRequest } from './SGEventDef';

/** A line that waits at obstacles until the way to the finger is clear. */
export class SGDrawLine extends ShieldLine {
  canCrossObstacle = false;
  /** The last place of the finger that was accepted, in the world. */
  startTouchPos: Point = { x: 0, y: 0 };

  override onTouchStart(event: TouchEvent): void {
    this.startTouchPos = { ...event.location };
    this.ask({ touchState: 'start', touchStartPos: this.startTouchPos, suc: () => super.onTouchStart(event) });
  }
  override onTouchMove(event: TouchEvent): void {
    const suc = () => {
      super.onTouchMove(event);
      this.startTouchPos = { ...event.location };
    };
    this.ask({ touchState: 'move', line: [this.startTouchPos, event.location], suc });
  }

  protected finish(): void {
    this.closeTouch();
    this.createPy();
    App.inst.dispatchEventWith(SGEventDef.DrawLineFinish);
  }

  private ask(request: DrawRequest): void {
    if (this.canCrossObstacle) request.suc();
    else App.inst.dispatchEventWith(SGEventDef.CheckCanDraw, request);
  }
}
