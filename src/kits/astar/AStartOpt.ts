import { BinaryHeaps } from './BinaryHeaps';
import { type GridData, NodePoint } from './GridData';

/**
 * Finds a shortest way over a grid in four directions. Set the grid's ends and clear its flags first, then read
 * `path` when a search answered true. Games with other rules of movement override `search`.
 */
export class AStartOpt {
  _heuristic: (node: NodePoint) => number = this.manhattan;
  _straightCost = 1;
  _diagCos = Math.SQRT2;
  _gridData!: GridData;
  _open!: BinaryHeaps;
  _close!: NodePoint[];
  _startNode!: NodePoint;
  _endNode!: NodePoint;
  _path!: NodePoint[];

  /** The nodes from start to end, of the last search that found a way. */
  get path(): NodePoint[] {
    return this._path;
  }

  findPath(grid: GridData): boolean {
    return this.findPathOnce(grid, grid.startNode, grid.endNode);
  }

  findPathOnce(grid: GridData, start: NodePoint, end: NodePoint): boolean {
    this._gridData = grid;
    this._open = new BinaryHeaps();
    this._close = [];
    this._startNode = start;
    this._endNode = end;
    return this.search();
  }

  search(): boolean {
    const { numCols, numRows } = this._gridData;
    let node = this._startNode;
    node.g = 0;
    node.h = this._heuristic(node);
    node.f = node.h;
    while (node !== this._endNode) {
      // The order in which neighbours are met decides between ways of equal length.
      for (let x = Math.max(0, node.x - 1); x <= Math.min(numCols - 1, node.x + 1); x++) {
        for (let y = Math.max(0, node.y - 1); y <= Math.min(numRows - 1, node.y + 1); y++) {
          const next = this._gridData.getNode(x, y);
          const aside = x !== node.x && y !== node.y;
          if (next === node || aside || !next.walkable || this.isClose(next)) continue;
          this.reach(next, node);
        }
      }
      node.status = NodePoint.CLOSE;
      this._close.push(node);
      const best = this._open.pop();
      if (!best) return false;
      node = best;
    }
    this.buildPath();
    return true;
  }

  /** Notes the way to `next` over `from`, if there was none or only a longer one. */
  protected reach(next: NodePoint, from: NodePoint): void {
    const g = from.g + this._straightCost;
    const known = this.isOpen(next);
    if (known && next.g <= g) return;
    next.g = g;
    next.h = this._heuristic(next);
    next.f = g + next.h;
    next.parent = from;
    if (known) {
      this._open.valueChanged(next);
    } else {
      next.status = NodePoint.OPEN;
      this._open.push(next);
    }
  }

  buildPath(): void {
    this._path = [this._endNode];
    while (this._path[0] !== this._startNode) this._path.unshift(this._path[0].parent!);
  }

  isOpen(node: NodePoint): boolean {
    return node.status === NodePoint.OPEN;
  }

  isClose(node: NodePoint): boolean {
    return node.status === NodePoint.CLOSE;
  }

  manhattan(node: NodePoint): number {
    return (Math.abs(node.x - this._endNode.x) + Math.abs(node.y - this._endNode.y)) * this._straightCost;
  }

  pythagorean(node: NodePoint): number {
    return Math.hypot(node.x - this._endNode.x, node.y - this._endNode.y);
  }

  diagonal(node: NodePoint): number {
    const x = Math.abs(node.x - this._endNode.x);
    const y = Math.abs(node.y - this._endNode.y);
    const both = Math.min(x, y);
    return both * this._diagCos + (x + y - 2 * both) * this._straightCost;
  }
}
