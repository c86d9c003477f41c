/*
 * Swings a node endlessly along one axis: loading starts the leg to the upper limit, and the end
 * of each leg starts the opposite one. A rider, if set before loading, first loses its physics
 * components and is hung on the node.
 */
import { Component, type Node, tween } from '../../engine';
import { BodyBox, RigidBody } from '../../engine/physics';

export enum MoveType {
  UpToDown = 0,
  LeftToRight = 1,
}

/** Moves its node to and fro between two coordinates, first towards the upper one. */
export class MoveNodeLogic extends Component {
  /** Rides along. */
  followNode?: Node;
  maxPos = 300;
  minPos = -300;
  moveSpeed = 300;
  moveType = MoveType.UpToDown;

  override onLoad(): void {
    const { followNode: rider, node } = this;
    if (rider) {
      for (const type of [BodyBox, RigidBody]) {
        const solid = rider.get<BodyBox | RigidBody>(type);
        if (solid) rider.removeComponent(solid);
      }
      rider.moveTo(node, 'local');
      rider.x = 0;
      rider.y = 85;
    }
    this.moveToMax();
  }

  moveToMin(): void {
    this.go(this.minPos, () => this.moveToMax());
  }
  moveToMax(): void {
    this.go(this.maxPos, () => this.moveToMin());
  }

  private go(end: number, next: () => void): void {
    const axis = this.moveType === MoveType.UpToDown ? 'y' : 'x';
    // Taken from the distance left, so the speed holds: from 0 to 300 takes 1 second, back to -300
    // takes 2.
    const seconds = Math.abs(end - this.node[axis]) / this.moveSpeed;
    tween(this.node)
      .to(seconds, { [axis]: end })
      .call(next)
      .start();
  }
}
