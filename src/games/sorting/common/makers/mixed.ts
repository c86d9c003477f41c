import type { Dice } from '../../../../kits/makers/Dice';
import { runLength, type Stack } from '../../../../kits/stackSort/model';
import { mixedRuns, spread } from './choose';

export const isSolid = (stack: Stack) => stack.length > 1 && runLength(stack) === stack.length;

export interface Mix {
  /** Holders beyond one for each kind, and how many holders begin empty. */
  spare: number;
  empty: number;
  /** The longest run that is dealt on purpose. */
  run?: number;
  /** Kinds have different numbers of items, and fewer than a holder takes. */
  isUneven?: boolean;
  /** Where the first kind, and perhaps the second, lies in all stacks or most of them. */
  layers?: readonly ('top' | 'middle' | 'bottom')[];
  /** The least share of the stacks in which such a kind lies, so that it is seen. */
  reach?: number;
}

/** The stacks that don't begin empty, with all kinds mixed, or nothing where the draw came out wrong. */
export function mixedStacks(
  { spare, empty, run = 1, isUneven, layers = [], reach = 0.6 }: Mix,
  kinds: readonly number[],
  capacity: number,
  dice: Dice,
): number[][] | undefined {
  const counts = kinds.map((kind): [number, number] => [
    kind,
    capacity - (isUneven ? dice.between(spare ? 0 : 1, 3, 1) : 0),
  ]);
  const count = kinds.length + spare - empty;
  if (isUneven && new Set(counts.map(([, one]) => one)).size === 1) return undefined;
  const laid = layers.map((_, i) => Math.min(count, counts[i][1]));
  if (laid.some((taken) => taken < reach * count)) return undefined;
  for (const [i, taken] of laid.entries()) counts[i][1] -= taken;
  const most = capacity - layers.length;
  // Tall stacks of single items are work, not thought.
  const items = mixedRuns(counts, run + Math.floor(capacity / 8), dice);
  if (items.length > most * count || items.length < count) return undefined;
  const stacks = spread(items, count, most, dice);
  for (const [i, layer] of layers.entries())
    for (const stack of stacks.slice(0, laid[i])) {
      const at = { top: stack.length, middle: Math.ceil(stack.length / 2), bottom: 0 }[layer];
      stack.splice(at, 0, kinds[i]);
    }
  return stacks;
}
