import type { BodyShape, Contact } from '../../../engine/physics';
import { RescueRigidBodyBase } from './RescueRigidBodyBase';

/** A body that starts back from what has hit it. */
export class RescueCollisionBounceBase extends RescueRigidBodyBase {
  /** Units a second. */
  bounceSpeed = 120;

  override onBeginContact({ normal }: Contact, _self: BodyShape, _other: BodyShape): void {
    this.rigibodyCom.velocity = { x: -normal.x * this.bounceSpeed, y: -normal.y * this.bounceSpeed };
  }
}
