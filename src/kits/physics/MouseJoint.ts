/*
 * Lets a finger drag a physics body by moving the point that a joint pulls towards. A press that
 * finds a body sets `other` and `target`, moves renew `target`, and a lift, a cancel or disabling
 * clears it. `PieceFinger` decides for each event whether its finger leads here.
 */
import type { Point, TouchEvent } from '../../engine';
import { pointInPolygon } from '../../engine/geometry';
import { BodyBox, BodyCircle, BodyPolygon, BodyShape, DragJoint, physics } from '../../engine/physics';
import { PieceFinger } from '../input/PieceFinger';

/** The finger grabs the body at its node's shape and pulls it along. */
export class MouseJoint extends DragJoint {
  /** Whether `setMaxForce` holds; otherwise the force is 1000 times the body's mass. */
  isSetMaxforce = false;
  setMaxForce = 1_000_000;
  /** Where the finger has grabbed, in the node's space. */
  touchPos: Point = { x: 0, y: 0 };
  private readonly finger = new PieceFinger();

  override onLoad(): void {
    // Replaces the node's own hit test, so that presses count inside the body's shape even where
    // the node is larger.
    this.node.hitTest = (point) => this.hitTest(point);
    const { finger, node } = this;
    node.on('start', (event) => finger.leads(event) && this.onTouchBegan(event), this);
    node.on('move', (event) => finger.leads(event) && this.onTouchMove(event), this);
    for (const type of ['end', 'cancel'] as const)
      node.on(type, (event) => finger.leads(event) && this.onTouchEnd(event), this);
  }
  override onDisable(): void {
    super.onDisable();
    this.target = undefined;
  }

  onTouchBegan({ location }: TouchEvent): void {
    this.touchPos = this.node.toLocal(location);
    const body = physics.at(location)?.body;
    if (!body) return;
    this.other = body;
    body.awake = true;
    this.maxForce = this.isSetMaxforce ? this.setMaxForce : 1000 * body.mass;
    this.target = { ...location };
  }
  onTouchMove({ location }: TouchEvent): void {
    // Without a `target` the press found no body, so moves must not start a pull.
    if (this.target) this.target = { ...location };
  }
  onTouchEnd(_event: TouchEvent): void {
    this.target = undefined;
  }

  hitTest(point: Point): boolean {
    const shape = this.node.get(BodyShape);
    if (!shape) return false;
    const local = this.node.toLocal(point);
    // The shape may sit off the node's origin: with offset 20 and width 80, local x from -20 to 60
    // hits.
    const x = local.x - shape.offset.x;
    const y = local.y - shape.offset.y;
    if (shape instanceof BodyPolygon) return pointInPolygon({ x, y }, shape.points);
    if (shape instanceof BodyBox) return Math.abs(x) <= shape.size.width / 2 && Math.abs(y) <= shape.size.height / 2;
    return shape instanceof BodyCircle && Math.hypot(x, y) <= shape.radius;
  }
}
