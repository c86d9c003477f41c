import type { Ground } from '../../../art/scenery/seasons';
import type { Solution, Spot } from '../../../kits/replay/solution';

export const foeNames = ['goblin', 'skeleton', 'alien', 'devil', 'robot', 'ogre', 'dragon'] as const;
type FoeName = (typeof foeNames)[number];

export interface SoldierWarLevel {
  idea: string;
  ground: Ground;
  /** From so near to its middle on a finger is in a camp: its fence stands there. */
  reach: number;
  hero: readonly [x: number, y: number, strength: number];
  foes: readonly (readonly [x: number, y: number, strength: number, who: FoeName])[];
  guide?: readonly Spot[];
}

/** The finger's way from camp to camp; the whole of it at once would be a tangle. */
export function waysOf({ foes, solution = [] }: SoldierWarLevel & { solution?: Solution }): Spot[][] {
  const [stroke] = solution;
  if (typeof stroke !== 'object' || !('drag' in stroke)) return [];
  const left = new Set(foes.map(([x, y]) => `${x} ${y}`));
  const ways: Spot[][] = [[]];
  for (const spot of stroke.drag) {
    ways.at(-1)!.push(spot);
    if (left.delete(`${spot[0]} ${spot[1]}`) && left.size) ways.push([spot]);
  }
  return ways;
}
