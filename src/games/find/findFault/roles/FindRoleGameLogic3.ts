/*
 * Gives the hidden-role rules prefabs in place of pictures; the layers then need a logic that
 * fills cells with prefabs, such as FindRoleLayerLogic3.
 */
import type { Prefab } from '../../../../engine';
import { HiddenRoleLogic } from './HiddenRoleLogic';

export interface LayerPrefab {
  prefabArr: readonly Prefab[];
}

/** Bands of prefabs, which can move. */
export class FindRoleGameLogic3 extends HiddenRoleLogic<Prefab> {
  layerSprite: readonly LayerPrefab[] = [];

  protected picturesOf(layer: number): readonly Prefab[] {
    return this.layerSprite[layer].prefabArr;
  }
}
