import { expect, test } from 'vitest';
import { isHopeless } from './search';

/** Bars that grow into squares. */
const board = {
  lines: 4,
  columns: 3,
  sizes: [
    { x: 1, y: 2 },
    { x: 2, y: 2 },
    { x: 3, y: 3 },
  ],
};

/** Each block by its level, line and column. */
test.each([
  ['four bars', '100 111 121 131', false],
  ['a square between two bars', '100 211 131', true],
  ['a square beside two bars', '100 110 221', false],
])('%s (%s): hopeless is %s', (_, picture, hopeless) => {
  const blocks = picture.split(' ').map((block) => {
    const [level, x, y] = [...block].map(Number);
    return { level, pos: { x, y } };
  });
  expect(isHopeless(board, blocks)).toBe(hopeless);
});
