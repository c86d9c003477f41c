/*
 * Plays one small board of four numbers with different strokes and checks the outcome, where
 * undefined means neither won nor lost.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import type { Move, Spot } from '../../../kits/replay/solution';
import { LineNumObject } from './LineNumObject';
import { numLineLevel } from './level';

/**
 * The straight join from three to four runs down x = 0 and cuts the one from one to two at the
 * origin.
 */
const points: Spot[] = [
  [-200, 0],
  [200, 0],
  [0, 200],
  [0, -200],
];
const [one, two, three, four] = points;
/**
 * Leads round the left of number one, which lies at x = -200, so the first line is not crossed.
 */
const round: Spot[] = [
  [-320, 200],
  [-320, -200],
];
const level = () => numLineLevel({ theme: 'pond', points });

// The fast finger's first leg ends at [200, -400] and passes (0, -200) halfway, right through
// number four.
test.each<[string, Move, boolean | undefined]>([
  ['round the line', { drag: [one, two, three, ...round, four] }, true],
  ['a second finger on a wrong point', { drag: [one, two, three, ...round, four], with: [four, two] }, true],
  ['across the line', { drag: points }, false],
  ['lifted too early', { drag: [one, two, three] }, false],
  ['a number is left out', { drag: [one, three] }, false],
  ['back into the last point', { drag: [one, two, three, ...round, four, [0, -300], [90, -300], four] }, false],
  ['a fast finger over a wrong point', { drag: [one, [200, -400], two, three, ...round, four], for: 0.01 }, false],
  ['begun elsewhere', { drag: [two, three] }, undefined],
])('%s', (_name, move, win) => {
  expect(tryLevel({ kind: GameTypeDef.NumLine, folder: 'numLine', level, solution: [move], seconds: 1 }).win).toBe(win);
});

test('a stroke that begins elsewhere makes the first number pop', () => {
  const made = level();
  tryLevel({
    kind: GameTypeDef.NumLine,
    folder: 'numLine',
    level: () => made,
    solution: [{ tap: two }],
    seconds: 0.05,
  });
  // After 0.05 seconds the pop is still under way, so its scale shows above 1.
  expect(made.all(LineNumObject).map(({ node }) => node.child('look')!.scale > 1)).toEqual([true, false, false, false]);
});
