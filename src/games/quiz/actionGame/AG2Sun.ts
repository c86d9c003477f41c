/*
 * Lets the sun be dragged within a polygon and takes over once it leaves. The last finger movement
 * gives the direction of a flight that goes on by schedule until the sun is no longer inside the
 * screen's rectangle. Only then is the win reported and the night shown.
 */
import { AdaptSystem } from '../../../core/services/AdaptSystem';
import type { Node, Point, PolygonCollider, TouchEvent } from '../../../engine';
import { rectCorners } from '../../../engine/geometry';
import { PolygonUtil } from '../../../kits/shapes/PolygonUtil';
import { report } from '../common/scenes/ReportedLogic';
import { AGDragCtrl } from './AGDragCtrl';
import { shapeOf } from './shapeOf';

/** Dragged over the boundary, the sun flies off the screen and night falls. */
export class AG2Sun extends AGDragCtrl {
  /** Its polygon is the drag area, its node's rectangle the screen. */
  edgePolygonCol!: PolygonCollider;
  /** Units a step. */
  moveSpeed = 50;
  nightMask!: Node;
  owl!: Node;
  private direction: Point = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    this.nightMask.scale *= AdaptSystem.defaultScale;
  }

  override onTouchMove(event: TouchEvent): void {
    super.onTouchMove(event);
    const { x, y } = event.delta;
    const length = Math.hypot(x, y);
    // Without movement there is no direction, and dividing by 0 would spoil the position.
    if (!length || this.isInside(shapeOf(this.edgePolygonCol.node))) return;
    // No later move may start a second flight.
    this.closeTouchListener();
    // Length 1, so speed doesn't depend on the finger: a delta of (3, 4) gives (0.6, 0.8), or 30
    // and 40 units a step.
    this.direction = { x: x / length, y: y / length };
    // Scheduled before the first step, because that step may already end the flight and must find
    // something to unschedule.
    this.schedule(this.fly);
    this.fly();
  }

  private isInside(area: readonly Point[]): boolean {
    return PolygonUtil.polygonInPolygon(shapeOf(this.node), area);
  }

  /**
   * A field, so that schedule and unschedule get the same function.
   */
  private readonly fly = () => {
    this.node.x += this.direction.x * this.moveSpeed;
    this.node.y += this.direction.y * this.moveSpeed;
    if (this.isInside(rectCorners(this.edgePolygonCol.node.worldBox()))) return;
    this.unschedule(this.fly);
    report(true);
    this.nightMask.active = true;
    this.owl.active = true;
  };
}
