/*
 * Plays three lists of moves on one fixed board and compares how each ends: whether the level then
 * has a child called hopeless, and what the trial reports as its win. Moves name cups by index, so
 * 4 is the target, which follows the board's cups 0 to 3.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import { brainPourWaterLevel, brainPourWaterWords } from './level';

// Purple (13) is wanted, as in level 19.
const board = {
  cups: [
    [0, 7, 7, 13],
    [2, 2, 7, 13],
    [0, 0, 2, 13],
    [13, 7, 2, 7],
  ],
  solution: [],
};
const level = () => brainPourWaterLevel(board, 26859);

test.each([
  ['a pour that leads on', ['3>4', '1>2', '0>1'], [false, undefined]],
  ['colours that can only go to and fro', ['3>4', '1>2', '3>0', '2>3'], [true, undefined]],
  ['a win', ['3>4', '1>2', '0>1', '0>4', '2>0', '2>4', '1>2', '1>4'], [false, true]],
])('%s: whether a restart is asked for', (_, solution, expected) => {
  const trial = { kind: GameTypeDef.BrainPourWater, folder: 'brainPourWater', level, words: brainPourWaterWords };
  const { win } = tryLevel({ ...trial, solution, seconds: 3 });
  // A game that is not won gives undefined here, not false.
  expect([!!LevelRoot.inst.levelNode!.child('hopeless'), win]).toEqual(expected);
});
