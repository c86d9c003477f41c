import { Component, tween } from '../../../../engine';

/** A gear on an arm, which slides into the shaft. Its children are the arm and the gear. */
export class ERChiLunLogic extends Component {
  moveSpeed = 400;
  isLeftPos = false;

  override onLoad(): void {
    tween(this.node.children[1]).by(1, { angle: 240 }).forever().start();
    this.startMove();
  }

  startMove(): void {
    const [strip, gear] = this.node.children;
    const x = this.isLeftPos ? -85 : 85;
    const seconds = Math.abs(x - this.node.x) / this.moveSpeed;
    tween(gear).to(seconds, { x }).start();
    tween(strip).to(seconds, { width: 811 }).start();
  }
}
