import type { Point } from '../../../engine';

export interface Ring extends Point {
  /** To the middle of its band. */
  radius: number;
  /** Degrees; 0 for a closed ring, which cannot be turned and grips others. */
  gap: number;
  /** Where the middle of the gap points at the start. */
  angle: number;
}

/** Which ring is gripped, and in which direction from its middle. */
export type Grip = [ring: number, angle: number];

/** A clasp, or the arms of the closed ring `owner`. */
export interface Holder {
  owner?: number;
  grips: Grip[];
}

export interface RingLevel {
  rings: Ring[];
  holders: Holder[];
  hasAnimals: boolean;
  /** "3:90" turns the gap of ring 3 upwards. */
  solution: string[];
  guided?: boolean;
}

export const band = 24;
export const gripRadius = 3;

export const around = ({ x, y }: Point, radius: number, degrees: number): Point => ({
  x: x + radius * Math.cos((degrees * Math.PI) / 180),
  y: y + radius * Math.sin((degrees * Math.PI) / 180),
});

/** From −180 to 180. */
export const turnBetween = (from: number, to: number) => ((((to - from) % 360) + 540) % 360) - 180;

export const gripPoint = (rings: readonly Ring[], [i, angle]: Grip) => around(rings[i], rings[i].radius, angle);

/** The band of a ring whose gap points along x. */
export function outlineOf({ radius, gap }: Ring): Point[] {
  const arc = (r: number) =>
    Array.from({ length: 19 }, (_, i) => around({ x: 0, y: 0 }, r, gap / 2 + ((360 - gap) * i) / 18));
  return [...arc(radius + band / 2), ...arc(radius - band / 2).reverse()];
}
