import type { Point } from '../../../engine';
import type { Cell } from '../../../kits/grids/cells';

export const cellSize = 133;
export const gap = 23;
export const pitch = cellSize + gap;
/** From a cell's middle to the gaps above and below it. */
export const half = 78;
/** Upright gaps lie that much above the middle of their cells. */
export const lift = 12;
/** A butcher's node stands that much above its cell. */
export const raised = 100;

/** The sides of a cell as the pieces of a corner block have them: top, right, bottom, left. */
export const sides: readonly Point[] = [
  { x: 0, y: half },
  { x: half, y: lift },
  { x: 0, y: -half },
  { x: -half, y: lift },
];

/** The middle of a cell of the yard, in the board's space. */
export const middleOf = (map: readonly string[], { x, y }: Cell): Point => ({
  x: (y - (map[0].length - 1) / 2) * pitch,
  y: ((map.length - 1) / 2 - x) * pitch,
});

export interface Block {
  isCorner: boolean;
  /** The first of its pieces that shows at the start. */
  turn: number;
}

export interface PigYard {
  /** What is new about the yard. */
  idea?: string;
  /** "P" is a pig, "B" a butcher. */
  map: readonly string[];
  blocks: readonly Block[];
  /** The hand shows the first move. */
  guide?: boolean;
  solution: readonly string[];
}

/** "turn 2" taps the third block, "put 2 78 -156" drags it to that point of the board. */
export function readMove(move: string) {
  const [verb, ...numbers] = move.split(' ');
  const [block, x, y] = numbers.map(Number);
  return { block, place: verb === 'put' ? { x, y } : undefined };
}
