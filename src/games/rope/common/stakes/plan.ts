import type { Spot } from '../../../../engine/geometry';
/** The two corners that a rope joins. */
export type Ends = readonly [number, number];

/** A yard of square cells round (0, 0). Cells, and the corners between them, are counted row by row from the top. */
export interface Plan {
  columns: number;
  rows: number;
  pitch: number;
  /** Cells at the edge that are left out. */
  gaps?: readonly number[];
}

export const cellSpot = ({ columns, rows, pitch }: Plan, cell: number): Spot => [
  ((cell % columns) - (columns - 1) / 2) * pitch,
  ((rows - 1) / 2 - Math.floor(cell / columns)) * pitch,
];

export const cornerSpot = (plan: Plan, corner: number): Spot =>
  cellSpot({ ...plan, columns: plan.columns + 1, rows: plan.rows + 1 }, corner);

export const cellsOf = ({ columns, rows, gaps = [] }: Plan): number[] =>
  Array.from({ length: columns * rows }, (_, cell) => cell).filter((cell) => !gaps.includes(cell));

/** Clockwise from the top left. */
export function cornersOf({ columns }: Plan, cell: number): number[] {
  const first = cell + Math.floor(cell / columns);
  return [first, first + 1, first + columns + 2, first + columns + 1];
}

export const stakesOf = (plan: Plan): number[] =>
  [...new Set(cellsOf(plan).flatMap((cell) => cornersOf(plan, cell)))].sort((a, b) => a - b);

const sidesOf = (plan: Plan) =>
  cellsOf(plan).flatMap((cell) => cornersOf(plan, cell).map((from, i, all) => ({ cell, from, to: all[(i + 1) % 4] })));

/** The sides that two cells share. */
export function innerSides(plan: Plan): { ends: Ends; cells: Ends }[] {
  const sides = sidesOf(plan);
  return sides.flatMap(({ cell, from, to }) => {
    const other = sides.find((side) => side.from === to && side.to === from);
    return other && from < to ? [{ ends: [from, to] as const, cells: [cell, other.cell] as const }] : [];
  });
}

export function outlineOf(plan: Plan): Spot[] {
  const sides = sidesOf(plan);
  const outer = sides.filter(({ from, to }) => !sides.some((side) => side.from === to && side.to === from));
  const round = [outer[0].from];
  while (round.length < outer.length) round.push(outer.find(({ from }) => from === round.at(-1))!.to);
  return round.map((corner) => cornerSpot(plan, corner));
}
