import type { Point } from '../../../../engine';

/** Rows count downwards. */
export type Cell = readonly [column: number, row: number];

/** The cells that bear a mark in rows of letters; without a mark all but the dots. */
export const cellsIn = (rows: readonly string[], mark?: string): Cell[] =>
  rows.flatMap((row, y) =>
    [...row].flatMap((letter, x): Cell[] => ((mark ? letter === mark : letter !== '.') ? [[x, y]] : [])),
  );

export const marksIn = (rows: readonly string[]) => [...new Set(rows.join('').replaceAll('.', ''))].sort();

const along = (cells: readonly Cell[], side: 0 | 1) => cells.map((cell) => cell[side]);
export const cornerOf = (cells: readonly Cell[]): Cell => [Math.min(...along(cells, 0)), Math.min(...along(cells, 1))];

/** Columns and rows of a shape that begins at (0, 0). */
export const sizeOf = (cells: readonly Cell[]): Cell => [
  Math.max(...along(cells, 0)) + 1,
  Math.max(...along(cells, 1)) + 1,
];

export const movedBy = (cells: readonly Cell[], [dx, dy]: Cell) => cells.map(([x, y]): Cell => [x + dx, y + dy]);

/** The same shape, beginning at (0, 0). */
export function shapeOf(cells: readonly Cell[]): Cell[] {
  const [x, y] = cornerOf(cells);
  return movedBy(cells, [-x, -y]);
}

/** The middle of the box round some cells of a board, seen from the board's middle; y goes up. */
export function centreOf(cells: readonly Cell[], board: readonly Cell[], pitch: number): Point {
  const [[left, top], [right, bottom], [columns, rows]] = [cornerOf(cells), sizeOf(cells), sizeOf(board)];
  return { x: (pitch * (left + right - columns)) / 2, y: (pitch * (rows - top - bottom)) / 2 };
}
