/*
 * Lays a grid of points over an area and searches it, best rank first, from the cell nearest one
 * place to the cell nearest another. The cells found are traced back, joined to the true ends, and
 * thinned to the corners that a sampled straight line cannot skip. Each search keeps its own maps,
 * so one object can be asked again with other obstacles. A separate function measures how far a
 * place lies from such a way.
 */
import type { Rect } from '../../engine';
import type { Spot } from '../../engine/geometry';

/**
 * Column step, row step and cost in cells; the diagonal cost matches the straight-line estimate in
 * the ranking.
 */
const side = [
  [1, 0, 1],
  [-1, 0, 1],
  [0, 1, 1],
  [0, -1, 1],
  [1, 1, Math.SQRT2],
  [1, -1, Math.SQRT2],
  [-1, 1, Math.SQRT2],
  [-1, -1, Math.SQRT2],
] as const;

/** Finds ways for a finger over a board: short ones with few corners that keep away from what is blocked. */
export class Ways {
  private readonly columns: number;
  private readonly rows: number;

  constructor(
    private readonly area: Rect,
    private readonly step = 24,
  ) {
    // One more point than whole steps: a width of 100 at step 24 gives 5 columns, at 0, 24, 48, 72
    // and 96.
    this.columns = Math.floor(area.width / step) + 1;
    this.rows = Math.floor(area.height / step) + 1;
  }

  /** `isBlocked` answers for places; both ends count as free. */
  find(from: Spot, to: Spot, isBlocked: (x: number, y: number) => boolean): Spot[] | undefined {
    const { columns, rows } = this;
    const blocked = new Map<number, boolean>();
    const near = (cell: number, [x, y]: Spot) => Math.hypot(this.x(cell) - x, this.y(cell) - y) < 1.3 * this.step;
    const isShut = (cell: number) => {
      let shut = blocked.get(cell);
      if (shut === undefined) {
        // Near an end `isBlocked` is not asked, so a way can start or finish on a blocked place.
        shut = !near(cell, from) && !near(cell, to) && isBlocked(this.x(cell), this.y(cell));
        blocked.set(cell, shut);
      }
      return shut;
    };
    const start = this.cellAt(from);
    const goal = this.cellAt(to);
    const length = new Map([[start, 0]]);
    const before = new Map<number, number>();
    const open = [start];
    const rank = new Map([[start, 0]]);
    const done = new Set<number>();
    while (open.length) {
      let best = 0;
      for (let i = 1; i < open.length; i++) if (rank.get(open[i])! < rank.get(open[best])!) best = i;
      const cell = open[best];
      open[best] = open[open.length - 1];
      open.pop();
      if (cell === goal) return this.straighten([from, ...this.trace(cell, before), to], isBlocked, [from, to]);
      // A cell is pushed again whenever a shorter way to it turns up, so later copies are dropped
      // here.
      if (done.has(cell)) continue;
      done.add(cell);
      const column = cell % columns;
      const row = Math.floor(cell / columns);
      for (const [dx, dy, far] of side) {
        const [c, r] = [column + dx, row + dy];
        if (c < 0 || r < 0 || c >= columns || r >= rows) continue;
        const next = r * columns + c;
        const total = length.get(cell)! + far;
        if (done.has(next) || isShut(next) || total >= (length.get(next) ?? Number.POSITIVE_INFINITY)) continue;
        length.set(next, total);
        before.set(next, cell);
        // The straight line never exceeds the rest of the way, so the goal is first taken out with
        // its shortest length on the grid.
        rank.set(next, total + Math.hypot(c - (goal % columns), r - Math.floor(goal / columns)));
        open.push(next);
      }
    }
    return undefined;
  }

  private x(cell: number): number {
    return this.area.x + (cell % this.columns) * this.step;
  }
  private y(cell: number): number {
    return this.area.y + Math.floor(cell / this.columns) * this.step;
  }
  private cellAt([x, y]: Spot): number {
    // Places outside the area fall to its edge: with 5 columns of 24, an offset of 130 rounds to 5
    // and becomes 4.
    const limit = (value: number, most: number) => Math.max(0, Math.min(most - 1, Math.round(value / this.step)));
    return limit(y - this.area.y, this.rows) * this.columns + limit(x - this.area.x, this.columns);
  }
  private trace(cell: number, before: ReadonlyMap<number, number>): Spot[] {
    const cells: Spot[] = [];
    // Skips the goal cell and the start cell, which has no predecessor, because the real ends
    // stand in for them.
    for (let at = before.get(cell); at !== undefined && before.has(at); at = before.get(at))
      cells.unshift([this.x(at), this.y(at)]);
    return cells;
  }

  /** Leaves out every corner that is not needed. */
  private straighten(way: Spot[], isBlocked: (x: number, y: number) => boolean, ends: readonly Spot[]): Spot[] {
    const isFree = (x: number, y: number) =>
      ends.some((end) => Math.hypot(x - end[0], y - end[1]) < 1.3 * this.step) || !isBlocked(x, y);
    const isOpen = ([ax, ay]: Spot, [bx, by]: Spot) => {
      // Samples lie at most 8 units apart: a line of 100 gets 13 parts and 14 tests.
      const parts = Math.ceil(Math.hypot(bx - ax, by - ay) / 8);
      for (let i = 0; i <= parts; i++)
        if (!isFree(ax + ((bx - ax) * i) / parts, ay + ((by - ay) * i) / parts)) return false;
      return true;
    };
    const kept = [way[0]];
    for (let i = 0; i < way.length - 1; ) {
      let next = way.length - 1;
      // Tries the farthest point first and stops at the direct neighbour untested, so the outer
      // loop moves on each time.
      while (next > i + 1 && !isOpen(way[i], way[next])) next--;
      kept.push(way[next]);
      i = next;
    }
    return kept;
  }
}

/** How near a place lies to a way. */
export function distanceToWay(x: number, y: number, way: readonly Spot[]): number {
  let nearest = Number.POSITIVE_INFINITY;
  for (let i = 0; i < way.length - 1; i++) {
    const [ax, ay] = way[i];
    const [dx, dy] = [way[i + 1][0] - ax, way[i + 1][1] - ay];
    const square = dx * dx + dy * dy;
    // Clamped to the segment: from (0, 0) to (10, 0), the place (14, 3) gives 1.4, cut to 1, and
    // so a distance of 5.
    const t = square ? Math.max(0, Math.min(1, ((x - ax) * dx + (y - ay) * dy) / square)) : 0;
    nearest = Math.min(nearest, Math.hypot(x - ax - t * dx, y - ay - t * dy));
  }
  return nearest;
}
