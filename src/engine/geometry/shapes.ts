import type { Point, Rect } from '../math';
import { pointInPolygon } from './polygons';
import { distanceToSegment } from './segments';

/** Touching edges count. */
export function rectsMeet(a: Rect, b: Rect): boolean {
  return a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;
}

/** A point on the edge is inside. */
export function rectHolds(rect: Rect, point: Point): boolean {
  return point.x >= rect.x && point.x <= rect.x + rect.width && point.y >= rect.y && point.y <= rect.y + rect.height;
}

/** 0 inside. */
export const distanceToRect = ({ x, y }: Point, { x: left, y: low, width, height }: Rect): number =>
  Math.hypot(Math.max(0, left - x, x - left - width), Math.max(0, low - y, y - low - height));

/** Where the way from a to b, which meets the box, comes in; its beginning if that lies inside. */
export function entryInto({ x: left, y: low, width, height }: Rect, a: Point, b: Point): Point {
  const share = (from: number, to: number, least: number, most: number) =>
    from < least ? (least - from) / (to - from) : from > most ? (most - from) / (to - from) : 0;
  const t = Math.max(share(a.x, b.x, left, left + width), share(a.y, b.y, low, low + height));
  return { x: a.x + t * (b.x - a.x), y: a.y + t * (b.y - a.y) };
}

/** Touching counts. */
export function circlesMeet(a: Point, radiusA: number, b: Point, radiusB: number): boolean {
  return Math.hypot(a.x - b.x, a.y - b.y) <= radiusA + radiusB;
}

/** Touching counts, and so does a circle wholly inside. */
export function polygonMeetsCircle(polygon: readonly Point[], centre: Point, radius: number): boolean {
  return (
    pointInPolygon(centre, polygon) ||
    polygon.some((corner, i) => distanceToSegment(centre, corner, polygon[(i + 1) % polygon.length]) <= radius)
  );
}

/** A box turned by `angle` degrees anticlockwise about its centre. */
export interface TurnedBox {
  centre: Point;
  width: number;
  height: number;
  angle: number;
}

/** Touching counts, and so does a circle wholly inside. */
export function boxMeetsCircle(box: TurnedBox, centre: Point, radius: number): boolean {
  const turned = (box.angle * Math.PI) / 180;
  const x = centre.x - box.centre.x;
  const y = centre.y - box.centre.y;
  // Seen from the box, it stands upright and only the circle's centre has turned.
  const aside = Math.abs(x * Math.cos(turned) + y * Math.sin(turned)) - box.width / 2;
  const above = Math.abs(y * Math.cos(turned) - x * Math.sin(turned)) - box.height / 2;
  return Math.hypot(Math.max(0, aside), Math.max(0, above)) <= radius;
}
