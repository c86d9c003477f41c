import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Point, stage } from '../../../engine';
import { RigidBody } from '../../../engine/physics';

/** Lies still until it is kicked, and goes once it is off the field. */
export default class SGBall extends Component {
  /** Units a second. */
  shoot(velocity: Point): void {
    const body = this.node.get(RigidBody)!;
    body.simulated = true;
    body.velocity = velocity;
    body.angularVelocity = -300;
    PlaySoundMgr.playSound('tiqiu');
  }
  override update(): void {
    const { x, y } = this.node.worldPlace;
    if (y < stage.bottom - 100 || x < stage.left - 100 || x > stage.right + 100) this.node.destroy();
  }
}
