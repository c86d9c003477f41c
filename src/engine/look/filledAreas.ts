/*
 * Splits a fill into outlines and their holes by the sign of each piece's area and a point test,
 * then answers from the same split whether a point is covered. Pieces count as closed even if
 * their ends are open.
 */
import type { Point } from '../math';
import type { Piece } from './graphics';

/** One stretch of a fill. */
interface FilledArea {
  outline: Piece;
  holes: Piece[];
}

/** What a fill covers, for the eye and for touches: pieces inside another one that run the other way round are holes in it. */
export function filledAreas(pieces: readonly Piece[]): FilledArea[] {
  const solid = pieces.filter(({ points }) => points.length >= 6);
  const areas = solid.map((outline): FilledArea => ({ outline, holes: [] }));
  const cut = new Set<Piece>();
  for (const piece of solid) {
    // Areas of 100 and −16 have a product below 0, so the small piece can be a hole in the large
    // one. Only its first corner is tested.
    const around = areas.find(
      ({ outline }) =>
        outline !== piece && area(outline.points) * area(piece.points) < 0 && holds(outline.points, piece.points),
    );
    // Where two pieces overlap, each may hold the other's first corner; the larger one must not
    // become the hole.
    if (!around || Math.abs(area(around.outline.points)) <= Math.abs(area(piece.points))) continue;
    around.holes.push(piece);
    cut.add(piece);
  }
  return areas.filter(({ outline }) => !cut.has(outline));
}

export const fillCovers = (pieces: readonly Piece[], { x, y }: Point): boolean =>
  filledAreas(pieces).some(
    ({ outline, holes }) => holds(outline.points, [x, y]) && !holes.some(({ points }) => holds(points, [x, y])),
  );

/**
 * Positive when anticlockwise. `j` trails one corner behind, starting at the last: (0, 0), (2, 0),
 * (2, 2), (0, 2) gives 8 / 2 = 4.
 */
function area(points: readonly number[]): number {
  let sum = 0;
  for (let i = 0, j = points.length - 2; i < points.length; j = i, i += 2)
    sum += points[j] * points[i + 1] - points[i] * points[j + 1];
  return sum / 2;
}

function holds(outline: readonly number[], [x, y]: readonly number[]): boolean {
  let inside = false;
  // Each side crossed to the right of the point flips the answer, so an odd number means inside.
  // Level sides fail the test below, which keeps the divisor from being 0.
  for (let i = 0, j = outline.length - 2; i < outline.length; j = i, i += 2)
    if (outline[i + 1] > y !== outline[j + 1] > y) {
      const at = outline[i] + ((y - outline[i + 1]) * (outline[j] - outline[i])) / (outline[j + 1] - outline[i + 1]);
      if (x < at) inside = !inside;
    }
  return inside;
}
