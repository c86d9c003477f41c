import { assign } from '../../../engine';
import { BHSPathLogic } from './BHSPathLogic';
import type { BHSRoleLogic } from './BHSRoleLogic';
import type { BHSSnakeGridNode } from './BHSSnakeGridNode';

/** An animal follows the path while it grows; the level is won when it arrives. */
export class BrainHoleShiftGridGameLogic2 extends BHSPathLogic<BHSSnakeGridNode> {
  isShowRole = false;
  roleLogic?: BHSRoleLogic;
  isFollow = false;

  override onLoad(): void {
    super.onLoad();
    const { startCell } = this;
    if (this.isShowRole && startCell) this.roleLogic!.showRole(true, this.placeIn(this.node, startCell));
  }

  protected override onGrown(): void {
    this.roleMoveFollow();
  }
  protected override onCut(): void {
    this.roleBack();
  }
  /** The follow step has judged already. */
  protected judge(): void {}

  private get follower(): BHSRoleLogic | undefined {
    return this.isFollow ? this.roleLogic : undefined;
  }

  roleMoveFollow(): void {
    const { follower, isComplete, head } = this;
    const win = () => this.gameOver(true, this.winDelay);
    if (isComplete) {
      this.isOver = true;
      this.endTouch();
      // Nobody has to arrive.
      if (!follower) win();
    }
    follower?.followFun({
      movePos: this.placeIn(follower.node.parent!, head),
      isRed: this.cellOf(head).isShowRed,
      callback: isComplete ? win : undefined,
    });
  }

  /** The role stands on the last cell at once. */
  roleBack(): void {
    const { follower } = this;
    if (!follower) return;
    follower.backFollow();
    assign(follower.node, this.placeIn(follower.node.parent!, this.head));
  }
}
