import type { Point } from '../math';

/** Twice the signed area of the triangle a, b, c: positive when c lies left of the way from a to b. */
export const turn = (a: Point, b: Point, c: Point): number => (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);

/** Do the closed segments ab and cd share a point? Parallel ones never do, even when they lie on each other. */
export function segmentsMeet(a: Point, b: Point, c: Point, d: Point): boolean {
  const scale = (b.x - a.x) * (d.y - c.y) - (b.y - a.y) * (d.x - c.x);
  // Those on one slanting line are hardly ever exactly parallel.
  if (Math.abs(scale) < 1e-9) return false;
  const sign = Math.sign(scale);
  const alongAB = sign * ((c.x - a.x) * (d.y - c.y) - (c.y - a.y) * (d.x - c.x));
  const alongCD = sign * ((c.x - a.x) * (b.y - a.y) - (c.y - a.y) * (b.x - a.x));
  const full = sign * scale;
  return alongAB >= 0 && alongAB <= full && alongCD >= 0 && alongCD <= full;
}

export function distanceToSegment(point: Point, a: Point, b: Point): number {
  const x = b.x - a.x;
  const y = b.y - a.y;
  const square = x * x + y * y;
  const share = square && ((point.x - a.x) * x + (point.y - a.y) * y) / square;
  const t = Math.min(1, Math.max(0, share));
  return Math.hypot(point.x - a.x - t * x, point.y - a.y - t * y);
}

export const distanceToLine = (point: Point, line: readonly Point[]): number =>
  line.slice(1).reduce((least, end, i) => Math.min(least, distanceToSegment(point, line[i], end)), Infinity);

/** The line without the points that lie no farther than `slack` off a straight stretch. */
export function thinned(line: readonly Point[], slack: number): Point[] {
  const [first, last] = [line[0], line[line.length - 1]];
  const off = line.map((point) => distanceToSegment(point, first, last));
  const far = off.indexOf(Math.max(...off));
  if (!(off[far] > slack)) return [first, last];
  return [...thinned(line.slice(0, far + 1), slack).slice(0, -1), ...thinned(line.slice(far), slack)];
}

/** The direction of a vector in degrees from +x, negative below. */
export const angleOf = (v: Point): number => (Math.atan2(v.y, v.x) * 180) / Math.PI;
