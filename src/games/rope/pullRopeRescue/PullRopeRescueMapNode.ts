import { assign, Component, instantiate, type Node, type Point, type Prefab } from '../../../engine';
import { FindPos } from './PRRDef';
import { PullRopeRescueGridNode } from './PullRopeRescueGridNode';

/** A cell in a search: `x` is its row, `y` its column. */
export interface CellRecord extends Point {
  gridNode: Node;
  g: number;
  f: number;
  parent?: CellRecord;
  /** The quarter through which the search enters it. */
  findPos?: FindPos;
}

/** In the order in which neighbours are visited. */
const exits = [
  [-1, 0, 'isUpCanGo', FindPos.Down],
  [0, -1, 'isLeftCanGo', FindPos.Right],
  [0, 1, 'isRightCanGo', FindPos.Left],
  [1, 0, 'isDownCanGo', FindPos.Up],
] as const;

const wallsOf = ({ gridNode }: CellRecord) => gridNode.get(PullRopeRescueGridNode)!;

/** Its children are the cells, row by row. */
export class PullRopeRescueMapNode extends Component {
  /** `line` counts rows, `row` columns. */
  line = 0;
  row = 0;
  /** The gaps between rows, and between columns. */
  deltaX = 0;
  deltaY = 0;
  gridPrefab!: Prefab;
  mapList: CellRecord[][] = [];

  updateMapNode(): void {
    const { node, line, row, deltaX, deltaY } = this;
    node.destroyChildren();
    for (let i = 0; i < line * row; i++) {
      const cell = instantiate(this.gridPrefab);
      node.width = (cell.width + deltaY) * row - deltaY;
      node.height = (cell.height + deltaX) * line - deltaX;
      cell.x = (cell.width - node.width) / 2 + (i % row) * (cell.width + deltaY);
      cell.y = (node.height - cell.height) / 2 - Math.floor(i / row) * (cell.height + deltaX);
      node.add(cell);
    }
  }

  initMapList(): void {
    const { children } = this.node;
    this.mapList = Array.from({ length: this.line }, (_, x) =>
      Array.from({ length: this.row }, (_, y) => ({ x, y, gridNode: children[x * this.row + y], g: 0, f: 0 })),
    );
  }

  /** The cells from start to end; none if ropes are in the way. A cell remembers only one quarter of entry. */
  findPath(from: Point, to: Point, fromQuarter: FindPos, toQuarter: FindPos): CellRecord[] {
    this.initMapList();
    const [start, end] = [this.mapList[from.x][from.y], this.mapList[to.x][to.y]];
    const closed = new Set<CellRecord>();
    const open = [start];
    start.findPos = fromQuarter;
    for (let current = open.shift(); current; current = open.sort((a, b) => a.f - b.f).shift()) {
      if (current === end) {
        if (wallsOf(end).isACanToB(end.findPos!, toQuarter)) return this.generatePath(end);
        // It is not closed: it may yet be reached from another side.
        continue;
      }
      for (const [dx, dy, canGo, entry] of exits) {
        const next = this.mapList[current.x + dx]?.[current.y + dy];
        if (!next || closed.has(next) || !wallsOf(current)[canGo](current.findPos!)) continue;
        const cost = current.g + 10;
        next.findPos = entry;
        if (next === end || next.g === 0 || next.g > cost) assign(next, { g: cost, parent: current });
        next.f = next.g + Math.abs(end.x - next.x) + Math.abs(end.y - next.y);
        if (!open.includes(next)) open.push(next);
      }
      closed.add(current);
    }
    return [];
  }

  private generatePath(record: CellRecord): CellRecord[] {
    return record.parent ? [...this.generatePath(record.parent), record] : [record];
  }
}
