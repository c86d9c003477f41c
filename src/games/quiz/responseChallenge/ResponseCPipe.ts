/*
 * Moves a pipe along its path in legs, one tween each, whose end starts the next leg until stop is
 * called.
 */
import { Component, type Point, type Tween, tween } from '../../../engine';

/** Goes from point to point of its path, round and round. */
export class ResponseCPipe extends Component {
  movePath: readonly Point[] = [];
  initialMovePosIndex = 0;
  initialVelocity = 100;
  curTargetPosIndex = 0;
  tweenSpeed = 1;
  private isOver = false;
  private leg?: Tween;

  override onLoad(): void {
    this.curTargetPosIndex = this.initialMovePosIndex;
  }

  get curTargetPos(): Point {
    return this.movePath[this.curTargetPosIndex];
  }

  startMove(): void {
    if (this.isOver) return;
    // Between the first two points a pipe keeps its target; on reaching a point it turns to the
    // next index, and after the last to 0.
    if (!this.isInsideFirstLeg()) {
      console.log('线段超过了端点');
      this.curTargetPosIndex = (this.curTargetPosIndex + 1) % this.movePath.length;
    }
    const { x, y } = this.curTargetPos;
    this.leg = tween(this.node)
      .to(Math.hypot(x - this.node.x, y - this.node.y) / this.initialVelocity, { x, y })
      .call(() => this.startMove())
      .start();
    // Each leg is a new tween, so the current pace must be handed on.
    this.leg.timeScale = this.tweenSpeed;
  }

  /** 0 halts it. */
  updateVelocity(times: number): void {
    this.tweenSpeed = times;
    // A pace of the node's own would go on while the level stands still.
    if (this.leg) this.leg.timeScale = times;
  }

  stop(): void {
    this.isOver = true;
    this.leg?.stop();
  }

  private isInsideFirstLeg(): boolean {
    const [a, b] = this.movePath.map(({ x, y }) => ({ x: x - this.node.x, y: y - this.node.y }));
    const lengths = Math.hypot(a.x, a.y) * Math.hypot(b.x, b.y);
    // Between the two points the directions are opposite and their cosine is -1: at 50 between 0
    // and 100 it is -2500 / 2500. On a point one length is 0, which the first test catches before
    // the division.
    return lengths > 1e-6 && (a.x * b.x + a.y * b.y) / lengths < -1 + 1e-12;
  }
}
