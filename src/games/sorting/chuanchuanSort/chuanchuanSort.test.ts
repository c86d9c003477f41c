/*
 * Checks the stored boards of the skewer game as a set: their order, their themes, and how
 * difficulty and ideas develop over the levels. `boards` follows the order of the records, so
 * index i is level i + 1 in each test.
 */
import { expect, test } from 'vitest';
import { seeded } from '../../../engine/random';
import { hastyWins } from '../../../kits/makers/hastyStacks';
import { shapeOf } from '../../../kits/makers/stackSort';
import { puzzleOf } from '../../../kits/stackSort/solve';
import { readStacks, rulesFor, type StackLevel } from '../common/stacks/board';
import { ChuanchuanSortLevelConfigJson as records } from './ChuanchuanSortLevelConfig.json';
import { taskOf } from './ideas';
import levels from './levels.json';
import { stackThemeOf } from './looks';
import { themeOf, tipOf } from './themes';

/**
 * Looked up by `prefabId`, since the keys in the file do not follow the playing order.
 */
const boards = records.map(({ prefabId }) => (levels as Record<string, StackLevel>)[prefabId]);

test('levels keep their places', () => {
  expect(themeOf).toHaveLength(records.length);
  expect([1, 46, 56, 108, 325].map((level) => records[level - 1].prefabId)).toEqual([
    26166, 26231, 26211, 26273, 26490,
  ]);
  expect(records.flatMap(({ push }, i) => (push ? [i + 1] : []))).toEqual([108]);
  expect(new Set(themeOf.map(tipOf)).size).toBe(19);
});

test('every kind fits into one stack, has a picture, and is not sorted at the start', () => {
  for (const [i, { stacks: texts, capacity }] of boards.entries()) {
    const stacks = readStacks(texts);
    const { items } = stackThemeOf(themeOf[i], i + 1);
    for (const kind of new Set(stacks.flat())) {
      expect(kind).toBeLessThanOrEqual(items.length);
      // A kind with more items than a stack holds could never be gathered in one.
      expect(stacks.flat().filter((other) => other === kind).length).toBeLessThanOrEqual(capacity);
    }
    // A stack with a single item is allowed; two or more of one kind alone would be sorted
    // already.
    expect(stacks.filter((stack) => stack.length > 1 && new Set(stack).size === 1)).toEqual([]);
  }
});

test('no board is another one recoloured', () =>
  expect(new Set(boards.map(({ stacks }) => shapeOf(readStacks(stacks)))).size).toBe(boards.length));

test('levels take more and more moves', () => {
  const average = (from: number, to: number) =>
    boards.slice(from, to).reduce((sum, { solution }) => sum + solution.length, 0) / (to - from);
  // Ten groups of 32 cover levels 1 to 320; the last five are left out of the averages.
  const tenths = Array.from({ length: 10 }, (_, i) => average(32 * i, 32 * i + 32));
  for (const [i, moves] of tenths.entries()) if (i) expect(moves).toBeGreaterThan(tenths[i - 1]);
});

test('late levels ask for a thought: plain play seldom wins them', () => {
  const late = boards.slice(boards.length / 2);
  const players = 60;
  const easy = late.filter(({ stacks, capacity }) => {
    // A board counts as easy when more than 20 of 60 hasty players win it. The fixed seed makes
    // each run give the same result. Of the 163 late boards, at most 20 may be easy.
    const wins = hastyWins(puzzleOf(rulesFor(capacity)), readStacks(stacks), seeded(1), players, players / 3);
    return wins > players / 3;
  });
  expect(easy.length).toBeLessThan(late.length / 8);
});

test('a new idea comes every fifteen levels at least, and the plaque names each', () => {
  const firsts = [...new Set(boards.map(({ idea }) => idea))].map((idea) =>
    boards.findIndex((one) => one.idea === idea),
  );
  // Compares the first level of each idea with that of the next. The board count is added at the
  // end so that the last idea is measured too; a gap of 15 passes, 16 fails.
  for (const [i, first] of [...firsts.slice(1), boards.length].entries()) expect(first - firsts[i]).toBeLessThan(16);
  expect(boards.filter(({ idea }) => !taskOf(idea))).toEqual([]);
});
