/*
 * Plays a duel over six things by pressing number keys and leaving the robot time to answer.
 * Whoever takes the last thing wins, and a turn takes at most three, so the first press decides:
 * key2 leaves four, key1 leaves five.
 */
import { expect, test } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { tryLevel } from '../../../kits/makers/trial';
import { tapOn } from '../common/turns/touch';
import { challengeRoot, challengeStage } from './level';

const press = (name: string) => tapOn(LevelRoot.inst.levelNode!.subtree().find((node) => node.name === name)!);
/**
 * Long enough for the robot's answer before the next key is pressed.
 */
const turn = { wait: 3 };

test.each([
  ['leaving four wins the stage', ['key2', turn, 'key3', turn], true],
  ['leaving five loses it', ['key1', turn, 'key3'], false],
] as const)('%s', (_, solution, win) => {
  const ending = tryLevel({
    kind: GameTypeDef.AIChallege,
    folder: 'aIChallenge',
    root: challengeRoot,
    level: () => challengeStage({ amount: 6, most: 3, lastWins: true, across: 4 }, 1),
    solution,
    words: press,
    seconds: 4,
  });
  expect(ending.win).toBe(win);
});
