import type { Point } from '../../../../engine';
import { AStartOpt } from '../../../../kits/astar/AStartOpt';
import { GridData } from '../../../../kits/astar/GridData';

/** By row, then column; 1 is an obstacle. */
export type Matrix = readonly (readonly number[])[];

function search(matrix: Matrix, from: Point, to: Point): Point[] | undefined {
  if (matrix[from.y][from.x]) return undefined;
  const grid = new GridData(matrix[0].length, matrix.length);
  for (const [y, row] of matrix.entries()) for (const [x, held] of row.entries()) grid.setWalkable(x, y, !held);
  const finder = new AStartOpt();
  return finder.findPathOnce(grid, grid.getNode(from.x, from.y), grid.getNode(to.x, to.y)) ? finder.path : undefined;
}

/** The cells (x is the column) that a mover walks; one without a route runs at the first obstacle of the straight way. */
export function planRoute(matrix: Matrix, from: Point, to: Point): { cells: Point[]; isStopped: boolean } {
  const route = search(matrix, from, to);
  if (route) return { cells: route.slice(1, -1), isStopped: false };
  const straight = search(
    matrix.map((row) => row.map(() => 0)),
    from,
    to,
  )!;
  const free = straight.slice(
    0,
    straight.findIndex(({ x, y }) => matrix[y][x]),
  );
  return { cells: free.slice(1, -1), isStopped: true };
}
