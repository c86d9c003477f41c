/*
 * Checks cell arithmetic, rounding, lines, the other coordinate systems and the pixel layouts
 * against known numbers or by a trip there and back. Results go through `same`, which compares
 * them as JSON, so the numbers count and the class does not.
 */
import { expect, test } from 'vitest';
import { DoubledCoord, Hex, HexagonalLayout, HexagonalPoint, OffsetCoord } from './HexagonalLib';

/** Equal in every number; −0 counts as 0. */
const same = (actual: object | object[], expected: object | object[]) =>
  expect(JSON.parse(JSON.stringify(actual))).toEqual(JSON.parse(JSON.stringify(expected)));

test('arithmetic of cells', () => {
  const cell = new Hex(1, -3, 2);
  same(cell.add(new Hex(3, -7, 4)), new Hex(4, -10, 6));
  same(cell.subtract(new Hex(3, -7, 4)), new Hex(-2, 4, -2));
  same(new Hex(1, -2, 1).neighbor(2), cell);
  same(new Hex(1, -2, 1).diagonalNeighbor(3), new Hex(-1, -1, 2));
  same([cell.rotateRight(), cell.rotateLeft()], [new Hex(3, -2, -1), new Hex(-2, -1, 3)]);
  expect(new Hex(3, -7, 4).distance(new Hex(0, 0, 0))).toBe(7);
  // The sum is rounded before it is checked: 0.5 becomes 1 and throws, while the 0.45 below
  // becomes 0 and passes.
  expect(() => new Hex(0.5, 0, 0)).toThrow('q + r + s must be 0');
  expect(new Hex(0.2, 0.2, 0.05).q).toBe(0.2);
});

test('rounding and lines', () => {
  const zero = new Hex(0, 0, 0);
  const next = new Hex(1, -1, 0);
  same(zero.lerp(new Hex(10, -20, 10), 0.5).round(), new Hex(5, -10, 5));
  same([zero.lerp(next, 0.499).round(), zero.lerp(next, 0.501).round()], [zero, next]);
  // Both places lie exactly on a border. `Math.round` takes halves upwards, so q becomes 1 in the
  // first and 0 in the second; q and r moved equally far, and r is then derived from q and s.
  same([new Hex(0.5, -0.5, 0).round(), new Hex(-0.5, 0.5, 0).round()], [next, zero]);
  // The distance is 5, so six cells are expected. At step 3 the place is about (0.6, −3, 2.4),
  // which rounds to (1, −3, 2).
  same(
    zero.linedraw(new Hex(1, -5, 4)),
    [
      [0, 0, 0],
      [0, -1, 1],
      [0, -2, 2],
      [1, -3, 2],
      [1, -4, 3],
      [1, -5, 4],
    ].map(([q, r, s]) => new Hex(q, r, s)),
  );
  expect(zero.linedraw(zero)).toHaveLength(1);
});

test('offset and doubled coordinates there and back', () => {
  const { EVEN, ODD } = OffsetCoord;
  const cell = new Hex(3, 4, -7);
  for (const offset of [EVEN, ODD]) {
    same(OffsetCoord.qoffsetToCube(offset, OffsetCoord.qoffsetFromCube(offset, cell)), cell);
    same(OffsetCoord.roffsetToCube(offset, OffsetCoord.roffsetFromCube(offset, cell)), cell);
  }
  same(DoubledCoord.qdoubledFromCube(cell).qdoubledToCube(), cell);
  same(DoubledCoord.rdoubledFromCube(cell).rdoubledToCube(), cell);
  // An odd negative column tells the two offsets apart: −3 shifts the row by −2 with ODD and by −1
  // with EVEN, so r = 1 becomes −1 or 0.
  same(OffsetCoord.qoffsetFromCube(ODD, new Hex(-3, 1, 2)), new OffsetCoord(-3, -1));
  same(OffsetCoord.qoffsetFromCube(EVEN, new Hex(-3, 1, 2)), new OffsetCoord(-3, 0));
  expect(() => OffsetCoord.qoffsetFromCube(0, cell)).toThrow('offset must be EVEN (+1) or ODD (-1)');
});

test.each(['flat', 'pointy'] as const)('%s cells to pixels and back', (kind) => {
  const layout = new HexagonalLayout(HexagonalLayout[kind], new HexagonalPoint(10, 15), new HexagonalPoint(35, 71));
  const cell = new Hex(3, 4, -7);
  // The way back through pixels gives fractions with float error, so the cell is comparable after
  // `round`.
  same(layout.pixelToHex(layout.hexToPixel(cell)).round(), cell);
});

test('the corners of a flat cell start at the right and go clockwise', () => {
  const layout = new HexagonalLayout(HexagonalLayout.flat, new HexagonalPoint(10, 10), new HexagonalPoint(0, 0));
  const corners = layout.polygonCorners(new Hex(0, 0, 0)).flatMap(({ x, y }) => [Math.round(x), Math.round(y)]);
  same(corners, [10, 0, 5, -9, -5, -9, -10, 0, -5, 9, 5, 9]);
});
