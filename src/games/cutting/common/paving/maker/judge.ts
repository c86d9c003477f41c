import type { GameTypeDef } from '../../../../../core/catalogue/GameTypeDef';
import type { Node } from '../../../../../engine';
import { CountDown } from '../../../../../flow/rules/CountDown';
import type { Solved } from '../../../../../kits/gameBundle';
import type { Dice } from '../../../../../kits/makers/Dice';
import { elsewhere, knownAnswersWin } from '../../../../../kits/makers/knownAnswers';
import { isSteady, type Trial, tryLevel } from '../../../../../kits/makers/trial';
import type { Solution } from '../../../../../kits/replay/solution';
import { type PavingLevel, pavingLevel } from '../level';
import type { Corner } from '../look';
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

/** Seconds in which whatever moves has arrived somewhere. */
const patience = 12;

const trial = ({ kind, folder }: Game, level: PavingLevel, solution: Solution): Trial => ({
  kind,
  folder,
  level: () => pavingLevel(level, 1),
  solution,
  seconds: patience,
});

/** What the clock gives beyond the winning way; a golf ball may rattle round its hole before it drops. */
const spare = ({ aim }: PavingLevel) => (aim === 'golf' ? 1.6 : 0.4);

/** Seconds for the clock, if the cuts win at all within the level's own. */
export function clockFor(game: Game, level: PavingLevel, cuts: readonly Cut[], at?: number): number | undefined {
  let root!: Node;
  const build = () => {
    root = pavingLevel(level, 1);
    return root;
  };
  if (!tryLevel({ ...trial(game, level, strokes(cuts, at)), level: build }).win) return undefined;
  return Math.ceil(10 * (level.time - root.first(CountDown)!.timeCount + spare(level))) / 10;
}

export const isBall = (aim: PavingLevel['aim']) => aim === 'football' || aim === 'golf';

/** Moves the ends of a cut up or down. */
const lifted = ([[ax, ay], [bx, by]]: Cut, first: number, last = first): Cut => [
  [ax, ay + first],
  [bx, by + last],
];

/** Whether winning cuts also win when they are up to `by` units off, `replays` times. */
export function isFair(
  game: Game,
  level: PavingLevel,
  cuts: readonly Cut[],
  { by = fingertip, replays = 6 }: { by?: number; replays?: number },
  at?: number,
): boolean {
  const wins = (solution: Solution) => tryLevel(trial(game, level, solution)).win === true;
  if (!isSteady(trial(game, level, strokes(cuts, at)), by, replays)) return false;
  if (at !== undefined && ![-0.12, 0.12].every((late) => wins(strokes(cuts, at + late)))) return false;
  return true;
}

