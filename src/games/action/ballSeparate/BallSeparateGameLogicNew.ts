/*
 * Collects the wind zones on load, hands that list to the balls at the start, and fills the base
 * class's empty `push`, so each ball meets the wind once a frame, before its place is tested
 * against the cups.
 */
import { BallSeparateGameLogic } from './BallSeparateGameLogic';
import { BSNewBall } from './BSNewBall';
import { BSWindLogic } from './BSWindLogic';

/** The same rules in levels with wind. */
export class BallSeparateGameLogicNew extends BallSeparateGameLogic {
  windLogicArr: BSWindLogic[] = [];

  override onLoad(): void {
    super.onLoad();
    this.windLogicArr = this.node.all(BSWindLogic);
  }
  override start(): void {
    super.start();
    for (const ball of this.node.all(BSNewBall)) ball.initWind(this.windLogicArr);
  }

  protected override push(ball: BSNewBall): void {
    ball.checkIsInWind();
  }
}
