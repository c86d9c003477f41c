/*
 * Lays cells and fence slots as child nodes, then reads them back by name into rows for the path
 * search. The reading relies on the order in which updateMapNode adds them, row by row from the
 * left, so the two methods must change together. The search is given getIsWalkAToB, which looks at
 * the slot between two cells.
 */
import { assign, instantiate, type Node, type Prefab } from '../../../engine';
import type { Cell } from '../../../kits/grids/cells';
import { GridBuilder, relays } from '../../../kits/grids/GridBuilder';
import { ChaseGrid, type GridRecord } from '../common/chase/ChaseGrid';
import { SNYPObstacleLogic } from './SNYPObstacleLogic';
import { gap, half, lift } from './yard';

/** The yard's cells with a slot for a fence in every gap. A ring of hidden cells lets butchers walk round it. */
export class SavePigMapLogic extends GridBuilder {
  gridPrefab!: Prefab;
  /** The slot between a cell and the one below it. */
  lineObstaclePrefab!: Prefab;
  /** The slot between a cell and the one to its right. */
  rowObstaclePrefab!: Prefab;
  @relays line = 0;
  /** Columns. */
  @relays row = 0;
  deltaX = gap;
  deltaY = gap;
  gridNodeArr: Node[] = [];
  lineNodeArr: Node[] = [];
  rowNodeArr: Node[] = [];
  /**
   * mapLineList[r][c] lies between rows r and r + 1, mapRowList[r][c] between columns c and c + 1
   * of row r.
   */
  private mapList!: { grid: ChaseGrid; mapLineList: Node[][]; mapRowList: Node[][] };

  lay(): void {
    this.updateMapNode();
  }
  /**
   * A yard of 3 rows and 4 columns gives 5 · 6 = 30 cells, 4 · 6 = 24 line slots and 5 · 5 = 25
   * row slots.
   */
  updateMapNode(): void {
    const [rows, columns] = [this.line + 2, this.row + 2];
    this.node.destroyChildren();
    const put = (made: Node, x: number, y: number) => this.node.add(assign(made, { x, y }));
    for (let r = 0; r < rows; r++) {
      const cells = Array.from({ length: columns }, () => instantiate(this.gridPrefab));
      for (const [c, cell] of cells.entries()) {
        // Ring cells are switched off, yet they keep their place and are still found among the
        // children.
        cell.active = r > 0 && r < rows - 1 && c > 0 && c < columns - 1;
        const x = (c - (columns - 1) / 2) * (cell.width + this.deltaX);
        put(cell, x, ((rows - 1) / 2 - r) * (cell.height + this.deltaY));
        // The cell on the left already has its x, because put assigns it before the loop goes on.
        if (c > 0) put(instantiate(this.rowObstaclePrefab), cells[c - 1].x + cell.width / 2 + lift, cell.y + lift);
      }
      if (r > 0) for (const cell of cells) put(instantiate(this.lineObstaclePrefab), cell.x, cell.y + half);
    }
  }

  initMapInfo(): void {
    const named = (name: string) => this.node.children.filter((child) => child.name === name);
    const inRows = (nodes: Node[], length: number) =>
      Array.from({ length: nodes.length / length }, (_, r) => nodes.slice(r * length, (r + 1) * length));
    const columns = this.row + 2;
    this.gridNodeArr = named('gridPrefab');
    this.lineNodeArr = named('linePrefab');
    this.rowNodeArr = named('rowPrefab');
    this.mapList = {
      grid: new ChaseGrid(this.gridNodeArr, columns, (a, b) => this.getIsWalkAToB(a, b)),
      mapLineList: inRows(this.lineNodeArr, columns),
      mapRowList: inRows(this.rowNodeArr, columns - 1),
    };
  }

  /** For two neighbouring cells. */
  getIsWalkAToB(a: Cell, b: Cell): boolean {
    const { mapLineList, mapRowList } = this.mapList;
    // x is the row and y the column: (2, 1) to (2, 2) reads mapRowList[2][1], and (1, 3) to (2, 3)
    // reads mapLineList[1][3].
    const slot = (a.x === b.x ? mapRowList : mapLineList)[Math.min(a.x, b.x)][Math.min(a.y, b.y)];
    return !slot.get(SNYPObstacleLogic)!.isShow;
  }
  /** Cells are counted with the ring. */
  findPath(start: Cell, end: Cell): GridRecord[] {
    return this.mapList.grid.findPath(start, end);
  }
}
