/*
 * Checks neighbour lists and step counts on a chain from 0 to 3 with a one-way shortcut from 0 to
 * 3; place 4 is joined to nothing.
 */
import { expect, test } from 'vitest';
import { linksOf, pairsOf, stepCounts } from './links';

test('steps follow one-way links forwards only, and go round taken places', () => {
  const links = linksOf(
    5,
    [
      [0, 1],
      [1, 2],
      [2, 3],
    ],
    [[0, 3]],
  );
  expect(stepCounts(links, [0])).toEqual([0, 1, 2, 1, Infinity]);
  expect(stepCounts(links, [3])).toEqual([3, 2, 1, 0, Infinity]);
  // With 2 taken, 3 is still reached in two steps, by 0 and the one-way link.
  expect(stepCounts(links, [1], (place) => place !== 2)).toEqual([1, 0, Infinity, 2, Infinity]);
  expect(pairsOf(links).arrows).toEqual([[0, 3]]);
  expect(pairsOf(links).links).toHaveLength(4);
});
