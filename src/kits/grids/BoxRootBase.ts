import { instantiate, Layout, type Prefab } from '../../engine';
import { GridBuilder, relays } from './GridBuilder';

/** `row` × `col` copies of one cell, placed by the node's layout. */
export class BoxRootBase extends GridBuilder {
  @relays row = 10;
  @relays col = 10;
  @relays boxPrefab?: Prefab;
  layout?: Layout;

  override onLoad(): void {
    super.onLoad();
    this.layout = this.node.get(Layout);
  }
  lay(): void {
    this._updateBox();
  }

  _updateBox(): void {
    const { node, boxPrefab, row, col } = this;
    node.destroyChildren();
    if (!boxPrefab) return;
    for (let i = 0; i < row * col; i++) node.add(instantiate(boxPrefab));
    const cell = node.children[0] ?? instantiate(boxPrefab);
    node.width = col * cell.width;
    node.height = row * cell.height;
    node.get(Layout)?.layout();
    this._updateCustom();
  }
  /** For boards that add something to their cells. */
  _updateCustom(): void {}
}
