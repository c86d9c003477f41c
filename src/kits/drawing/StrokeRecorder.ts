import type { Point, TouchEvent } from '../../engine';
import { distance, segmentsMeet } from '../../engine/geometry';

interface Sampling {
  /** A point is kept when it is farther than this from the last one. */
  beyond?: number;
  /** Or: when it is at least this far. */
  atLeast?: number;
  /** What a stroke can't pass. It waits at its last point until the way to the finger is clear. */
  isBarred?: (from: Point, to: Point) => boolean;
}

/** The points of one stroke, thinned by distance, in whatever space they are given. It draws nothing. */
export class StrokeRecorder {
  points: Point[] = [];
  isOpen = false;
  private sampling: Sampling = {};

  get last(): Point {
    return this.points.at(-1) ?? { x: 0, y: 0 };
  }
  get length(): number {
    return this.points.reduce((sum, point, i) => sum + distance(this.points[i - 1] ?? point, point), 0);
  }

  begin({ x, y }: Point, sampling: Sampling = {}): void {
    this.points = [{ x, y }];
    this.sampling = sampling;
    this.isOpen = true;
  }
  /** Whether the point was kept. `always` takes it however near it is, as on a target. */
  add({ x, y }: Point, always = false): boolean {
    const { beyond = 0, atLeast = 0, isBarred } = this.sampling;
    const far = distance(this.last, { x, y });
    const isNear = far <= beyond || far < atLeast;
    if (!this.isOpen || (isNear && !always) || isBarred?.(this.last, { x, y })) return false;
    this.points.push({ x, y });
    return true;
  }
  /** Whether the way on to a point would meet the stroke, its latest stretch aside. Ask before `add`. */
  crosses(to: Point): boolean {
    const { points, last } = this;
    return points.slice(0, -2).some((from, i) => segmentsMeet(from, points[i + 1], last, to));
  }
  /** Closes the stroke and hands its points over, once. */
  end(): Point[] | undefined {
    if (!this.isOpen) return undefined;
    this.isOpen = false;
    return [...this.points];
  }
}

/** A finger's move in short steps, for rules that judge positions: so a fast finger jumps over nothing. */
export function stepsBetween(from: Point, to: Point, longest = 24): Point[] {
  const count = Math.ceil(distance(from, to) / longest);
  const between = (_: unknown, i: number) => ({
    x: from.x + ((to.x - from.x) * (i + 1)) / count,
    y: from.y + ((to.y - from.y) * (i + 1)) / count,
  });
  return [...Array.from({ length: Math.max(0, count - 1) }, between), to];
}

/** The places that a touch event has brought the finger over since the last one, the present one last. */
export const placesOf = ({ location, delta }: TouchEvent): Point[] =>
  stepsBetween({ x: location.x - delta.x, y: location.y - delta.y }, location);
