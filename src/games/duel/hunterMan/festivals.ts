import type { Wish } from './boards';
import { insights } from './insights';
import { type Chase, firstMoves } from './solver';

interface Plan {
  moves: readonly [least: number, most: number];
  wish: Omit<Wish, 'ways' | 'call'>;
  insight?: keyof typeof insights;
}

/**
 * What three festivals borrow: for players who are new to the game each six rise as a list of its own, on islands of different
 * shapes.
 */
const plans: readonly (readonly Plan[])[] = [
  [
    { moves: [2, 2], wish: { shape: 5, hunters: 2, outs: 1, oneWay: 0 }, insight: 'watch' },
    { moves: [3, 3], wish: { shape: 7, hunters: 2, outs: 1, oneWay: 0 }, insight: 'post' },
    { moves: [3, 4], wish: { shape: 9, hunters: 2, outs: 1, oneWay: 0.2 }, insight: 'walls' },
    { moves: [1, 1], wish: { shape: 12, hunters: 1, outs: 2, oneWay: 0 } },
    { moves: [4, 4], wish: { shape: 8, hunters: 2, outs: 2, oneWay: 0 }, insight: 'back' },
    { moves: [5, 6], wish: { shape: 15, hunters: 3, outs: 2, oneWay: 0.4 }, insight: 'wait' },
  ],
  [
    { moves: [2, 3], wish: { shape: 3, hunters: 2, outs: 1, oneWay: 0 }, insight: 'back' },
    { moves: [3, 3], wish: { shape: 7, hunters: 2, outs: 2, oneWay: 0 }, insight: 'watch' },
    { moves: [3, 4], wish: { shape: 12, hunters: 2, outs: 1, oneWay: 0.3 }, insight: 'detour' },
    { moves: [4, 5], wish: { shape: 10, hunters: 3, outs: 2, oneWay: 0.4 }, insight: 'post' },
    { moves: [1, 1], wish: { shape: 11, hunters: 2, outs: 1, oneWay: 0 } },
    { moves: [3, 4], wish: { shape: 13, hunters: 2, outs: 2, oneWay: 0.3 } },
  ],
  [
    { moves: [3, 3], wish: { shape: 9, hunters: 2, outs: 1, oneWay: 0 }, insight: 'sides' },
    { moves: [3, 3], wish: { shape: 8, hunters: 2, outs: 1, oneWay: 0.2 }, insight: 'walls' },
    { moves: [4, 4], wish: { shape: 6, hunters: 2, outs: 2, oneWay: 0 }, insight: 'post' },
    { moves: [5, 6], wish: { shape: 14, hunters: 3, outs: 1, oneWay: 0.3 }, insight: 'wait' },
    { moves: [1, 1], wish: { shape: 10, hunters: 3, outs: 2, oneWay: 0 } },
    { moves: [3, 5], wish: { shape: 12, hunters: 1, outs: 1, oneWay: 0.3 } },
  ],
];

const first = 95;

/** What a level that festivals borrow shall be, and how far it is from the first to the last of theirs, from 0 to 1. */
export function festivalPlan(level: number): (Plan & { done: number }) | undefined {
  const place = level - first;
  const plan = plans[Math.floor(place / 6)]?.[place % 6];
  return plan && { ...plan, done: (place % 6) / 5 };
}

/** Whether a board is won as planned, and who doesn't see how isn't lost too often with the first move. */
export function isPlanned(
  { moves: [least, most], insight, done }: Plan & { done: number },
  chase: Chase,
  solution: readonly string[],
): boolean {
  if (solution.length < least || solution.length > most) return false;
  // A hand shows the call, on the land.
  if (!insight) return solution[0].startsWith('+') && !chase.outs.includes(Number(solution[0]));
  const { all, good } = firstMoves(chase);
  if (all.length < 3) return false;
  return good.length >= (0.5 - 0.3 * done) * all.length && insights[insight].isAsked(chase, solution);
}
