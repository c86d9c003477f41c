import { type Cell, steps } from './cells';

/** A grid that pieces leave over free cells, without nodes: for rules, solvers and makers. All cells start free. */
export class ExitGrid {
  private readonly free: boolean[];

  constructor(
    readonly rowNum: number,
    readonly colNum: number,
    /** x is the row, y the column. Of two that are equally near, the earlier is taken. */
    readonly exits: readonly Cell[],
  ) {
    this.free = Array.from({ length: rowNum * colNum }, () => true);
  }

  isWalkable(row: number, col: number): boolean {
    return row >= 0 && row < this.rowNum && col >= 0 && col < this.colNum && this.free[row * this.colNum + col];
  }
  setWalkable(row: number, col: number, walkable: boolean): void {
    this.free[row * this.colNum + col] = walkable;
  }
  /** Asks anew for every cell. */
  refresh(isWalkable: (row: number, col: number) => boolean): void {
    for (const i of this.free.keys()) this.free[i] = isWalkable(Math.floor(i / this.colNum), i % this.colNum);
  }

  /** Tells which cells have a way out, be they free or not: one walk for all of them, where solvers ask often. */
  findOpen(): (row: number, col: number) => boolean {
    const { colNum, rowNum } = this;
    const exits = new Set(this.exits.map(({ x, y }) => x * colNum + y));
    const reached = new Set([...exits].filter((i) => this.free[i]));
    const beside = (i: number) =>
      Object.values(steps).flatMap(({ x, y }) => {
        const [row, col] = [Math.floor(i / colNum) + x, (i % colNum) + y];
        return row >= 0 && row < rowNum && col >= 0 && col < colNum ? [row * colNum + col] : [];
      });
    // The set grows while it is walked.
    for (const i of reached) for (const next of beside(i)) if (this.free[next]) reached.add(next);
    return (row, col) => {
      const i = row * colNum + col;
      return exits.has(i) || beside(i).some((next) => reached.has(next));
    };
  }

  /**
   * The shortest way from a cell, which need not be free, to an exit, both included; nothing when there is none.
   * `canStep` forbids single steps, as walls between cells do.
   */
  findShortestOutPath(row: number, col: number, canStep?: (from: Cell, to: Cell) => boolean): Cell[] | undefined {
    const indexOf = ({ x, y }: Cell) => x * this.colNum + y;
    const start = { x: row, y: col };
    const ways = new Map([[indexOf(start), [start]]]);
    for (let front: Cell[] = [start]; front.length; ) {
      const exit = this.exits.find((cell) => ways.has(indexOf(cell)));
      if (exit) return ways.get(indexOf(exit));
      const next: Cell[] = [];
      for (const from of front)
        for (const step of Object.values(steps)) {
          const to = { x: from.x + step.x, y: from.y + step.y };
          if (!this.isWalkable(to.x, to.y) || ways.has(indexOf(to)) || canStep?.(from, to) === false) continue;
          ways.set(indexOf(to), [...ways.get(indexOf(from))!, to]);
          next.push(to);
        }
      front = next;
    }
    return undefined;
  }
}
