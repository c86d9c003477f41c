/*
 * Plays boards from the level list through `tryLevel` and checks whether each ends in a win. The
 * first board with the idea `jump` serves three cases: its own solution, another stroke, and a
 * harder kick. A fixed wide board serves the last.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import type { Solved } from '../../../kits/gameBundle';
import { tryLevel } from '../../../kits/makers/trial';
import { type PavingLevel, pavingLevel } from '../common/paving/level';
import levels from './levels.json';

const boards = levels as Record<number, PavingLevel & Solved>;
const jump = Object.values(boards).find(({ idea }) => idea === 'jump')!;
const wide = boards[30379];
/**
 * The height comes from the guide's first point alone, so the losing stroke runs level, 25 units
 * off it.
 */
const [[left, y], [right]] = jump.guide!;

test.each([
  ['a wedge throws the ball over the water', jump, jump.solution, true],
  [
    'a filled seat does not',
    jump,
    [
      {
        drag: [
          [left, y + 25],
          [right, y + 25],
        ],
      },
    ],
    false,
  ],
  ['nor does the usual kick', { ...jump, kick: 1 }, jump.solution, false],
  ['a softer kick carries no ball over a gap that is still open', wide, wide.solution!.slice(0, 1), false],
] as const)('%s', (_, data, solution, win) => {
  const level = () => pavingLevel(data, 1);
  expect(tryLevel({ kind: GameTypeDef.PavingShot, folder: 'pavingShot', level, solution }).win).toBe(win);
});
