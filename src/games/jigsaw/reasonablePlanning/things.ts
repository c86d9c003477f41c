import { CellLayout } from '../../../kits/grids/underFinger';

export interface PlanningLevel {
  /** "." is no cell; "o" is a seat of the answer, "#" any other cell. */
  rows: string[];
  guide?: boolean;
}

export const boardY = 110;

export const layoutOf = (rows: readonly string[]) =>
  new CellLayout(rows.length, rows[0].length, Math.min(180, Math.floor(660 / Math.max(rows.length, rows[0].length))));

/** The middles of the answer's seats, on the table. */
export function seatsOf(rows: readonly string[]) {
  const layout = layoutOf(rows);
  const seats = layout.cells.filter(({ x, y }) => rows[x][y] === 'o').map((cell) => layout.middleOf(cell));
  return seats.map(({ x, y }) => ({ x, y: y + boardY }));
}

/** Above, left, below, right. */
export function neighboursOf(index: number, line: number, row: number): number[] {
  const [r, c] = [Math.floor(index / row), index % row];
  return [r > 0 && index - row, c > 0 && index - 1, r + 1 < line && index + row, c + 1 < row && index + 1].filter(
    (one) => one !== false,
  );
}
