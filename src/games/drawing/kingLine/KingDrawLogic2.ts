/*
 * Asks the level's logic about the positions of the finger and extends the path only when the
 * logic calls `sucFn`. A lift submits the path by `KingSubmitResult`; a tap or an interruption
 * wipes it and resets the points that can be drawn.
 */
import { App } from '../../../core/app/App';
import type { Point, TouchEvent } from '../../../engine';
import { DrawLogicBase } from '../../../kits/drawing/DrawLogicBase';
import { StrokeRecorder, stepsBetween } from '../../../kits/drawing/StrokeRecorder';
import { isDrag } from '../../../kits/input/isTap';
import { KingGameObject2 } from './KingGameObject2';
import { type GridTouch, KLEventDef } from './KLEventDef';

/** The path over the grid. It grows by the points that the logic accepts; its node is a child of the logic's. */
export class KingDrawLogic2 extends DrawLogicBase {
  /**
   * Its points are in the parent's space, whereas `tempPos` is in this node's own.
   */
  private readonly path = new StrokeRecorder();
  /**
   * The last position asked about, in the world. Steps start here, not at the last accepted point,
   * which may lie far behind.
   */
  private fingerPos: Point = { x: 0, y: 0 };

  override onTouchStart({ location }: TouchEvent): void {
    this.follow();
    this.ask(location);
  }
  override onTouchMove({ location }: TouchEvent): void {
    // `canTouch` is read for each step, so closing it midway stops the rest.
    for (const step of stepsBetween(this.fingerPos, location)) if (this.canTouch) this.ask(step);
  }
  override onTouchEnd(event: TouchEvent): void {
    // The fingertip of a tap may roll over to the next point.
    if (!isDrag(event) && this.path.points.length <= 2) {
      this.onInterrupt();
      return;
    }
    this.stopDraw();
    if (!this.path.end()) return;
    this.closeTouch();
    App.inst.dispatchEventWith(KLEventDef.KingSubmitResult);
  }

  override onInterrupt(): void {
    this.stopDraw();
    this.path.end();
    this.lineGraphicsCom.clear();
    for (const point of this.node.parent!.all(KingGameObject2)) if (point.pointCanDraw) point.onReset();
  }

  private ask(point: Point): void {
    this.fingerPos = point;
    // Until a first point is accepted the path is closed, and `extend` then begins it instead of
    // drawing.
    const { isOpen: isLine, last: startPoint } = this.path;
    const data: GridTouch = { point, isLine, startPoint, sucFn: (world) => this.extend(world) };
    App.inst.dispatchEventWith(KLEventDef.CheckKingling2PointInRect, data);
  }

  private extend(world: Point): void {
    const point = this.node.parent!.toLocal(world);
    this.tempPos = this.node.toLocal(world);
    if (this.path.isOpen) {
      this.path.add(point);
      this.draw();
    } else {
      this.path.begin(point);
      this.lineGraphicsCom.moveTo(this.tempPos.x, this.tempPos.y);
    }
  }
}
