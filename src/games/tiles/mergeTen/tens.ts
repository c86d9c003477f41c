/** Rows from the bottom up; 0 is a cleared cell. */
export type Matrix = readonly (readonly number[])[];

/** A rectangle of cells, its edges included. */
export interface Area {
  bottom: number;
  top: number;
  left: number;
  right: number;
}

export const [rows, columns, target] = [14, 12, 10];
export const [gap_x, gap_y, pngWidth, pngHeight] = [52, 65, 51, 65];

export const middleOf = (row: number, column: number) => ({ x: (column + 0.5) * gap_x, y: (row + 0.5) * gap_y });

export const wholeBoard: Area = { bottom: 0, top: rows - 1, left: 0, right: columns - 1 };

/** Row by row from the bottom. */
export function cellsOf({ bottom, top, left, right }: Area): [row: number, column: number][] {
  const cells: [number, number][] = [];
  for (let row = bottom; row <= top; row++)
    for (let column = left; column <= right; column++) cells.push([row, column]);
  return cells;
}

export const sumOf = (matrix: Matrix, area: Area): number =>
  cellsOf(area).reduce((sum, [r, c]) => sum + matrix[r][c], 0);

/** An area that adds up to ten: any straight line before any rectangle, and the higher one first. */
export function findTen(matrix: Matrix): { area: Area; isLine: boolean } | undefined {
  // Where a run from each cell goes over ten.
  const rightMatrix = matrix.map((row) => row.map(() => columns));
  const downMatrix = matrix.map((row) => row.map(() => 0));
  for (let top = rows - 1; top >= 0; top--)
    for (let left = 0; left < columns; left++) {
      if (left && !matrix[top][left]) rightMatrix[top][left] = rightMatrix[top][left - 1];
      else
        for (let right = left, sum = 0; right < columns && sum < target; right++) {
          sum += matrix[top][right];
          if (sum === target) return { area: { bottom: top, top, left, right }, isLine: true };
          if (sum > target) rightMatrix[top][left] = right;
        }
      if (top < rows - 1 && !matrix[top][left]) downMatrix[top][left] = downMatrix[top + 1][left];
      else
        for (let bottom = top, sum = 0; bottom >= 0 && sum < target; bottom--) {
          sum += matrix[bottom][left];
          if (sum === target) return { area: { bottom, top, left, right: left }, isLine: true };
          if (sum > target) downMatrix[top][left] = bottom;
        }
    }
  // The bounds that cleared cells inherit can be too tight, so a miss is searched again without any.
  const area =
    findRectangle(matrix, (top, left) => [rightMatrix[top][left], downMatrix[top][left]]) ??
    findRectangle(matrix, () => [columns, 0]);
  return area && { area, isLine: false };
}

function findRectangle(matrix: Matrix, boundsOf: (top: number, left: number) => [number, number]): Area | undefined {
  for (let top = rows - 1; top > 0; top--)
    for (let left = 0; left < columns - 1; left++) {
      const [beyond, lowest] = boundsOf(top, left);
      for (let right = beyond - 1; right > left; right--)
        for (let bottom = top, sum = 0; bottom >= lowest && sum < target; bottom--) {
          for (let column = left; column <= right; column++) sum += matrix[bottom][column];
          if (sum === target) return { bottom, top, left, right };
        }
    }
  return undefined;
}
