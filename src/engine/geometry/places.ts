import type { Point } from '../math';

/** A place in two numbers, as boards and solutions write it. */
export type Spot = readonly [x: number, y: number];

export const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

export const lengthOf = (way: readonly Spot[]): number =>
  way.slice(1).reduce((sum, [x, y], i) => sum + Math.hypot(x - way[i][0], y - way[i][1]), 0);

/** The place after this share of a way, at an even speed, and the leg that it lies on. */
export function alongWay(way: readonly Spot[], share: number): { place: Point; leg: number } {
  const legs = way.slice(1).map((to, i) => lengthOf([way[i], to]));
  let left = share * lengthOf(way);
  let leg = 0;
  while (leg < legs.length - 1 && left > legs[leg]) left -= legs[leg++];
  const from = way[leg];
  const to = way[leg + 1] ?? from;
  const part = left / (legs[leg] || 1);
  return { place: { x: from[0] + (to[0] - from[0]) * part, y: from[1] + (to[1] - from[1]) * part }, leg };
}
