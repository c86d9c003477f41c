import type { TouchEvent } from '../../../engine';
import { RigidBody } from '../../../engine/physics';
import { MouseJoint } from '../../../kits/physics/MouseJoint';

/** Drags a body that stops spinning when it is let go. */
export class DogHeadMouseJoint extends MouseJoint {
  /** A body has been grabbed. */
  isDrag = false;

  get rigidBody(): RigidBody {
    return this.node.get(RigidBody)!;
  }

  override onTouchBegan(event: TouchEvent): void {
    super.onTouchBegan(event);
    if (this.target) this.isDrag = true;
  }
  override onTouchMove(event: TouchEvent): void {
    if (this.setMaxForce !== 0) super.onTouchMove(event);
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    this.rigidBody.angularVelocity = 0;
  }
}
