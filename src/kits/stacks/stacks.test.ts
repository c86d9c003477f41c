/*
 * Checks the rules for moving runs and, by replaying answers through those rules, the solver that
 * builds on them. Boards are plain arrays from the bottom up, and the rule sets are mostly
 * variations of one set of cups.
 */
import { expect, test } from 'vitest';
import { seeded } from '../../engine/random';
import { dealStacks, pickEvenly, type StackMove, solveStacks } from '../makers/stacks';
import { afterMove, allFull, allTogether, isLost, movedBy, type StackRules, type Stacks, sinksFull } from './model';

const cups: StackRules = { capacity: 4, isSolved: allFull, keepsFull: true };

/** Plays the moves by the rules; a refused one spoils the board. */
const play = (rules: StackRules, stacks: Stacks, moves: readonly StackMove[]): Stacks =>
  moves.reduce((now, [from, to]) => {
    const count = movedBy(rules, now, from, to);
    // A count of 0 must not reach `afterMove`: `slice(-0)` is the whole stack, so everything would
    // move.
    return count ? afterMove(now, from, to, count) : [];
  }, stacks);

test.each([
  [
    'a run goes as far as there is room',
    cups,
    [
      [2, 1, 1, 1],
      [3, 3, 1],
    ],
    1,
  ],
  [
    'or not at all',
    { ...cups, wholeRuns: true },
    [
      [2, 1, 1, 1],
      [3, 3, 1],
    ],
    0,
  ],
  ['all of it into an empty stack', cups, [[2, 1, 1, 1], []], 3],
  ['not onto another kind', cups, [[1], [2]], 0],
  ['not from an empty stack', cups, [[], [2]], 0],
  ['not out of a finished stack', cups, [[1, 1, 1, 1], []], 0],
  ['not out of a sink', { ...cups, sinks: { 0: 1 } }, [[1], []], 0],
  ['not into a closed stack', { ...cups, locked: [1] }, [[1], []], 0],
])('%s', (_, rules, stacks, count) => {
  expect(movedBy(rules, stacks, 0, 1)).toBe(count);
});

test('deals with two empty stacks can be solved, and the answers hold', () => {
  // One generator feeds all the deals in turn, so a change to either list below also changes the
  // deals that come later.
  const random = seeded(5);
  for (const kinds of [2, 5, 8, 12]) {
    for (const rules of [cups, { ...cups, isSolved: allTogether }]) {
      const deal = dealStacks(random, kinds, 4, 2);
      const answer = solveStacks(rules, deal)!;
      expect(rules.isSolved(play(rules, deal, answer), rules)).toBe(true);
    }
  }
  expect(
    solveStacks(cups, [
      [1, 2, 1, 2],
      [2, 1, 2, 1],
    ]),
  ).toBeUndefined();
});

test('patience finds the shortest answer', () => {
  const deal = [[1, 2, 1], [2, 1, 2], []];
  const rules = { ...cups, capacity: 3 };
  const [quick, short] = [5, 1].map((haste) => solveStacks(rules, deal, haste)!.length);
  expect(short).toBeLessThanOrEqual(quick);
  // Breadth first, to compare.
  let ring: Stacks[] = [deal];
  let moves = 0;
  // After each round the ring holds every board reachable in exactly `moves` moves, so the first
  // solved one gives the minimum. Without a solution the loop would not end, so the deal has to be
  // solvable.
  while (!ring.some((stacks) => allFull(stacks, rules))) {
    moves++;
    ring = ring.flatMap((stacks) =>
      [0, 1, 2].flatMap((from) =>
        [0, 1, 2].flatMap((to) => {
          const count = movedBy(rules, stacks, from, to);
          return count ? [afterMove(stacks, from, to, count)] : [];
        }),
      ),
    );
  }
  // That is 5 here: the tops differ, so the first move goes to the empty stack and joins nothing,
  // and then 6 runs need four joins to become 2.
  expect(short).toBe(moves);
});

test('a sink gets only what it wants', () => {
  const rules: StackRules = { capacity: 4, sinks: { 3: 1 }, isSolved: sinksFull };
  const deal = [[1, 2, 1, 3], [2, 1, 3, 1], [], []];
  const answer = solveStacks(rules, deal)!;
  const end = play(rules, deal, answer);
  expect(end[3]).toEqual([1, 1, 1, 1]);
  // `movedBy` lets the 3 into the empty sink although it wants 1s; a wrong kind is not refused
  // there but loses the board.
  expect(isLost(rules, play(rules, deal, [[0, 3]]))).toBe(true);
});

test('levels are picked evenly from easy to hard', () => {
  // Sorted, the values are 1, 2, 3, 5, 7, 9, and the upper one of each pair is expected.
  expect(pickEvenly([9, 1, 5, 3, 7, 2], 3, (one) => one)).toEqual([2, 5, 9]);
});
