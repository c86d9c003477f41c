import type { Point } from '../../../../engine';
import { type Cell, steps } from '../../../../kits/grids/cells';

export const cellSize = 100;

/** Quarter turns to the left, from facing up. */
export const headings = [steps.up, steps.left, steps.down, steps.right] as const;

/** An animal on two cells: the upper or left one, its heading, and its kind. */
export type Runner = readonly [line: number, column: number, heading: number, kind: number];

/** Whether two animals of one field are near enough to touch; it spares the exact test in most steps. */
export const areNear = (a: Point, b: Point) =>
  Math.abs(a.x - b.x) < 2.2 * cellSize && Math.abs(a.y - b.y) < 2.2 * cellSize;

export const cellsOf = ([x, y, heading]: Runner): [Cell, Cell] => [
  { x, y },
  heading % 2 ? { x, y: y + 1 } : { x: x + 1, y },
];
