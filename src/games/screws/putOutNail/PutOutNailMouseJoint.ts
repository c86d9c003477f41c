import type { Point, TouchEvent } from '../../../engine';
import { assign } from '../../../engine';
import { distanceToSegment } from '../../../engine/geometry';
import { BodyPolygon, RigidBody } from '../../../engine/physics';
import { isTap } from '../../../kits/input/isTap';
import { MouseJoint } from '../../../kits/physics/MouseJoint';
import { shaftHalf } from './things';

/** A screw is thinner than a fingertip, which takes the nearest one this close. */
const fingertip = 48;

/** A screw is loose only under the finger; let go, it stays where it is. */
export class PutOutNailMouseJoint extends MouseJoint {
  /** Stiff, so that a screw is out as soon as a quick finger is. */
  override frequency = 20;
  putOutNailCom?: { onGrab(): void; onMove(): void; onLetGo(): void; onTap(): void };
  /** From the finger to where it pulls: the screw stays where it is until the finger moves. */
  private beside: Point = { x: 0, y: 0 };

  get rigidbody(): RigidBody {
    return this.node.get(RigidBody)!;
  }

  override onTouchBegan(event: TouchEvent): void {
    if (!this.enabled) return;
    this.rigidbody.type = 'dynamic';
    // The joint's force is measured by the mass, which only a loose body has.
    this.rigidbody.sync();
    const { x, y } = event.location;
    const location = this.isOn(event.location) ? { x, y } : this.nearest(event.location);
    this.beside = { x: location.x - x, y: location.y - y };
    super.onTouchBegan({ ...event, location });
    this.putOutNailCom?.onGrab();
  }
  override onTouchMove(event: TouchEvent): void {
    if (!this.enabled) return;
    const { x, y } = event.location;
    super.onTouchMove({ ...event, location: { x: x + this.beside.x, y: y + this.beside.y } });
    this.putOutNailCom?.onMove();
  }
  override onTouchEnd(event: TouchEvent): void {
    this.staticBodys();
    super.onTouchEnd(event);
    this.putOutNailCom?.onLetGo();
    if (isTap(event)) this.putOutNailCom?.onTap();
  }
  override hitTest(point: Point): boolean {
    if (this.isOn(point)) return true;
    const far = this.distanceTo(point);
    const others = this.node.parent!.parent!.all(PutOutNailMouseJoint).filter((other) => other !== this);
    return far <= fingertip && others.every((other) => other.distanceTo(point) > far);
  }
  staticBodys(): void {
    assign(this.rigidbody, { type: 'kinematic', velocity: { x: 0, y: 0 }, angularVelocity: 0 });
  }

  private get length(): number {
    return Math.max(...this.node.get(BodyPolygon)!.points.map(({ y }) => -y));
  }
  private isOn(point: Point): boolean {
    return super.hitTest(point);
  }
  /** From its middle line. */
  private distanceTo(point: Point): number {
    if (this.isOn(point)) return 0;
    return distanceToSegment(this.node.toLocal(point), { x: 0, y: 0 }, { x: 0, y: -this.length });
  }
  /** The joint takes hold of the body only on the body itself. */
  private nearest(point: Point): Point {
    const { x, y } = this.node.toLocal(point);
    const within = (value: number, from: number, to: number) => Math.max(from, Math.min(to, value));
    return this.node.toWorld({ x: within(x, 2 - shaftHalf, shaftHalf - 2), y: within(y, 36 - this.length, -2) });
  }
}
