import { EndType, inflatePaths, JoinType } from 'clipper2-ts';
import type { Point } from '../math';

/** The library counts in whole numbers, which are too coarse for round corners. */
const fine = 8;

/** The polygons joined into one area and made wider, or narrower, with round corners. Holes run the other way round. */
export function grown(polygons: readonly (readonly Point[])[], by: number): Point[][] {
  const paths = polygons.map((ring) => ring.map(({ x, y }) => ({ x: Math.round(x * fine), y: Math.round(y * fine) })));
  return inflatePaths(paths, by * fine, JoinType.Round, EndType.Polygon, 2, fine / 4).map((ring) =>
    ring.map(({ x, y }) => ({ x: x / fine, y: y / fine })),
  );
}
