import { tween } from '../../../engine';
import { CutFeedGameLogic } from './CutFeedGameLogic';
import { FoodCart } from './FoodCart';

const walk = { x: 1000, seconds: 2 };

/** The character grieves at a loss, and the win is short: nothing is eaten. */
export class CutFeedGameLogic2 extends CutFeedGameLogic {
  /** The character walks off at the win. */
  isNeedMove = false;
  isHideBox = false;

  protected override onLoss(): void {
    this.roleSpine?.play('shibai', true);
  }

  override playAnim(): void {
    this.clearTable();
    if (this.isNeedMove) this.node.first(FoodCart)?.depart(this.box, walk.seconds);
    if (this.isHideBox) this.box.active = false;
    this.roleSpine?.play('shengli', true);
    if (!this.isNeedMove || !this.isHasRole) {
      this.gameOver(true, 1);
      return;
    }
    tween(this.node.child('role')!).by(walk.seconds, { x: walk.x }).start();
    this.scheduleOnce(() => this.gameOver(true, 1), 1);
  }
}
