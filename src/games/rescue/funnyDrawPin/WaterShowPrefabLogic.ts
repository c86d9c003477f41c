import { Component, type Picture, Sprite } from '../../../engine';
import type { ParticleType } from './PinDef';

/** The speck that shows one drop within its liquid: a glint, an ember or a bubble. */
export class WaterShowPrefabLogic extends Component {
  pictures: Partial<Record<ParticleType, Picture>> = {};

  showPar(kind: ParticleType): void {
    this.node.get(Sprite)!.picture = this.pictures[kind];
  }
}
