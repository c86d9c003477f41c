/*
 * Plays levels through tryLevel with moves written as strings, then checks the win flag or looks
 * into the level that the trial leaves in LevelRoot. A child named 'hopeless' on the level's node
 * counts as the request to restart. These checks must therefore follow their own tryLevel call.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { Sprite, stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import { type BrainHoleSortLevel, brainHoleSortLevel, brainHoleSortWords } from './level';
import levels from './levels.json';
import { texts } from './texts';

const boards = levels as Record<number, BrainHoleSortLevel>;
const twoTeams = { idea: '', stacks: ['1122', '2211', ''], capacity: 4, solution: [] };

/**
 * The prefab id chooses the group and so the gesture, while the board may be replaced by a small
 * one: 26016 is level 16, which plays any stacks as queues.
 */
const trialOf = (prefabId: number, board = boards[prefabId]) => {
  const level = () => brainHoleSortLevel(board, prefabId);
  return { kind: GameTypeDef.BrainHoleSort, folder: 'brainHoleSort', level, words: brainHoleSortWords };
};

test.each<[string, number, string[], boolean, BrainHoleSortLevel?]>([
  ['chains: the ball that the hand shows is not yet all', 26001, ['1.3>0'], false],
  ['queues: a kind in two queues sends no car away', 26016, ['1>2', '0>1'], false, twoTeams],
  ['queues: the cars win once all kinds stand apart', 26016, ['0>2', '1>0', '1>2'], true, twoTeams],
  ['pouring: a glass that is not full wins nothing', 26081, ['0>2'], false],
  ['pouring: the three steps of the tip lead to a win', 26137, ['0>4', '1>3', '2>3', '0>2', '0>3', '1>2', '1>4'], true],
])('%s', (_, prefabId, solution, win, board) => {
  expect(tryLevel({ ...trialOf(prefabId, board), solution }).win === true).toBe(win);
});

test('chains that are sorted under the wrong signs, where nothing can move any more, ask for a restart', () => {
  const isAsked = (moves: string[]) => {
    tryLevel({ ...trialOf(26004), solution: [{ wait: 0.1 }, ...moves], seconds: 1 });
    return !!LevelRoot.inst.levelNode!.child('hopeless');
  };
  const moves = ['1.2>0', '2.2>1', '0.1>2', '1.4>0', '2.6>0', '2.5>1'];
  expect([isAsked(moves.slice(0, -1)), isAsked(moves)]).toEqual([false, true]);
});

const asksForRestart = (prefabId: number, board: BrainHoleSortLevel, ...solution: string[]) => {
  tryLevel({ ...trialOf(prefabId, board), solution, seconds: 1 });
  return !!LevelRoot.inst.levelNode!.child('hopeless');
};

test.each([
  ['stacks', 26040],
  ['queues', 26017],
])('%s where nothing fits anywhere any more ask for a restart', (_, prefabId) => {
  // The last character of a stack moves first. After 0>3 the stacks are 1, 13, 23 and 2, where no
  // end fits on another with room; after 1>3 the 3 of stack 2 can still follow. The four moves
  // sort everything, and a win must not ask either.
  const board = { idea: '', stacks: ['12', '13', '23', ''], capacity: 2, solution: [] };
  const isAsked = (...solution: string[]) => asksForRestart(prefabId, board, ...solution);
  expect([isAsked('1>3'), isAsked('0>3'), isAsked('1>3', '2>3', '0>2', '0>1')]).toEqual([false, true, false]);
});

test.each([
  ['nothing but a wrong pour into the glass is left', '1224', true],
  ['the glass still gets its own', '1114', false],
])('cups, when %s, ask for a restart or not', (_, first, isAsked) => {
  // Pouring 0>1 moves the 4 onto the other 4. '1224' then shows a 2, which the glass wanting 1
  // must not get; '1114' shows a 1, which it can take.
  const board = { idea: '', cups: [first, '134'], wants: [1], solution: [] };
  expect(asksForRestart(26081, board, '0>1')).toBe(isAsked);
});

test('two rows of stacks stay below the plaque when the screen gets shorter', () => {
  stage.resize(750, 1623);
  const onTall = trialOf(26040);
  // Only the tall pass builds the level; the second measures the same node after the resize, so
  // the heights must keep this order.
  const isClear = [1623, 1334].map((height) => {
    if (height === 1623) tryLevel({ ...onTall, solution: [], seconds: 0.1 });
    stage.resize(750, height);
    const tops = LevelRoot.inst.levelNode!.all(Sprite).flatMap(({ node }) => {
      const box = node.worldBox();
      return node.name === 'bed' ? box.y + box.height : [];
    });
    return Math.max(...tops) < stage.top - 150;
  });
  expect(isClear).toEqual([true, true]);
});

test('neighbours share their tips; of chains these tell that a string has to match its sign', () => {
  const tips = Object.keys(boards).map((prefabId, i) => texts(i + 1, Number(prefabId), undefined).gameTip);
  // One tip for each of the 23 groups in groupTexts, so a new group changes this number.
  expect(new Set(tips).size).toBe(23);
  expect([tips[0], tips[10]].every((tip) => tip?.includes('牌子'))).toBe(true);
});
