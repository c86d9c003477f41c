import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../flow/catalogue/GameTypeDef';
import { tryLevel } from '../../../kits/makers/trial';
import { type BrainHoleSortLevel, brainHoleSortLevel, brainHoleSortWords } from './level';
import levels from './levels.json';

const boards = levels as Record<number, BrainHoleSortLevel>;

test.each<[string, number, string[], boolean]>([
  ['queues: a kind in two queues sends no car away', 26016, ['1>2', '0>1'], false],
  ['queues: the cars win once all kinds stand apart', 26016, ['0>2', '1>0', '1>2'], true],
  ['pouring: a glass that is not full wins nothing', 26081, ['0>2'], false],
  ['pouring: the three steps of the tip lead to a win', 26137, ['0>4', '1>3', '2>3', '0>2', '0>3', '1>2', '1>4'], true],
])('%s', (_, prefabId, solution, win) => {
  const level = () => brainHoleSortLevel(boards[prefabId], prefabId);
  const trial = { kind: GameTypeDef.BrainHoleSort, folder: 'brainHoleSort', level, words: brainHoleSortWords };
  expect(tryLevel({ ...trial, solution }).win === true).toBe(win);
});
