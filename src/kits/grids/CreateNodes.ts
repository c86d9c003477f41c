import type { Node, Point } from '../../engine';
import { GridBuilder } from './GridBuilder';

/** A grid of copies of several nodes in turn; each line begins with the next one, so two of them make a chequerboard. */
export class CreateNodes extends GridBuilder {
  cell: readonly Node[] = [];
  /** Width and height of a cell. */
  cellWidthHeight: Point = { x: 0, y: 0 };
  /** How many rows and columns. */
  rowAndCol: Point = { x: 0, y: 0 };
  /** Gaps between columns and between rows. */
  padding: Point = { x: 0, y: 0 };
  rowBeginBottom = true;
  colBeginLeft = true;
  isRowCreate = true;
  /** The node that is copied next. */
  curCellIndex = 0;

  lay(): void {
    this.createNodes();
  }

  createNodes(): void {
    this.clearNodes();
    const { cell, node, cellWidthHeight: size, rowAndCol, padding } = this;
    if (!cell.length) return;
    const height = rowAndCol.x * (size.y + padding.y) - padding.y;
    const width = rowAndCol.y * (size.x + padding.x) - padding.x;
    const ys = places(rowAndCol.x, size.y, padding.y, height, !this.rowBeginBottom);
    const xs = places(rowAndCol.y, size.x, padding.x, width, !this.colBeginLeft);
    let first = this.curCellIndex;
    const [outer, inner] = this.isRowCreate ? [ys, xs] : [xs, ys];
    outer.forEach((a, line) => {
      if (line) first = (first + 1) % cell.length;
      this.curCellIndex = first;
      for (const b of inner) {
        const copy = this.copyNext();
        [copy.x, copy.y] = this.isRowCreate ? [b, a] : [a, b];
        node.add(copy);
      }
    });
    // Without a row or a column there is no gap either.
    node.width = Math.max(0, width);
    node.height = Math.max(0, height);
  }
  clearNodes(): void {
    this.node.destroyChildren();
    this.node.width = 0;
    this.node.height = 0;
  }

  private copyNext(): Node {
    const template = this.cell[this.curCellIndex];
    this.curCellIndex = (this.curCellIndex + 1) % this.cell.length;
    template.prepare();
    return template.clone();
  }
}

/** The middles of the cells along one side, which is centred on the node. */
function places(count: number, size: number, gap: number, whole: number, reversed: boolean): number[] {
  const all = Array.from({ length: count }, (_, i) => i * (size + gap) + (size - whole) / 2);
  return reversed ? all.reverse() : all;
}
