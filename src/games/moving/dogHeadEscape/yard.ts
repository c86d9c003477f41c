import type { Point } from '../../../engine';
import type { TurnedBox } from '../../../engine/geometry';

/** From a cell's middle to its corners, and to the middle of the next cell. */
export const radius = 100;
export const spacing = radius * Math.sqrt(3);
/** Under 46, so that no dog can come to rest between the six directions. */
export const cellReach = 44;
export const bodyHeight = 80;

export interface Dog {
  /** Column and row of the tail. */
  tail: readonly [number, number];
  /** Steps from the tail to the head. */
  length: number;
  /** 30, 90 … 330. */
  angle: number;
  /** The degrees by which it is turned to get out, anticlockwise. */
  turn: number;
}

export interface Yard {
  idea?: string;
  columns: number;
  rows: number;
  /** Cells that are missing, as "column,row". */
  holes?: readonly string[];
  /** In an order in which they can leave. */
  dogs: readonly Dog[];
}

export const middleOf = ([column, row]: Dog['tail']): Point => ({
  x: 1.5 * radius * column,
  y: spacing * (row + (column % 2) / 2),
});

export function ahead(from: Point, angle: number, far: number): Point {
  const turned = (angle * Math.PI) / 180;
  return { x: from.x + far * Math.cos(turned), y: from.y + far * Math.sin(turned) };
}

/** What a dog bumps with. */
export const bodyBox = (tail: Point, angle: number, width: number, height = bodyHeight): TurnedBox => ({
  centre: ahead(tail, angle, width / 2),
  width,
  height,
  angle,
});
