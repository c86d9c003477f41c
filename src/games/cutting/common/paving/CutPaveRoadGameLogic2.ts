import type { Node, Point } from '../../../../engine';
import { assign } from '../../../../engine';
import { CutPaveRoadGameLogic } from './CutPaveRoadGameLogic';

/** As its base, but the walker stops dead at the end, may fall in a way of its own, and may take a seat at the goal. */
export class CutPaveRoadGameLogic2 extends CutPaveRoadGameLogic {
  fallAnimArr: readonly string[] = [];
  isToilet = false;
  /** The seat, in the space of the walker's parent. */
  endPos: Point = { x: 0, y: 0 };

  protected override onWin(): void {
    this.freeze();
    this.isRoleArriveEnd = true;
    if (this.isToilet) assign(this.roleLoic.node, { angle: 0, scaleX: -1, ...this.endPos });
    this.showWin('shengli');
  }
  protected override onLoss(endNode?: Node): void {
    this.freeze();
    if (!endNode) this.roleLoic.playRoleAnimArr(this.failAnimArr, true);
    else if (this.fallAnimArr.length) this.roleLoic.playRoleAnimArr(this.fallAnimArr, true);
    else this.roleLoic.playRoleAnimation('daiji', true);
  }
  private freeze(): void {
    this.roleLoic.roleRigidbody.simulated = false;
  }
}
