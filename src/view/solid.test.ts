/*
 * Small pictures, drawn as rows of text, show which box largestBox finds.
 */
import { expect, test } from 'vitest';
import { largestBox } from './solid';

// The panel holds two boxes of 8 cells, 4 by 2 and 2 by 4; the one completed first stays.
test.each<[string, string[], number[] | undefined]>([
  ['a ground', ['###', '###'], [0, 0, 3, 2]],
  ['a panel with round corners and a shadow', ['.##..', '####.', '####.', '.##..'], [0, 1, 4, 3]],
  ['a ground with a hole', ['####', '#.##', '####', '####'], [0, 2, 4, 4]],
  ['nothing', ['..', '..'], undefined],
])('the largest box without a gap: %s', (_name, rows, expected) => {
  const box = largestBox(rows[0].length, rows.length, (x, y) => rows[y][x] === '#');
  expect(box && [box.left, box.top, box.right, box.bottom]).toEqual(expected);
});
