/*
 * Pins the results of draws, picks, number texts, times, grids and flags. Seeded draws repeat from
 * run to run, so their shares can be compared exactly.
 */
import { expect, test } from 'vitest';
import { DataUtil } from '../../core/services/DataUtil';
import { Draws } from '../../core/services/Draws';
import { seeded } from '../../engine/random';
import { GameFlag } from './GameFlag';
import { UtilsSystem } from './UtilsSystem';

/** How often each answer comes in 20,000 draws, in percent. */
function shares(draw: (draws: Draws) => number): number[] {
  const draws = new Draws(seeded(3));
  const counts: number[] = [];
  for (let i = 0; i < 20_000; i++) {
    const answer = draw(draws);
    counts[answer] = (counts[answer] ?? 0) + 1;
  }
  // `Array.from` visits the holes of answers that never came, which `map` would skip, so they
  // count as 0. One percent of 20,000 draws is 200.
  return Array.from(counts, (count) => Math.round((count ?? 0) / 200));
}

test('draws have the chances that the games are balanced on', () => {
  expect(shares((draws) => draws.getRandomNum(0, 2))).toEqual([25, 50, 25]);
  expect(shares((draws) => draws.getWeight([0, 5]))).toEqual([10, 90]);
  expect(shares((draws) => draws.getWeight([5, 0]))).toEqual([100]);
  expect(new Draws(seeded(1)).getWeight([])).toBe(0);
  // This draw takes nothing from the seeded generator, so its shares get some leeway round 25.
  for (const share of shares(() => DataUtil.randomMinToMax(0, 3))) expect(Math.abs(share - 25)).toBeLessThan(2);
});

test('picks leave out what they shall', () => {
  const draws = new Draws(seeded(2));
  expect(draws.getRandomFromArr([])).toBeUndefined();
  expect(draws.randomArrayDiffItem([7], 7)).toBeUndefined();
  expect(draws.getRandomFromArrExcept([1, 2, 1], 1)).toBe(2);
  expect(draws.randomPercentFromArray([{ pr: '0' }, { pr: 100 }])).toEqual({ pr: 100 });
  const list = [1, 2, 3, 4, 5, 6];
  expect(draws.newShuffle(list).sort()).toEqual(list);
  // `toBe` asks for the very same array: this shuffle works on the list it is given.
  expect(draws.shuffle(list)).toBe(list);
  expect(DataUtil.randomByWeight([0, 0])).toBeUndefined();
  expect(DataUtil.randomByWeight([0, 3])).toBe(1);
});

// Fewer than five digits stay as they are. 123456 with two decimals becomes 1235 hundreds, then
// 12.35万. 99999999 has only eight digits, so it stays in 万 even though rounding lifts it to 10000.
// 1.5e12 is 15000 亿, which is itself long enough for 万.
test.each([
  [9999, 0, '9999'],
  [10_000, 0, '1万'],
  [123_456, 0, '12.3456万'],
  [123_456, 2, '12.35万'],
  [12_345.6, 0, '1.2346万'],
  [-98_765, 1, '-9.9万'],
  [-4, 0, '-4'],
  [99_999_999, 2, '10000万'],
  [1e8, 0, '1亿'],
  [1.2345e9, 1, '12.3亿'],
  [1.5e12, 0, '1.5万亿'],
])('%d with %d decimals reads %s', (value, decimals, text) => {
  expect(UtilsSystem.numFormats(value, decimals)).toBe(text);
});

test('times, grids and counts', () => {
  expect([59, 3599, 3600].map(DataUtil.convertTime)).toEqual(['00:59', '59:59', '01:00:00']);
  expect([65, 3725].map(DataUtil.convertTime2)).toEqual(['01分05秒', '01小时02分05秒']);
  expect(DataUtil.getMatrixIJ(99, 6, 13)).toEqual({ x: 2, y: 1 });
  expect(DataUtil.getIndexFormMatrix(6, 2, 1)).toBe(13);
  expect([DataUtil.clamp(10, 0, 15), DataUtil.clamp(10, 0, -3)]).toEqual([10, 0]);
  expect([DataUtil.dblcmp(1, 1.0000005), DataUtil.dblcmp(1, 1.00001)]).toEqual([0, -1]);
  expect([[1, 2, 1, 2, 3], [2, 1, 1], []].map((list) => DataUtil.getArrayMost(list))).toEqual([[1, 2], [1], []]);
  // Two squares of 4 share a square of 1, which counts once: 4 + 4 - 1 = 7.
  expect(UtilsSystem.computeArea(0, 0, 2, 2, 1, 1, 3, 3)).toBe(7);
});

test('flags are added only when none of them is set', () => {
  const flag = new GameFlag(1);
  // The steps build on one another: 3 shares bit 1 with the flag, so its bit 2 is not added
  // either; 2 alone is, giving 3; removing 6 clears bit 2 and leaves 1. An empty mask is never
  // set.
  expect([flag.add(3).value, flag.add(2).value, flag.remove(6).value, flag.has(0)]).toEqual([1, 3, 1, false]);
});
