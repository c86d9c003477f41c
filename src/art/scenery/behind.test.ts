/*
 * Checks, on one screen with at most one board, when a background leaves out a tree, and that its
 * name changes only when it does.
 */
import { expect, test } from 'vitest';
import { drawing } from '../drawing/shapes';
import { behind, isHidden } from './behind';

const screen = { x: -375, y: -800, width: 750, height: 1600 };
const board = { x: -350, y: -300, width: 700, height: 600 };

// A tree of 100 is probed at 36 points and goes when more than 12 are covered, at least two of
// them by boards. At y -330 one row of 6 lies on the board, at -290 four rows do, which makes 24.
test.each([
  ['beside it', [], 300, -400, true],
  ['whose foot it hides', [board], 0, -330, true],
  ['of which it leaves the top', [board], 0, -290, false],
  ['that looks out at its side and is cut by the screen', [board], 362, 0, false],
  ['that only the screen cuts', [], 362, 0, true],
  ['of which it and a key leave a strip', [{ ...board, height: 920 }], 300, 650, false],
])('of a board and a tree %s', (_, boards, x, y, isSeen) => {
  const land = drawing(`land ${x} ${y}`, [0, 0, 750, 1600], () => (isHidden(x, y, 100) ? '' : 'tree'));
  const picture = behind(boards, screen, land);
  expect([picture.svg().includes('tree'), picture.name === land.name]).toEqual([isSeen, isSeen]);
});
