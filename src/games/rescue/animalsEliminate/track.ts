import type { Point } from '../../../engine';
import { distance } from '../../../engine/geometry';

/** Units a second on the track; on the way to it animals run twice as fast. */
export const lapSpeed = 400;

const rayLength = 10000;
/** Turned by a sine, a ray along an axis is straight only to the last digits. */
const slack = 1e-6;

export function facingOf(angle: number): Point {
  const radians = (angle * Math.PI) / 180;
  return { x: -Math.sin(radians), y: Math.cos(radians) };
}

/** Where the segments from a to b and from c to d cross, their ends included. */
function getPolyLinesIntersection(a: Point, b: Point, c: Point, d: Point): Point | undefined {
  const denominator = (b.x - a.x) * (d.y - c.y) - (b.y - a.y) * (d.x - c.x);
  if (Math.abs(denominator) < slack) return undefined;
  const t = ((c.x - a.x) * (d.y - c.y) - (c.y - a.y) * (d.x - c.x)) / denominator;
  const u = ((c.x - a.x) * (b.y - a.y) - (c.y - a.y) * (b.x - a.x)) / denominator;
  const isOnBoth = [t, u].every((share) => share >= -slack && share <= 1 + slack);
  return isOnBoth ? { x: c.x + u * (d.x - c.x), y: c.y + u * (d.y - c.y) } : undefined;
}

/** Where somebody who runs straight ahead first meets the track, and on which segment. */
export function entryOf(track: readonly Point[], from: Point, angle: number) {
  const facing = facingOf(angle);
  const far = { x: from.x + rayLength * facing.x, y: from.y + rayLength * facing.y };
  return track
    .flatMap((start, index) => {
      const point = getPolyLinesIntersection(from, far, start, track[(index + 1) % track.length]);
      return point ? [{ point, index }] : [];
    })
    .sort((a, b) => distance(a.point, from) - distance(b.point, from))
    .at(0);
}
