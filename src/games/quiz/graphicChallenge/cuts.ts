/*
 * Supplies the geometry behind the pieces of fence: setting a point in place, walking round an
 * outline in even steps, and widening a line into the shape that a finger can take hold of.
 */
import type { Point } from '../../../engine';
import { area, thinned } from '../../../engine/geometry';
import { grown } from '../../../engine/geometry/growing';
import type { Spot } from '../../../kits/replay/solution';
import type { Line } from './enclosure';

export const spotOf = ({ x, y }: Point): Spot => [Math.round(x), Math.round(y)];
export const apart = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

export function posed({ x, y }: Point, at: Point, degrees = 0): Point {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  // The turn comes before the shift: (300, 0) by -90 degrees is (0, -300), and at (-150, 0) it
  // ends at (-150, -300).
  return { x: at.x + x * cos - y * sin, y: at.y + x * sin + y * cos };
}

/** A closed outline as points that are about a step apart, its corners among them. */
export function dotted(outline: Line, step: number): Point[] {
  return outline.flatMap((a, i) => {
    const b = outline[(i + 1) % outline.length];
    const count = Math.max(1, Math.round(apart(a, b) / step));
    return Array.from({ length: count }, (_, n) => ({
      x: a.x + ((b.x - a.x) * n) / count,
      y: a.y + ((b.y - a.y) * n) / count,
    }));
  });
}

/** The outline within a finger's width of a line. */
export function gripOf(line: Line): Point[] {
  const slivers = line.slice(1).map((b, i) => {
    const a = line[i];
    // A line encloses nothing, so each leg becomes a triangle 1 unit high that can be grown.
    // Neighbouring points must differ, or this divides by 0.
    return [a, b, { x: (a.x + b.x) / 2 - (b.y - a.y) / apart(a, b), y: (a.y + b.y) / 2 + (b.x - a.x) / apart(a, b) }];
  });
  const [outer] = grown(slivers, 48).sort((a, b) => area(b) - area(a));
  return thinned(outer, 6).slice(0, -1);
}
