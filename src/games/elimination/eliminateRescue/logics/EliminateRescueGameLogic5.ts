import { ERGrowingBoard } from '../boards/ERGrowingBoard';
import { EliminateRescueGameLogic } from './EliminateRescueGameLogic';
import { loop } from './ERLogicBase';

/** A growing board closes in on the role; who holds it off until the clock has run out wins. */
export class EliminateRescueGameLogic5 extends EliminateRescueGameLogic {
  private board!: ERGrowingBoard;

  override onLoad(): void {
    super.onLoad();
    this.board = this.node.first(ERGrowingBoard)!;
  }

  override onUpdateFrameLoop(dt: number): void {
    if (!this.isGameOver) this.board.onUpdate();
    super.onUpdateFrameLoop(dt);
  }
  override onPauseGame(): void {
    super.onPauseGame();
    this.halt();
  }

  /** It can only be won by the clock. */
  protected override mayStillWin(): boolean {
    return false;
  }
  protected override timeOut(): void {
    loop(this.roleNode, 'shengli');
    this.decided(true);
  }
  protected override decided(win: boolean): void {
    this.halt();
    super.decided(win);
  }

  private halt(): void {
    this.board.rgidBody.velocity = { x: 0, y: 0 };
  }
}
