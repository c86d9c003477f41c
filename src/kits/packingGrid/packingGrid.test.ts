/*
 * Checks the rules of the grid, the making of deals and the two players on small cases, without
 * nodes or time. Chance comes from seeded or constant generators, so each run repeats exactly.
 */
import { expect, test } from 'vitest';
import { seeded } from '../../engine';
import { dealLaid, dealOnce, dealWinnable, getBoxGroupNumArr } from './deal';
import { PackingGrid } from './PackingGrid';
import { isWonBy, quickChoice } from './quickPlayer';
import { thoughtfulChoice } from './thoughtfulPlayer';

/** Four visible rows, with columns of these lengths. */
function gridOf(lengths: number[]): PackingGrid {
  const grid = new PackingGrid(4, lengths.length, { boxes: [1], pieces: [] });
  // Each piece has to be an object of its own, because the grid finds pieces by identity.
  for (const [i, length] of lengths.entries()) grid.columns[i] = Array.from({ length }, () => ({ kind: 1 }));
  return grid;
}

test('a piece behind the front row can leave exactly when a path leads out', () => {
  const random = seeded(1);
  for (let run = 0; run < 200; run++) {
    // Lengths run from 0 to 5, so a column can be empty or hide one piece behind the four visible
    // rows.
    const grid = gridOf(Array.from({ length: 5 }, () => Math.floor(6 * random())));
    const withWay = grid.inRows(4).filter((piece) => {
      const cell = grid.cellOf(piece)!;
      return !cell.x || grid.findPath(cell).length;
    });
    // Both lists go row by row from the front, so their order has to agree too.
    expect(grid.tappable.map((piece) => grid.cellOf(piece))).toEqual(withWay.map((piece) => grid.cellOf(piece)));
  }
});

test('between two empty columns it walks up the first', () => {
  expect(gridOf([0, 4, 0]).findPath({ x: 2, y: 1 })).toEqual([
    { x: 2, y: 0 },
    { x: 0, y: 0 },
  ]);
});

test('a full row loses only before a box that takes none of it, and a fourth of a kind stays', () => {
  // Each column gets one piece. Five fill the slots, and the sixth stays in its column because
  // `take` removes a piece only after it has found a slot.
  const grid = new PackingGrid(6, 6, { boxes: [2, 1], pieces: [1, 1, 1, 1, 3, 3] });
  expect(grid.inRows().map((piece) => grid.take(piece))).toEqual([0, 1, 2, 3, 4, -1]);
  expect(grid.isLost).toBe(false);
  grid.isBoxInPlace = true;
  expect(grid.isLost).toBe(true);
  grid.nextBox();
  grid.isBoxInPlace = true;
  // The box has three places, so the fourth piece of kind 1 stays in slot 3, beside the 3 in slot
  // 4.
  expect(grid.load()).toHaveLength(3);
  expect(grid.slots.slots.map((piece) => piece?.kind)).toEqual([undefined, undefined, undefined, 1, 3]);
});

test('segments lay their own pieces in their own band, and make no boxes of kinds that the game lacks', () => {
  const { boxes, pieces } = dealOnce(
    {
      boxNumKindConfig: [
        [5, 2],
        [9, 9],
      ],
    },
    7,
    seeded(2),
  );
  // The second segment asks for nine kinds where there are seven, so two of its nine boxes drop
  // out: 5 + 7 = 12.
  expect(boxes).toHaveLength(12);
  expect(pieces.slice(0, 15).sort()).toEqual(
    boxes
      .slice(0, 5)
      .flatMap((kind) => [kind, kind, kind])
      .sort(),
  );
  // Each kind gets two boxes and three are left over. The lowest draws hand them out singly, the
  // highest give all three to the first kind.
  expect(getBoxGroupNumArr(11, 4, () => 0)).toEqual([3, 3, 3, 2]);
  expect(getBoxGroupNumArr(11, 4, () => 0.99)).toEqual([5, 2, 2, 2]);
});

test('a stage that is mostly lost is dealt until it can be won', () => {
  const random = seeded(3);
  for (let run = 0; run < 20; run++) {
    const deal = dealWinnable({ boxNumKindConfig: [[15, 5]] }, { kinds: 7, mapLine: 6, mapRow: 6 }, random);
    expect(isWonBy(quickChoice, 6, 6, deal)).toBe(true);
  }
});

test('a drawn tray lies as it was drawn or the other way round, and its first kind stays', () => {
  const lay = { rows: ['aaabbb', 'cccaaa'], boxes: 'cbaa', kinds: [7, 2, 5] };
  const seen = new Set<string>();
  for (let seed = 0; seed < 40; seed++) {
    // Kind 7 stays "a" while 2 and 5 may change places. With two directions that makes four
    // outcomes.
    const { boxes, pieces } = dealLaid(lay, seeded(seed));
    seen.add(`${boxes.join('')} ${pieces.join('')}`);
  }
  expect([...seen].sort()).toEqual([
    '2577 555777777222',
    '2577 777555222777',
    '5277 222777777555',
    '5277 777222555777',
  ]);
});

test('who thinks two boxes ahead empties one column, where the quick player opens two and loses', () => {
  const rows = ['aaabbb', 'aaabbb', 'cccddd', 'cccddd', 'eeefff', 'eeefff'];
  // A draw of 0.9 is not below 0.5, so the rows are not mirrored.
  const deal = dealLaid({ rows, boxes: 'cefaddcfbeba', kinds: [1, 2, 3, 4, 5, 6] }, () => 0.9);
  expect([thoughtfulChoice, quickChoice].map((choose) => isWonBy(choose, 6, 6, deal))).toEqual([true, false]);
});
