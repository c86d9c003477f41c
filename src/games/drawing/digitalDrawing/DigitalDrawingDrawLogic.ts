import { App } from '../../../core/app/App';
import type { Point, TouchEvent } from '../../../engine';
import { rectHolds } from '../../../engine/geometry';
import { DrawLogicBase } from '../../../kits/drawing/DrawLogicBase';
import { StrokeRecorder } from '../../../kits/drawing/StrokeRecorder';
import { DigitalDrawingEventDef } from './DigitalDrawingDef';

/** The crowd's route, begun in the start area. */
export class DigitalDrawingDrawLogic extends DrawLogicBase {
  minDrawDis = 1;
  /** Seconds, at sixty points each. */
  maxDrawTime = 30;
  private readonly drawWays = new StrokeRecorder();

  canDraw(world: Point): boolean {
    return !this.drawWays.isOpen && rectHolds(this.node.child('StartTouchNode')!.worldBox(), world);
  }

  override onTouchStart(event: TouchEvent): void {
    if (!this.canDraw(event.location)) return;
    super.onTouchStart(event);
    this.drawWays.begin(this.tempPos);
    // The place of the touch itself is no part of the route.
    this.drawWays.points = [];
  }
  override onTouchMove(event: TouchEvent): void {
    if (!rectHolds(this.touchNode.worldBox(), event.location)) {
      this.stopDraw();
      return;
    }
    super.onTouchMove(event);
    if (this.drawWays.points.length >= 60 * this.maxDrawTime) this.stopDraw();
    else if (Math.hypot(event.delta.x, event.delta.y) > this.minDrawDis) this.addDrawMsg();
  }
  /** After a mere tap the stroke stays open, and the next finger goes on with it. */
  override onTouchEnd({ location }: TouchEvent): void {
    if (!this.drawWays.isOpen || !this.drawWays.points.length) return;
    this.tempPos = this.node.toLocal(location);
    this.stopDraw(() => this.addDrawMsg());
  }

  override onInterrupt(): void {
    super.stopDraw();
    if (this.drawWays.end()) this.lineGraphicsCom.clear();
  }

  override stopDraw(callback?: () => void): void {
    super.stopDraw(callback);
    App.inst.dispatchEventWith(DigitalDrawingEventDef.SetTouchWayPoint, { ways: this.drawWays.end() ?? [] });
  }
  addDrawMsg(): void {
    this.drawWays.add(this.tempPos, true);
  }
}
