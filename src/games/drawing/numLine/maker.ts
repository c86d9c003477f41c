/*
 * Makes the twenty boards of the number game, keyed by level id. Levels with a picture take their
 * points straight from it; for the others a generator yields drafts, from a figure or from tangled
 * routes, until one passes isGood. Drafts are made one at a time, so the trials stop at the first
 * good board, and a level whose drafts run out throws.
 */
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded } from '../../../engine';
import { lengthOf } from '../../../engine/geometry';
import { Dice } from '../../../kits/makers/Dice';
import { keepOrMake } from '../../../kits/makers/keepOrMake';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Solution, Spot } from '../../../kits/replay/solution';
import { allCells, spotOf } from '../common/joining/lattice';
import { crossingsOf, tangledRoutes, wayAlong } from '../common/joining/routes';
import { type Theme, themes } from './art';
import { type Formation, formations, numbered, strokeThrough } from './formations';
import { type NumLineLevel, numLineLevel, pictureScale, pointScale } from './level';
import levels from './levels.json';
import { type PictureName, pictures } from './pictures';

/** Numbers that become a picture; straight strokes win the first two. */
const pictured: Readonly<Record<number, PictureName>> = { 1: 'koi', 2: 'cat', 8: 'starfish' };
/** How many numbers lie scattered, from level 3 on. */
const counts = [4, 5, 5, 6, 6, 7, 7, 8, 8, 9, 9, 10, 10, 11, 11, 12, 12, 13];
const trialOf = (board: NumLineLevel) => ({
  kind: GameTypeDef.NumLine,
  folder: 'numLine',
  // Builds a new tree for each call, as a played one keeps its state.
  level: () => numLineLevel(board),
  seconds: 1,
});
const ideaOf = (count: number, crossings: number) =>
  count < 6
    ? 'round your own line'
    : count < 9
      ? 'leave a gap for later'
      : crossings < 7
        ? 'between the numbers'
        : 'coils';

interface Draft {
  idea: string;
  points: readonly Spot[];
  drag: readonly Spot[];
}

/** Numbers in a figure, some way round others. */
function* figures(formation: Formation, dice: Dice): Generator<Draft> {
  for (let tries = 0; tries < 2000; tries++) {
    const points = numbered(formation, dice);
    const drag = strokeThrough(points, pointScale(points.length));
    // With numbers drawn by lot, the stroke must be over a quarter longer than the straight joins:
    // for 1000 it needs more than 1250. With a fixed order it need merely be longer.
    if (drag && lengthOf(drag) > (formation.order ? 1 : 1.25) * lengthOf(points))
      yield { idea: formation.idea, points, drag };
  }
}

function* scattered(level: number, dice: Dice): Generator<Draft> {
  // Level 4 takes the second entry, 5 numbers, and level 20 the last, 13.
  const count = counts[level - 3];
  for (const routes of tangledRoutes(dice, allCells, count - 1, 0.55 + 0.45 * (level / 20), true)) {
    const scatter = ([x, y]: Spot): Spot => [x + dice.between(-10, 10, 2), y + dice.between(-10, 10, 2)];
    const points = [routes[0][0], ...routes.map((route) => route.at(-1)!)].map((cell) => scatter(spotOf(cell)));
    // Fewer numbers are drawn larger and need more room: 5 numbers must lie over 156.8 apart, 8 or
    // more over 112.
    const isApart = (a: Spot, b: Spot) => a === b || Math.hypot(a[0] - b[0], a[1] - b[1]) > 112 * pointScale(count);
    if (!points.every((a) => points.every((b) => isApart(a, b)))) continue;
    // The first and last spot of each way give place to the shifted numbers, so that neighbouring
    // parts meet at exactly the same spot.
    const drag = [points[0], ...routes.flatMap((route, i) => [...wayAlong(route).slice(1, -1), points[i + 1]])];
    yield { idea: ideaOf(count, crossingsOf(routes)), points, drag };
  }
}

/** Only a stroke that goes round itself wins, and it needn't be exact. */
function isGood({ solution, ...board }: NumLineLevel & { solution: Solution }): boolean {
  const trial = trialOf(board);
  // Straight lines from number to number must not win, or there would be nothing to work out.
  if (tryLevel({ ...trial, solution: [{ drag: board.points }] }).win) return false;
  return !!tryLevel({ ...trial, solution }).win && isSteady({ ...trial, solution }, 10, 3);
}

function board(level: number) {
  const theme = Object.keys(themes)[(level - 1) % 4] as Theme;
  const picture = pictured[level];
  if (picture) {
    const { points } = pictures[picture];
    const drag = level < 3 ? points : strokeThrough(points, pictureScale)!;
    const idea = level < 3 ? 'in order' : 'a star that does not cross itself';
    return { idea, theme, picture, points, guide: level === 1 ? points : undefined, solution: [{ drag }] };
  }
  // The seed depends on the level alone, so a rerun starts from the same dice.
  const dice = new Dice(seeded(1730 + level));
  const formation = formations[level];
  for (const { idea, points, drag } of formation ? figures(formation, dice) : scattered(level, dice)) {
    const made = { idea, theme, points, solution: [{ drag }] };
    if (isGood(made)) return made;
  }
  throw new Error(`No board for level ${level}.`);
}

export const make = () =>
  Object.fromEntries(
    Array.from({ length: 20 }, (_, i) => {
      const [level, prefabId] = [i + 1, 217301 + i];
      // Picture levels bypass isGood, which would turn down the first two because straight strokes
      // win them.
      return [prefabId, pictured[level] ? board(level) : keepOrMake(levels, prefabId, isGood, () => board(level))];
    }),
  );
