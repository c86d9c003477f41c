/*
 * Gives the hidden-role rules their pictures: each entry of layerSprite holds those of one band,
 * counted from the top.
 */
import type { Picture } from '../../../../engine';
import { HiddenRoleLogic } from './HiddenRoleLogic';

export interface LayerSprite {
  spriteArr: readonly Picture[];
}

/** Bands of pictures. */
export class FindRoleGameLogic extends HiddenRoleLogic<Picture> {
  layerSprite: readonly LayerSprite[] = [];

  protected picturesOf(layer: number): readonly Picture[] {
    return this.layerSprite[layer].spriteArr;
  }
}
