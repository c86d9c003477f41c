import type { Solution, Spot } from '../../../../kits/replay/solution';

/** x and y in turn. */
export const spots = (...numbers: number[]): Spot[] =>
  numbers.flatMap((x, i) => (i % 2 ? [] : [[x, numbers[i + 1]] as const]));

/** One line through x and y in turn, at a calm pace. */
export const stroke = (...numbers: number[]): Solution => [{ drag: spots(...numbers), for: numbers.length / 5 }];
