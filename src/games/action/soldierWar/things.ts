import type { Ground } from '../../../art/scenery/seasons';
import type { Solution, Spot } from '../../../kits/replay/solution';

export const foeNames = ['goblin', 'skeleton', 'alien', 'devil', 'robot', 'ogre', 'dragon'] as const;
export type FoeName = (typeof foeNames)[number];

export interface SoldierWarLevel {
  idea: string;
  ground: Ground;
  /** From so near to its middle on a finger is in a camp: its fence stands there. */
  reach: number;
  hero: readonly [x: number, y: number, strength: number];
  foes: readonly (readonly [x: number, y: number, strength: number, who: FoeName])[];
  guide?: readonly Spot[];
}

/** The finger's way as far as the third camp: the whole of it would be a tangle. */
export function openingOf({ foes, solution = [] }: SoldierWarLevel & { solution?: Solution }): Solution {
  const [stroke] = solution;
  if (typeof stroke !== 'object' || !('drag' in stroke)) return solution;
  const entered = new Set<unknown>();
  const end = stroke.drag.findIndex(([x, y]) => {
    const foe = foes.find((one) => one[0] === x && one[1] === y);
    return foe && entered.add(foe).size === 3;
  });
  return [{ drag: end < 0 ? stroke.drag : stroke.drag.slice(0, end + 1) }];
}
