/** Which cells of the running level's pen are occupied. Pigs only ever add to it. */
export class PGHData {
  private static rows = 0;
  private static cols = 0;
  /** Row by row: 0 is empty, 1 occupied. */
  static grid: number[] = [];

  static get row(): number {
    return PGHData.rows;
  }
  static get col(): number {
    return PGHData.cols;
  }

  static init(row: number, col: number): void {
    PGHData.rows = row;
    PGHData.cols = col;
    PGHData.grid = new Array(row * col).fill(0);
  }
  static clear(): void {
    PGHData.grid = [];
  }

  /** The last empty cell on the way along a row; null when the first one is taken. */
  static getRowEmptyIndex(row: number, x: number): number | null {
    const { cols } = PGHData;
    return lastEmpty(row * cols + (x > 0 ? 0 : cols - 1), x > 0 ? 1 : -1, cols);
  }
  static getColEmptyIndex(col: number, y: number): number | null {
    const { rows, cols } = PGHData;
    return lastEmpty(y > 0 ? col : (rows - 1) * cols + col, y > 0 ? cols : -cols, rows);
  }

  /** Occupies a pig's cells, from where it stops back to where it came in. */
  static setRowValueIndex(index: number, x: number, count: number): void {
    occupy(index, x > 0 ? -1 : 1, count);
  }
  static setColValueIndex(index: number, y: number, count: number): void {
    occupy(index, y > 0 ? -PGHData.cols : PGHData.cols, count);
  }
}

function lastEmpty(first: number, step: number, count: number): number | null {
  let found: number | null = null;
  for (let i = 0, at = first; i < count && !PGHData.grid[at]; i++, at += step) found = at;
  return found;
}

function occupy(index: number, step: number, count: number): void {
  for (let i = 0; i < count; i++) PGHData.grid[index + i * step] = 1;
}
