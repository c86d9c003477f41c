import { Draws } from '../../core/services/Draws';
import type { Random } from '../../engine/random';
import { isFinished, type StackRules, type Stacks } from '../stackSort/model';
import { moves } from '../stackSort/solve';
import { plainWins } from './plainPlay';

/** Mixes full stacks of the given kinds and adds empty ones. No stack starts finished. */
export function dealStacks(kinds: readonly number[], capacity: number, empty: number, random: Random): Stacks {
  const draws = new Draws(random);
  const items = kinds.flatMap((kind) => Array<number>(capacity).fill(kind));
  for (;;) {
    draws.shuffle(items);
    const stacks = kinds.map((_, i) => items.slice(i * capacity, (i + 1) * capacity));
    if (stacks.some((stack) => isFinished(stack, capacity))) continue;
    return [...stacks, ...Array.from({ length: empty }, () => [])];
  }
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
  const next = (stacks: Stacks) => [...moves(rules, stacks)].map(([, after]) => after).filter(mayGo);
  return plainWins({ next, isWon: rules.isWon, key: (stacks) => JSON.stringify(stacks) }, start, random, players);
}

/** Equal for two boards of which one is the other recoloured, or has its stacks in another order. */
export function shapeOf(stacks: Stacks): string {
  const patterns = stacks.map((stack) => stack.map((kind) => stack.indexOf(kind)).join(''));
  const placesOf = (kind: number) =>
    stacks.flatMap((stack, i) => (stack.includes(kind) ? `${patterns[i]}@${stack.indexOf(kind)}` : [])).sort();
  return [stacks.length, ...[...new Set(stacks.flat())].map(placesOf).sort()].join('|');
}
