import type { Point } from '../../../../engine';
import type { Spot } from '../../../../kits/replay/solution';

/** The places on which the points of the joining games stand. Between two of them a finger passes with ease. */
export const [columns, rows, pitch] = [6, 8, 114];
export const middleY = -6;
export const allCells = Array.from({ length: columns * rows }, (_, cell) => cell);

/** Columns count from the left, rows from the top; the corners of cells lie at whole numbers. */
export const cornerAt = (column: number, row: number): Spot => [
  (column - columns / 2) * pitch,
  middleY + (rows / 2 - row) * pitch,
];
export const spotOf = (cell: number): Spot => cornerAt((cell % columns) + 0.5, Math.floor(cell / columns) + 0.5);
export const pointOf = ([x, y]: Spot): Point => ({ x, y });
