import { HexGrid } from '../../common/circleCat/hex';

/** Cells as bits. */
type Cells = bigint;

const bitOf = (cell: number): Cells => 1n << BigInt(cell);

/** Whether the runner can force its way out, whatever the player does. */
export class Escape {
  private readonly grid: HexGrid;
  private readonly exits: readonly number[];
  /** By the free cells and the runner's: how it gets out, or for how many steps it was found to be held. */
  private readonly known = new Map<bigint, { way: Cells; heldFor: number }>();

  constructor(rows: number, cols: number, holes: readonly number[]) {
    this.grid = new HexGrid(rows, cols, true);
    this.exits = this.grid.exits(holes, true);
  }

  /** Whether it can force its way after a block, with these cells free. Each turn takes one of them, so it is over by then. */
  isForced(at: number, free: readonly number[], steps = free.length): boolean {
    const cells = free.reduce((set, cell) => set | bitOf(cell), 0n);
    return this.threat(at, cells, steps) > 0n;
  }

  /** It moves. Answers the cells of a way out that one block on another cell doesn't stop. */
  private threat(at: number, free: Cells, steps: number): Cells {
    const next = this.grid.links[at].filter((cell) => free & bitOf(cell));
    const exit = next.find((cell) => this.exits.includes(cell));
    if (exit !== undefined) return bitOf(exit);
    for (const cell of next) {
      const way = this.wayFrom(cell, free, steps - 1);
      if (way) return way | bitOf(cell);
    }
    return 0n;
  }

  /** The player moves. Answers the cells of its ways out if no block stops them all. */
  private wayFrom(at: number, free: Cells, steps: number): Cells {
    if (steps < 1) return 0n;
    const key = (free << 8n) | BigInt(at);
    const known = this.known.get(key) ?? { way: 0n, heldFor: 0 };
    this.known.set(key, known);
    if (!known.way && known.heldFor < steps) {
      // The shortest ways are the quickest to find, and leave the fewest cells to try.
      known.way = this.wayFrom(at, free, steps - 1) || this.provenWay(at, free, steps);
      known.heldFor = steps;
    }
    return known.way;
  }
  private provenWay(at: number, free: Cells, steps: number): Cells {
    let way = this.threat(at, free, steps);
    for (let tried = bitOf(at); way & ~tried; ) {
      const block = way & ~tried & -(way & ~tried);
      const other = this.threat(at, free & ~block, steps);
      if (!other) return 0n;
      way |= other;
      tried |= block;
    }
    return way;
  }
}
