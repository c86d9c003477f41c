import type { Dice } from '../../../../kits/makers/Dice';

/**
 * The shapes that the rope has to take, easiest first; the posts stand below the middle. "O" is wanted and "X" is not;
 * small letters are places for such things that fill up as the levels get harder.
 */
export const layouts = {
  heap: 'x...X ..... .oOo. .OoO. ..o.. X...x',
  side: 'x.X.x ...xX Oo..x oO.Xx Oo..x .o..X',
  wedge: 'OoOoO .oOo. x.O.x X.o.X x...x X...X',
  alley: 'xXOXx x.o.x xXOXx X.o.X xXOXx x...x',
  slant: 'xxXoO xX.Oo X.oOX xXOXx X.o.x x...X',
  corner: 'OoOXx oOoXx XXOXx xxoXx xXOxx x...x',
  notch: 'O.X.O o.X.o Oo.oO xOoOx X.o.X x...x',
  waist: 'OoOoO xoOox XXOXX .oOo. OoooO x...x',
  cross: 'xXOXx XXoXX OoOoO XXoXX xXOXx x...x',
  hook: 'OoOox oXXOX OXxoX xxXOX xXOox x...X',
  fork: 'OxXxO oXxXo OoXoO XOoOX xXOXx x...x',
  cove: 'xOoOO XoXXx xOXxX XoXXx xOoOO x...x',
  snake: 'xXOoO xXoXX xXOoO xxXXo xXOoO x...x',
  steps: 'OOXxx XoOXx xXoOX xxXoO xXOOX x...x',
  comb: 'OXOXO oXoXo OXOXO ooOoo XXOXX x...x',
  branches: 'OoOXx XXoXX xXOoO XXoXX OoOXx x...x',
  keyhole: 'OoXoO oXXXo OXxXO oOoOo XXOXX x...x',
  spiral: 'OoOoO oXXXo OoOXO XXXXo xXOoO x...x',
  zigzag: 'OoXXx xXOXX xXoOX XXOXX xXOXx x...x',
  antlers: 'OXxXO OXXOX XOXoX XOoXx XXOXx x...x',
  wreath: 'xOOox OXXOX OXxXO OXXOX XoOXx x...x',
  mushroom: 'OoOoO OXOXO OXOXO XXOXX xXOXx x...x',
  loop: 'OoOoO OXXXO oXXXX OoOoO XXOXX x...x',
  cane: 'OoOXO OXOXO OXOXo XXOoO xXOXx x...x',
} as const;

/** In these every other row stands half a place aside. */
export const staggered: readonly (keyof typeof layouts)[] = ['zigzag', 'antlers', 'wreath'];

export type Layout = keyof typeof layouts;

/** A place among six rows of five. */
type Cell = readonly [row: number, column: number];
const [rows, columns] = [5, 5];

/** How grown fields differ: how often what grows goes on where it has stopped, and doesn't branch. */
export const growths = { trail: 1, twigs: 0.75, bush: 0.35 } as const;

/**
 * A winding field like no other: the wanted things grow from the middle above the posts, never two side by side, so
 * that the rope has to follow every branch. The harder, the longer it grows and the fuller the gaps between.
 */
export function grownLayout(growth: keyof typeof growths, hardness: number, dice: Dice): string {
  const near = ([row, column]: Cell): Cell[] => [
    [row - 1, column],
    [row + 1, column],
    [row, column - 1],
    [row, column + 1],
  ];
  const grown: Cell[] = [[rows - 1, 2]];
  const has = ([row, column]: Cell) => grown.some(([r, c]) => r === row && c === column);
  const isFree = (cell: Cell) =>
    cell[0] >= 0 &&
    cell[0] < rows &&
    cell[1] >= 0 &&
    cell[1] < columns &&
    !has(cell) &&
    near(cell).filter(has).length === 1;
  const length = Math.round(5 + 7 * hardness + dice.random());
  // Mostly it goes on where it has stopped, else a branch begins.
  while (grown.length < length) {
    const tips = dice.chance(growths[growth]) ? grown.slice(-1) : dice.mix(grown);
    const next =
      tips.flatMap((tip) => dice.mix(near(tip)).filter(isFree))[0] ?? dice.mix(grown.flatMap(near).filter(isFree))[0];
    if (!next) break;
    grown.push(next);
  }
  const isTip = (cell: Cell) => near(cell).filter(has).length === 1;
  const letter = (cell: Cell) => {
    if (has(cell)) return isTip(cell) || dice.chance(0.5) ? 'O' : 'o';
    return near(cell).filter(has).length > 1 ? 'X' : 'x';
  };
  const field = Array.from({ length: rows }, (_, row) =>
    Array.from({ length: columns }, (_, column) => letter([row, column])).join(''),
  );
  return [...field, 'x...x'].join(' ');
}
