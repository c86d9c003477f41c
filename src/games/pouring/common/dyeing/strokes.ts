import type { Point } from '../../../../engine';
import { pointInPolygon } from '../../../../engine/geometry/polygons';
import type { Paint } from '../painting/paints';
import { isHidden, outlineOf, type Ware } from '../painting/wares';

/** A painter's straight way over the thing. All of this file is in the thing's space, y down. */
export interface Stroke {
  paint: Paint;
  /** Where it heads, in degrees clockwise from the right. */
  angle: number;
  /** How far to its own right of the middle it passes. */
  offset: number;
  width: number;
}

export const hems = ['plain', 'scallop', 'stitch', 'wave', 'zigzag'] as const;
export type Hem = (typeof hems)[number];

export interface DyeBoard {
  idea: string;
  ware: Ware;
  hem: Hem;
  /** Painter n walks the n-th, counted from 1. */
  strokes: Stroke[];
  /** All orders that give the sample. */
  orders: number[][];
  solution: string[];
}

export const wareScale = 2.42;
/** Painters wait and end on this frame around the thing. */
const frame = { x: 298, y: 362 };

export function pointOn({ angle, offset }: Stroke, along: number): Point {
  const [cos, sin] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
  return { x: along * cos - offset * sin, y: along * sin + offset * cos };
}

/** How far along the stroke a point lies, and how far beside its middle line. */
export function placeOn({ angle, offset }: Stroke, { x, y }: Point): { along: number; beside: number } {
  const [cos, sin] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
  return { along: x * cos + y * sin, beside: Math.abs(y * cos - x * sin - offset) };
}

/** Where the walk begins and ends, along the stroke. */
export function spanOf(stroke: Stroke): [from: number, to: number] {
  const reach = (step: number) => {
    let along = 0;
    for (;;) {
      const { x, y } = pointOn(stroke, along + step);
      if (Math.abs(x) > frame.x || Math.abs(y) > frame.y) return along;
      along += step;
    }
  };
  return [reach(-4), reach(4)];
}

export const endsOf = (stroke: Stroke): Point[] => spanOf(stroke).map((along) => pointOn(stroke, along));

/** The distance of the points that stand for what is seen of a thing's paint. */
export const grain = 8;

export function pointsOf(ware: Ware): Point[] {
  const outline = outlineOf(ware, wareScale);
  const points: Point[] = [];
  for (let y = -299; y < 300; y += grain)
    for (let x = -259; x < 260; x += grain) if (pointInPolygon({ x, y }, outline)) points.push({ x, y });
  return points.filter((point) => !isHidden(ware, wareScale, point));
}

/** What lies under the same strokes; bit n of `under` is painter n. */
export interface Patch {
  under: number;
  points: Point[];
}

export function patchesOf(points: readonly Point[], strokes: readonly Stroke[]): Patch[] {
  const patches = new Map<number, Patch>();
  for (const point of points) {
    const under = strokes.reduce(
      (bits, one, i) => bits | (placeOn(one, point).beside <= one.width / 2 ? 2 << i : 0),
      0,
    );
    if (!patches.has(under)) patches.set(under, { under, points: [] });
    patches.get(under)!.points.push(point);
  }
  return [...patches.values()];
}

/** The painter whose paint is seen on a patch in the end; 0 if it stays blank. */
export function lastOn({ under }: Patch, order: readonly number[]): number {
  for (let i = order.length - 1; i >= 0; i--) if (under & (1 << order[i])) return order[i];
  return 0;
}

/** Whether the paint of somebody who is needed is not seen in the end. */
export function hidesOne({ ware, strokes, orders: [order] }: DyeBoard): boolean {
  const seen = new Set(patchesOf(pointsOf(ware), strokes).map((patch) => lastOn(patch, order)));
  return order.some((id) => !seen.has(id));
}

export const differences = (patches: readonly Patch[], a: readonly number[], b: readonly number[]): Patch[] =>
  patches.filter((patch) => lastOn(patch, a) !== lastOn(patch, b));

/** A point well inside the largest patch that an order gets wrong. */
export function flawOf({ ware, strokes, orders }: DyeBoard, order: readonly number[]): Point | undefined {
  const [worst] = differences(patchesOf(pointsOf(ware), strokes), orders[0], order).sort(
    (a, b) => b.points.length - a.points.length,
  );
  if (!worst) return undefined;
  const company = (p: Point) => worst.points.filter(({ x, y }) => (x - p.x) ** 2 + (y - p.y) ** 2 < 2500).length;
  const tried = worst.points.filter((_, i) => i % Math.ceil(worst.points.length / 100) === 0);
  return tried.map((point) => ({ point, near: company(point) })).sort((a, b) => b.near - a.near)[0].point;
}
