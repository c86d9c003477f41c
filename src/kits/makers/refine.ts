import type { Random } from '../../engine/random';
import { Dice } from './Dice';

interface Refined<T> {
  board: T;
  off: number;
}

/**
 * Deals again and again with the draws of the best board so far, but for one or two. What comes of them is nearly the
 * same board, so it gets better step by step, and whatever `deal` lays out on purpose stays as it is.
 */
export function refine<T>(
  deal: (dice: Dice) => T | undefined,
  /** How far a board is from what is wanted; nothing where it won't do or is surely farther off than `least`. */
  offOf: (board: T, least: number) => number | undefined,
  random: Random,
  /**
   * How far off is good enough, how many deals in a row may bring nothing, before the first board and after it, and
   * how often all begins anew if no board is good enough.
   */
  { enough = 0, patience = [1000, 80], starts = 1 } = {},
): Refined<T> | undefined {
  let best: Refined<T> | undefined;
  for (let start = 0; start < starts && !(best && best.off <= enough); start++) {
    const found = climb(deal, offOf, random, enough, patience);
    if (found && found.off < (best?.off ?? Number.POSITIVE_INFINITY)) best = found;
  }
  return best;
}

function climb<T>(
  deal: (dice: Dice) => T | undefined,
  offOf: (board: T, least: number) => number | undefined,
  random: Random,
  enough: number,
  [first, later]: readonly number[],
): Refined<T> | undefined {
  let best: Refined<T> | undefined;
  let kept: readonly number[] = [];
  for (let misses = 0; misses < (best ? later : first) && !(best && best.off <= enough); misses++) {
    const draws = [...kept];
    for (let changes = random() < 0.5 ? 1 : 2; best && changes > 0; changes--)
      draws[Math.floor(random() * draws.length)] = random();
    let at = 0;
    const board = deal(new Dice(() => (draws[at++] ??= random())));
    const least = best?.off ?? Number.POSITIVE_INFINITY;
    const off = board && offOf(board, least);
    if (!board || off === undefined || off > least) continue;
    if (off < least) misses = 0;
    best = { board, off };
    kept = draws.slice(0, at);
  }
  return best;
}
