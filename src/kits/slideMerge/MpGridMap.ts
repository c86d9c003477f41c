import { Component, instantiate, type Prefab } from '../../engine';
import { cellSize } from './art';

/** Lays out the cells of a board around its middle, line by line. */
export class MpGridMap extends Component {
  line = 0;
  row = 0;
  gridPrefab!: Prefab;

  override build(): void {
    for (let x = 0; x < this.line; x++)
      for (let y = 0; y < this.row; y++) {
        const cell = instantiate(this.gridPrefab);
        cell.x = (y + 0.5 - this.row / 2) * cellSize.width;
        cell.y = (this.line / 2 - x - 0.5) * cellSize.height;
        this.node.add(cell);
      }
  }
}
