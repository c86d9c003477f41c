import { Draws } from '../../core/services/Draws';
import { stage } from '../../engine';
import type { Random } from '../../engine/random';

interface Dealing {
  /** How many pieces make a set. */
  setSize?: number;
  /** The level's own source, unless a maker gives its own. */
  random?: Random;
}

/** The kinds of so many sets, taken in turn. */
export const kindsInTurn = <K>(kinds: readonly K[], sets: number): K[] =>
  Array.from({ length: sets }, (_, i) => kinds[i % kinds.length]);

/**
 * The kinds of all pieces of the sets, in the order of the deal. Each group takes so many of the next sets and mixes
 * their pieces among themselves; the sets that are left over are the last group. Small groups make an easy deal.
 */
export function dealInGroups<K>(
  sets: readonly K[],
  groups: readonly number[] = [],
  { setSize = 3, random = () => stage.random() }: Dealing = {},
): K[] {
  const draws = new Draws(random);
  const left = [...sets];
  return [...groups, sets.length].flatMap((size) =>
    draws.shuffle(left.splice(0, size).flatMap((kind) => Array.from({ length: setSize }, () => kind))),
  );
}

/** Deals again until a quick player clears the deal. A board that is never cleared gets the last one. */
export function fairDeal<D>(deal: () => D, isCleared: (dealt: D) => boolean, tries = 300): D {
  let dealt = deal();
  for (let tried = 1; tried < tries && !isCleared(dealt); tried++) dealt = deal();
  return dealt;
}
