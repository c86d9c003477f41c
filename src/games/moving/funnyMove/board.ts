import { type Cell, type Direction, steps } from '../../../kits/grids/cells';

export const cellSize = 94.5;

/** What a cell of the matrix holds. */
export const Code = { free: 0, wall: 1, role: 2, obstacle: 3, end: 4, roleOnEnd: 6 } as const;
export type Matrix = number[][];

export interface FunnyMoveLevel {
  idea?: string;
  /** Line by line: "#" a wall, "x" a crate, "a" to "d" the animals, "A" to "D" where they belong. */
  board: readonly string[];
  solution?: Direction[];
}

/** The cells from which a piece may leave, those at the edge ahead first: so a file advances together. */
export function visitOrder(lines: number, columns: number, direction: Direction): Cell[] {
  const step = steps[direction];
  const cells = Array.from({ length: lines * columns }, (_, i) => ({ x: Math.floor(i / columns), y: i % columns }));
  if (step.x + step.y > 0) cells.reverse();
  return cells.filter(({ x, y }) => x + step.x >= 0 && x + step.x < lines && y + step.y >= 0 && y + step.y < columns);
}

/** Moves what stands on a cell by a step, if it may go there. */
export function stepFrom(map: Matrix, { x, y }: Cell, step: Cell): boolean {
  const source = map[x][y];
  const target = map[x + step.x][y + step.y];
  const may =
    target === Code.free
      ? source === Code.role || source === Code.obstacle || source === Code.roleOnEnd
      : target === Code.end && source === Code.role;
  if (!may) return false;
  const left = source === Code.roleOnEnd ? Code.end : Code.free;
  map[x][y] = left;
  map[x + step.x][y + step.y] = target + source - left;
  return true;
}

export function cellOf(board: readonly string[], sign: string): Cell {
  const x = board.findIndex((line) => line.includes(sign));
  return { x, y: board[x].indexOf(sign) };
}
export const rolesOf = (board: readonly string[]): string[] => (board.join('').match(/[a-d]/g) ?? []).sort();
