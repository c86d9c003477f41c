import { Component, component, type Node, node, type Pieces, type Point } from '../../../../engine';
import { rectHolds } from '../../../../engine/geometry';
import { minus } from '../table/layout';
import { type Cell, centreOf, sizeOf } from './shapes';

/** A shape in a grid of `line` rows and `row` columns. The node's children are the cells, row by row; holes are inactive. */
export class ShapeGrid extends Component {
  line = 0;
  row = 0;

  /** One value for each cell of the grid. */
  values(ofCell: number, ofHole: number): number[][] {
    const { line, row, node } = this;
    return Array.from({ length: line }, (_, r) =>
      node.children.slice(r * row, (r + 1) * row).map(({ active }) => (active ? ofCell : ofHole)),
    );
  }
  /** The first cell or hole whose box holds a point of the world, or −1. */
  indexAt(world: Point): number {
    const point = this.node.toLocal(world);
    return this.node.children.findIndex((cell) => rectHolds(cell.box(), point));
  }
  /** Whether a piece lies over it with any of its cells. */
  isTouchedBy(piece: ShapeGrid): boolean {
    return piece.node.children.some(({ active, worldPlace }) => active && this.indexAt(worldPlace) >= 0);
  }
  /** Where the cells of a piece lie when its first one lies at that index; that may be off the grid. */
  footprint(index: number, piece: ShapeGrid): Cell[] {
    const [column, line] = [index % this.row, Math.floor(index / this.row)];
    return piece.node.children.flatMap(({ active }, i): Cell[] =>
      active ? [[column + (i % piece.row), line + Math.floor(i / piece.row)]] : [],
    );
  }
  /** The way of a piece from where it is to that index. */
  offsetTo(index: number, piece: Node): Point {
    return minus(this.node.children[index], this.node.toLocal(piece.children[0].worldPlace));
  }
}

/** The grid of a shape with its cells, round the node's origin. */
export function gridOf(kind: new () => ShapeGrid, cells: readonly Cell[], pitch: number, look?: () => Pieces): Pieces {
  const [row, line] = sizeOf(cells);
  const children = Array.from({ length: line * row }, (_, i) => {
    const [column, r] = [i % row, Math.floor(i / row)];
    const active = cells.some(([x, y]) => x === column && y === r);
    return node('cell', { ...centreOf([[column, r]], cells, pitch), size: [pitch, pitch], active }, look?.());
  });
  return [component(kind, { line, row }), children];
}
