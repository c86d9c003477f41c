/*
 * Plays the main screw game through its bundle and checks the tool keys, the hint to bore and the
 * win by skipping. Before each test the game is entered afresh, and root is the logic found on the
 * new level node. The tests then press keys by calling its handlers, let time pass with stage.run,
 * and read the outcome from nodes or from told.
 */
import { beforeEach, expect, test } from 'vitest';
import { enter, startedWith } from '../../../../tests/inGame';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { GamingData } from '../../../core/app/GamingData';
import { QuonEventDispatcher } from '../../../core/app/QuonEvent';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { stage } from '../../../engine';
import { LevelRoot } from '../../../flow/levels/LevelRoot';
import { playOut } from '../../../kits/replay/playOut';
import { boards } from '../common/boards/boards';
import { FunnyScrewGameEvent } from '../common/boards/FunnyScrewGameEvent';
import { HoleNode } from '../common/boards/HoleNode';
import { screwWords } from '../common/boards/level';
import { ScrewHistory } from '../common/boards/ScrewHistory';
import bundle from './bundle';
import MainScrewLogic from './MainScrewLogic';

/**
 * Gathers the notices shown as well as the reasons given for videos, so one list serves both
 * checks.
 */
let told: unknown[];
let root: MainScrewLogic;

beforeEach(() => {
  told = startedWith(bundle, 'screw', 'bundleScrew');
  enter(GameTypeDef.MainScrew);
  root = LevelRoot.inst.levelNode!.get(MainScrewLogic)!;
});

/**
 * Plays just the first move of board 21, with which the level opens, so there is one step to take
 * back.
 */
const move = () =>
  playOut({ root: root.levelNode!, solution: [boards[21].solution[0]], words: screwWords, seconds: 0.2 });
/**
 * Ends the running stage without solving it, then gives the change that follows time to finish.
 */
function skip(): void {
  App.inst.dispatchEventWith(EventDef.SubGameOver);
  stage.run(6);
}

test('the first undo is free, the second costs a video', () => {
  root.onClickBack();
  // This refused click must leave the free undo untouched, or the first round below would already
  // count a video.
  expect(told).toContain('不能回退了~');
  // The values are the videos expected after each round: none after the free undo, one after the
  // second.
  for (const videos of [0, 1]) {
    move();
    expect(ScrewHistory.canBack()).toBe(true);
    root.onClickBack();
    stage.run(0.2);
    expect(ScrewHistory.canBack()).toBe(false);
    expect(told.filter((text) => text === '打螺丝撤回')).toHaveLength(videos);
  }
});

test('the second stage offers to bore after a while, and a reset locks the hole again', () => {
  const isLocked = () => root.node.all(HoleNode).some(({ isLock }) => isLock);
  expect(root.btnZuanKong.active).toBe(false);
  skip();
  const note = root.levelLogic!.node.child('keyNote')!;
  // The stage's own note stands first; after the wait the bubble has to have taken its place.
  expect(note.active).toBe(true);
  stage.run(16);
  expect([root.btnZuanKong.active, root.zhuankongTip.active, note.active]).toEqual([true, true, false]);
  root.onClickBore();
  stage.run(2);
  expect([isLocked(), root.zhuankongTip.active]).toEqual([false, false]);
  root.onClickReset();
  stage.run(1);
  // Reset must undo both halves of boring: the lock on the board and the flag in the logic.
  expect([isLocked(), root.isZuanKong]).toEqual([true, false]);
});

test('nothing offers to bore once the board’s own key has opened the locks', () => {
  skip();
  stage.run(16);
  // Opens the locks while isZuanKong stays false, so the refusal at the end has to come from
  // hasLock and not from an earlier boring.
  QuonEventDispatcher.dispatchEventWith(FunnyScrewGameEvent.Unlock);
  stage.run(16);
  expect(root.zhuankongTip.active).toBe(false);
  root.onClickBore();
  expect(told.at(-1)).toBe('锁已经开了');
});

test('a skip after the second stage was given up wins the level', () => {
  skip();
  // Sets the progress back by hand after the second stage was reached; the next skip still has to
  // end in the win window.
  GamingData.curGamePro = 1;
  skip();
  expect(UIWind.get(UIDef.Urls.UI.GameWinNewUI)?.isShowing).toBe(true);
});
