/*
 * Lays out the hexagonal board and puts the obstacles on it. `_createBox` numbers and places the
 * cells and sets the level's fixed stones and holes; `onLoad` then strews the random ones, so the
 * cells must carry their indices and fixed obstacles by the time `super.onLoad()` returns.
 */
import { DataUtil } from '../../../../core/services/DataUtil';
import type { Prefab } from '../../../../engine';
import { assign } from '../../../../engine';
import { FillBoxComOld } from '../../../../kits/grids/FillBoxComOld';
import { HexCell } from './HexCell';

/** The runner's board. When it loads, it strews its random obstacles. */
export class CatchSDBox extends FillBoxComOld {
  /** Between rows, and between the cells of a row. */
  lineDis = -10;
  rowDis = 10;
  obscalePreafb!: Prefab;
  obscaleCount = 6;
  /** Where the runner begins. */
  startCell = 0;
  /** The level's own obstacles and holes. */
  stones: readonly number[] = [];
  holes: readonly number[] = [];

  get cells(): HexCell[] {
    return this.node.children.map((child) => child.get(HexCell)!);
  }
  /**
   * Holes are left out, so the runner's map keeps them open to step into.
   */
  get allExistObscale(): number[] {
    return this.cells.filter(({ isObscale, isLucency }) => isObscale && !isLucency).map(({ index }) => index);
  }

  _createBox(): void {
    this._createCommonBox();
    for (const [index, cell] of this.cells.entries()) {
      const { node } = assign(cell, { index, obscalePreafb: this.obscalePreafb });
      // `row` is the number of cells in a row and `line` the number of rows: with 7 to a row,
      // index 16 is row 2, column 2.
      const [row, col] = [Math.floor(index / this.row), index % this.row];
      node.x = ((row % 2) * node.width) / 1.7 + (col - (this.row - 1) / 2) * (node.width + this.rowDis);
      node.y = ((this.line - 1) / 2 - row) * (node.height + this.lineDis);
      if (this.holes.includes(index) || this.stones.includes(index)) cell.makeObstacle(this.holes.includes(index));
    }
  }

  override onLoad(): void {
    super.onLoad();
    const pool = this.cells.filter(({ index, isObscale }) => index !== this.startCell && !isObscale);
    for (let left = this.obscaleCount; left > 0 && pool.length; left--)
      pool.splice(DataUtil.randomMinToMax(0, pool.length - 1), 1)[0].makeObstacle(false);
  }
}
