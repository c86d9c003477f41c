import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../flow/catalogue/GameTypeDef';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import { type BrainHoleSortLevel, brainHoleSortLevel, brainHoleSortWords } from './level';
import levels from './levels.json';

const boards = levels as Record<number, BrainHoleSortLevel>;

const trialOf = (prefabId: number) => {
  const level = () => brainHoleSortLevel(boards[prefabId], prefabId);
  return { kind: GameTypeDef.BrainHoleSort, folder: 'brainHoleSort', level, words: brainHoleSortWords };
};

test.each<[string, number, string[], boolean]>([
  ['queues: a kind in two queues sends no car away', 26016, ['1>2', '0>1'], false],
  ['queues: the cars win once all kinds stand apart', 26016, ['0>2', '1>0', '1>2'], true],
  ['pouring: a glass that is not full wins nothing', 26081, ['0>2'], false],
  ['pouring: the three steps of the tip lead to a win', 26137, ['0>4', '1>3', '2>3', '0>2', '0>3', '1>2', '1>4'], true],
])('%s', (_, prefabId, solution, win) => {
  expect(tryLevel({ ...trialOf(prefabId), solution }).win === true).toBe(win);
});

test('chains that are sorted under the wrong signs, where nothing can move any more, ask for a restart', () => {
  const isAsked = (moves: string[]) => {
    tryLevel({ ...trialOf(26004), solution: [{ wait: 0.1 }, ...moves], seconds: 1 });
    return !!LevelRoot.inst.levelNode!.child('hopeless');
  };
  const moves = ['1.2>0', '2.2>1', '0.1>2', '1.4>0', '2.6>0', '2.5>1'];
  expect([isAsked(moves.slice(0, -1)), isAsked(moves)]).toEqual([false, true]);
});
