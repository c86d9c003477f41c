import type { Point } from '../math';

/** A place in two numbers, as boards and solutions write it. */
export type Spot = readonly [x: number, y: number];

export const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);
