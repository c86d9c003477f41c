import type { Point } from '../../../engine';
import { distanceToLine, distanceToSegment, segmentsMeet } from '../../../engine/geometry';

/** The middle line of a piece of fence. */
export type Line = readonly Point[];

/** Nobody gets nearer to a fence than this, so gaps of less than twice as much are closed. */
export const clearance = 28;

const cell = 10;
/** Wider than the screen, whose edge is no fence. */
const [columns, rows] = [121, 171];
const cellOf = ({ x, y }: Point) =>
  Math.round(y / cell + (rows - 1) / 2) * columns + Math.round(x / cell + (columns - 1) / 2);
const pointOf = (i: number): Point => ({
  x: ((i % columns) - (columns - 1) / 2) * cell,
  y: (Math.floor(i / columns) - (rows - 1) / 2) * cell,
});

/** Between the nearest places of two lines; 0 where they cross. */
export function distanceBetween(a: Line, b: Line): number {
  const isCrossed = a.some((p, i) => i > 0 && b.some((q, k) => k > 0 && segmentsMeet(a[i - 1], p, b[k - 1], q)));
  return isCrossed ? 0 : Math.min(...a.map((p) => distanceToLine(p, b)), ...b.map((q) => distanceToLine(q, a)));
}

function cellsNear(a: Point, b: Point, reach: number): number[] {
  const span = (p: number, q: number, count: number) => [
    Math.max(0, Math.floor((Math.min(p, q) - reach) / cell + (count - 1) / 2)),
    Math.min(count - 1, Math.ceil((Math.max(p, q) + reach) / cell + (count - 1) / 2)),
  ];
  const [[left, right], [low, high]] = [span(a.x, b.x, columns), span(a.y, b.y, rows)];
  const near: number[] = [];
  for (let row = low; row <= high; row++)
    for (let i = row * columns + left; i <= row * columns + right; i++)
      if (distanceToSegment(pointOf(i), a, b) < reach) near.push(i);
  return near;
}

/**
 * A shortest way between the fences, or none. Whoever has a fence laid over it steps out on either side, so that
 * covering somebody shuts nobody in.
 */
export function wayBetween(from: Point, to: Point, fences: readonly Line[]): Point[] | undefined {
  const isShut = new Uint8Array(columns * rows);
  for (const line of fences)
    for (let i = 1; i < line.length; i++)
      for (const near of cellsNear(line[i - 1], line[i], clearance)) isShut[near] = 1;
  const exits = (point: Point) => {
    if (!isShut[cellOf(point)]) return [cellOf(point)];
    for (let reach = 40; ; reach += 20) {
      const free = cellsNear(point, { x: point.x + 1, y: point.y }, reach).filter((i) => !isShut[i]);
      if (free.length) return free;
    }
  };
  const goals = new Set(exits(to));
  const queue = exits(from);
  const before = new Int32Array(isShut.length).fill(-1);
  for (const i of queue) isShut[i] = 1;
  for (const i of queue) {
    if (goals.has(i)) {
      const way: Point[] = [];
      for (let step = i; step >= 0; step = before[step]) way.push(pointOf(step));
      return way.reverse();
    }
    for (const step of [1, -1, columns, -columns, columns + 1, columns - 1, 1 - columns, -1 - columns]) {
      const next = i + step;
      if (isShut[next] !== 0 || Math.abs((next % columns) - (i % columns)) > 1) continue;
      isShut[next] = 1;
      before[next] = i;
      queue.push(next);
    }
  }
  return undefined;
}
