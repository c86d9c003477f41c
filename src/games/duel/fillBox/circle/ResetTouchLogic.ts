/*
 * Turns the touches of one finger into taps, strokes or a move of the runner. `touchStart` chooses
 * between dragging and holding, `update` turns a long enough hold into painting, and the end of
 * the touch returns to idle. While painting, a cell gets its obstacle when the finger enters it
 * and is closed for the runner when the finger leaves it. The last cell goes through `onTouchEnd`
 * like a tap, which gives the runner his one turn for the whole stroke.
 */
import { assign, Component, type Node, type Point, type TouchEvent } from '../../../../engine';
import { rectHolds } from '../../../../engine/geometry';
import { heldToPlay } from '../../../../engine/keys';
import { placesOf } from '../../../../kits/drawing/StrokeRecorder';
import { childUnder, nearestNode } from '../../../../kits/grids/underFinger';
import { FirstFinger } from '../../../../kits/input/FirstFinger';
import { isDrag } from '../../../../kits/input/isTap';
import { announce } from '../../common/turns/announce';
import { CatchSDBoxItemOld } from './CatchSDBoxItemOld';
import { CatchSDEventDef } from './CatchSDEventDef';
import { CatchSDGameLogicOld } from './CatchSDGameLogicOld';

/**
 * Seconds from touching down until a stroke begins to block cells.
 */
const holdToPaint = 0.5;

/** Takes all touches of a board: taps, strokes after a hold, and dragging the runner. */
export class ResetTouchLogic extends Component {
  BoxNode!: Node;
  playerNode!: Node;
  private state: 'idle' | 'holding' | 'painting' | 'dragging' = 'idle';
  private held = 0;
  /**
   * The cell the finger was last on; gaps and places off the board do not clear it.
   */
  private last?: CatchSDBoxItemOld;
  private home: Point = { x: 0, y: 0 };
  private readonly finger = new FirstFinger();

  /**
   * The rules are looked up on the parent, so this node has to be a direct child of the level's
   * node.
   */
  private get rules(): CatchSDGameLogicOld {
    return this.node.parent!.get(CatchSDGameLogicOld)!;
  }

  override onLoad(): void {
    heldToPlay.add(this.node);
    const led = (handle: (touch: TouchEvent) => void) => (event: TouchEvent) => {
      if (this.finger.leads(event)) handle.call(this, event);
    };
    this.node.on('start', led(this.touchStart), this);
    this.node.on('move', led(this.touchMove), this);
    const [end, letGo] = [led(this.touchEnd), led(this.letGo)];
    this.node.on('end', end, this);
    // An interrupted touch is dropped by `letGo`; any other cancel counts as lifting the finger.
    this.node.on('cancel', (event) => (event.interrupted ? letGo(event) : end(event)), this);
  }

  override update(dt: number): void {
    if (this.state !== 'holding') return;
    // Moving does not reset the hold, so painting starts at the cell the finger has reached by
    // then. The time is checked before `dt` is added: with steps of 0.25 it starts in the third.
    if (this.held >= holdToPaint) {
      this.state = 'painting';
      this.last?.onMovingTouch();
    }
    this.held += dt;
  }

  touchStart({ location: at }: TouchEvent): void {
    const { playerNode } = this;
    const { x, y } = playerNode.parent!.toLocal(at);
    this.held = 0;
    this.home = { x: playerNode.x, y: playerNode.y };
    // Lowering the point by half the height moves the touch area up over the figure: at a height
    // of 100, a touch 80 above the node is tested at 30.
    this.state = rectHolds(playerNode.box(), { x, y: y - playerNode.height / 2 }) ? 'dragging' : 'holding';
    // A walking runner would be put back between two cells.
    if (this.state === 'dragging' && !this.rules.isPlayersTurn) this.state = 'idle';
    if (this.state === 'holding') this.last = this.cellUnder(at);
  }

  touchMove(touch: TouchEvent): void {
    if (this.state === 'idle') return;
    // Moves only the picture; the rules hear of the new cell at the end of the touch.
    if (this.state === 'dragging') this.playerNode.worldPlace = touch.location;
    // A quick finger leaps over cells.
    else for (const at of placesOf(touch)) this.comeTo(this.cellUnder(at));
  }
  private comeTo(cell?: CatchSDBoxItemOld): void {
    if (!cell) return;
    if (this.state === 'painting') {
      cell.onMovingTouch();
      // Staying on one cell announces nothing. From 32 to 25, 25 gets its obstacle first and then
      // 32 is closed.
      if (this.last !== cell) this.last?.FillBoxClickCatBox2();
    }
    this.last = cell;
  }

  touchEnd(touch: TouchEvent): void {
    if (this.state === 'idle') return;
    const cell = this.cellUnder(touch.location);
    if (this.state === 'dragging') {
      // The runner's head lies over the next cell, where a tap must not send it.
      if (cell && isDrag(touch)) announce(CatchSDEventDef.FillBoxMovePlayer, cell.index);
      else assign(this.playerNode, this.home);
    } else {
      const isStroke = this.state === 'painting';
      // The finger may have leapt since the last move, so the cells in between are painted before
      // the last one takes its tap.
      if (isStroke) this.touchMove(touch);
      // A finger lifted off the cells still taps the last one it was on.
      (cell ?? this.last)?.onTouchEnd();
      // Comes after the tap, so that the last cell is already closed when the way out is checked.
      if (isStroke) this.rules.onStrokeEnd();
    }
    this.state = 'idle';
    this.last = undefined;
  }

  /** Nobody has decided where the finger ends: only what it has painted stays. */
  private letGo(): void {
    if (this.state === 'dragging') assign(this.playerNode, this.home);
    // The cell under the finger shows its obstacle but is not closed yet; this closes it without
    // giving the runner a turn.
    if (this.state === 'painting') this.last?.FillBoxClickCatBox2();
    this.state = 'idle';
    this.last = undefined;
  }

  /** The boxes of the cells leave gaps where their pictures leave none. */
  private cellUnder(at: Point): CatchSDBoxItemOld | undefined {
    const { children } = this.BoxNode;
    // Off the boxes the nearest cell counts, within 0.62 of a cell's width. The width is taken
    // from the first child, so the board must not be empty.
    const found = childUnder(this.BoxNode, at, 'first') ?? nearestNode(children, at, 0.62 * children[0].width);
    return found?.get(CatchSDBoxItemOld);
  }
}
