import { expect, test } from 'vitest';
import { type ChuanchuanSortLevel, capacityOf, readStacks } from './board';
import { ChuanchuanSortLevelConfigJson as records } from './ChuanchuanSortLevelConfig.json';
import levels from './levels.json';
import { lookOf } from './looks';
import { themeOf } from './themes';

const boards = records.map(({ prefabId }) => (levels as Record<string, ChuanchuanSortLevel>)[prefabId]);

test('levels keep their places', () => {
  expect(themeOf).toHaveLength(records.length);
  expect([1, 46, 56, 108, 325].map((level) => records[level - 1].prefabId)).toEqual([
    26166, 26231, 26211, 26273, 26490,
  ]);
  expect(records.flatMap(({ push }, i) => (push ? [i + 1] : []))).toEqual([108]);
  expect(new Set(records.map(({ gameTip }) => gameTip)).size).toBe(19);
});

test('every kind can fill one stack, has a picture, and is not there at the start', () => {
  for (const [i, { stacks: texts }] of boards.entries()) {
    const stacks = readStacks(texts);
    const capacity = capacityOf(stacks);
    const { kinds } = lookOf(themeOf[i], i);
    for (const kind of new Set(stacks.flat())) {
      expect(kind).toBeLessThanOrEqual(kinds);
      expect(stacks.flat().filter((other) => other === kind)).toHaveLength(capacity);
    }
    expect(stacks.filter((stack) => stack.length && new Set(stack).size === 1)).toEqual([]);
  }
});

test('levels take more and more moves', () => {
  const average = (from: number, to: number) =>
    boards.slice(from, to).reduce((sum, { solution }) => sum + solution.length, 0) / (to - from);
  const tenths = Array.from({ length: 10 }, (_, i) => average(32 * i, 32 * i + 32));
  for (const [i, moves] of tenths.entries()) if (i) expect(moves).toBeGreaterThan(tenths[i - 1]);
});
