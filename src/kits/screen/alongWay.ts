/*
 * Measures a way of straight legs and finds the place at a share of its length.
 */
import type { Spot } from '../../engine/geometry';

const distance = ([ax, ay]: Spot, [bx, by]: Spot) => Math.hypot(bx - ax, by - ay);

export const lengthOf = (way: readonly Spot[]) =>
  way.slice(1).reduce((sum, spot, i) => sum + distance(way[i], spot), 0);

/** Where a finger is after this share of its way. */
export function placeAlong(way: readonly Spot[], share: number): { x: number; y: number } {
  let left = share * lengthOf(way);
  const leg = way.findIndex((spot, i) => {
    const length = i ? distance(way[i - 1], spot) : 0;
    // With legs of 100 and 50, share 0.8 leaves 120, then 20 on the second leg. The margin absorbs
    // rounding: with no leg found, the place would fall back to the beginning.
    if (i && left <= length + 0.001) return true;
    left -= length;
    return false;
  });
  const [[ax, ay], [bx, by]] = leg < 1 ? [way[0], way[0]] : [way[leg - 1], way[leg]];
  const t = left / (Math.hypot(bx - ax, by - ay) || 1);
  return { x: ax + (bx - ax) * t, y: ay + (by - ay) * t };
}
