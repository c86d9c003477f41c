import type { Node } from '../../../engine';

export enum ParticleType {
  None,
  Water,
  Lave,
  venom,
}

/** One source of liquid. */
export interface WaterParticleInfo {
  parType: ParticleType;
  isInfinite: boolean;
  /** How many drops a finite source makes. */
  parNum: number;
  parPosNode: Node;
}
