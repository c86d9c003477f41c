import { assign, Component, type Node, type Point, type TouchEvent } from '../../../../engine';
import { rectHolds } from '../../../../engine/geometry';
import { childUnder, nearestNode } from '../../../../kits/grids/underFinger';
import { FirstFinger } from '../../../../kits/input/FirstFinger';
import { CircleCatLogic } from '../../common/circleCat/CircleCatLogic';
import { announce } from '../../common/turns/announce';
import { CatchSDBoxItemOld } from './CatchSDBoxItemOld';
import { CatchSDEventDef } from './CatchSDEventDef';

const holdToPaint = 0.5;

/** Takes all touches of a board: taps, strokes after a hold, and dragging the runner. */
export class ResetTouchLogic extends Component {
  BoxNode!: Node;
  playerNode!: Node;
  private state: 'idle' | 'holding' | 'painting' | 'dragging' = 'idle';
  private held = 0;
  private last?: CatchSDBoxItemOld;
  private home: Point = { x: 0, y: 0 };
  private readonly finger = new FirstFinger();

  override onLoad(): void {
    const led = (handle: (at: Point) => void) => (event: TouchEvent) => {
      if (this.finger.leads(event)) handle.call(this, event.location);
    };
    this.node.on('start', led(this.touchStart), this);
    this.node.on('move', led(this.touchMove), this);
    const [end, letGo] = [led(this.touchEnd), led(this.letGo)];
    this.node.on('end', end, this);
    this.node.on('cancel', (event) => (event.interrupted ? letGo(event) : end(event)), this);
  }

  override update(dt: number): void {
    if (this.state !== 'holding') return;
    if (this.held >= holdToPaint) {
      this.state = 'painting';
      this.last?.onMovingTouch();
    }
    this.held += dt;
  }

  touchStart(at: Point): void {
    const { playerNode } = this;
    const { x, y } = playerNode.parent!.toLocal(at);
    this.held = 0;
    this.home = { x: playerNode.x, y: playerNode.y };
    this.state = rectHolds(playerNode.box(), { x, y: y - playerNode.height / 2 }) ? 'dragging' : 'holding';
    // A walking runner would be put back between two cells.
    if (this.state === 'dragging' && !this.node.parent!.get(CircleCatLogic)!.isPlayersTurn) this.state = 'idle';
    if (this.state === 'holding') this.last = this.cellUnder(at);
  }

  touchMove(at: Point): void {
    if (this.state === 'idle') return;
    if (this.state === 'dragging') {
      this.playerNode.worldPlace = at;
      return;
    }
    const cell = this.cellUnder(at);
    if (!cell) return;
    if (this.state === 'painting') {
      cell.onMovingTouch();
      if (this.last !== cell) this.last?.FillBoxClickCatBox2();
    }
    this.last = cell;
  }

  touchEnd(at: Point): void {
    if (this.state === 'idle') return;
    const cell = this.cellUnder(at);
    if (this.state !== 'dragging') (cell ?? this.last)?.onTouchEnd();
    else if (cell) announce(CatchSDEventDef.FillBoxMovePlayer, cell.index);
    else assign(this.playerNode, this.home);
    this.state = 'idle';
    this.last = undefined;
  }

  /** Nobody has decided where the finger ends: only what it has painted stays. */
  private letGo(): void {
    if (this.state === 'dragging') assign(this.playerNode, this.home);
    if (this.state === 'painting') this.last?.FillBoxClickCatBox2();
    this.state = 'idle';
    this.last = undefined;
  }

  /** The boxes of the cells leave gaps where their pictures leave none. */
  private cellUnder(at: Point): CatchSDBoxItemOld | undefined {
    const { children } = this.BoxNode;
    const found = childUnder(this.BoxNode, at, 'first') ?? nearestNode(children, at, 0.62 * children[0].width);
    return found?.get(CatchSDBoxItemOld);
  }
}
