import type { Node } from '../../../../engine';
import { assign } from '../../../../engine';
import { type Cell, isSameCell, steps } from '../../../../kits/grids/cells';

/** What the search knows of a cell. */
export interface GridRecord extends Cell {
  g: number;
  h: number;
  f: number;
  parent?: GridRecord;
  /** 0 plain, 1 start, 2 target. */
  type: number;
  readonly gridNode: Node;
}

const stepCost = 10;
/** Of equally short ways, this order picks one. */
const looks = [steps.up, steps.left, steps.right, steps.down];
const _sortFunc = (a: GridRecord, b: GridRecord) => a.f - b.f;

/** The ways of those who chase over a board, from cell to cell and never diagonally. */
export class ChaseGrid {
  readonly mapGridList: GridRecord[][] = [];

  /** `cells` go line by line from the top. */
  constructor(
    cells: readonly Node[],
    columns: number,
    private readonly canStep: (from: GridRecord, to: GridRecord) => boolean,
  ) {
    for (const [i, gridNode] of cells.entries()) {
      const [x, y] = [Math.floor(i / columns), i % columns];
      if (y === 0) this.mapGridList.push([]);
      this.mapGridList[x].push({ x, y, g: 0, h: 0, f: 0, type: 0, gridNode });
    }
  }

  /** A shortest way with both its ends; empty where there is none. */
  findPath(start: Cell, end: Cell): GridRecord[] {
    if (isSameCell(start, end)) return [];
    this.resetMapGridList();
    const open = [this.mapGridList[start.x][start.y]];
    const closed = new Set<GridRecord>();
    open[0].type = 1;
    this.mapGridList[end.x][end.y].type = 2;
    for (let current = open.shift(); current; current = open.sort(_sortFunc).shift()) {
      if (current.type === 2) return this.generatePath(current);
      closed.add(current);
      for (const step of looks) {
        const next = this.mapGridList[current.x + step.x]?.[current.y + step.y];
        if (!next || closed.has(next) || !this.canStep(current, next)) continue;
        if (next.g === 0 || next.g > current.g + stepCost) {
          next.g = current.g + stepCost;
          next.parent = current;
        }
        next.h = Math.abs(end.x - next.x) + Math.abs(end.y - next.y);
        next.f = next.g + next.h;
        if (!open.includes(next)) open.push(next);
      }
    }
    console.log('find path failed.', '从', start.x, start.y, '->', end.x, end.y);
    return [];
  }

  private generatePath(record: GridRecord): GridRecord[] {
    return record.parent ? [...this.generatePath(record.parent), record] : [record];
  }
  private resetMapGridList(): void {
    for (const record of this.mapGridList.flat()) assign(record, { type: 0, g: 0, h: 0, f: 0, parent: undefined });
  }
}
