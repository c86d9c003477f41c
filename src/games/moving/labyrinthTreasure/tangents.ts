import type { Point } from '../../../engine';

/** The signed angle from c→a to c→b, anticlockwise. */
export function radTwoPOnR(a: Point, b: Point, c: Point): number {
  const cross = (a.x - c.x) * (b.y - c.y) - (a.y - c.y) * (b.x - c.x);
  const dot = (a.x - c.x) * (b.x - c.x) + (a.y - c.y) * (b.y - c.y);
  // A negative zero would turn half a round the other way.
  return Math.atan2(cross || 0, dot || 0);
}

export const radOnePointOnCircle = (p: Point, c: Point): number => Math.atan2(p.y - c.y, p.x - c.x);

/** Where a line from `outside` touches a circle, on the side of `reference`; from within, the nearest point of the rim. */
export function calcQieDian(centre: Point, outside: Point, radius: number, reference: Point, out: Point): Point {
  const far = Math.hypot(outside.x - centre.x, outside.y - centre.y);
  const turn = far > radius ? Math.acos(radius / far) : 0;
  const angle = radOnePointOnCircle(outside, centre) + (radTwoPOnR(outside, reference, centre) < 0 ? -turn : turn);
  out.x = centre.x + radius * Math.cos(angle);
  out.y = centre.y + radius * Math.sin(angle);
  return out;
}
