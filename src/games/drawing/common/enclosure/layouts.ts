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
