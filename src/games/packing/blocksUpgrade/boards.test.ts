/*
 * Replays the stored solution of each board on the model alone, without a stage, so that
 * levels.json and the rules cannot drift apart unnoticed.
 */
import { expect, test } from 'vitest';
import { readBoard, readSwipe, type SlideMergeLevel } from '../../../kits/slideMerge/levels';
import { afterSwipe, isWon, swipe } from '../../../kits/slideMerge/model';
import levels from './levels.json';
import { namesOf } from './themes';

const boards = levels as Record<number, SlideMergeLevel>;

test.each([
  [1, 9, 8],
  [2, 29, 13],
  [3, 11, 10],
  [4, 21, 13],
  [5, 15, 11],
  [6, 21, 13],
  [7, 4, 3],
  [8, 29, 13],
  [9, 6, 4],
  [10, 21, 13],
  [11, 6, 6],
  [12, 21, 13],
  [13, 4, 3],
  [14, 29, 14],
  [15, 6, 4],
  [16, 21, 15],
  [17, 6, 6],
  [18, 21, 15],
])('board %d has %d blocks and %d levels, and its solution wins', (number, count, last) => {
  const { board, blocks } = readBoard(boards[number]);
  // namesOf cuts a theme's list, so a theme with too few names shows up as a shorter length.
  expect([blocks.length, board.sizes.length, namesOf(number, last).length]).toEqual([count, last, last]);
  let now = blocks;
  for (const word of boards[number].solution) {
    // A win before the last swipe would mean that the solution has swipes to spare.
    expect(isWon(board, now)).toBe(false);
    const [block, direction] = readSwipe(word);
    now = afterSwipe(now, block, swipe(board, now, block, direction));
  }
  expect(isWon(board, now)).toBe(true);
});
