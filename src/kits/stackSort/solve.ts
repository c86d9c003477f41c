import { afterMove, isFinished, movable, runLength, type StackMove, type StackRules, type Stacks } from './model';

interface Place<M> {
  readonly stacks: Stacks;
  readonly depth: number;
  readonly move?: M;
  readonly before?: Place<M>;
}

/** A game of stacks as the search sees it, whatever its moves are. */
export interface Puzzle<M> {
  next(stacks: Stacks): Iterable<[M, Stacks]>;
  isWon(stacks: Stacks): boolean;
  /** Equal for positions that count as one. */
  key(stacks: Stacks): string;
  /** How many moves are left, as a whole number. */
  estimate(stacks: Stacks): number;
}

/** Moves still needed at the least: every run that does not lie alone with its kind has to go somewhere. */
function runsToJoin(stacks: Stacks): number {
  let runs = 0;
  const kinds: number[] = [];
  for (const stack of stacks) {
    for (let i = 0; i < stack.length; i++) {
      if (stack[i] === stack[i - 1]) continue;
      runs++;
      if (!kinds.includes(stack[i])) kinds.push(stack[i]);
    }
  }
  return runs - kinds.length;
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
  if (!rules.isSink) return keys.sort().join('');
  const sinks = keys.filter((_, i) => rules.isSink?.(i));
  return [...sinks, ...keys.filter((_, i) => !rules.isSink?.(i)).sort()].join('');
}

export const puzzleOf = (rules: StackRules, estimate = runsToJoin): Puzzle<StackMove> => ({
  next: (stacks) => moves(rules, stacks),
  isWon: rules.isWon,
  key: (stacks) => keyOf(rules, stacks),
  estimate,
});

/** A solution by the moves of top runs; see `search`. */
export const solve = (
  rules: StackRules,
  start: Stacks,
  { most = 100_000, haste = 2, estimate = runsToJoin } = {},
): StackMove[] | undefined => search(puzzleOf(rules, estimate), start, { most, haste });

/**
 * A solution, found best first, or nothing within `most` positions. With a `haste` of 1 the solution is a shortest
 * one, with more it comes sooner.
 */
export function search<M>(puzzle: Puzzle<M>, start: Stacks, { most = 100_000, haste = 2 } = {}): M[] | undefined {
  const seen = new Set([puzzle.key(start)]);
  // Places by what they promise; whole numbers, so that a list for each will do.
  const queue: Place<M>[][] = [[{ stacks: start, depth: 0 }]];
  for (let promise = 0; promise < queue.length; promise++) {
    const places = queue[promise];
    while (places?.length) {
      const before = places.pop()!;
      if (puzzle.isWon(before.stacks)) return wayTo(before);
      if (seen.size > most) return undefined;
      for (const [move, stacks] of puzzle.next(before.stacks)) {
        const key = puzzle.key(stacks);
        if (seen.has(key)) continue;
        seen.add(key);
        const place = { stacks, depth: before.depth + 1, move, before };
        const promised = Math.max(promise, place.depth + haste * puzzle.estimate(stacks));
        (queue[promised] ??= []).push(place);
      }
    }
  }
  return undefined;
}

/** Whether no move leads on any more: equal items may at most go to and fro between two stacks that end in them. */
export function isStuck(rules: StackRules, start: Stacks): boolean {
  const seen = new Set([keyOf(rules, start)]);
  const places = [start];
  for (const stacks of places) {
    for (const [[from, to], after] of moves(rules, stacks)) {
      const key = keyOf(rules, after);
      // Two stacks may only have changed places, a full one with a short one of its kind.
      if (seen.has(key)) continue;
      const isWholeRun = stacks[from].length - after[from].length === runLength(stacks[from]);
      if (isWholeRun || isFinished(after[to], rules.capacity)) return false;
      places.push(after);
      seen.add(key);
    }
  }
  return start.some(({ length }) => length);
}

function wayTo<M>(place: Place<M>): M[] {
  const way: M[] = [];
  for (let at = place; at.before; at = at.before) way.unshift(at.move!);
  return way;
}
