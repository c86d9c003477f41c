import { ERGrowingBoard } from '../boards/ERGrowingBoard';
import { EliminateRescueGameLogic } from './EliminateRescueGameLogic';
import { loop } from './ERLogicBase';

/** A growing board closes in on the role; who holds it off until the clock has run out wins. */
export class EliminateRescueGameLogic5 extends EliminateRescueGameLogic {
  private board!: ERGrowingBoard;

  onLoad(): void {
    super.onLoad();
    this.board = this.node.first(ERGrowingBoard)!;
  }

  onUpdateFrameLoop(dt: number): void {
    if (!this.isGameOver) this.board.onUpdate();
    super.onUpdateFrameLoop(dt);
  }
  onPauseGame(): void {
    super.onPauseGame();
    this.halt();
  }

  /** It can only be won by the clock. */
  protected get isMoveUnderWay(): boolean {
    return false;
  }
  protected timeOut(): void {
    loop(this.roleNode, 'shengli');
    this.decided(true);
  }
  protected decided(win: boolean): void {
    this.halt();
    super.decided(win);
  }

  private halt(): void {
    this.board.rgidBody.velocity = { x: 0, y: 0 };
  }
}
