import { instantiate, type Prefab } from '../../engine';
import { GridBuilder, relays } from './GridBuilder';

/** A map of cells whose rows may overlap, from the top left. */
export class PainterMapLogic extends GridBuilder {
  gridPrefab?: Prefab;
  @relays line = 0;
  /** Columns. */
  @relays row = 0;
  /** The gap between rows; below 0 they overlap. */
  @relays delta = 0;

  lay(): void {
    this.updateMapNode();
  }
  updateMapNode(): void {
    const { node, gridPrefab, line, row, delta } = this;
    for (const child of node.children) child.remove();
    if (!gridPrefab) return;
    for (let i = 0; i < line * row; i++) node.add(instantiate(gridPrefab));
    const { width: w, height: h } = node.children[0] ?? instantiate(gridPrefab);
    node.width = (w + 1) * row;
    node.height = (h + delta) * line;
    node.children.forEach((cell, i) => {
      cell.x = -node.width / 2 + w / 2 + (i % row) * w;
      cell.y = node.height / 2 - h / 2 - Math.floor(i / row) * (h + delta);
    });
  }
}
