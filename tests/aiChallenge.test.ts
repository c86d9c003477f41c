import { afterEach, expect, test, vi } from 'vitest';
import { stage } from '../src/engine';
import { GameTypeDef } from '../src/flow/catalogue/GameTypeDef';
import { AIChallengeRootLogic } from '../src/games/duel/aiChallege/AIChallengeRootLogic';
import bundle from '../src/games/duel/aiChallege/bundle';
import { HGGameData } from '../src/games/duel/common/counting/HGGameData';
import { enter, startedWith, touch } from './inGame';

afterEach(() => void vi.restoreAllMocks());

const press = (name: string) => touch(stage.root.subtree().find((node) => node.name === name)!);

test('a fresh start in the middle of any move begins the same duel anew', () => {
  const told = startedWith(bundle, 'bundleAIChallenge', 'aIChallenge');
  enter(GameTypeDef.AIChallege);
  const root = stage.root.first(AIChallengeRootLogic)!;
  for (const moment of [0, 0.2, 0.5, 0.8, 1.1, 1.4]) {
    press('key1');
    stage.run(moment);
    press('重置');
    stage.run(2);
    const { curNum, optionNumArr, side } = HGGameData.inst;
    expect([moment, curNum, optionNumArr, side]).toEqual([moment, 10, [1, 2, 3], 'player']);
  }
  expect(told).toEqual(Array(6).fill('移走铅笔重置'));
  // Leaves eight, then four.
  press('key2');
  stage.run(5);
  while (root.curSubLevel === 1 && HGGameData.inst.left > 0) {
    press(`key${HGGameData.inst.left % 4}`);
    stage.run(5);
  }
  stage.run(4);
  expect([root.curSubLevel, HGGameData.inst.curNum]).toEqual([2, 15]);
});
