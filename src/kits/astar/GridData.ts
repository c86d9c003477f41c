import type { Point } from '../../engine/math';

/** One cell of a grid, with what a search notes on it. Games may add fields of their own. */
export class NodePoint {
  static readonly OPEN = 1;
  static readonly CLOSE = 2;

  walkable = true;
  /** Cost from the start, estimate to the end, and their sum. */
  g = 0;
  h = 0;
  f = 0;
  parent: NodePoint | null = null;
  status = 0;

  constructor(
    public x: number,
    public y: number,
  ) {}
}

export class GridData {
  _nodes: NodePoint[][];
  _startNode!: NodePoint;
  _endNode!: NodePoint;
  _StartNodes: NodePoint[] = [];
  _endNodes: NodePoint[] = [];

  constructor(
    public _numCols: number,
    public _numRows: number,
  ) {
    this._nodes = Array.from({ length: _numCols }, (_, x) =>
      Array.from({ length: _numRows }, (_, y) => new NodePoint(x, y)),
    );
  }

  get numCols(): number {
    return this._numCols;
  }

  get numRows(): number {
    return this._numRows;
  }

  get startNode(): NodePoint {
    return this._startNode;
  }

  get endNode(): NodePoint {
    return this._endNode;
  }

  get startNodes(): NodePoint[] {
    return this._StartNodes;
  }

  get endNodes(): NodePoint[] {
    return this._endNodes;
  }

  getNode(x: number, y: number): NodePoint {
    return this._nodes[x][y];
  }

  setStartNode(x: number, y: number): void {
    this._startNode = this.getNode(x, y);
  }

  setEndNode(x: number, y: number): void {
    this._endNode = this.getNode(x, y);
  }

  setStartNodes(points: readonly Point[]): void {
    for (const { x, y } of points) this._StartNodes.push(new NodePoint(x, y));
  }

  setEndNodes(points: readonly Point[]): void {
    for (const { x, y } of points) this._endNodes.push(new NodePoint(x, y));
  }

  setWalkable(x: number, y: number, walkable: boolean): void {
    this.getNode(x, y).walkable = walkable;
  }

  /** Makes the nodes ready for the next search. */
  clearNodeFlag(): void {
    for (const node of this._nodes.flat()) node.status = 0;
  }
}
