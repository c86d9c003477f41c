export interface Spot {
  readonly x: number;
  readonly y: number;
}

interface Shelf {
  y: number;
  height: number;
  /** Free stretches [from, to), in order, never touching. */
  free: [number, number][];
}

/**
 * Gives out upright boxes of a square page and takes them back. Boxes stand on shelves of about their own height:
 * pictures of one kind come and go in numbers, and the gap that one leaves fits the next.
 */
export class Shelves {
  private readonly shelves: Shelf[];

  constructor(private readonly size: number) {
    this.shelves = [{ y: 0, height: size, free: [[0, size]] }];
  }

  /** The upper left corner of a free place, or nothing if there is none. */
  add(width: number, height: number): Spot | undefined {
    let best: Shelf | undefined;
    for (const shelf of this.shelves) {
      if (shelf.height < height || !shelf.free.some(([from, to]) => to - from >= width)) continue;
      if (!best || this.cost(shelf, height) < this.cost(best, height)) best = shelf;
    }
    if (!best) return undefined;
    if (this.isEmpty(best)) this.split(best, height);
    const at = best.free.findIndex(([from, to]) => to - from >= width);
    const stretch = best.free[at];
    const x = stretch[0];
    stretch[0] += width;
    if (stretch[0] === stretch[1]) best.free.splice(at, 1);
    return { x, y: best.y };
  }

  remove({ x, y }: Spot, width: number): void {
    const at = this.shelves.findIndex((shelf) => shelf.y === y);
    const shelf = this.shelves[at];
    const next = shelf.free.findIndex(([from]) => from > x);
    shelf.free.splice(next < 0 ? shelf.free.length : next, 0, [x, x + width]);
    for (let i = shelf.free.length - 1; i > 0; i--) {
      if (shelf.free[i - 1][1] !== shelf.free[i][0]) continue;
      shelf.free[i - 1][1] = shelf.free[i][1];
      shelf.free.splice(i, 1);
    }
    if (!this.isEmpty(shelf)) return;
    // Empty neighbours become one shelf again, which any height fits.
    for (const i of [at + 1, at]) {
      const [upper, lower] = [this.shelves[i - 1], this.shelves[i]];
      if (!upper || !lower || !this.isEmpty(upper) || !this.isEmpty(lower)) continue;
      upper.height += lower.height;
      this.shelves.splice(i, 1);
    }
  }

  /** Room wasted above a box. An empty shelf can be cut to measure, which is only worse than a nearly fitting one. */
  private cost(shelf: Shelf, height: number): number {
    return this.isEmpty(shelf) ? height / 4 : shelf.height - height;
  }

  private isEmpty({ free }: Shelf): boolean {
    return free.length === 1 && free[0][0] === 0 && free[0][1] === this.size;
  }

  private split(shelf: Shelf, height: number): void {
    const rest = shelf.height - height;
    if (rest < 8) return;
    this.shelves.splice(this.shelves.indexOf(shelf) + 1, 0, {
      y: shelf.y + height,
      height: rest,
      free: [[0, this.size]],
    });
    shelf.height = height;
  }
}
