/*
 * Plays the built game on a simulated stage with a scripted finger and checks misses, tools, the
 * clock and the offer to go on. A fresh game is started before each test, and its first press sets
 * the belt going without chopping, so the tests that chop open with a short hold. State is read
 * straight from the logic component, and some tests set its clock or total to bring an ending
 * nearer or put it off.
 */
import { beforeEach, expect, test } from 'vitest';
import { enter, startedWith } from '../../../../tests/inGame';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { stage } from '../../../engine';
import { LevelOutcome } from '../../../flow/rules/LevelOutcome';
import type GameReviveUI from '../../../flow/windows/GameReviveUI';
import bundle from './bundle';
import { CrazyCutAlice } from './CrazyCutAlice';
import type { CrazyCutGameLogic } from './CrazyCutGameLogic';
import type { BeltStage } from './level';
import levels from './levels.json';
import { things } from './things';

let told: (string | undefined)[];
let root: CrazyCutAlice;
let logic: CrazyCutGameLogic;

/**
 * The step after lifting gives the logic one frame to see the release before anything is checked.
 */
function hold(seconds: number): void {
  const finger = stage.finger().down(375, 667);
  stage.run(seconds);
  finger.up();
  stage.step();
}
/**
 * Sends the two events straight to the app, the revive before the resume, without going through
 * the window.
 */
function revive(): void {
  App.inst.dispatchEventWith(EventDef.GameRevive);
  App.inst.dispatchEventWith(EventDef.ResumeGame);
}

beforeEach(() => {
  told = startedWith(bundle, 'crazyCut', 'bundleCrazyCut');
  enter(GameTypeDef.CrazyCut);
  root = stage.root.first(CrazyCutAlice)!;
  logic = root.levelLogic!;
});

test('no item passes the knife in less than 0.2 s', () => {
  for (const { things: names, speed } of Object.values(levels as Record<string, BeltStage>))
    for (const name of names) expect(things[name][1] / speed).toBeGreaterThanOrEqual(0.2);
});

test('the first touch starts the belt and shows the tools, but does not chop', () => {
  expect(root.btnGroup.active).toBe(false);
  hold(0.6);
  expect([logic.timer_succ, logic.timer_defeat, root.btnGroup.active]).toEqual([0, 0, true]);
  expect(logic.conveyor.y).toBeLessThan(0);
});

test('the third miss breaks the knife; a revive mends it, adds a minute and keeps the score', () => {
  hold(0.05);
  // One long press runs on over the gaps, and cutting air there gives the misses that break the
  // knife.
  hold(8);
  const [score, left] = [logic.timer_succ, logic.countDown.timeCount];
  expect([logic.timer_defeat, LevelOutcome.isDecided]).toEqual([3, true]);
  revive();
  expect([logic.timer_defeat, logic.timer_succ, logic.loop]).toEqual([0, score, true]);
  expect(logic.countDown.timeCount).toBeCloseTo(left + 60);
});

test('the clock loses, and the revive keeps a single crack', () => {
  hold(0.05);
  // The first item starts 230 above the knife, so this tap cuts nothing and leaves one crack.
  hold(0.05);
  logic.countDown.timeCount = 0.5;
  stage.run(1);
  expect([logic.loop, LevelOutcome.isDecided]).toEqual([false, true]);
  revive();
  expect([logic.timer_defeat, logic.loop]).toEqual([1, true]);
});

test.each([
  ['a broken knife', 8, '接着刚才的局面玩'],
  ['the clock', 0.05, '时间到了，再玩一会儿？'],
])('after %s the offer to go on speaks of the time only if that has run out', (_, chops, words) => {
  hold(0.05);
  hold(chops);
  // Eight seconds have already broken the knife; after a mere tap the clock is cut to half a
  // second so that it decides.
  if (!LevelOutcome.isDecided) logic.countDown.timeCount = 0.5;
  stage.run(5);
  const offer = UIWind.get(UIDef.Urls.UI.GameReviveUI) as GameReviveUI;
  expect([offer.isShowing, offer.ui.title.text]).toEqual([true, words]);
});

test('gold takes no harm, and both timed tools add up and run out', () => {
  // Set out of reach, so that the long chop below cannot win the stage.
  logic.total = 999;
  hold(0.05);
  for (const buy of [root.onClickGoldKnife, root.onClickSlow]) for (const _ of [1, 2]) buy.call(root);
  root.onClickAddTime();
  expect(told.filter((text) => !text?.startsWith('疯狂切切'))).toEqual([
    '屠龙刀时间延长10秒',
    '减速时间增加10秒',
    '成功加时60秒',
  ]);
  hold(19);
  expect([logic.timer_defeat, logic.curConveyorSpeed]).toEqual([0, logic.conveyorSpeed / 2]);
  stage.run(15);
  expect([logic.isKnifeGold, logic.knife.opacity, logic.curConveyorSpeed]).toEqual([false, 255, logic.conveyorSpeed]);
  expect(logic.conveyor.children).toHaveLength(7);
});
