import type { Cell } from '../grids/cells';

/** A grid with its doors, without nodes. Row 0 is the front, next to the holding boxes. */
export interface Floor {
  rows: number;
  cols: number;
  /** The cells from which pieces leave, at the grid's edge: x is the row, y the column. */
  exits: Cell[];
}

/** The kinds on a floor by row and column; nothing in an empty cell. */
export type Kinds = (number | undefined)[][];

/** Fills the floor row by row from the front of the queue, which loses them. */
export const layOut = ({ rows, cols }: Floor, queue: number[]): Kinds =>
  Array.from({ length: rows }, () => Array.from({ length: cols }, () => queue.shift()));

/** Doors at the front, written as a "^" for each open column, and in both sides of the given rows. */
export function floorOf(front: string, rows: number, sides: readonly number[] = []): Floor {
  const cols = front.length;
  const exits = [...front].flatMap((sign, y) => (sign === '^' ? { x: 0, y } : []));
  return { rows, cols, exits: [...exits, ...sides.flatMap((x) => [0, cols - 1].map((y) => ({ x, y })))] };
}

/** Levels are made so that one deal in ten is good at the least; this many never all fail. */
const mostDeals = 250;

/** Deals again until a deal is good. */
export function dealUntil<D>(deal: () => D, isGood: (dealt: D) => boolean): D {
  let dealt = deal();
  for (let deals = 1; deals < mostDeals && !isGood(dealt); deals++) dealt = deal();
  return dealt;
}
