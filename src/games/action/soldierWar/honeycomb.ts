import { distanceToSegment } from '../../../engine/geometry';
import type { Spot } from '../../../kits/replay/solution';

export interface Cell {
  spot: Spot;
  /** Beside the field: a finger may pass there, but nobody stands there. */
  isOuter: boolean;
}

/** Half a phone's width. */
const side = 375;
const middle = -28;

/**
 * The field's places for camps. Camps in neighbouring cells touch each other, and through every free cell leads a way
 * that is wide enough for a finger.
 */
export class Honeycomb {
  readonly cells: Cell[] = [];
  /** From the middle of a cell to its neighbours' edge. */
  readonly reach: number;
  private readonly near: number[][];

  constructor(columns: number, rows: number) {
    const step = (2 * side) / columns;
    this.reach = step / 2;
    const rise = (step * Math.sqrt(3)) / 2;
    for (let row = -1; row <= rows; row++) {
      const y = Math.round(middle + rise * (row - (rows - 1) / 2));
      for (let x = -side + (row % 2 ? 0 : step / 2); x <= side + 1; x += step) {
        const isOuter = row < 0 || row === rows || Math.abs(x) > side - step / 2 + 1;
        this.cells.push({ spot: [Math.round(x), y], isOuter });
      }
    }
    this.near = this.cells.map((_, a) =>
      [...this.cells.keys()].filter((b) => a !== b && this.apart(a, b) < 1.2 * step),
    );
  }

  private apart(a: number, b: number): number {
    const [from, to] = [this.cells[a].spot, this.cells[b].spot];
    return Math.hypot(from[0] - to[0], from[1] - to[1]);
  }

  /** The shortest way over cells that are open, both ends included. */
  way(from: number, to: number, isOpen: (cell: number) => boolean): number[] | undefined {
    const cameFrom = new Map([[from, from]]);
    for (const cell of cameFrom.keys()) {
      if (cell === to) {
        const way = [to];
        while (way[0] !== from) way.unshift(cameFrom.get(way[0])!);
        return way;
      }
      for (const next of this.near[cell])
        if (!cameFrom.has(next) && (next === to || isOpen(next))) cameFrom.set(next, cell);
    }
    return undefined;
  }

  /** Whether the step between neighbouring cells leads through a gap between two closed ones. */
  isGap(from: number, to: number, isClosed: (cell: number) => boolean): boolean {
    const beside = this.near[from].filter((cell) => this.near[to].includes(cell));
    return beside.length === 2 && beside.every(isClosed);
  }

  /** Whether a finger that goes straight from spot to spot keeps clear of closed cells by so much. */
  isClear(from: Spot, to: Spot, closed: readonly number[], by = 0): boolean {
    const point = ([x, y]: Spot) => ({ x, y });
    return closed.every(
      (cell) => distanceToSegment(point(this.cells[cell].spot), point(from), point(to)) > this.reach + by,
    );
  }
}
