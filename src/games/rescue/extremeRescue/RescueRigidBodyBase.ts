/*
 * Remembers where a piece stood and how it was turned when it loaded, and on reset puts it back
 * there at rest.
 */
import type { Point } from '../../../engine';
import { assign } from '../../../engine';
import { type BodyShape, type Contact, RigidBody } from '../../../engine/physics';
import { RescueComBase } from './RescueComBase';

/** A piece with a body, which hears what it touches. */
export class RescueRigidBodyBase extends RescueComBase {
  rigibodyCom!: RigidBody;
  orignPos: Point = { x: 0, y: 0 };
  orignAngle = 0;

  override onLoad(): void {
    const { node } = this;
    this.rigibodyCom = node.get(RigidBody)!;
    this.rigibodyCom.reportsContacts = true;
    this.orignPos = { x: node.x, y: node.y };
    this.orignAngle = node.angle;
  }
  override onReset(): void {
    assign(this.node, this.orignPos, { angle: this.orignAngle });
    // Without clearing both velocities the piece would leave its restored place with the speed of
    // the last run.
    this.rigibodyCom.velocity = { x: 0, y: 0 };
    this.rigibodyCom.angularVelocity = 0;
  }
  onBeginContact(_contact: Contact, _self: BodyShape, _other: BodyShape): void {}
}
