/*
 * Runs the board: a touch gives a direction, `slide` works out where the blocks go, and the blocks
 * move themselves. `curMovingBlock` counts those under way, and a new slide starts only at zero,
 * since cells are read from where the blocks stand. The last one to finish clears the sound flag
 * and, on an empty board, ends the game. A turn of the frame only reorders the edge ids and
 * colours.
 */
import { App } from '../../../core/app/App';
import type { Event } from '../../../core/app/Event';
import { EventDef } from '../../../core/app/EventDef';
import { SoundMgr } from '../../../core/services/SoundMgr';
import { type Color, ease, type Point, stopTweens, type TouchEvent, tween } from '../../../engine';
import { CellLayout, swipeDirection } from '../../../kits/grids/underFinger';
import { isTap } from '../../../kits/input/isTap';
import { notYet } from '../../../kits/input/notYet';
import { TouchBase } from '../../../kits/input/TouchBase';
import { EBBlock } from './EBBlock';
import { EBEventDef, type EdgeTurn } from './EBEventDef';
import { directions, EBEdge, isStuck, linesFrom, swiper, vanishingOf } from './model';

/** The grid: a swipe slides all its blocks to one edge. */
export class EBBlockRoot extends TouchBase {
  row = 10;
  cow = 10;
  blockSpeed = 100;
  edgeIds: number[] = [];
  edgeColor: Color[] = [];
  curMovingBlock = 0;
  /** Blocks that the latest slide leaves on the board: without any it is won, though they still fly. */
  private staying = 0;
  private startPos: Point = { x: 0, y: 0 };
  private home: Point = { x: 0, y: 0 };

  get allFinishMove(): boolean {
    return this.curMovingBlock === 0;
  }
  get isStuck(): boolean {
    // Ids must be single digits, as the board becomes a string with one character a cell. `??`
    // keeps id 0 from counting as empty.
    const cells = this.blocksByCell().map((block) => block?.mId ?? '.');
    return isStuck(cells.join(''), swiper(this.row, this.cow, this.edgeIds));
  }

  override onLoad(): void {
    super.onLoad();
    this.home = { x: this.node.x, y: this.node.y };
    this.listenTo(App.inst, EBEventDef.EdgeRotate, this.onEdgeRotate);
  }

  override onTouchStart(event: TouchEvent): void {
    super.onTouchStart(event);
    this.startPos = { ...event.location };
  }
  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    SoundMgr.playSound('close');
    if (event.interrupted) return;
    // The index in `directions` is also the edge's number in `edgeIds`. During a slide a real
    // swipe is told to wait, but not a tap, nor a swipe after the slide that clears the board.
    if (this.allFinishMove) this.slide(directions.indexOf(swipeDirection(this.startPos, event.location)));
    else if (this.staying && !isTap(event)) notYet(event.location);
  }

  finishMove(): void {
    if (--this.curMovingBlock > 0) return;
    // Sent before the win, so the watcher reacts to the last clear first.
    App.inst.dispatchEventWith(EBEventDef.ClearPlaySoundFlag);
    if (!this.node.children.length) App.inst.dispatchEventWith(EventDef.GameOver, true);
  }

  onEdgeRotate({ data }: Event<EdgeTurn>): void {
    // Edges run up, left, down, right. A turn by -90 makes [0, 1, 2, 3] into [1, 2, 3, 0]: the
    // left colour comes up, which is clockwise.
    const turned = <T>(edges: T[]) => edges.map((_, i) => edges[(i + (data.angle === 90 ? 3 : 1)) % 4]);
    this.edgeIds = turned(this.edgeIds);
    this.edgeColor = turned(this.edgeColor);
  }

  private get layout(): CellLayout {
    return new CellLayout(this.row, this.cow, this.node.width / this.cow, this.node.height / this.row);
  }

  /** Read from where the blocks stand, so the order of the children plays no part. */
  private blocksByCell(): (EBBlock | undefined)[] {
    const { layout } = this;
    const blocks = Array<EBBlock | undefined>(this.row * this.cow).fill(undefined);
    for (const child of this.node.children) blocks[layout.indexOf(layout.cellAt(child)!)] = child.get(EBBlock);
    return blocks;
  }

  private slide(edge: EBEdge): void {
    const { layout, blockSpeed } = this;
    const { cells } = layout;
    const byCell = this.blocksByCell();
    const sideways = edge === EBEdge.Left || edge === EBEdge.Right;
    const done = () => this.finishMove();
    let changes = false;
    this.staying = 0;
    for (const line of linesFrom(edge, this.row, this.cow)) {
      // Blocks in order from the edge inwards, without the gaps. Ids 3, 0, 3 towards edge 3 give
      // `gone` 1: the first vanishes, the 0 moves to the edge cell and the last 3 stops behind it.
      const blocks = line.flatMap((i) => byCell[i] ?? []);
      const ids = blocks.map(({ mId }) => mId);
      const gone = vanishingOf(ids, this.edgeIds[edge]);
      this.staying += blocks.length - gone;
      for (const [k, block] of blocks.entries()) {
        const { x, y } = layout.middleOf(cells[line[Math.max(0, k - gone)]]);
        // Nothing changes if no block vanishes and the k-th block already stands in the k-th cell.
        changes ||= gone > 0 || byCell[line[k]] !== block;
        // Blocks that keep their place count too, as they also call `done`. That comes from a
        // tween, after this loop has ended.
        this.curMovingBlock++;
        block.moveToTarget(
          sideways ? { x } : { y },
          blockSpeed,
          k < gone,
          this.edgeColor[edge],
          sideways ? -90 : 0,
          done,
        );
      }
    }
    if (!changes) this.nudge(edge);
  }

  /** Answers a swipe by which nothing moves: all blocks lean against that edge. */
  private nudge(edge: EBEdge): void {
    const { node, home } = this;
    const far = edge === EBEdge.Right || edge === EBEdge.Up ? 10 : -10;
    const way = edge === EBEdge.Left || edge === EBEdge.Right ? { x: home.x + far } : { y: home.y + far };
    stopTweens(node);
    // Starts from `home`, so a nudge that cuts off another leaves no lasting shift.
    tween(node).set(home).to(0.06, way, ease.quadOut).to(0.16, home, ease.backOut).start();
  }
}
