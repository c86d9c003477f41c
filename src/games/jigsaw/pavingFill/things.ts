import { CellLayout } from '../../../kits/grids/underFinger';

/** The line and column of its number, and those of the opposite corner in the answer. */
export type Plot = readonly [line: number, column: number, farLine: number, farColumn: number];

/** "?" or a plant; "carrot 2" are two of them, which stand for twice the number. */
export type Sign = string;

export interface PavingFillLevel {
  line: number;
  row: number;
  plots: Plot[];
  /** What stands in place of a plot's number. */
  signs?: (Sign | null | undefined)[];
  /** Line by line, what grows on each cell once its lawn is whole. */
  flowers?: readonly string[];
  guide?: boolean;
}

export const pitch = 104;
export const layoutOf = ({ line, row }: { line: number; row: number }) => new CellLayout(line, row, pitch);

/** Every "?" is a number of its own; the same plant is always the same number. */
export function plantOf(sign: Sign): { name?: string; times: number } {
  const [name, times = 1] = sign.split(' ');
  return { name: name === '?' ? undefined : name, times: Number(times) };
}

/** All cells between two corners, line by line; x is the line. */
export function cellsOf([line, column, farLine, farColumn]: Plot) {
  const [top, left] = [Math.min(line, farLine), Math.min(column, farColumn)];
  const { cells } = new CellLayout(Math.abs(farLine - line) + 1, Math.abs(farColumn - column) + 1, pitch);
  return cells.map(({ x, y }) => ({ x: top + x, y: left + y }));
}
