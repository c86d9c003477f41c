import { Label } from '../../../engine';
import type { Cell } from '../../../kits/grids/cells';
import { PainterMapLogic } from '../../../kits/grids/PainterMapLogic';
import { ChaseGrid, type GridRecord } from '../common/chase/ChaseGrid';
import { CRMapItemLogic } from './CRMapItemLogic';

/** The map: catchers go round its stakes. */
export class CRMapNodeLogic extends PainterMapLogic {
  /** Writes line and column on every cell, for whoever lays out a level. */
  showTip = false;
  private grid!: ChaseGrid;

  override updateMapNode(): void {
    super.updateMapNode();
    for (const [i, cell] of this.node.children.entries()) {
      const tip = cell.children[1];
      tip.active = this.showTip;
      tip.get(Label)!.text = `(${Math.floor(i / this.row)},${i % this.row})`;
    }
  }

  initMapInfo(): void {
    this.grid = new ChaseGrid(this.node.children, this.row, (_, to) => !to.gridNode.get(CRMapItemLogic)!.getIsPut());
  }
  findPath(start: Cell, end: Cell): GridRecord[] {
    return this.grid.findPath(start, end);
  }
}
