import type { GameTypeDef } from '../../../../../flow/GameTypeDef';
import { isSteady, type Trial, tryLevel } from '../../../../../kits/makers/trial';
import type { Solution } from '../../../../../kits/replay/solution';
import { type PavingLevel, pavingLevel } from '../level';
import type { Cut } from './drafts';

export interface Game {
  kind: GameTypeDef;
  folder: string;
}

/** What a fingertip misses. */
export const fingertip = 12;
/** Moves a cut aside. */
const aside = ([[ax, ay], [bx, by]]: Cut, far: number): Cut => {
  const share = far / Math.hypot(bx - ax, by - ay);
  const [dx, dy] = [(ay - by) * share, (bx - ax) * share];
  return [
    [ax + dx, ay + dy],
    [bx + dx, by + dy],
  ];
};

/** Ground that swings is cut as it comes by: `at` is the second in which the first stroke ends. */
export const strokes = (cuts: readonly Cut[], at?: number): Solution =>
  cuts.map((drag, i) => ({ drag, ...(at !== undefined && !i && { at: at - 0.3, for: 0.3 }) }));

const trial = ({ kind, folder }: Game, level: PavingLevel, solution: Solution): Trial => ({
  kind,
  folder,
  level: () => pavingLevel(level, 1),
  solution,
  seconds: 12,
});

/** Whether the cuts win, also when they are a fingertip off. */
export function isFair(game: Game, level: PavingLevel, cuts: readonly Cut[], at?: number): boolean {
  const wins = (solution: Solution) => tryLevel(trial(game, level, solution)).win === true;
  if (!wins(strokes(cuts, at))) return false;
  if (!isSteady(trial(game, level, strokes(cuts, at)), fingertip, 6)) return false;
  if (at !== undefined && ![-0.12, 0.12].every((late) => wins(strokes(cuts, at + late)))) return false;
  return true;
}

/** Cuts that somebody may try who doesn't look closely: level ones, and upright ones. */
function carelessCuts({ soils }: PavingLevel): Cut[] {
  const corners = soils.flatMap(({ outline }) => outline);
  const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
  const [left, right, low, high] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  const share = (from: number, to: number, i: number, of: number) =>
    Math.round(from + ((to - from) * (i + 1)) / (of + 1));
  return [
    ...Array.from({ length: 12 }, (_, i): Cut => {
      const y = share(low, high, i, 12);
      return [
        [left - 30, y],
        [right + 30, y],
      ];
    }),
    ...Array.from({ length: 8 }, (_, i): Cut => {
      const x = share(left, right, i, 8);
      return [
        [x, high + 30],
        [x, low - 30],
      ];
    }),
  ];
}

/** How many of 20 careless cuts win. */
export const carelessWins = (game: Game, level: PavingLevel): number =>
  carelessCuts(level).filter((cut) => tryLevel(trial(game, level, strokes([cut]))).win).length;

/** Whether cuts that are clearly off win as well. */
export const isVague = (game: Game, level: PavingLevel, cuts: readonly Cut[], at?: number): boolean =>
  [-50, 50].some((far) => {
    const solution = strokes(
      cuts.map((cut) => aside(cut, far)),
      at,
    );
    return tryLevel(trial(game, level, solution)).win === true;
  });
