/*
 * Pairs the cell nodes of a floor with an ExitGrid of the same size, which does the searching.
 * `floor` has to be set before `onLoad`, which builds both from it. Walkability is not read from
 * the nodes: the owner reports it through `setWalkable` before it asks for ways out.
 */
import { Component, type Node } from '../../engine';
import type { Cell } from '../grids/cells';
import { ExitGrid } from '../grids/ExitGrid';
import type { Floor } from './floor';

class GridCell {
  constructor(readonly node: Node) {}

  /** Whether its piece can leave now: the cell is lit. */
  get clickable(): boolean {
    return this.node.children[0].active;
  }
  set clickable(can: boolean) {
    this.node.children[0].active = can;
  }
}

/** The cells of a floor as nodes, and the ways out of it. */
export class TCGridMap extends Component {
  floor!: Floor;
  cells: GridCell[][] = [];
  private grid!: ExitGrid;

  get rowNum(): number {
    return this.floor.rows;
  }
  get colNum(): number {
    return this.floor.cols;
  }

  override onLoad(): void {
    const { rows, cols, exits } = this.floor;
    const { children } = this.node.child('cells')!;
    this.grid = new ExitGrid(rows, cols, exits);
    // The children of "cells" have to lie row by row: with 4 columns, row 1 takes children 4 to 7.
    this.cells = Array.from({ length: rows }, (_, row) =>
      children.slice(row * cols, (row + 1) * cols).map((cell) => new GridCell(cell)),
    );
  }

  setWalkable(row: number, col: number, walkable: boolean): void {
    this.grid.setWalkable(row, col, walkable);
  }
  findShortestOutPath(row: number, col: number): Cell[] | undefined {
    return this.grid.findShortestOutPath(row, col);
  }
}
