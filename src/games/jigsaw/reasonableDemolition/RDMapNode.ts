/*
 * Cuts the cells under the map's node into rows, so that mapGrid[r][c] is row r, column c. Here
 * line is the number of rows and row the number of cells in one; until updateMapNode has run, the
 * grid is empty.
 */
import { PainterMapLogic } from '../../../kits/grids/PainterMapLogic';
import { RDMapGridItem } from './RDMapGridItem';

/** The building site. */
export class RDMapNode extends PainterMapLogic {
  private mapGrid: RDMapGridItem[][] = [];

  override updateMapNode(): void {
    super.updateMapNode();
    const cells = this.node.all(RDMapGridItem);
    this.mapGrid = Array.from({ length: this.line }, (_, r) => cells.slice(r * this.row, (r + 1) * this.row));
  }
  getMapGrid(): RDMapGridItem[][] {
    return this.mapGrid;
  }
}
