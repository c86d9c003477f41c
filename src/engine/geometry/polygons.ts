import type { Point, Rect } from '../math';
import { segmentsMeet } from './segments';

type Polygon = readonly Point[];

/** Positive when the outline runs anticlockwise. */
export function signedArea(polygon: Polygon): number {
  let sum = 0;
  for (let i = 0, last = polygon.length - 1; i < polygon.length; last = i++) {
    sum += polygon[last].x * polygon[i].y - polygon[i].x * polygon[last].y;
  }
  return sum / 2;
}

export const area = (polygon: Polygon): number => Math.abs(signedArea(polygon));

/** Even-odd. An edge owns its lower end and not its upper one, so a corner at the point's height counts once. */
export function pointInPolygon(point: Point, polygon: Polygon): boolean {
  let inside = false;
  for (let i = 0, last = polygon.length - 1; i < polygon.length; last = i++) {
    const a = polygon[last];
    const b = polygon[i];
    if (a.y > point.y === b.y > point.y) continue;
    if (point.x < a.x + ((b.x - a.x) * (point.y - a.y)) / (b.y - a.y)) inside = !inside;
  }
  return inside;
}

/** Does the segment meet an edge? One that lies wholly inside does not. */
export function segmentMeetsPolygon(a: Point, b: Point, polygon: Polygon): boolean {
  return polygon.some((corner, i) => segmentsMeet(a, b, corner, polygon[(i + 1) % polygon.length]));
}

export function rectCorners({ x, y, width, height }: Rect): Point[] {
  return [
    { x, y },
    { x: x + width, y },
    { x: x + width, y: y + height },
    { x, y: y + height },
  ];
}

/** As `segmentMeetsPolygon`: wholly inside is no meeting. */
export const segmentMeetsRect = (a: Point, b: Point, rect: Rect): boolean =>
  segmentMeetsPolygon(a, b, rectCorners(rect));

/** Edges meet, or a corner of either lies inside the other. */
export function polygonsMeet(a: Polygon, b: Polygon): boolean {
  return (
    a.some((corner, i) => segmentMeetsPolygon(corner, a[(i + 1) % a.length], b)) ||
    a.some((corner) => pointInPolygon(corner, b)) ||
    b.some((corner) => pointInPolygon(corner, a))
  );
}
