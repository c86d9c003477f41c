/*
 * Moves a bar up and down the field by the number of balls stuck to it. Each update first drops
 * lost balls, then shifts percent by the lead of one camp, then tells whether the bar has reached
 * an end. The order matters, as a ball dropped in this step must no longer push.
 */
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { type Node, type Point, tween } from '../../../engine';
import type { FFBall } from './FFBall';
import { FFBallType } from './FFDef';
import { FFUtils } from './FFUtils';
import { FFVaryingObjBase } from './FFVaryingObjBase';

/** The plank. Balls stick to it and to each other, and the camp with more of them pushes it away. */
export class FFMaskRect extends FFVaryingObjBase {
  /** The push of one ball in one step, in ten-thousandths of the travel. */
  ballForce = 1;
  /** The moving bar. */
  limit!: Node;
  /**
   * Holds the same balls as the two lists of typeNums together; both must change at once, or the
   * push would no longer fit what is seen.
   */
  attachBallList: FFBall[] = [];
  readonly typeNums: FFBall[][] = [[], []];

  get worldPos(): Point {
    return this.limit.worldPlace;
  }
  get worldPolygon(): Point[] {
    return FFUtils.worldOutline(this.limit);
  }
  get ballRoot(): Node {
    return this.limit.child('BallRoot')!;
  }

  onUpdate(): void {
    this.checkBallDestroy();
    this.setPercent();
    this.checkGameOver();
  }

  addAttachBall(ball: FFBall, anchor?: FFBall): void {
    const { node, radius } = ball;
    // A rising ball sits below the bar, a falling one above. This must be read before the velocity
    // is cleared.
    const side = ball.velocity.y > 0 ? -1 : 1;
    node.moveTo(this.ballRoot, 'place');
    if (anchor) {
      const [dx, dy] = [node.x - anchor.node.x, node.y - anchor.node.y];
      // Keeps the direction from the anchor and sets the distance to two radii, so the balls just
      // touch. With radius 10, an offset of (6, 8) becomes (12, 16). Balls with the same centre
      // have no direction, so the new one goes straight below or above.
      const angle = dx || dy ? Math.atan2(dy, dx) : (side * Math.PI) / 2;
      node.x = anchor.node.x + 2 * radius * Math.cos(angle);
      node.y = anchor.node.y + 2 * radius * Math.sin(angle);
    } else node.y = side * (this.limit.height / 2 + radius);
    ball.needAttach = true;
    ball.velocity = { x: 0, y: 0 };
    // From now on it moves with the bar, not with a body of its own.
    ball.removePhysics();
    tween(node).set({ scale: 1.45 }).to(0.16, { scale: 1 }).start();
    this.attachBallList.push(ball);
    this.typeNums[ball.battleType].push(ball);
  }

  checkBallDestroy(): void {
    // The ball's y counts from the bar. In a field 1000 high with radius 10 the bound is 480, so
    // with the bar at 400 a ball at 90 goes.
    const isGone = ({ needDestroy, node, radius }: FFBall) =>
      needDestroy || Math.abs(this.limit.y + node.y) >= this.node.height / 2 - 2 * radius;
    for (const ball of this.attachBallList.filter(isGone)) {
      // A fading ball leaves both lists at once and so stops pushing before it is out of sight.
      for (const list of [this.attachBallList, this.typeNums[ball.battleType]]) list.splice(list.indexOf(ball), 1);
      const { node } = ball;
      if (ball.needDestroy) node.destroy();
      else
        tween(node)
          .to(0.1, { opacity: 0 })
          .call(() => node.destroy())
          .start();
    }
  }

  /**
   * With 8 balls of Self against 3 of AI and a force of 1, percent falls by 0.0005 a step, which
   * lifts the bar by 0.5 in a field 1000 high.
   */
  setPercent(): void {
    const lead = this.typeNums[FFBallType.AI].length - this.typeNums[FFBallType.Self].length;
    this.percent += (lead * this.ballForce) / 10000;
  }
  /**
   * The middle is 0.5; 0 puts the bar at the top edge and 1 at the bottom.
   */
  override setPercentAfter(percent: number): void {
    super.setPercentAfter(percent);
    this.limit.y = (0.5 - percent) * this.node.height;
  }

  /**
   * The event carries true when the bar has reached the top, the end towards which Self pushes.
   */
  checkGameOver(): void {
    const { y } = this.limit;
    if (Math.abs(y) >= this.node.height / 2) App.inst.dispatchEventWith(EventDef.GameOver, y > 0);
  }
}
