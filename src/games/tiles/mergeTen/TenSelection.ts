import { white } from '../../../art/drawing/palette';
import { assign, type Color, type Node, type Point, type TouchEvent, tween } from '../../../engine';
import { isDrag } from '../../../kits/input/isTap';
import { TouchBase } from '../../../kits/input/TouchBase';
import { type Area, cellsOf, columns, gap_x, gap_y, rows } from './tens';

const holds = (area: Area | undefined, row: number, column: number) =>
  !!area && row >= area.bottom && row <= area.top && column >= area.left && column <= area.right;

/** How far beside the cells people begin to frame those at the edge. */
const rim = 26;
const isBeside = ({ x }: Point) => x < 0 || x > columns * gap_x;
const nearest = (place: number, pitch: number, count: number) =>
  Math.max(0, Math.min(count - 1, Math.floor(place / pitch)));

/** The rectangle that a finger drags over the cells, which are its node's children. */
export class TenSelection extends TouchBase {
  /** The grey level of a selected cell. */
  colorNum = 180;
  transNode!: Node;
  judge!: { loop: boolean; onSelect(area: Area): void };

  private begin: Point = { x: 0, y: 0 };
  /** The finger came down at the left or right of the cells, and has at most rolled on to them, as a thumb does. */
  private isOnRim = false;
  private beginRow = 0;
  private beginColumn = 0;
  private lastRow = 0;
  private lastColumn = 0;
  /** None without a good touch. */
  private area?: Area;

  override onLoad(): void {
    super.onLoad();
    this.node.hitTest = (world) => {
      const { x, y } = this.node.toLocal(world);
      return Math.min(x, y, columns * gap_x - x, rows * gap_y - y) >= -rim;
    };
  }

  /** On the rim the thumb that holds the phone may slide, too: it gives way to the finger that plays. */
  protected override hearStart(event: TouchEvent): void {
    if (this.area && this.isOnRim) this.pieceFinger.letGo();
    super.hearStart(event);
  }

  override onTouchStart(event: TouchEvent): void {
    if (!this.judge.loop) return;
    this.begin = this.node.toLocal(event.location);
    this.lastRow = this.beginRow = nearest(this.begin.y, gap_y, rows);
    this.lastColumn = this.beginColumn = nearest(this.begin.x, gap_x, columns);
    this.isOnRim = isBeside(this.begin);
    super.onTouchStart(event);
    this.transNode.worldPlace = event.location;
    this.span();
  }

  override onTouchMove(event: TouchEvent): void {
    if (!this.area) return;
    const { x, y } = this.node.toLocal(event.location);
    this.isOnRim &&= isBeside({ x, y }) || !isDrag(event);
    if (x >= 0 && x < columns * gap_x) this.lastColumn = Math.floor(x / gap_x);
    if (y >= 0 && y < rows * gap_y) this.lastRow = Math.floor(y / gap_y);
    this.span();
    const [dx, dy] = [x - this.begin.x, y - this.begin.y];
    assign(this.transNode, {
      scaleX: dx < 0 ? -1 : 1,
      scaleY: dy < 0 ? -1 : 1,
      width: Math.abs(dx),
      height: Math.abs(dy),
    });
  }

  override onTouchEnd(event: TouchEvent): void {
    super.onTouchEnd(event);
    const { area } = this;
    if (!area) return;
    this.transNode.width = this.transNode.height = 0;
    this.select(undefined);
    const isThumb = this.isOnRim && cellsOf(area).length === 1;
    if (!event.interrupted && !isThumb) this.judge.onSelect(area);
  }

  private span(): void {
    const { beginRow, lastRow, beginColumn, lastColumn } = this;
    this.select({
      bottom: Math.min(beginRow, lastRow),
      top: Math.max(beginRow, lastRow),
      left: Math.min(beginColumn, lastColumn),
      right: Math.max(beginColumn, lastColumn),
    });
  }

  /** Compares whole rectangles: a quick finger crosses several columns at once. */
  private select(next: Area | undefined): void {
    const { area: last, node } = this;
    const grey: Color = `#${this.colorNum.toString(16).padStart(2, '0').repeat(3)}`;
    for (const [r, c] of last ? cellsOf(last) : [])
      if (!holds(next, r, c)) node.children[r * columns + c].color = white;
    for (const [r, c] of next ? cellsOf(next) : []) {
      if (holds(last, r, c)) continue;
      const cell = node.children[r * columns + c];
      cell.color = grey;
      tween(cell).to(0.05, { scale: 1.2 }).to(0.05, { scale: 1 }).start();
    }
    this.area = next;
  }
}
