import { Component, Figure, type Point, tween } from '../../../../engine';
import { LevelRoot } from '../../../../flow/levels/LevelRoot';
import type { Solution } from '../../../../kits/replay/solution';
import { announce } from '../turns/announce';
import { DuelLogic } from '../turns/DuelLogic';
import { tapOn } from '../turns/touch';
import { CatchSDBox } from './CatchSDBox';
import { bestBlock, CatchSDAILogic, HexGrid } from './hex';

/** The piece that is to be circled. */
export abstract class RunnerPiece extends Component {
  /** How far above the middle of a cell it lands. */
  protected readonly lift: number = 0;
  protected abstract readonly finishEvent: string;
  /** What it does while it stands. */
  idle = 'daiji';

  get skeleton(): Figure {
    return this.node.first(Figure)!;
  }
  get isMoving(): boolean {
    return this.skeleton.playing() === 'yidong';
  }

  move(world: Point): void {
    const { x, y } = this.node.parent!.toLocal(world);
    this.skeleton.play('yidong', true);
    tween(this.node)
      .to(0.25, { x, y: y + this.lift })
      .call(() => {
        if (this.isMoving) this.skeleton.play(this.idle, true);
        announce(this.finishEvent);
      })
      .start();
  }
}

/** What the game for one and the duel have in common: the board, the runner and its map. */
export abstract class CircleCatLogic extends DuelLogic {
  /** The runner's first cell: x is the row, y the column. */
  playerRowCol: Point = { x: 0, y: 0 };
  box!: CatchSDBox;
  player!: RunnerPiece;
  runner!: CatchSDAILogic;

  abstract readonly isDuel: boolean;
  abstract readonly isPlayersTurn: boolean;

  override onLoad(): void {
    super.onLoad();
    this.box = this.node.first(CatchSDBox)!;
    this.player = this.node.first(RunnerPiece)!;
  }
  override start(): void {
    const { box, playerRowCol } = this;
    const grid = new HexGrid(box.line, box.row, this.isDuel);
    this.runner = new CatchSDAILogic(
      grid,
      box.allExistObscale,
      grid.indexOf({ row: playerRowCol.x, col: playerRowCol.y }),
    );
  }

  override onGameOver(win: boolean): void {
    super.onGameOver(win);
    this.player.skeleton.play(win ? 'shibai' : 'shengli', true);
  }
}

/** Blocks the runner's most dangerous neighbour whenever it may. */
export function circlingBot(): Solution | undefined {
  const logic = LevelRoot.inst.levelNode?.get(CircleCatLogic);
  if (!logic?.runner || !logic.isPlayersTurn) return undefined;
  const { runner, box } = logic;
  return tapOn(box.node.children[bestBlock(runner, runner.grid.exits(box.holes, logic.isDuel), box.holes)]);
}
