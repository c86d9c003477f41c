/**
 * Curves that turn a share of the time into a share of the way; all of them lead from 0 to 1.
 */
export type Ease = (t: number) => number;

/**
 * The second half is the first one turned about the middle: with rate 2, 0.25 gives 0.125 and 0.75
 * gives 0.875.
 */
const inOut =
  (rate: number): Ease =>
  (t) =>
    t < 0.5 ? (2 * t) ** rate / 2 : 1 - (2 - 2 * t) ** rate / 2;

export const ease = {
  linear: (t: number) => t,
  quadIn: (t: number) => t * t,
  quadOut: (t: number) => t * (2 - t),
  quadInOut: inOut(2),
  sineIn: (t: number) => 1 - Math.cos((t * Math.PI) / 2),
  sineOut: (t: number) => Math.sin((t * Math.PI) / 2),
  // Overshoots before it settles: at 0.7 it is already about 1.08.
  backOut: (t: number) => 1 + 2.70158 * (t - 1) ** 3 + 1.70158 * (t - 1) ** 2,
  smooth: (t: number) => t * t * (3 - 2 * t),
  inOut,
} satisfies Record<string, Ease | ((rate: number) => Ease)>;

export type EaseName = Exclude<keyof typeof ease, 'inOut'>;
