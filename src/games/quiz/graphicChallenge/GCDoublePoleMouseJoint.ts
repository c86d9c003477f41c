import type { Node, Point, TouchEvent } from '../../../engine';
import { RigidBody, WeldJoint } from '../../../engine/physics';
import { wayIntoReach } from '../../../kits/screen/playArea';
import { GCPoleHandle } from './GCDef';
import { GCMouseJoint } from './GCMouseJoint';

/** One of the two handles of an assembly: one turns it about its pivot, the other slides it. */
export class GCDoublePoleMouseJoint extends GCMouseJoint {
  selfType = GCPoleHandle.旋转头;
  root?: Node;
  /** The bodies that stand still while the turning handle is held. */
  revoluteJoint?: RigidBody;
  otherRigidBody?: RigidBody;
  /** Along an axis it names the way that is barred; a slanted one is the line through the origin to slide on. */
  moveDir: Point = { x: 0, y: 0 };

  override onTouchBegan(event: TouchEvent): void {
    this.setRigidBodyType(true);
    this.setRigidBodyRotateState(true);
    super.onTouchBegan(event);
  }
  override onTouchMove(event: TouchEvent): void {
    this.noteMove(event);
    const { location } = event;
    if (!this.target) return;
    this.target = this.selfType === GCPoleHandle.位移头 ? this.bend(location, this.target) : { ...location };
  }
  override onTouchEnd(event: TouchEvent): void {
    this.setRigidBodyType(false);
    this.setRigidBodyRotateState(false);
    super.onTouchEnd(event);
    if (this.root) this.staticBodys(this.root.all(RigidBody));
  }

  /** The wing comes along, and both stay on their rail. */
  protected override comeBack(held: Point): void {
    if (this.selfType !== GCPoleHandle.位移头) return;
    const way = wayIntoReach(held).x;
    for (const { node } of this.root!.all(RigidBody)) {
      const { x, y } = node.worldPlace;
      node.worldPlace = { x: x + way, y };
    }
  }

  setRigidBodyType(touching: boolean): void {
    for (const body of [this.revoluteJoint, this.otherRigidBody]) if (body) body.type = touching ? 'static' : 'dynamic';
  }
  setRigidBodyRotateState(touching: boolean): void {
    if (this.selfType !== GCPoleHandle.位移头) return;
    for (const body of this.root!.all(RigidBody)) if (!body.node.get(WeldJoint)) body.fixedRotation = touching;
  }

  private bend(press: Point, target: Point): Point {
    const { x, y } = this.moveDir;
    if (x === 0) return { x: press.x, y: target.y };
    if (y === 0) return { x: target.x, y: press.y };
    const share = (press.x * x + press.y * y) / (x * x + y * y);
    this.moveDir = { x: x * share, y: y * share };
    return { ...this.moveDir };
  }
}
