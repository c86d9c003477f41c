import { stepCounts } from '../../../../kits/graphs/links';

/** Six-sided cells in rows, the odd ones shifted to the right. A cell is its index, row by row from the top. */
export class HexGrid {
  /** For each cell its neighbours on the board. */
  readonly links: number[][];

  /** `sidesFirst` puts left and right before the two above, where the order of neighbours counts. */
  constructor(
    readonly rows: number,
    readonly cols: number,
    sidesFirst = false,
  ) {
    this.links = Array.from({ length: rows * cols }, (_, cell) => {
      const { row, col } = this.placeOf(cell);
      const left = col - 1 + (row % 2);
      const pair = (r: number, a: number, b: number) =>
        [a, b].filter((c) => r >= 0 && r < rows && c >= 0 && c < cols).map((c) => r * cols + c);
      const [above, sides] = [pair(row - 1, left, left + 1), pair(row, col - 1, col + 1)];
      return [...(sidesFirst ? [...sides, ...above] : [...above, ...sides]), ...pair(row + 1, left, left + 1)];
    });
  }

  get cells(): number[] {
    return [...this.links.keys()];
  }
  placeOf(cell: number): RowCol {
    return { row: Math.floor(cell / this.cols), col: cell % this.cols };
  }
  indexOf({ row, col }: RowCol): number {
    return row * this.cols + col;
  }
  isEdge(cell: number): boolean {
    return this.links[cell].length < 6;
  }
  /** The cells on which the runner has got away: the edge, the holes and, in a duel, those beside a hole. */
  exits(holes: readonly number[], isDuel: boolean): number[] {
    const isBesideHole = (cell: number) => isDuel && this.links[cell].some((next) => holes.includes(next));
    return this.cells.filter((cell) => this.isEdge(cell) || holes.includes(cell) || isBesideHole(cell));
  }
}

interface RowCol {
  row: number;
  col: number;
}

/** The runner's own map, and its step: to any open neighbour, wherever that leads. */
export class CatchSDAILogic {
  readonly closed: Set<number>;

  constructor(
    readonly grid: HexGrid,
    obstacles: readonly number[],
    public cell: number,
  ) {
    this.closed = new Set(obstacles);
  }

  openAround(cell = this.cell): number[] {
    return this.grid.links[cell].filter((next) => !this.closed.has(next));
  }
  /** False where it was closed already. */
  close(cell: number): boolean {
    return !this.closed.has(cell) && Boolean(this.closed.add(cell));
  }
  /** Whether it could move. */
  searchBestPath(random: () => number): boolean {
    const open = this.openAround();
    if (open.length) this.cell = open[Math.floor(random() * open.length)];
    return open.length > 0;
  }
}

/** How many steps each cell is from the nearest exit that can still be reached. */
export function stepsOut({ grid, closed }: CatchSDAILogic, exits: readonly number[]): number[] {
  const isOpen = (cell: number) => !closed.has(cell);
  return stepCounts(grid.links, exits.filter(isOpen), isOpen);
}

/** The obstacles round all cells that it can still reach. */
export function wallAround({ grid, closed, cell }: CatchSDAILogic): number[] {
  const steps = stepCounts(grid.links, [cell], (next) => !closed.has(next));
  return [...closed].filter((wall) => grid.links[wall].some((next) => steps[next] < Number.POSITIVE_INFINITY));
}

/** A plain player's choice: the runner's neighbour that is nearest to an exit, and among those the roomiest. */
export function bestBlock(runner: CatchSDAILogic, exits: readonly number[], holes: readonly number[]): number {
  const { grid, closed } = runner;
  const steps = stepsOut(runner, exits);
  const danger = (cell: number) => runner.openAround(cell).length - 10 * Math.min(steps[cell], 20);
  const canBlock = (cell: number) => !closed.has(cell) && cell !== runner.cell && !holes.includes(cell);
  const near = runner.openAround().filter(canBlock);
  if (!near.length) return grid.cells.find(canBlock)!;
  return near.reduce((best, cell) => (danger(cell) > danger(best) ? cell : best));
}
