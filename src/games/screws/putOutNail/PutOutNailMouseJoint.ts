import type { Point, TouchEvent } from '../../../engine';
import { distanceToSegment } from '../../../engine/geometry';
import { BodyPolygon, RigidBody } from '../../../engine/physics';
import { MouseJoint } from '../../../kits/physics/MouseJoint';
import { shaftHalf } from './things';

/** A screw is thinner than a fingertip, which takes the nearest one this close. */
const fingertip = 48;

/** A screw is loose only under the finger; let go, it stays where it is. */
export class PutOutNailMouseJoint extends MouseJoint {
  putOutNailCom?: { onGrab(): void; onMove(): void };

  get rigidbody(): RigidBody {
    return this.node.get(RigidBody)!;
  }

  onTouchBegan(event: TouchEvent): void {
    if (!this.enabled) return;
    this.rigidbody.type = 'dynamic';
    // The joint's force is measured by the mass, which only a loose body has.
    this.rigidbody.sync();
    const location = this.node.toWorld(this.nearest(this.node.toLocal(event.location)));
    super.onTouchBegan({ ...event, location });
    this.putOutNailCom?.onGrab();
  }
  onTouchMove(event: TouchEvent): void {
    if (!this.enabled) return;
    super.onTouchMove(event);
    this.putOutNailCom?.onMove();
  }
  onTouchEnd(event: TouchEvent): void {
    this.staticBodys();
    super.onTouchEnd(event);
  }
  hitTest(point: Point): boolean {
    if (super.hitTest(point)) return true;
    const far = this.distanceTo(point);
    const others = this.node.parent!.parent!.all(PutOutNailMouseJoint).filter((other) => other !== this);
    return far <= fingertip && others.every((other) => other.distanceTo(point) > far);
  }
  staticBodys(): void {
    Object.assign(this.rigidbody, { type: 'kinematic', velocity: { x: 0, y: 0 }, angularVelocity: 0 });
  }

  private get length(): number {
    return Math.max(...this.node.get(BodyPolygon)!.points.map(({ y }) => -y));
  }
  /** From its middle line. */
  private distanceTo(point: Point): number {
    return distanceToSegment(this.node.toLocal(point), { x: 0, y: 0 }, { x: 0, y: -this.length });
  }
  /** The joint takes hold of the body only on the body itself. */
  private nearest({ x, y }: Point): Point {
    const within = (value: number, from: number, to: number) => Math.max(from, Math.min(to, value));
    return { x: within(x, 2 - shaftHalf, shaftHalf - 2), y: within(y, 36 - this.length, -2) };
  }
}
