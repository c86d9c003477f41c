import type { TouchEvent } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { MouseJoint } from '../../../kits/physics/MouseJoint';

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
    super.onTouchBegan(event);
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
  staticBodys(): void {
    Object.assign(this.rigidbody, { type: 'kinematic', velocity: { x: 0, y: 0 }, angularVelocity: 0 });
  }
}
