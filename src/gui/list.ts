import { Mask, Node } from '../engine';
import { Com } from './com';
import type { Definition } from './definition';
import { UIObject } from './object';
import { create } from './packages';
import { Scroller } from './scroller';

export interface ListLooks {
  /** Rows follow each other downwards, or to the right with `across`. */
  across?: boolean;
  columns?: number;
  gap?: number;
  /** Between columns; `gap` without it. */
  gapX?: number;
  /** Free room before the first row and behind the last one. */
  pad?: number;
  /** Only the rows in view exist and are used again, so `renderItem` sets everything. */
  virtual?: boolean;
  /** Every item is a page of the list's own size. */
  paged?: boolean;
  /** Radii of its upper and lower corners: where it lies in the corners of a sheet. */
  corners?: Mask['corners'];
}

/** How far marks and shadows may stick out of a row. */
const overhang = 16;

/** Equal rows of one kind, filled by `renderItem`. */
export class List<R extends UIObject = UIObject> extends Com {
  row!: Definition<R>;
  across = false;
  columns = 1;
  gap = 0;
  gapX?: number;
  pad = 0;
  virtual = false;
  paged = false;
  /** Fills a row. Click handlers that it gives replace those of the time before. */
  renderItem?: (index: number, row: R) => void;
  private total = 0;
  /** What stands where; only the rows in view when it is virtual. */
  private readonly shown = new Map<number, R>();
  private spare: R[] = [];
  private readonly port = new Node('port');
  private readonly mask: Mask;
  private readonly scroller: Scroller;

  constructor() {
    super();
    this.port.anchorX = 0;
    this.port.anchorY = 1;
    this.holder = new Node('rows');
    this.port.add(this.holder);
    this.mask = this.port.addComponent(Mask);
    this.node.add(this.port);
    this.scroller = this.node.addComponent(Scroller);
    this.scroller.onScroll = () => this.scrolled();
  }

  get corners(): Mask['corners'] {
    return this.mask.corners;
  }
  set corners(value: Mask['corners']) {
    this.mask.corners = value;
  }

  /** How many items there are. Setting it fills all rows again. */
  get count(): number {
    return this.total;
  }
  set count(value: number) {
    this.total = Math.max(0, value);
    this.measure();
    this.refresh();
  }

  /** Fills all rows again. */
  refresh(): void {
    this.arrange();
    for (const [index, row] of this.shown) this.render(index, row);
  }

  /** The row of an item, if it exists now. */
  rowAt(index: number): R | undefined {
    return this.shown.get(index);
  }

  /** Brings an item into view, in the middle where there is room. */
  scrollTo(index: number, animated = false): void {
    const [step, length] = [this.step, this.across ? this.width : this.height];
    const start = this.pad + Math.floor(index / this.columns) * step;
    this.scroller.scrollTo(this.paged ? start : start - (length - step + this.gap) / 2, animated);
  }
  get scrolledBy(): number {
    return this.scroller.offset;
  }
  /** The page in view, in page mode. */
  get currentPage(): number {
    return this.paged ? Math.min(this.total - 1, Math.max(0, Math.round(this.scroller.offset / this.step))) : 0;
  }

  protected override build(): void {
    this.catchTouches();
  }

  protected override resized(): void {
    this.port.width = Math.max(0, this.width);
    this.port.height = Math.max(0, this.height);
    if (!this.row) return;
    const { page, offset } = this.scroller;
    this.measure();
    // The page in view stays, and with it the list rests on a whole one.
    if (page && this.paged) this.scroller.scrollTo(Math.round(offset / page) * this.step, false);
    this.fillFresh();
  }

  private get rowWidth(): number {
    if (this.paged) return this.width;
    return this.row.props.w ?? (this.across ? 0 : (this.width - (this.columns - 1) * this.spaceX) / this.columns);
  }
  private get rowHeight(): number {
    return this.paged ? this.height : (this.row.props.h ?? 0);
  }
  private get spaceX(): number {
    return this.gapX ?? this.gap;
  }
  /** From one line to the next. */
  private get step(): number {
    return Math.max(1, (this.across ? this.rowWidth : this.rowHeight) + this.gap);
  }

  private measure(): void {
    const { scroller, paged, step } = this;
    const own = this.across ? this.width : this.height;
    scroller.across = this.across;
    const lines = Math.ceil(this.total / this.columns);
    scroller.page = paged ? step : 0;
    scroller.room = Math.max(0, lines * step - this.gap + 2 * this.pad - own);
    // What sticks out of the rows, such as a mark on a corner, is only cut where rows scroll.
    this.mask.enabled = scroller.room > 0.5;
    if (scroller.offset > scroller.room) scroller.scrollTo(scroller.room, false);
  }

  private scrolled(): void {
    const { offset } = this.scroller;
    this.holder.x = this.across ? -offset : 0;
    this.holder.y = this.across ? 0 : offset;
    if (this.virtual) this.fillFresh();
    else this.hideUnseen();
  }

  private fillFresh(): void {
    for (const index of this.arrange()) this.render(index, this.shown.get(index)!);
  }

  /** Sees to it that the rows that are needed exist and stand in their places; answers those that came in. */
  private arrange(): number[] {
    const [first, end] = this.needed();
    for (const [index, row] of this.shown) {
      if (index >= first && index < end) continue;
      this.shown.delete(index);
      this.spare.push(row);
    }
    const fresh: number[] = [];
    for (let index = first; index < end; index++) {
      if (this.shown.has(index)) continue;
      const row = this.spare.pop() ?? this.make();
      this.shown.set(index, row);
      fresh.push(index);
    }
    // A plain list has exactly its rows, so that code may go by their places.
    if (!this.virtual) for (const row of this.spare.splice(0)) row.dispose();
    for (const row of this.spare) row.allowed = false;
    for (const [index, row] of this.shown) this.putRow(index, row);
    this.hideUnseen();
    return fresh;
  }

  /** Rows out of view are not drawn, and painted only when they first come in. */
  private hideUnseen(): void {
    const [first, end] = this.inView();
    for (const [index, row] of this.shown) row.allowed = index >= first && index < end;
  }

  private needed(): [first: number, end: number] {
    return this.virtual ? this.inView() : [0, this.total];
  }

  private inView(): [first: number, end: number] {
    const start = this.scroller.offset - this.pad;
    const end = start + (this.across ? this.width : this.height);
    const from = Math.floor((start - overhang) / this.step);
    const to = Math.ceil((end + overhang) / this.step);
    return [Math.max(0, from * this.columns), Math.min(this.total, to * this.columns)];
  }

  private make(): R {
    const row = create(this.row);
    row.name = this.row.identity.url?.split('/').pop() ?? 'row';
    this.addChild(row);
    return row;
  }

  private putRow(index: number, row: R): void {
    const { rowWidth, rowHeight, columns, across, pad, step } = this;
    row.setSize(rowWidth, rowHeight);
    const line = pad + Math.floor(index / columns) * step;
    const place = index % columns;
    const size = across ? rowHeight : rowWidth;
    const space = this.spaceX;
    const all = columns * size + (columns - 1) * space;
    const side = ((across ? this.height : this.width) - all) / 2 + place * (size + space);
    row.setXY(across ? line : side, across ? side : line);
  }

  private render(index: number, row: R): void {
    row.clearRowClick();
    UIObject.fillsRow = true;
    try {
      this.renderItem?.(index, row);
    } finally {
      UIObject.fillsRow = false;
    }
  }
}
