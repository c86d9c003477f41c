import { Draws } from '../../core/services/Draws';
import type { Random } from '../../engine/random';
import { isFinished, type StackRules, type Stacks } from '../stackSort/model';
import { moves } from '../stackSort/solve';
import { drawUntil } from './drawUntil';

/** Mixes full stacks of the given kinds and adds empty ones. No stack starts finished. */
export function dealStacks(kinds: readonly number[], capacity: number, empty: number, random: Random): Stacks {
  const draws = new Draws(random);
  const items = kinds.flatMap((kind) => Array<number>(capacity).fill(kind));
  return drawUntil({ kinds, capacity, empty }, 10_000, () => {
    draws.shuffle(items);
    const stacks = kinds.map((_, i) => items.slice(i * capacity, (i + 1) * capacity));
    if (stacks.some((stack) => isFinished(stack, capacity))) return undefined;
    return [...stacks, ...Array.from({ length: empty }, () => [])];
  });
}

/**
 * How many of `players` win who move at random, but never back to where they have been, and only where they `mayGo`.
 */
export function carelessWins(
  rules: StackRules,
  start: Stacks,
  random: Random,
  players = 50,
  mayGo: (stacks: Stacks) => boolean = () => true,
): number {
  const draws = new Draws(random);
  let wins = 0;
  for (let player = 0; player < players; player++) {
    const seen = new Set<string>();
    for (let stacks: Stacks | undefined = start; stacks; ) {
      if (rules.isWon(stacks)) {
        wins++;
        break;
      }
      seen.add(JSON.stringify(stacks));
      const next: Stacks[] = [...moves(rules, stacks)].map(([, after]) => after).filter(mayGo);
      stacks = draws.getRandomFromArr(next.filter((after) => !seen.has(JSON.stringify(after))));
    }
  }
  return wins;
}

/** Equal for two boards of which one is the other recoloured, or has its stacks in another order. */
export function shapeOf(stacks: Stacks): string {
  const patterns = stacks.map((stack) => stack.map((kind) => stack.indexOf(kind)).join(''));
  const placesOf = (kind: number) =>
    stacks.flatMap((stack, i) => (stack.includes(kind) ? `${patterns[i]}@${stack.indexOf(kind)}` : [])).sort();
  return [stacks.length, ...[...new Set(stacks.flat())].map(placesOf).sort()].join('|');
}