const boxOf = (corners: readonly Corner[]) => {
  const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
  return [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
};
const middleOf = (corners: readonly Corner[]): Corner => {
  const [left, right, low, high] = boxOf(corners);
  return [(left + right) / 2, (low + high) / 2];
};
const distance = ([ax, ay]: Corner, [bx, by]: Corner) => Math.hypot(bx - ax, by - ay);

/** How a cut is remembered: by its place on the ground, or by its height over that ground's lower edge. */
const memories = [middleOf, (corners: readonly Corner[]): Corner => [middleOf(corners)[0], boxOf(corners)[2]]] as const;

/** The cuts of a board that is known, each on the ground that hangs here in the place of the one that it went through. */
function recalled(
  known: PavingLevel & Solved,
  { soils, from, to }: PavingLevel,
  at: number | undefined,
  anchorOf: (typeof memories)[number],
): Solution {
  const isTurned = known.to[0] > known.from[0] !== to[0] > from[0];
  const middles = known.soils.map(({ outline }) => middleOf(outline));
  return known.solution!.flatMap((step) => {
    if (typeof step === 'string' || !('drag' in step)) return [];
    const middle = middleOf(step.drag);
    const nearest = middles.reduce((best, one) => (distance(one, middle) < distance(best, middle) ? one : best));
    const i = middles.indexOf(nearest);
    const [fromX, fromY] = anchorOf(known.soils[i].outline);
    const [toX, toY] = anchorOf((soils[i] ?? soils[0]).outline);
    const way = isTurned ? -1 : 1;
    const drawn = elsewhere([step], ([x, y]) => [way * (x - fromX) + toX, y - fromY + toY]);
    return 'at' in step && at !== undefined ? drawn.map((one) => ({ ...(one as typeof step), at: at - 0.3 })) : drawn;
  });
}

/** Whether the cut that won that board wins here, too. */
export const isRecalled = (game: Game, level: PavingLevel, known: PavingLevel & Solved, at?: number): boolean =>
  knownAnswersWin(
    trial(game, level, []),
    memories.map((anchorOf) => recalled(known, level, at, anchorOf)),
  ) > 0;

/** What somebody tries who doesn't look closely: a level cut through all, or slashes anywhere. */
function carelessTries({ soils }: PavingLevel, dice: Dice, isSlanted: boolean): Cut[][] {
  const [left, right, low, high] = boxOf(soils.flatMap(({ outline }) => outline));
  const level = (i: number): Cut => {
    const y = Math.round(low + ((high - low) * (i + 1)) / 5);
    return [
      [left - 30, y],
      [right + 30, y],
    ];
  };
  const slash = (): Cut => {
    const [x0, x1, y0, y1] = boxOf(dice.pick(soils).outline);
    const [x, y] = [dice.between(x0, x1, 1), dice.between(y0, y1, 1)];
    const angle = Math.PI * dice.random();
    const end = (far: number): Corner => [
      Math.max(-370, Math.min(370, x + far * Math.cos(angle))),
      Math.max(-500, Math.min(480, y + far * Math.sin(angle))),
    ];
    return [end(-400), end(400)];
  };
  return [
    ...Array.from({ length: isSlanted ? 4 : 0 }, (_, i) => [level(i)]),
    ...Array.from({ length: 12 }, (_, i) => Array.from({ length: 1 + (i % 3) }, slash)),
  ];
}

/** How many careless tries win; counting stops above `most`. */
export function carelessWins(game: Game, level: PavingLevel, cuts: readonly Cut[], most: number, dice: Dice): number {
  const isSlanted = cuts.some(([[ax, ay], [bx, by]]) => Math.abs(by - ay) > 0.2 * Math.abs(bx - ax));
  let wins = 0;
  for (const tried of carelessTries(level, dice, isSlanted))
    if (tryLevel(trial(game, level, strokes(tried))).win && ++wins > most) break;
  return wins;
}

/**
 * Whether some of several cuts win without the others, perhaps because a walker that falls into a gap tumbles across it, or
 * because a ball flies over it.
 */
export const isWonByFewer = (game: Game, level: PavingLevel, cuts: readonly Cut[]): boolean => {
  const misses = [0, -fingertip, fingertip, -fingertip / 2, fingertip / 2];
  // A clock alone must not stop the ball: it may be slower than the winning one.
  const played = isBall(level.aim) ? { ...level, time: patience } : level;
  return (
    cuts.length > 1 &&
    cuts.some((left) => {
      const others = cuts.filter((cut) => cut !== left);
      return misses.some((first) =>
        misses.some((last) => {
          const drawn = others.map((cut) => lifted(cut, first, last));
          return tryLevel(trial(game, played, strokes(drawn))).win === true;
        }),
      );
    })
  );
};

/** Whether a ball also rolls on over several grounds that all lie a fingertip too low, or too high. */
export const rollsOverSteps = (game: Game, level: PavingLevel, cuts: readonly Cut[]): boolean =>
  !isBall(level.aim) ||
  cuts.length < 2 ||
  [-fingertip, fingertip].every((far) => {
    const drawn = cuts.map((cut) => lifted(cut, far));
    return tryLevel(trial(game, level, strokes(drawn))).win === true;
  });

/** Whether cuts that are clearly off win as well. */
export const isVague = (game: Game, level: PavingLevel, cuts: readonly Cut[], at?: number): boolean =>
  [-50, 50].some((far) => {
    const solution = strokes(
      cuts.map((cut) => aside(cut, far)),
      at,
    );
    return tryLevel(trial(game, level, solution)).win === true;
  });
