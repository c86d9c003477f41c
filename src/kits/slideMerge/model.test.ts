/*
 * Checks the sliding rules on boards drawn as text. A picture is turned into a board and its
 * blocks, the model works out one swipe and applies it, and the outcome is drawn again. So each
 * case is a picture, a swipe and the picture expected after it.
 */
import { expect, test } from 'vitest';
import type { Direction } from '../grids/cells';
import { afterSwipe, isWon, type SlideBlocks, type SlideBoard, swipe } from './model';

/**
 * Reads a board drawn with one letter for each block: "a" is level 1, "b" level 2 …; capitals are twins.
 * Answers the picture after one swipe, and what was said about it.
 */
function play(sizes: [number, number][], picture: string, letter: string, direction: Direction) {
  const rows = picture.split('/');
  const board: SlideBoard = {
    lines: rows.length,
    columns: rows[0].length,
    sizes: sizes.map(([x, y]) => ({ x, y })),
  };
  // Letters in reading order become the block numbers, each counted once however many cells it
  // fills. So a picture holds at most two blocks of one level: the small letter and its capital.
  const letters = [...new Set(picture.replace(/[/.]/g, ''))];
  const blocks: SlideBlocks = letters.map((name) => {
    // The topmost line with the letter, and its first column there, give the top left cell. How
    // far the block reaches comes from its level's size, not from the drawn cells.
    const x = rows.findIndex((row) => row.includes(name));
    return { level: name.toLowerCase().charCodeAt(0) - 96, pos: { x, y: rows[x].indexOf(name) } };
  });
  const number = letters.indexOf(letter);
  const done = swipe(board, blocks, number, direction);
  const after = afterSwipe(blocks, number, done);
  const cells = rows.map((row) => [...row].map(() => '.'));
  after.forEach((block, i) => {
    if (!block) return;
    const name = i === number || done.partner !== i ? letters[i] : String.fromCharCode(96 + block.level);
    const size = board.sizes[block.level - 1];
    for (let x = 0; x < size.x; x++) for (let y = 0; y < size.y; y++) cells[block.pos.x + x][block.pos.y + y] = name;
  });
  // The whole board is looked at, so a block of the last level that was there before the swipe
  // gives "won" even without a merge.
  const note = `${done.hasNoRoom ? ' no room' : ''}${isWon(board, after) ? ' won' : ''}`;
  return cells.map((row) => row.join('')).join('/') + note;
}

const small: [number, number][] = [
  [1, 1],
  [1, 1],
  [1, 1],
];
/**
 * Level 1 needs a second column to grow, which puts the search for room to the test; from level 2
 * to 3 the size stays.
 */
const wide: [number, number][] = [
  [1, 1],
  [1, 2],
  [1, 2],
];
const tall: [number, number][] = [
  [2, 1],
  [2, 2],
  [2, 2],
];

// In the case at the right wall, "a" meets "A" in column 3. A block two columns wide would end
// beyond the four columns there, so it is placed one further left, at column 2.
test.each<[string, [number, number][], string, string, Direction, string]>([
  ['slides to the wall', small, 'a../...', 'a', 'right', '..a/...'],
  ['stays where it can not move', small, 'a../...', 'a', 'up', 'a../...'],
  ['stops at another level', small, 'a.b', 'a', 'right', '.ab'],
  ['merges with the first twin in line', small, 'a.A.', 'a', 'right', '..b.'],
  ['merges upwards over a free cell', small, 'A/./a', 'a', 'up', 'b/./.'],
  ['wins with the last level', small, 'b.B', 'b', 'right', '..c won'],
  ['does not merge two of the last level', small, 'c..C', 'c', 'right', '..cC won'],
  ['stops below a twin that stands aside', wide, '.BB/.../bb.', 'b', 'up', '.BB/bb./...'],
  ['merges with a twin in the same columns', wide, '.BB/.../.bb', 'b', 'up', '.cc/.../... won'],
  ['reaches a twin with its far edge first', tall, 'a./a./A./A.', 'a', 'down', '../../bb/bb'],
  ['grows to the left at the right wall', wide, 'a..A', 'a', 'right', '..bb'],
  ['grows in place where it can', wide, 'a.A.', 'a', 'right', '..bb'],
  ['stops before its twin without room', wide, 'a.../..../Abb.', 'a', 'down', '..../a.../Abb. no room'],
  [
    'grows upwards at the floor',
    [
      [1, 1],
      [2, 1],
      [2, 1],
    ],
    '..../a.A.',
    'a',
    'right',
    '..b./..b.',
  ],
])('a block %s', (_, sizes, picture, letter, direction, after) => {
  expect(play(sizes, picture, letter, direction)).toBe(after);
});
