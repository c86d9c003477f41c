import { afterMove, movable, runLength, type StackMove, type StackRules, type Stacks } from './model';

interface Place {
  readonly stacks: Stacks;
  readonly depth: number;
  readonly move?: StackMove;
  readonly before?: Place;
}

/** Moves still needed at the least: every run that does not lie alone with its kind has to go somewhere. */
function runsToJoin(stacks: Stacks): number {
  let runs = 0;
  const kinds = new Set<number>();
  for (const stack of stacks) {
    for (let i = 0; i < stack.length; i++) {
      if (stack[i] !== stack[i - 1]) runs++;
      kinds.add(stack[i]);
    }
  }
  return runs - kinds.size;
}

/** Every move that leads on. Of several empty stacks only the first is tried, and a lone run stays where it is. */
export function* moves(rules: StackRules, stacks: Stacks): Generator<[StackMove, Stacks]> {
  for (let from = 0; from < stacks.length; from++) {
    const isLoneRun = runLength(stacks[from]) === stacks[from].length;
    let hasTriedEmpty = false;
    for (let to = 0; to < stacks.length; to++) {
      const isEmpty = !stacks[to].length && !rules.isSink?.(to) && !rules.hasPlaces;
      if (isEmpty && (isLoneRun || hasTriedEmpty)) continue;
      const count = movable(rules, stacks, [from, to]);
      if (!count) continue;
      hasTriedEmpty ||= isEmpty;
      yield [[from, to], afterMove(stacks, [from, to], count)];
    }
  }
}

function keyOf(rules: StackRules, stacks: Stacks): string {
  const keys = stacks.map((stack) => String.fromCharCode(...stack, 0xffff));
  if (rules.hasPlaces) return keys.join('');
  const sinks = keys.filter((_, i) => rules.isSink?.(i));
  return [...sinks, ...keys.filter((_, i) => !rules.isSink?.(i)).sort()].join('');
}

/**
 * A solution, found best first, or nothing within `most` positions. `estimate` guesses how many moves are left;
 * with a `haste` of 1 the solution is a shortest one, with more it comes sooner.
 */
export function solve(
  rules: StackRules,
  start: Stacks,
  { most = 100_000, haste = 2, estimate = runsToJoin } = {},
): StackMove[] | undefined {
  const seen = new Set([keyOf(rules, start)]);
  // Places by what they promise; whole numbers, so that a list for each will do.
  const queue: Place[][] = [[{ stacks: start, depth: 0 }]];
  for (let promise = 0; promise < queue.length; promise++) {
    const places = queue[promise];
    while (places?.length) {
      const before = places.pop()!;
      if (rules.isWon(before.stacks)) return wayTo(before);
      if (seen.size > most) return undefined;
      for (const [move, stacks] of moves(rules, before.stacks)) {
        const key = keyOf(rules, stacks);
        if (seen.has(key)) continue;
        seen.add(key);
        const place = { stacks, depth: before.depth + 1, move, before };
        const promised = Math.max(promise, place.depth + haste * estimate(stacks));
        (queue[promised] ??= []).push(place);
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
