import { App } from '../../../core/app/App';
import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { Component, type Point, type TouchEvent } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import { notYet } from '../../../kits/input/notYet';
import { PieceFinger } from '../../../kits/input/PieceFinger';
import { bounce } from '../../../kits/stackSort/motions';
import { BrainOnBusEvent, cellSize } from './BrainOnBusEvent';
import type { BrainOnBusMap, Seat } from './BrainOnBusMap';

/** Where a seat rests, or a single cell lies, in its bus's space: from the middle of the right wall. */
export function placeOf(
  map: BrainOnBusMap,
  { row, col, rows = 1, cols = 1 }: Pick<Seat, 'row' | 'col'> & Partial<Seat>,
): Point {
  return { x: (col + cols / 2 - map.cols) * cellSize, y: (row + rows / 2 - map.rows / 2) * cellSize };
}

/** A seat follows the finger from free cell to free cell, so it always has a place of its own on the floor. */
export class BrainOnBusSeat extends Component {
  map!: BrainOnBusMap;
  model!: Seat;
  /** The bus stands. */
  isStop = false;
  /** Passengers on their way here. */
  coming = 0;
  /** From the finger to the seat's middle, and where the finger wants that middle. */
  private hold?: { offset: Point; goal: Point };
  private readonly finger = new PieceFinger();

  get isBusy(): boolean {
    return this.coming > 0;
  }
  get dragable(): boolean {
    return !this.model.fixed;
  }
  get origPos(): Point {
    return placeOf(this.map, this.model);
  }

  override onLoad(): void {
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.node.on(type, this.onTouch, this);
    this.sortIn();
  }

  override update(): void {
    const { node } = this;
    const lean = this.hold && this.canMove() ? this.leanTo(this.hold.goal) : { x: 0, y: 0 };
    const { x, y } = this.origPos;
    const near = (from: number, to: number) => (Math.abs(to - from) < 1 ? to : (from + to) / 2);
    node.x = near(node.x, x + lean.x);
    node.y = near(node.y, y + lean.y);
  }

  private canMove(): boolean {
    return this.dragable && this.isStop && !this.isBusy && !LevelOutcome.isDecided;
  }
  private onTouch(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    const point = this.node.parent!.toLocal(event.location);
    if (event.type === 'start') {
      this.onTouchBegan(point);
      // Somebody is on the way to it, or the bus still moves.
      if (this.dragable && !this.canMove()) notYet(event.location);
    } else if (event.type === 'move') this.onTouchMove(point);
    else this.onTouchEnd();
  }
  onTouchBegan(point: Point): void {
    bounce(this.node);
    if (!this.canMove() || this.node.parent!.all(BrainOnBusSeat).some((other) => other !== this && other.hold)) return;
    const goal = this.origPos;
    this.hold = { offset: { x: goal.x - point.x, y: goal.y - point.y }, goal };
    this.node.zIndex = this.map.rows;
    PlaySoundMgr.playSound('拿取');
  }
  onTouchMove(point: Point): void {
    const { hold } = this;
    if (!hold || !this.canMove()) return;
    hold.goal = { x: point.x + hold.offset.x, y: point.y + hold.offset.y };
    while (this.stepTo(hold.goal));
  }
  onTouchEnd(): void {
    if (!this.hold) return;
    this.hold = undefined;
    this.sortIn();
    PlaySoundMgr.playSound('fangxia');
    if (this.isStop) App.inst.dispatchEventWith(BrainOnBusEvent.BOBTouchEnd, { seat: this });
  }

  /** One cell towards the goal, along the longer way first; false when it is there or stuck. */
  private stepTo(goal: Point): boolean {
    const { x, y } = this.origPos;
    const ways = [
      [0, goal.x - x],
      [goal.y - y, 0],
    ].sort((a, b) => Math.hypot(...b) - Math.hypot(...a));
    const way = ways.find(([up, right]) => Math.hypot(up, right) > cellSize / 2 + 1 && this.isFree(up, right));
    if (!way) return false;
    this.model.row += Math.sign(way[0]);
    this.model.col += Math.sign(way[1]);
    return true;
  }
  /** How far it may stand off its cell towards the goal without touching anything. */
  private leanTo(goal: Point): Point {
    const within = (way: number) => Math.max(-cellSize / 2, Math.min(cellSize / 2, way));
    const [right, up] = [within(goal.x - this.origPos.x), within(goal.y - this.origPos.y)];
    const [x, y] = [this.isFree(0, right) ? right : 0, this.isFree(up, 0) ? up : 0];
    if (this.isFree(y, x)) return { x, y };
    return Math.abs(x) > Math.abs(y) ? { x, y: 0 } : { x: 0, y };
  }
  private isFree(up: number, right: number): boolean {
    return this.map.canHold(this.model, this.model.row + Math.sign(up), this.model.col + Math.sign(right));
  }
  /** Seats lower on the floor are drawn in front. */
  private sortIn(): void {
    this.node.zIndex = this.map.rows - 1 - this.model.row;
  }
}
