/*
 * Guards the order of the level list and replays single cuts on two stored levels whose outcome
 * hangs on how things roll or slide.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import type { Solved } from '../../../kits/gameBundle';
import { tryLevel } from '../../../kits/makers/trial';
import type { Spot } from '../../../kits/replay/solution';
import { type PavingLevel, pavingLevel } from '../common/paving/level';
import { CutPavingLevelConfigJson as records } from './CutPavingLevelConfig.json';
import levels from './levels.json';

// A number listed twice would make the set smaller than 255. The positions 1, 51 and 96 each begin
// a range, so a range that is moved shows up here.
test('the list has its order, its praises go by the last digit, and six levels recommend the game', () => {
  expect(new Set(records.map(({ prefabId }) => prefabId)).size).toBe(255);
  expect([1, 51, 96, 255].map((level) => records[level - 1].prefabId)).toEqual([30081, 30071, 30181, 30375]);
  const praiseOf = (number: number) => records.find(({ prefabId }) => prefabId === number)?.successTip;
  expect([30081, 30085, 30110].map(praiseOf)).toEqual(['不可思议！', '还不错嘛！', '永远的神！']);
  expect(records.filter(({ push }) => push === 31).map(({ prefabId }) => prefabId)).toEqual([
    30251, 30254, 30261, 30264, 30271, 30274,
  ]);
});

// The second number is the place in the list, counted from 1, not the level's own number: 120
// stands for 30180 and 171 for 30251.
test.each<[string, level: number, cut: Spot[], boolean]>([
  [
    'a ball that a small bump slows still arrives',
    120,
    [
      [298, 284],
      [-269, 113],
    ],
    true,
  ],
  [
    'nobody tumbles out of a gap and slides home',
    171,
    [
      [293, -60],
      [-104, -60],
    ],
    false,
  ],
])('%s', (_, number, drag, win) => {
  // Only the board is taken from the stored level; the row's cut is played in place of the
  // solution kept with it.
  const board = (levels as unknown as Record<number, PavingLevel & Solved>)[records[number - 1].prefabId];
  const level = () => pavingLevel(board, 1);
  expect(tryLevel({ kind: GameTypeDef.CutPaving, folder: 'cutPaving', level, solution: [{ drag }] }).win).toBe(win);
});
