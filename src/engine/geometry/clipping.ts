import { Clipper64, ClipType, FillRule, type Paths64, PathType } from 'clipper2-ts';
import type { Point } from '../math';

type Polygons = readonly (readonly Point[])[];

/** What lies in both. Even-odd on both sides; a hole comes back as an outline that runs the other way round. */
export const intersect = (subject: Polygons, clip: Polygons): Point[][] => run(ClipType.Intersection, subject, clip);

/** What is left of the subject outside the clip, as `intersect` gives it. */
export const subtract = (subject: Polygons, clip: Polygons): Point[][] => run(ClipType.Difference, subject, clip);

function run(type: ClipType, subject: Polygons, clip: Polygons): Point[][] {
  const clipper = new Clipper64();
  clipper.preserveCollinear = false;
  clipper.addPaths(whole(subject), PathType.Subject);
  clipper.addPaths(whole(clip), PathType.Clip);
  const result: Paths64 = [];
  if (!clipper.execute(type, FillRule.EvenOdd, result)) throw new Error('Polygons could not be clipped');
  return result.flatMap(simpleRings);
}

/** The library counts in whole numbers. */
const whole = (polygons: Polygons): Paths64 =>
  polygons.map((polygon) => polygon.map(({ x, y }) => ({ x: Math.round(x), y: Math.round(y) })));

/** The library lets an outline pass through one point twice; that makes two outlines that touch there. */
function simpleRings(ring: Point[]): Point[][] {
  // Nearly always, and found out far sooner. A number stands for each point.
  if (new Set(ring.map(({ x, y }) => x + y * 2 ** 26)).size === ring.length) return ring.length > 2 ? [ring] : [];
  const rings: Point[][] = [];
  const open: Point[] = [];
  for (const { x, y } of ring) {
    const seen = open.findIndex((point) => point.x === x && point.y === y);
    if (seen >= 0) rings.push(open.splice(seen));
    open.push({ x, y });
  }
  return [...rings, open].filter(({ length }) => length > 2);
}
