/*
 * Plays the duel by pressing nodes by name and moving time on with `stage.run`, then reads the
 * state from `HGGameData.inst` and the root logic. Both tests call `startedWith` before `enter`
 * and keep the list it answers, which grows as the game goes on, so its length shows whether a
 * step has told something new.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { UIDef } from '../src/core/windows/UIDef';
import { UIWind } from '../src/core/windows/UIWind';
import { stage } from '../src/engine';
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
    // `moment` stands on both sides so that a failure names the moment that broke it.
    expect([moment, curNum, optionNumArr, side]).toEqual([moment, 10, [1, 2, 3], 'player']);
  }
  expect(told).toEqual(Array(6).fill('移走铅笔重置'));
  // Leaves eight, then four.
  press('key2');
  stage.run(5);
  // If the other side takes 3 of 8, 5 % 4 is 1 and `key1` leaves four. Looking at `curSubLevel`
  // ends the loop once the next level has pencils of its own.
  while (root.curSubLevel === 1 && HGGameData.inst.left > 0) {
    press(`key${HGGameData.inst.left % 4}`);
    stage.run(5);
  }
  stage.run(4);
  expect([root.curSubLevel, HGGameData.inst.curNum]).toEqual([2, 15]);
});

test('who pays for the first tip sees the second once for nothing, and pays for it after that', () => {
  const told = startedWith(bundle, 'bundleAIChallenge', 'aIChallenge');
  enter(GameTypeDef.AIChallege);
  const root = stage.root.first(AIChallengeRootLogic)!;
  const look = () => {
    press('答案');
    stage.run(0.5);
    const tip = UIWind.get(UIDef.Urls.UI.GameTipUI)!;
    expect(tip.isShowing).toBe(true);
    tip.hide();
    stage.run(0.5);
    return told.length;
  };
  expect([look(), look()]).toEqual([1, 1]);
  root.enterLevel(2);
  stage.run(2);
  // The entry from the first level still counts, so 1 means that this look added nothing.
  expect([look(), look(), look()]).toEqual([1, 2, 2]);
  expect(told).toEqual(['ai挑战提示1', 'ai挑战提示2']);
});
