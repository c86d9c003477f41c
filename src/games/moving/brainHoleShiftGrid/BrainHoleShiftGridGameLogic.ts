import type { BHSGridNode } from './BHSGridNode';
import { BHSPathLogic } from './BHSPathLogic';
import type { BHSRoleLogic } from './BHSRoleLogic';

/** From one cell's picture to the next one's, when the board is won. */
const pictureTime = 0.1;

/** Cells turn into blocks. A covered board becomes a picture, or an animal walks the whole path. */
export class BrainHoleShiftGridGameLogic extends BHSPathLogic<BHSGridNode> {
  override soundName = '移动';
  isShowWinSpr = false;
  roleLogic?: BHSRoleLogic;
  isShowRole = false;

  override onLoad(): void {
    super.onLoad();
    const { startCell } = this;
    if (this.isShowRole && startCell) this.roleLogic!.showRole(true, this.placeIn(this.node, startCell));
  }

  protected judge(): void {
    if (!this.isComplete) return;
    this.endTouch();
    if (this.isShowWinSpr) {
      this.isOver = true;
      this.showPicture(0);
    } else if (this.isShowRole) {
      const way = this.path.map((cell) => this.placeIn(this.node, cell));
      this.roleLogic!.startMove(way, () => this.win());
    } else this.win();
  }

  private showPicture(at: number): void {
    if (at === this.path.length) {
      this.gameOver(true, this.winDelay);
      return;
    }
    this.cellOf(this.path[at]).showWin();
    // The line goes with its blocks, or it would be seen between the parts of the picture.
    this.trail?.show(this.path.slice(at + 1));
    this.scheduleOnce(() => this.showPicture(at + 1), pictureTime);
  }
  private win(): void {
    this.isOver = true;
    this.gameOver(true, this.winDelay);
  }
}
