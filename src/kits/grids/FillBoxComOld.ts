import { instantiate, type Node, type Prefab } from '../../engine';
import { GridBuilder, relays } from './GridBuilder';

/** A board of `line` rows and `row` columns. The board itself places its cells. */
export abstract class FillBoxComOld extends GridBuilder {
  boxPrefab!: Prefab;
  @relays line = 0;
  /** Columns. */
  @relays row = 0;

  lay(): void {
    this._updateBoxRoute();
  }
  _updateBoxRoute(): void {
    this._reset();
    this._createBox();
  }
  _reset(): void {
    this.node.width = 0;
    this.node.height = 0;
    this.node.destroyChildren();
  }

  /** Makes and places the cells, perhaps with `_createCommonBox`. */
  abstract _createBox(): void;

  /** Row by row; the node takes the size of the board. */
  _createCommonBox(): void {
    const { node, line, row } = this;
    for (let i = 0; i < line * row; i++) {
      const cell = instantiate(this.boxPrefab);
      this.mark(cell, i);
      node.add(cell);
    }
    const [cell] = node.children;
    if (!cell) return;
    node.width = row * cell.width;
    node.height = line * cell.height;
  }
  protected mark(_cell: Node, _index: number): void {}
}
