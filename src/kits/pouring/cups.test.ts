/*
 * Checks the slot arithmetic of pouring on plain arrays of colour ids, with no stage or cup nodes.
 * Slots are written top first, so their zeros lead, while stacks are written bottom first and
 * leave the zeros out.
 */
import { expect, test } from 'vitest';
import { checkPour, checkTarget, colorSortRules, filled, isFillFull, poured, topOf, toSlots, toStack } from './cups';

test.each([
  ['one slot free for three', [3, 3, 3, 1], [0, 3, 2, 2], { isCanPour: true, isDiffColor: false, pourNum: 1 }],
  ['into an empty cup', [0, 5, 5, 5], [0, 0, 0, 0], { isCanPour: true, isDiffColor: false, pourNum: 3 }],
  ['onto another colour', [0, 0, 0, 5], [0, 0, 0, 6], { isCanPour: false, isDiffColor: true }],
  ['into a full cup', [0, 0, 0, 5], [5, 6, 6, 6], { isCanPour: false, isDiffColor: false }],
  ['an empty cup onto a filled one', [0, 0, 0, 0], [0, 0, 0, 6], { isCanPour: false, isDiffColor: true }],
  ['an empty cup into an empty one', [0, 0, 0, 0], [0, 0, 0, 0], { isCanPour: false, isDiffColor: false }],
])('pouring %s', (_, from, to, answer) => {
  // Only the fields named in a row are compared, so the refused pours leave `pourNum` open. In the
  // first row one slot is free and three of the colour lie on top, which gives min(1, 3) = 1.
  expect(checkPour(from, to)).toMatchObject(answer);
});

test('slots empty from the top and fill from the bottom', () => {
  expect(topOf([0, 2, 2, 1])).toEqual({ emptyNum: 1, topColorId: 2, topColorNum: 2 });
  expect(poured([0, 2, 2, 1], 1)).toEqual([0, 0, 2, 1]);
  // Three slots are free, so indexes 1 and 2 take the colour and index 0 stays empty.
  expect(filled([0, 0, 0, 1], 2, 2)).toEqual([0, 2, 2, 1]);
  expect([toStack([0, 2, 2, 1]), toSlots([1, 2, 2])]).toEqual([
    [1, 2, 2],
    [0, 2, 2, 1],
  ]);
});

test('full cups and target cups', () => {
  expect([isFillFull([3, 3, 3, 3]), isFillFull([0, 3, 3, 3]), isFillFull([0, 0, 0, 0])]).toEqual([true, false, false]);
  expect(checkTarget([3, 3, 3, 3], 3)).toEqual({ isWrong: false, isFinish: true });
  expect(checkTarget([0, 0, 0, 0], 3)).toEqual({ isWrong: false, isFinish: false });
  expect(checkTarget([4, 4, 4, 4], 3)).toEqual({ isWrong: true, isFinish: false });
  expect(colorSortRules.isWon([[1, 1, 1, 1], []])).toBe(true);
  // Four of one colour don't win while they are split over two cups.
  expect(colorSortRules.isWon([[1, 1, 1], [1]])).toBe(false);
});
