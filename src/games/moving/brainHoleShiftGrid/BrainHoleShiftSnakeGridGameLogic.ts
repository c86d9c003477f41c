/*
 * Redraws the snake from the whole path whenever the path grows or is restored, and ends the level
 * once the path is complete.
 */
import { BHSPathLogic } from './BHSPathLogic';
import type { BHSSnakeGridNode } from './BHSSnakeGridNode';

/** The path is a snake: its tail lies on the start, its head eats the red cells. */
export class BrainHoleShiftSnackGridGameLogic extends BHSPathLogic<BHSSnakeGridNode> {
  protected override onGrown(): void {
    this.updateShowSnake();
  }
  protected override onRestored(): void {
    this.updateShowSnake();
  }

  updateShowSnake(): void {
    const { path } = this;
    if (path.length === 1) {
      const cell = this.cellOf(path[0]);
      cell.hideSnakeAllNode();
      cell.isStart = true;
      return;
    }
    // The ends of the path get undefined for the missing neighbour: of three cells the first gets
    // (undefined, path[1]) and the last (path[1], undefined).
    path.forEach((node, i) => {
      this.cellOf(node).showSnake(path[i - 1], path[i + 1]);
    });
  }

  protected judge(): void {
    if (!this.isComplete) return;
    this.endTouch();
    this.isOver = true;
    this.gameOver(true, this.winDelay);
    this.showWin();
  }
  showWin(): void {
    this.cellOf(this.head).showWinSpine();
  }
}
