import type { Spot } from '../../../kits/replay/solution';

/** A plank: column and row of one peg, then of the other. */
export type Link = readonly [number, number, number, number];

/** The grid of pegs between two cliffs, whose edges are pegs of its first and its last column. */
export interface Gorge {
  columns: number;
  leftRow: number;
  rightRow: number;
}

export const rows = 4;
export const startKey: Spot = [0, -530];
const pitch = { x: 96, y: 110 };
const rightEdge = 192;

export const pegAt = ({ columns }: Gorge, column: number, row: number): Spot => [
  rightEdge - (columns - 1 - column) * pitch.x,
  -150 + row * pitch.y,
];

export const sheepOf = (gorge: Gorge): { lamb: Spot; ewe: Spot } => ({
  lamb: [-284, pegAt(gorge, 0, gorge.leftRow)[1]],
  ewe: [284, pegAt(gorge, 0, gorge.rightRow)[1]],
});

/**
 * Evenly along the way from edge to edge, just below the lamb's feet. There is one fewer than clouds: two may end up on
 * one place, and there they stay.
 */
export function cloudPlaces(gorge: Gorge, clouds: readonly Spot[]): Spot[] {
  const [[ax, ay], [bx, by]] = [pegAt(gorge, 0, gorge.leftRow), pegAt(gorge, gorge.columns - 1, gorge.rightRow)];
  return clouds.slice(1).map((_, i, { length }) => {
    const share = (i + 0.5) / length;
    return [Math.round(ax + (bx - ax) * share), Math.round(ay + (by - ay) * share) - 30];
  });
}
