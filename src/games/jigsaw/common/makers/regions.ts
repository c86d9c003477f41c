/*
 * Cuts a set of cells into connected pieces by growing them from random seeds, many times over,
 * and keeps the cut with the fewest flaws. Shapes are compared by a key that ignores where they
 * lie but not how they are turned or mirrored. cutRows does the same for shapes written as
 * letters, on a lattice of pitch 1.
 */
import type { Point } from '../../../../engine';
import { distance } from '../../../../engine/geometry';
import type { Dice } from '../../../../kits/makers/Dice';
import { cellsIn } from '../grid/shapes';
import { boundsOf, seenFrom } from '../table/layout';

/** The shape of some cells, wherever they lie. */
export const shapeKey = (cells: readonly Point[], unit: number) =>
  seenFrom(boundsOf(cells), cells)
    .map(({ x, y }) => `${Math.round((4 * x) / unit + 0.1)},${Math.round((4 * y) / unit + 0.1)}`)
    .sort()
    .join(' ');

/** Cuts cells that lie `pitch` apart into `count` connected pieces of like size and, as far as may be, unlike shape. */
export function cutRegion(dice: Dice, cells: readonly Point[], count: number, pitch: number): Point[][] | undefined {
  // On a square lattice 1.1 lets in the cells beside, above and below, but not the diagonal ones
  // at about 1.41.
  const neighbours = cells.map((a) =>
    [...cells.keys()].filter((i) => cells[i] !== a && distance(a, cells[i]) < 1.1 * pitch),
  );
  let best: Point[][] | undefined;
  let least = Number.POSITIVE_INFINITY;
  for (let attempt = 0; attempt < 150; attempt++) {
    const pieces = dice
      .mix([...cells.keys()])
      .slice(0, count)
      .map((seed) => [seed]);
    const taken = new Set(pieces.flat());
    // A cell that borders on several cells of the piece is listed once for each, so it is picked
    // more often and pieces tend to grow compact.
    const room = (piece: number[]) => piece.flatMap((i) => neighbours[i]).filter((i) => !taken.has(i));
    for (;;) {
      // The smallest piece that still has room grows next, which keeps the sizes close.
      const [smallest] = pieces.filter((piece) => room(piece).length).sort((a, b) => a.length - b.length);
      if (!smallest) break;
      const next = dice.pick(room(smallest));
      smallest.push(next);
      taken.add(next);
    }
    // On a connected map every cell gets taken; cells are left over only where a separate part of
    // the map got no seed.
    if (taken.size < cells.length) return undefined;
    const shapes = pieces.map((piece) => piece.map((i) => cells[i]));
    const sizes = pieces.map(({ length }) => length);
    const twins = count - new Set(shapes.map((shape) => shapeKey(shape, pitch))).size;
    // Sizes that differ by 0 or 1 cost the same. Three pieces of 4, 4 and 5 cells with two alike
    // cost 1 + 1.5 = 2.5; a piece of a single cell adds 9.
    const flaws = Math.max(1, Math.max(...sizes) - Math.min(...sizes)) + 1.5 * twins + (sizes.includes(1) ? 9 : 0);
    if (flaws < least) [best, least] = [shapes, flaws];
  }
  return best;
}

/** Cuts a shape in rows of letters: each piece gets a letter of its own. */
export function cutRows(dice: Dice, rows: readonly string[], count: number): string[] {
  const pieces = cutRegion(
    dice,
    cellsIn(rows).map(([x, y]) => ({ x, y })),
    count,
    1,
  )!;
  // No piece holds a dot's place, so the index −1 finds no letter and the dot stays. Ten letters
  // allow for ten pieces at most.
  const letterAt = (x: number, y: number) =>
    'abcdefghij'[pieces.findIndex((piece) => piece.some((cell) => cell.x === x && cell.y === y))];
  return rows.map((row, y) => [...row].map((_, x) => letterAt(x, y) ?? '.').join(''));
}
