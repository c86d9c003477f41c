import type { Point } from '../../engine';

/** The place after a share of the way, 0 to 1, at even speed. */
export function alongWay(way: readonly Point[], share: number): Point {
  const legs = way.slice(1).map((to, i) => Math.hypot(to.x - way[i].x, to.y - way[i].y));
  let left = share * legs.reduce((sum, leg) => sum + leg, 0);
  for (const [i, leg] of legs.entries()) {
    if (left < leg) {
      const [from, to] = [way[i], way[i + 1]];
      return { x: from.x + ((to.x - from.x) * left) / leg, y: from.y + ((to.y - from.y) * left) / leg };
    }
    left -= leg;
  }
  return way[way.length - 1];
}
