import type { Ground } from '../../../art/scenery/seasons';
import type { Spot } from '../../../kits/replay/solution';

export const foeNames = ['goblin', 'skeleton', 'alien', 'devil', 'robot', 'ogre', 'dragon'] as const;
export type FoeName = (typeof foeNames)[number];

export interface SoldierWarLevel {
  idea: string;
  ground: Ground;
  hero: readonly [x: number, y: number, strength: number];
  foes: readonly (readonly [x: number, y: number, strength: number, who: FoeName])[];
  /** The pairs of cells that a road joins; 0 is the hero's, and the foes' follow. */
  roads?: readonly (readonly [number, number])[];
  guide?: readonly Spot[];
}

/** A cell's middle lies behind its soldier's chest, and this reaches from his feet to his hair. */
export const reach = 78;
