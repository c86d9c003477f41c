/*
 * Runs the game in which blocked cells are answered by a lone runner. A tapped cell arrives as
 * `FillBoxClickCatBox`: it is closed, then the runner escapes, steps on or is shut in. A step goes
 * through `setCatPos` and the bus to `onFillBoxCatMove`, which walks the piece there.
 * `runner.cell` is where the rules have him, `standsOn` the cell object last marked for him; the
 * two differ briefly during a move.
 */
import { App } from '../../../../core/app/App';
import type { Event as Announced } from '../../../../core/app/Event';
import { EventDef } from '../../../../core/app/EventDef';
import { stage, tween } from '../../../../engine';
import { CircleCatLogic, RunnerPiece } from '../../common/circleCat/CircleCatLogic';
import type { HexCell } from '../../common/circleCat/HexCell';
import { announce } from '../../common/turns/announce';
import { hideLastStep, showLastStep } from '../../common/turns/lastStep';
import { CatchSDEventDef as Event } from './CatchSDEventDef';

export class CatchSDPlayerOld extends RunnerPiece {
  protected readonly finishEvent = Event.FillBoxCatMoveFinish;
}

/** Circling the runner alone: every block is answered by one step. */
export class CatchSDGameLogicOld extends CircleCatLogic {
  readonly isDuel = false;
  private standsOn!: HexCell;

  /**
   * Read off the runner's own cell, so it can be asked only after `start` has set `standsOn`.
   */
  get isPlayersTurn(): boolean {
    return this.standsOn.canClick;
  }

  override onLoad(): void {
    super.onLoad();
    this.listenTo(App.inst, Event.FillBoxClickCatBox, ({ data: cell }: Announced<number>) =>
      this.onFillBoxClickCatBox(cell),
    );
    // Closes the cell without a search, so a stroke can block several cells before the runner
    // answers.
    this.listenTo(App.inst, Event.FillBoxClickCatBox2, ({ data: cell }: Announced<number>) => this.runner.close(cell));
    this.listenTo(App.inst, Event.FillBoxMovePlayer, ({ data: cell }: Announced<number>) => this.setCatPos(cell));
    this.listenTo(App.inst, Event.FillBoxCatMove, ({ data: cell }: Announced<number>) => this.onFillBoxCatMove(cell));
    // On the edge it is as good as gone, and knows it.
    this.listenTo(App.inst, Event.FillBoxCatMoveFinish, () => {
      if (!this.isGameOver && this.runner.grid.isEdge(this.runner.cell)) this.player.skeleton.play('kaixin', true);
    });
  }
  override start(): void {
    super.start();
    this.standsOn = this.box.cells[this.runner.cell];
    this.standsOn.isSelected = true;
  }

  override onGameOver(win: boolean): void {
    super.onGameOver(win);
    if (win) return;
    const { node, skeleton } = this.player;
    tween(node).to(0.75, { opacity: 0 }).start();
    const { grid, cell } = this.runner;
    // Who steps into a hole is gone on the spot.
    if (this.box.cells[cell].isHidden || !grid.isEdge(cell)) return;
    // The side columns go before the rows: from the corner in row 0, column 0 he leaves to the
    // left by 150, not upwards.
    const { row, col } = grid.placeOf(cell);
    const isAtSide = col === 0 || col === grid.cols - 1;
    skeleton.play('yidong', true);
    tween(node)
      .by(0.75, isAtSide ? { x: col ? 150 : -150 } : { y: row ? -150 : 150 })
      .start();
  }

  private onFillBoxClickCatBox(cell: number): void {
    const { runner } = this;
    // A cell that cannot be closed costs no turn: the arrows stay and the runner waits.
    if (!runner.close(cell)) return;
    hideLastStep(this.node);
    // Asked before the search: a runner who already stands on the edge escapes at this block
    // instead of taking another step.
    if (runner.grid.isEdge(runner.cell)) announce(EventDef.GameOver, false);
    else if (runner.searchBestPath(() => stage.random())) this.setCatPos(runner.cell);
    else announce(EventDef.GameOver, true);
  }

  /** A circle that ends where it began blocks no last cell, so it gives the runner no turn to find itself shut in. */
  onStrokeEnd(): void {
    const { grid, cell } = this.runner;
    // A runner on the edge is left out, since he gets away at the next block even with no open
    // cell around him.
    if (!this.isGameOver && !grid.isEdge(cell) && !this.runner.openAround().length) announce(EventDef.GameOver, true);
  }

  private setCatPos(cell: number): void {
    // Set before the event goes out, because a fall into a hole ends the game at once and
    // `onGameOver` reads the new cell.
    this.runner.cell = cell;
    announce(Event.FillBoxCatMove, cell);
  }

  private onFillBoxCatMove(index: number): void {
    const cell = this.box.cells[index];
    // Needs the old `standsOn`, so it comes before the change of cells below.
    showLastStep(this.node, this.standsOn.node.worldPlace, cell.node.worldPlace);
    if (cell.isHidden) {
      announce(EventDef.GameOver);
      return;
    }
    this.standsOn.isSelected = false;
    this.standsOn = cell;
    cell.isSelected = true;
    this.player.move(cell.node.worldPlace);
  }
}
