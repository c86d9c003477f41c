/** A cell or a size: x counts lines from the top, y columns from the left. */
export interface Cell {
  readonly x: number;
  readonly y: number;
}

export const isSameCell = (a: Cell, b: Cell): boolean => a.x === b.x && a.y === b.y;

export type Direction = 'up' | 'down' | 'left' | 'right';

export const steps: Readonly<Record<Direction, Cell>> = {
  up: { x: -1, y: 0 },
  down: { x: 1, y: 0 },
  left: { x: 0, y: -1 },
  right: { x: 0, y: 1 },
};
