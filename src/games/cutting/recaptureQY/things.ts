import { type OutlineName, outlines } from '../../../art/things/outlines';
import type { Point, Rect } from '../../../engine';
import type { Spot } from '../../../engine/geometry';

/** A piece of ground to begin with. */
export interface Isle {
  shape: OutlineName;
  at: Spot;
  size: readonly [width: number, height: number];
  /** In degrees, anticlockwise. */
  turn?: number;
}

/** The figures are drawn at this scale. */
export const stature = 0.88;
/** What of somebody no stroke may touch, from the feet. */
export const body: Rect = { x: -32, y: -8, width: 64, height: 104 };
/** Where a finger holds somebody, over the feet. */
export const holdHeight = 40;
/** The drink is as wide, and lower. */
export const keg: Rect = { x: -30, y: -8, width: 60, height: 64 };

/** How much of a corner is rounded off. */
const round = 26;

/** The outline round its own middle, anticlockwise, with soft corners. */
export function outlineOf({ shape, size: [width, height], turn = 0 }: Isle): Point[] {
  const corners: readonly (readonly [number, number])[] = outlines[shape];
  const [c, s] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
  const placed = corners.map(([x, y]) => {
    const [px, py] = [(x * width) / 200, (-y * height) / 200];
    return { x: c * px - s * py, y: s * px + c * py };
  });
  const rough = thinned(placed, 12);
  const points = rough.flatMap((corner, i) => {
    const [before, after] = [rough.at(i - 1)!, rough[(i + 1) % rough.length]];
    return softened(before, corner, after);
  });
  return thinned(
    points.map(({ x, y }) => ({ x: Math.round(x), y: Math.round(y) })),
    3,
  );
}

/** Without points that crowd each other, as drawn curves have them at their tips. */
function thinned(points: readonly Point[], gap: number): Point[] {
  const kept: Point[] = [];
  const isNear = (a: Point | undefined, b: Point) => a !== undefined && Math.hypot(a.x - b.x, a.y - b.y) < gap;
  for (const point of points) if (!isNear(kept.at(-1), point)) kept.push(point);
  while (isNear(kept.at(-1), kept[0])) kept.pop();
  return kept;
}

function softened(a: Point, b: Point, c: Point): Point[] {
  const [toA, toC] = [a, c].map((p) => Math.hypot(p.x - b.x, p.y - b.y));
  const cos = ((a.x - b.x) * (c.x - b.x) + (a.y - b.y) * (c.y - b.y)) / (toA * toC);
  if (cos < -0.9998) return [b];
  // Drawn curves get twice as many points: at this size one would see their corners.
  if (cos < -0.85) return [a, c].map((p) => ({ x: 0.75 * b.x + 0.25 * p.x, y: 0.75 * b.y + 0.25 * p.y }));
  const reach = Math.min(round, toA / 2.2, toC / 2.2);
  const [from, to] = [
    { x: b.x + ((a.x - b.x) * reach) / toA, y: b.y + ((a.y - b.y) * reach) / toA },
    { x: b.x + ((c.x - b.x) * reach) / toC, y: b.y + ((c.y - b.y) * reach) / toC },
  ];
  return [0, 0.33, 0.67, 1].map((t) => {
    const u = 1 - t;
    return { x: u * u * from.x + 2 * u * t * b.x + t * t * to.x, y: u * u * from.y + 2 * u * t * b.y + t * t * to.y };
  });
}

export const inWorldOf = ({ at: [x, y] }: Isle, points: readonly Point[]): Point[] =>
  points.map((p) => ({ x: p.x + x, y: p.y + y }));
