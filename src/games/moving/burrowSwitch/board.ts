import type { Cell } from '../../../kits/grids/cells';

export const ChangeSwitch = 'ChangeSwitch';
export const ChangeSwitchWin = 'ChangeSwitchWin';

/** A tap flips its own burrow and the four beside it. */
export const flips = (tapped: Cell, burrow: Cell): boolean =>
  Math.abs(tapped.x - burrow.x) + Math.abs(tapped.y - burrow.y) <= 1;

export interface BurrowLevel {
  idea?: string;
  /** Line by line: "o" is a burrow, "." a place without one. */
  board: readonly string[];
  /** "[2,3]" taps line 2, column 3, counted from 1 as on the garden's signs. */
  solution: string[];
}

export const wordOf = ({ x, y }: Cell): string => `[${x + 1},${y + 1}]`;
export function cellOf(word: string): Cell {
  const [line, column] = word.slice(1, -1).split(',').map(Number);
  return { x: line - 1, y: column - 1 };
}
