/*
 * Fills the cells of a sliding band with instances of prefabs instead of setting a sprite.
 */
import { instantiate, type Node, type Prefab } from '../../../../engine';
import { FindRoleLayerLogic } from './FindRoleLayerLogic';

/** A band whose cells hold prefabs. */
export class FindRoleLayerLogic3 extends FindRoleLayerLogic<Prefab> {
  addPrefab(cell: Node, prefabs: readonly Prefab[], k: number): void {
    cell.add(instantiate(prefabs[k]));
  }

  protected override fillCell(cell: Node, prefabs: readonly Prefab[], k: number): void {
    // Further cells are clones of the first, which is already filled by then, so without this they
    // would hold its prefab as well.
    cell.destroyChildren();
    this.addPrefab(cell, prefabs, k);
  }
}
