import { Component } from '../../../engine';
import { RigidBody } from '../../../engine/physics';

/** Two planks on one hub, which turn and bat bullets away. */
export class FSTwoWoodOneRotate extends Component {
  /** Degrees a second. */
  speed = 50;

  override start(): void {
    this.node.get(RigidBody)!.angularVelocity = this.speed;
  }
}
