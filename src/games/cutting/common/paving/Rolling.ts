import { Component, type Node } from '../../../../engine';

/** On the picture of a ball: turns with the way that the ball has gone, however its body spins. */
export class Rolling extends Component {
  radius = 35;
  /** What is seen of the ball until the kick brings it to life. */
  resting?: Node;
  private from = Number.NaN;

  override onLoad(): void {
    this.resting?.destroy();
  }

  override lateUpdate(): void {
    const ball = this.node.parent!;
    if (Number.isNaN(this.from)) this.from = ball.x;
    this.node.angle = (((this.from - ball.x) / this.radius) * 180) / Math.PI - ball.angle;
  }
}
