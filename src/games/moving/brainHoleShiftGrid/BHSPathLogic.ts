import { PlaySoundMgr } from '../../../core/services/PlaySoundMgr';
import { assign, instantiate, type Node, type Point, type Prefab, type TouchEvent } from '../../../engine';
import { tremor } from '../../../engine/units';
import { GameLogicBase } from '../../../flow/rules/GameLogicBase';
import { FirstFinger } from '../../../kits/input/FirstFinger';
import { isMereTap } from '../../../kits/input/isTap';
import { sayWish } from '../../../kits/screen/nudge';
import { BHSCell } from './BHSCell';
import { BHSTrail } from './BHSTrail';

/** Neighbours may lie this much further apart than a cell is wide. */
const gap = 10;
/** A quick finger is seen at few places: what lies between them counts as touched too. */
const stride = 8;
const effectTime = 0.5;

/**
 * One path from cell to cell under the finger, never twice over the same one. It is won when it covers the whole grid.
 * What the path looks like, and when it is judged, differs from logic to logic.
 */
export abstract class BHSPathLogic<Cell extends BHSCell = BHSCell> extends GameLogicBase {
  /** The sound of a step; empty: all steps are silent. */
  soundName = '';
  /** The sound of a step onto a red cell, where it has one of its own. */
  redSoundName?: string;
  /** Shown for a moment on every cell that the path enters. */
  spinePrefab?: Prefab;

  mapNode!: Node;
  /** The cells in their order; the last one is where the path goes on. */
  path: Node[] = [];
  /** Moves of the finger change the path. */
  isDrawing = false;
  /** How many cells there are to cover. */
  cellGoal = 0;
  isOver = false;
  private isTouchable = true;
  /** The finger came down on a cell that a path can take, before there was more of the path than its first cell. */
  private isUndrawn = false;
  protected trail?: BHSTrail;
  private readonly finger = new FirstFinger();
  private last: Point = { x: 0, y: 0 };

  override onLoad(): void {
    super.onLoad();
    this.mapNode = this.node.child('mapNode')!;
    this.trail = this.node.first(BHSTrail);
    this.mapNode.on('start', this.touchStart, this);
    this.mapNode.on('move', this.touchMove, this);
    this.mapNode.on('end', this.touchEnd, this);
    this.mapNode.on('cancel', this.touchEnd, this);
    this.cellGoal = this.mapNode.children.filter((cell) => !this.cellOf(cell).isHide).length;
    this.draw();
  }
  /** From now on the map feels no finger. */
  endTouch(): void {
    this.isTouchable = false;
    this.trail?.finish();
    for (const type of ['start', 'move', 'end', 'cancel'] as const) this.mapNode.off(type, undefined, this);
  }

  // ── Touches ──

  touchStart(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    this.last = event.location;
    const cell = this.cellAt(event.location);
    this.isUndrawn = !!cell && this.path.length < 2 && !this.cellOf(cell).isShowRed;
    if (!cell) return;
    if (!this.path.length) {
      if (this.cellOf(cell).isStart) this.begin(cell);
      else this.trail?.call();
    } else if (this.isNextToHead(cell)) this.goTo(cell, false);
    else this.trail?.call();
  }

  touchMove(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    const { last } = this;
    const { location: to } = event;
    this.last = to;
    const parts = Math.max(1, Math.ceil(Math.hypot(to.x - last.x, to.y - last.y) / stride));
    // A path that a tap has completed is judged after the whole move, which may cut it first.
    const waits = this.isComplete;
    for (let i = 1; i <= parts && this.isTouchable; i++) {
      this.moveOver({ x: last.x + ((to.x - last.x) * i) / parts, y: last.y + ((to.y - last.y) * i) / parts });
      if (!waits || i === parts) this.judge();
    }
  }

  touchEnd(event: TouchEvent): void {
    if (!this.finger.leads(event)) return;
    this.isDrawing = false;
    if (this.isUndrawn && this.path.length < 2 && isMereTap(event, tremor)) sayWish(this.startCell!, '拖一拖');
    // Taps alone bring no move that would judge them.
    if (!event.interrupted) this.judge();
  }

