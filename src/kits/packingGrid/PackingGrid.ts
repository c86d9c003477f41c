import type { Cell } from '../grids/cells';
import { ExitGrid } from '../grids/ExitGrid';
import { SlotRow } from '../slots/SlotRow';

/** The kind that is wanted while no box takes pieces. Kinds count from 1. */
const None = 0;
export const boxSize = 3;

export interface Piece {
  readonly kind: number;
}

/** The kinds of the boxes in the order in which they come, and of the pieces in the order in which they are laid. */
export interface Deal {
  boxes: number[];
  pieces: number[];
}

/**
 * The rules, without nodes or time. Pieces stand in columns that close up to the front, wait in slots and go into the
 * box that is in place. Every piece is in exactly one of the three at any moment, wherever its look may be.
 */
export class PackingGrid {
  /** Front first, with the reserve behind the visible `lines`. */
  readonly columns: Piece[][];
  readonly slots = new SlotRow<Piece>(5, 1, (piece) => piece.kind);
  readonly boxes: number[] = [];
  curBoxIndex = 0;
  /** Pieces that have a place in the current box, also those still on their way to it. */
  curInBoxNum = 0;
  isBoxInPlace = false;

  constructor(
    readonly lines: number,
    columns: number,
    deal: Deal,
  ) {
    this.columns = Array.from({ length: columns }, () => []);
    this.append(deal);
  }

  get wanted(): number {
    return this.isBoxInPlace && !this.isBoxFull ? this.boxes[this.curBoxIndex] : None;
  }
  get isBoxFull(): boolean {
    return this.curInBoxNum === boxSize;
  }
  get remaining(): number {
    return boxSize * (this.boxes.length - this.curBoxIndex) - this.curInBoxNum;
  }
  get isWon(): boolean {
    return this.curBoxIndex >= this.boxes.length;
  }
  /** Never while the boxes change: the next one may take what waits. */
  get isLost(): boolean {
    return this.wanted !== None && this.slots.isFull && !this.slots.ofKind(this.wanted).length;
  }

  append({ boxes, pieces }: Deal): void {
    this.boxes.push(...boxes);
    for (const [i, kind] of pieces.entries()) this.columns[i % this.columns.length].push({ kind });
  }

  /** x is the row, y the column. */
  cellOf(piece: Piece): Cell | undefined {
    const y = this.columns.findIndex((column) => column.includes(piece));
    return y < 0 ? undefined : { x: this.columns[y].indexOf(piece), y };
  }
  /** Who stands before a piece in its column, the nearest first. */
  before(piece: Piece): Piece[] {
    const { x, y } = this.cellOf(piece)!;
    return this.columns[y].slice(0, x).reverse();
  }
  /** The first `rows` of the store, row by row from the front. */
  inRows(rows = Math.max(...this.columns.map((column) => column.length))): Piece[] {
    const pieces: Piece[] = [];
    for (let row = 0; row < rows; row++) for (const column of this.columns) if (column[row]) pieces.push(column[row]);
    return pieces;
  }

  /** The empty columns, ascending. */
  findNullRow(): number[] {
    return this.columns.flatMap((column, i) => (column.length ? [] : [i]));
  }

  /** Who has a way out, row by row: the front row, and all who border on free cells that lead to an empty column. */
  get tappable(): Piece[] {
    const { columns, lines } = this;
    // The free cells of neighbouring columns always meet in the last row.
    const leadsOut = columns.map(() => false);
    for (const empty of this.findNullRow())
      for (const step of [-1, 1]) for (let i = empty; columns[i]?.length < lines; i += step) leadsOut[i] = true;
    const isWay = (row: number, i: number) => leadsOut[i] && columns[i].length <= row;
    const found: Piece[] = [];
    for (let row = 0; row < lines; row++)
      for (const [i, column] of columns.entries())
        if (column[row] && (!row || isWay(row, i - 1) || isWay(row, i + 1) || isWay(row + 1, i)))
          found.push(column[row]);
    return found;
  }

  /** The cells that a piece passes after its own, through the first empty column that it can reach. */
  findPath({ x: row, y: column }: Cell): Cell[] {
    if (!row) return [];
    for (const y of this.findNullRow()) {
      const grid = new ExitGrid(this.lines, this.columns.length, [{ x: row, y }]);
      grid.refresh((r, c) => !this.columns[c][r]);
      const way = grid.findShortestOutPath(row, column);
      if (way) return [...way.slice(1), { x: 0, y }];
    }
    return [];
  }

  /** Moves a piece from its column to the first free slot, and answers which that is; −1 when there is none. */
  take(piece: Piece): number {
    const slot = this.slots.put(piece);
    if (slot >= 0) this.remove(piece);
    return slot;
  }

  /** Gives waiting pieces of the wanted kind their places in the box, in slot order. */
  load(isReady: (piece: Piece) => boolean = () => true): Piece[] {
    const sent = this.reserve(this.slots.ofKind(this.wanted).filter(isReady));
    for (const piece of sent) this.slots.remove(piece);
    return sent;
  }

  /** Gives the places left in the box to the foremost pieces of its kind in the store. */
  fill(): Piece[] {
    const sent = this.reserve(this.inRows().filter(({ kind }) => kind === this.wanted));
    for (const piece of sent) this.remove(piece);
    return sent;
  }

  swap(first: Piece, second: Piece): void {
    const [a, b] = [this.cellOf(first)!, this.cellOf(second)!];
    this.columns[a.y][a.x] = second;
    this.columns[b.y][b.x] = first;
  }

  /** The full box is gone; the next one is not in place yet. */
  nextBox(): void {
    this.curBoxIndex++;
    this.curInBoxNum = 0;
    this.isBoxInPlace = false;
  }

  private reserve(pieces: Piece[]): Piece[] {
    const sent = pieces.slice(0, boxSize - this.curInBoxNum);
    this.curInBoxNum += sent.length;
    return sent;
  }
  private remove(piece: Piece): void {
    const { x, y } = this.cellOf(piece)!;
    this.columns[y].splice(x, 1);
  }
}
