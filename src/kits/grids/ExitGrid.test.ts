/*
 * Draws small grids as text and compares the way that `ExitGrid` finds, written as row and column
 * digits. `wayOut` reads exits, free cells and the start from the same picture, so each case needs
 * a "P" or a "Q".
 */
import { expect, test } from 'vitest';
import type { Cell } from './cells';
import { ExitGrid } from './ExitGrid';

/** "P" is the piece, "#" is taken, "E" an exit, "X" a taken exit and "Q" the piece on an exit. */
function wayOut(picture: string, canStep?: (from: Cell, to: Cell) => boolean): string | undefined {
  const rows = picture.split('/');
  const cellsOf = (signs: string) =>
    rows.flatMap((row, x) => [...row].flatMap((sign, y) => (signs.includes(sign) ? [{ x, y }] : [])));
  const grid = new ExitGrid(rows.length, rows[0].length, cellsOf('EXQ'));
  // "X" stays in the list of exits but is not free, so the search cannot enter it. The piece's own
  // cell is not free either, which a start need not be.
  grid.refresh((row, col) => '.E'.includes(rows[row][col]));
  const [{ x, y }] = cellsOf('PQ');
  return grid
    .findShortestOutPath(x, y, canStep)
    ?.map((cell) => `${cell.x}${cell.y}`)
    .join(' ');
}

test.each([
  ['on an exit', 'EQ', '01'],
  ['round a corner', 'P#E/...', '00 10 11 12 02'],
  ['to the nearer exit', 'E.PE', '02 03'],
  ['to the earlier of two', '.PE/#E#', '01 02'],
  ['not to a taken exit', 'XP.E', '01 02 03'],
  ['not through a diagonal gap, nor over the edge into the next row', '##P/E.#', undefined],
])('a way out: %s', (_, picture, way) => {
  expect(wayOut(picture)).toBe(way);
});

test('a wall beside the piece is walked round', () => {
  // From the start a step must stay in column 0, so the exit right beside it is reached by going
  // down and round.
  expect(wayOut('PE/..', (from, to) => from.x + from.y > 0 || to.y === 0)).toBe('00 10 11 01');
});
