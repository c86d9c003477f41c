import { CellLayout } from '../../../kits/grids/underFinger';

/** The line and column of its number, and those of the opposite corner in the answer. */
export type Plot = readonly [line: number, column: number, farLine: number, farColumn: number];

export interface PavingFillLevel {
  line: number;
  row: number;
  plots: Plot[];
  guide?: boolean;
}

export const pitch = 104;
export const layoutOf = ({ line, row }: { line: number; row: number }) => new CellLayout(line, row, pitch);

/** All cells between two corners, line by line; x is the line. */
export function cellsOf([line, column, farLine, farColumn]: Plot) {
  const [top, left] = [Math.min(line, farLine), Math.min(column, farColumn)];
  const { cells } = new CellLayout(Math.abs(farLine - line) + 1, Math.abs(farColumn - column) + 1, pitch);
  return cells.map(({ x, y }) => ({ x: top + x, y: left + y }));
}
