import { Component } from '../../../../engine';

/** On the picture of a ball: turns with the way that the ball has gone, however its body spins. */
export class Rolling extends Component {
  radius = 35;
  private from = Number.NaN;

  lateUpdate(): void {
    const ball = this.node.parent!;
    if (Number.isNaN(this.from)) this.from = ball.x;
    this.node.angle = (((this.from - ball.x) / this.radius) * 180) / Math.PI - ball.angle;
  }
}
