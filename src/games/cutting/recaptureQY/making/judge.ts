import { GameTypeDef } from '../../../../core/catalogue/GameTypeDef';
import { seeded } from '../../../../engine/random';
import type { Dice } from '../../../../kits/makers/Dice';
import { offRange } from '../../../../kits/makers/plainPlay';
import { type Trial, tryLevel } from '../../../../kits/makers/trial';
import type { Solution, Spot } from '../../../../kits/replay/solution';
import { type Board, canFree } from '../board';
import { type Person, type RecaptureLevel, recaptureLevel } from '../level';
import { holdHeight } from '../things';
import { boardOf, islesOf } from './drafts';
import { plainShare } from './plainPlayer';
import type { Wish } from './wishes';

export type Made = RecaptureLevel & { idea: string; solution: Solution };

export const trialOf = (level: RecaptureLevel, solution: Solution): Trial => ({
  kind: GameTypeDef.RecaptureQY,
  folder: 'recaptureQY',
  level: () => recaptureLevel(level, 1),
  solution,
  seconds: 4,
});

/** As `isSteady`, for a stroke that rests at its corner: the finger misses that place once, and stays there. */
export const isSteadyRound = (trial: Trial, dice: Dice): boolean =>
  Array.from({ length: 12 }).every(() => {
    const missed = new Map<string, Spot>();
    const blur = (at: Spot): Spot => {
      if (!missed.has(`${at}`)) missed.set(`${at}`, [at[0] + dice.pick([-10, 10]), at[1] + dice.pick([-10, 10])]);
      return missed.get(`${at}`)!;
    };
    return tryLevel({ ...trial, blur }).win;
  });

/** Whether strokes that are level or upright win. */
export const fallsToPlain = ({ isles, people, pair, cuts = 0 }: Made): boolean =>
  canFree(boardOf({ outlines: islesOf(isles), people: [...people] }, pair === undefined), cuts, true);

/** What is left to cut once the tricks are done. */
function boardToCut({ isles, people, pair, solution }: Made): Board {
  const [first] = solution;
  const left = people.flatMap((one): Person[] => {
    if (!one.trick) return [one];
    if (one.trick === 'rub') return [{ at: one.at }];
    if (one.captor || typeof first === 'string' || !('drag' in first)) return [];
    const [x, y] = first.drag.at(-1)!;
    return [{ at: [x, y - holdHeight] }];
  });
  return boardOf({ outlines: islesOf(isles), people: left }, pair === undefined);
}

/** How much worse a wall is than a board that is a little too easy. */
const wallWeight = 10;
/** A board that level and upright strokes win is as far off as one that so many plain players too many win. */
const straightWeight = 0.5;

/** How far a board is from what the level asks for. `share` tells how many plain players win, where that is known. */
export function offBy(made: Made, { plain, slanted }: Pick<Wish, 'plain' | 'slanted'>, share?: number): number {
  const { cuts, lines, drink } = made;
  const straight = slanted && fallsToPlain(made) ? straightWeight : 0;
  if (share === undefined && (!cuts || lines || drink)) return straight;
  // The same players try every board.
  const wins = share ?? plainShare(boardToCut(made), cuts!, seeded(1));
  return straight + offRange(wins, plain, wallWeight);
}