  private moveOver(location: Point): void {
    const cell = this.cellAt(location);
    if (!cell) return;
    if (!this.isDrawing) {
      const at = this.path.indexOf(cell);
      if (at >= 0) this.cutBack(at);
    } else if (cell !== this.head && this.isNextToHead(cell)) this.goTo(cell, true);
  }

  // ── The path ──

  get head(): Node {
    return this.path.at(-1)!;
  }
  /** Where a path may begin. */
  get startCell(): Node | undefined {
    return this.mapNode.children.find((cell) => this.cellOf(cell).isStart);
  }

  private begin(cell: Node): void {
    this.path = [cell];
    this.isDrawing = true;
    this.draw();
  }

  private goTo(cell: Node, isDragged: boolean): void {
    const at = this.path.indexOf(cell);
    if (at >= 0) this.cutBack(at);
    else this.enter(cell, isDragged);
  }

  private enter(node: Node, isDragged: boolean): void {
    const step = this.path.length + 1;
    const cell = this.cellOf(node);
    const { isShowRed: isRed } = cell;
    if (isRed && cell.gridNum !== step) {
      this.isDrawing = false;
      cell.notCanShow();
      return;
    }
    this.isDrawing = true;
    this.path.push(node);
    this.onGrown();
    cell.updateTouchShow(true, step);
    this.draw();
    this.showEffect(node);
    if (isDragged) this.playMoveSound(isRed);
  }

  private cutBack(at: number): void {
    this.isDrawing = true;
    const left = this.path.splice(at + 1);
    this.onCut();
    for (const node of left) {
      const cell = this.cellOf(node);
      if (!cell.isStart) cell.updateTouchShow(false);
    }
    this.onRestored();
    this.draw();
  }

  private draw(): void {
    const { path, startCell } = this;
    this.trail?.show(path.length || !startCell ? path : [startCell]);
  }

  // ── What the logics add ──

  /** A cell has joined the path and does not show it yet. */
  protected onGrown(): void {}
  /** The path is shorter; the cells that left it don't show it yet. */
  protected onCut(): void {}
  protected onRestored(): void {}
  /** After each move of a finger, and when it lifts. */
  protected abstract judge(): void;

  private showEffect(cell: Node): void {
    if (!this.spinePrefab) return;
    const effect = instantiate(this.spinePrefab);
    assign(effect, this.placeIn(this.node, cell));
    this.node.add(effect);
    this.scheduleOnce(() => effect.remove(), effectTime);
  }

  playMoveSound(isRed: boolean): void {
    const name = isRed ? (this.redSoundName ?? this.soundName) : this.soundName;
    if (this.soundName && name) PlaySoundMgr.playSound(name);
  }

  /** The path covers the grid, and nothing has been decided yet. */
  protected get isComplete(): boolean {
    return !this.isOver && this.path.length === this.cellGoal;
  }

  // ── The grid ──

  protected cellOf(node: Node): Cell {
    return node.get(BHSCell) as Cell;
  }
  private cellAt(location: Point): Node | undefined {
    const { x, y } = this.mapNode.toLocal(location);
    return this.mapNode.children.find((node) => {
      const box = node.box();
      const isIn = x >= box.x && x <= box.x + box.width && y >= box.y && y <= box.y + box.height;
      return isIn && !this.cellOf(node).isHide;
    });
  }
  private isNextToHead({ x, y }: Node): boolean {
    const { head } = this;
    return (
      (x === head.x && Math.abs(y - head.y) <= head.height + gap) ||
      (y === head.y && Math.abs(x - head.x) <= head.width + gap)
    );
  }
  /** A cell's place in another node's space. */
  protected placeIn(space: Node, { x, y }: Node): Point {
    return space.toLocal(this.mapNode.toWorld({ x, y }));
  }
}
