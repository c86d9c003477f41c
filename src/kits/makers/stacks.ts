import type { Random } from '../../engine/random';
import { Draws } from '../Draws';
import {
  afterMove,
  capacityOf,
  isFull,
  isLost,
  isOneKind,
  movedBy,
  type StackRules,
  type Stacks,
} from '../stacks/model';

export type StackMove = readonly [from: number, to: number];

interface Place {
  stacks: Stacks;
  moves: number;
  move?: StackMove;
  before?: Place;
}

/** What tells a stack from others besides its content. */
const roleOf = (rules: StackRules, stack: number) =>
  `${capacityOf(rules, stack)},${rules.sinks?.[stack] ?? ''},${rules.locked?.includes(stack) ? 1 : 0}:`;

/**
 * At least so many moves are left: one for everything that lies on another kind, and one for each further stack that
 * a kind lies at the bottom of. Before sinks, one for each run on or over what they want.
 */
function movesLeft({ sinks }: StackRules, stacks: Stacks): number {
  let left = 0;
  const wanted = sinks && new Set(Object.values(sinks));
  const bottoms = new Set<number>();
  for (const [i, stack] of stacks.entries()) {
    if (sinks?.[i] !== undefined || !stack.length) continue;
    let counts = !wanted || wanted.has(stack[0]);
    if (wanted ? counts : bottoms.has(stack[0])) left++;
    bottoms.add(stack[0]);
    for (let at = 1; at < stack.length; at++) {
      if (stack[at] === stack[at - 1]) continue;
      counts ||= wanted!.has(stack[at]);
      if (counts) left++;
    }
  }
  return left;
}

/**
 * A solution, found by trying first what looks nearest to the end. `haste` 1 gives the shortest one and takes long;
 * at 2 and more it is a little longer and there at once.
 */
export function solveStacks(rules: StackRules, start: Stacks, haste = 2, most = 60_000): StackMove[] | undefined {
  const roles = start.map((_, i) => roleOf(rules, i));
  // Stacks that differ only in their places are the same board.
  const keyOf = (stacks: Stacks) =>
    stacks
      .map((stack, i) => roles[i] + String.fromCharCode(...stack))
      .sort()
      .join('|');
  const seen = new Set([keyOf(start)]);
  const waiting: Place[][] = [[{ stacks: start, moves: 0 }]];
  for (let rank = 0; rank < waiting.length; rank++) {
    for (let place = waiting[rank]?.pop(); place; place = waiting[rank]?.pop()) {
      if (rules.isSolved(place.stacks, rules)) return wayTo(place);
      if (seen.size > most) return undefined;
      for (const [move, stacks] of sensibleMoves(rules, place.stacks, roles)) {
        const key = keyOf(stacks);
        if (seen.has(key)) continue;
        seen.add(key);
        const moves = place.moves + 1;
        // A rank below the present one would never be looked at again.
        const next = Math.max(rank, Math.round(moves + haste * movesLeft(rules, stacks)));
        waiting[next] ??= [];
        waiting[next].push({ stacks, moves, move, before: place });
      }
    }
  }
  return undefined;
}

function wayTo(place: Place): StackMove[] {
  const way: StackMove[] = [];
  for (let at = place; at.before; at = at.before) way.unshift(at.move!);
  return way;
}

function* sensibleMoves(rules: StackRules, stacks: Stacks, roles: string[]): Generator<[StackMove, Stacks]> {
  for (const from of stacks.keys()) {
    // What is finished stays, and of empty stacks that are alike one will do.
    if (isFull(rules, stacks, from) && !rules.sinks) continue;
    const tried = new Set<string>();
    for (const to of stacks.keys()) {
      const count = movedBy(rules, stacks, from, to);
      if (!count) continue;
      if (!stacks[to].length) {
        const isIdle = isOneKind(stacks[from]) && roles[from] === roles[to];
        if (isIdle || tried.has(roles[to])) continue;
        tried.add(roles[to]);
      }
      const next = afterMove(stacks, from, to, count);
      if (!isLost(rules, next)) yield [[from, to], next];
    }
  }
}

/** Deals `each` things of so many kinds into full stacks, and adds empty ones. No stack is finished from the start. */
export function dealStacks(random: Random, kinds: number, each: number, empty: number, capacity = each): Stacks {
  const draws = new Draws(random);
  const things = Array.from({ length: kinds * each }, (_, i) => 1 + Math.floor(i / each));
  for (;;) {
    draws.shuffle(things);
    const stacks: number[][] = [];
    for (let at = 0; at < things.length; at += capacity) stacks.push(things.slice(at, at + capacity));
    if (kinds < 2 || !stacks.some(isOneKind)) return [...stacks, ...Array.from({ length: empty }, () => [])];
  }
}

/** Of many candidates so many that grow harder evenly, the easiest first. */
export function pickEvenly<T>(candidates: readonly T[], count: number, hardness: (one: T) => number): T[] {
  const sorted = candidates
    .map((one) => ({ one, hard: hardness(one) }))
    .sort((a, b) => a.hard - b.hard)
    .map(({ one }) => one);
  return Array.from({ length: count }, (_, i) => sorted[Math.floor(((i + 0.5) * sorted.length) / count)]);
}
