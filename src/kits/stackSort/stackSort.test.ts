/*
 * Checks how many items a move takes, when a search reaches a sorted board and when a board counts
 * as stuck. Each table case lays its own overrides over the shared rules, and the last test
 * replays found solutions through the same move rules.
 */
import { expect, test } from 'vitest';
import { seeded } from '../../engine/random';
import { dealStacks } from '../makers/stackSort';
import { afterMove, isSorted, movable, type StackRules, type Stacks } from './model';
import { isStuck, solve } from './solve';

const rules: StackRules = { capacity: 4, isWon: isSorted };

test.each<[string, Partial<StackRules>, Stacks, number]>([
  [
    'as much of the run as fits',
    {},
    [
      [1, 2, 2, 2],
      [3, 3, 2],
    ],
    1,
  ],
  [
    'nothing when the whole run does not fit',
    { isWholeRun: true },
    [
      [1, 2, 2, 2],
      [3, 3, 2],
    ],
    0,
  ],
  ['a run onto an empty stack', {}, [[1, 2, 2], []], 2],
  ['nothing onto another kind', {}, [[1, 2], [1]], 0],
  ['nothing from an empty stack', {}, [[], [1]], 0],
  ['nothing out of a sink', { isSink: (index) => index === 0 }, [[1], []], 0],
  ['nothing onto a closed stack', { isClosed: (_, index) => index === 1 }, [[1], []], 0],
])('moves %s', (_, more, stacks, count) => {
  expect(movable({ ...rules, ...more }, stacks, [0, 1])).toBe(count);
});

test('finds a shortest solution', () => {
  expect(solve(rules, [[1, 2, 1], [2]], { haste: 1 })).toBeUndefined();
  // One 2 has to be parked on the empty stack before the 1s and then the 2s can join, which is one
  // move more than the estimate of 4 runs - 2 kinds = 2.
  expect(solve(rules, [[1, 2], [2, 1], []], { haste: 1 })).toHaveLength(3);
  expect(solve(rules, [[1, 1], [2]])).toEqual([]);
});

// In '122|1322|3111' just one of two 2s fits onto the first stack, and moving it back gives a key
// already seen. In '122|222|3111' such a part completes four 2s, so that board is not stuck.
test.each<[string, boolean, Partial<StackRules>, string]>([
  ['a run that finds its kind', false, {}, '12|32'],
  ['a free stack', false, {}, '12|21|'],
  ['covered kinds', true, {}, '12|21'],
  ['a part that only goes to and fro', true, {}, '122|1322|3111'],
  ['a part that fills a stack', false, {}, '122|222|3111'],
  ['a full stack that pours onto a fifth of its kind', true, {}, '1111|1|32'],
  ['a run that has to stay whole', true, { isWholeRun: true }, '111|11|'],
  ['a cleared board', false, {}, '||'],
])('%s: stuck is %s', (_, isIt, more, board) => {
  const stacks = board.split('|').map((stack) => [...stack].map(Number));
  expect(isStuck({ ...rules, ...more }, stacks)).toBe(isIt);
});

test('a locked stack opens when the first kind is complete', () => {
  const locked: StackRules = {
    ...rules,
    hasPlaces: true,
    // Worked out from the stacks passed in, so the lock can open in the middle of a search.
    isClosed: (_, index, stacks) => index === 2 && !stacks.some((stack) => stack.join('') === '1111'),
  };
  const start = [[1, 1, 1], [2, 2, 1], [2, 2], []];
  const solution = solve(locked, start, { haste: 1 });
  expect(solution).toHaveLength(2);
  // The second move is left open, as the two pairs of 2s may join either way round.
  expect(solution![0]).toEqual([1, 0]);
});

test.each([true, false])('solves deals of eight kinds with two free stacks (whole runs: %s)', (isWholeRun) => {
  const game = { ...rules, isWholeRun };
  for (let seed = 0; seed < 20; seed++) {
    let stacks = dealStacks([1, 2, 3, 4, 5, 6, 7, 8], 4, 2, seeded(seed));
    // A solution holds only from and to, so the count is worked out anew on the stacks as they now
    // stand.
    for (const move of solve(game, stacks)!) stacks = afterMove(stacks, move, movable(game, stacks, move));
    expect(isSorted(stacks)).toBe(true);
    expect(stacks.flat()).toHaveLength(32);
  }
});
