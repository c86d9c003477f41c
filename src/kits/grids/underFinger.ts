import type { Node, Point, Rect } from '../../engine';
import { distance, distanceToRect, rectHolds } from '../../engine/geometry';
import type { Cell, Direction } from './cells';

/** The index of the child whose box holds a point of the world, hidden children included; −1 for none. */
export function indexUnder(parent: Node, world: Point, which: 'first' | 'last' = 'last'): number {
  const point = parent.toLocal(world);
  const holds = parent.children.map((child) => rectHolds(child.box(), point));
  return which === 'first' ? holds.indexOf(true) : holds.lastIndexOf(true);
}

export const childUnder = (parent: Node, world: Point, which?: 'first' | 'last'): Node | undefined =>
  parent.children[indexUnder(parent, world, which)];

/** The node nearest to a point of the world, the first among equals; `reach` counts in the space of its parent. */
export const nearestNode = (nodes: readonly Node[], world: Point, reach = Number.POSITIVE_INFINITY): Node | undefined =>
  nearest(nodes, reach, (node) => distance(node, node.parent?.toLocal(world) ?? world));

/**
 * The piece whose box is nearest to a point of the world: for what may be thinner than a fingertip, where nothing else
 * lies under that. `reach` counts in the world.
 */
export const nearestBox = <T extends { worldBox(): Rect }>(
  pieces: readonly T[],
  world: Point,
  reach: number,
): T | undefined => nearest(pieces, reach, (piece) => distanceToRect(world, piece.worldBox()));

function nearest<T>(pieces: readonly T[], reach: number, awayOf: (piece: T) => number): T | undefined {
  let found: T | undefined;
  let least = Number.POSITIVE_INFINITY;
  for (const piece of pieces) {
    const away = awayOf(piece);
    if (away > reach || away >= least) continue;
    found = piece;
    least = away;
  }
  return found;
}

/** Where the cells of a grid lie, around the origin of the grid's own space. */
export class CellLayout {
  constructor(
    readonly lines: number,
    readonly columns: number,
    /** From one cell's middle to the next. */
    readonly cellWidth: number,
    readonly cellHeight = cellWidth,
  ) {}

  get size(): [width: number, height: number] {
    return [this.columns * this.cellWidth, this.lines * this.cellHeight];
  }
  /** Line by line from the top. */
  get cells(): Cell[] {
    const { lines, columns } = this;
    return Array.from({ length: lines * columns }, (_, i) => ({ x: Math.floor(i / columns), y: i % columns }));
  }

  has({ x, y }: Cell): boolean {
    return x >= 0 && x < this.lines && y >= 0 && y < this.columns;
  }
  indexOf({ x, y }: Cell): number {
    return x * this.columns + y;
  }
  middleOf({ x, y }: Cell): Point {
    return { x: (y - (this.columns - 1) / 2) * this.cellWidth, y: ((this.lines - 1) / 2 - x) * this.cellHeight };
  }
  /** For a finger: `cellAt(grid.toLocal(location))`. */
  cellAt({ x, y }: Point): Cell | undefined {
    const line = Math.floor(this.lines / 2 - y / this.cellHeight);
    const cell = { x: line, y: Math.floor(this.columns / 2 + x / this.cellWidth) };
    return this.has(cell) ? cell : undefined;
  }
}

/** A tie goes to the horizontal, and no way at all is "right". */
export function swipeDirection(from: Point, to: Point): Direction {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  if (Math.abs(dx) >= Math.abs(dy)) return dx >= 0 ? 'right' : 'left';
  return dy >= 0 ? 'up' : 'down';
}
