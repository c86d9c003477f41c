/*
 * Plays small hand-made boards through real touches and simulated time, then reads the cups back
 * from the manager. Every test starts by building a stage, which sets the shared logic that the
 * helpers use. Pours take time, so each test must run the stage long enough before it looks at the
 * result, or deliberately looks in the middle of a pour.
 */
import { beforeEach, expect, test } from 'vitest';
import { App } from '../../../core/app/App';
import { EventDef } from '../../../core/app/EventDef';
import { GamingData } from '../../../core/app/GamingData';
import { assign, Label, Sprite, stage } from '../../../engine';
import type { PourWaterLevel } from './boards';
import { pourWaterStage } from './level';
import levels from './levels.json';
import { PWPourWaterGameLogic } from './PWPourWaterGameLogic';

let logic: PWPourWaterGameLogic;
const begin = (...cups: number[][]) => {
  // As stage 2 it has no guide, so the solution may stay empty.
  const root = pourWaterStage({ cups, time: 60, solution: [] }, 2);
  root.x = 375;
  root.y = 667;
  stage.root.add(root);
  logic = root.get(PWPourWaterGameLogic)!;
  // Lets the new nodes start before a test touches them.
  stage.run(0.1);
};
const tap = (...cups: number[]) => {
  for (const index of cups) {
    // Aims at the place where the cup rests, because a chosen or pouring cup has left it.
    const { node, orignPt } = logic.cupMgr._cupNodeArr[index];
    const { x, y } = node.parent!.toWorld(orignPt);
    stage.finger().down(x, y).up();
    stage.run(0.1);
  }
};
/**
 * One string a cup, the top slot first: '0047' has 4 on 7. Ids of two digits would blur, so the
 * boards here use single ones.
 */
const cups = () => logic.cupMgr._cupNodeArr.map((cup) => cup.getCurCupInfo().join(''));

// The stage, the app's listeners and the level config are shared by all tests and would leak from
// one into the next.
beforeEach(() => {
  stage.reset();
  App.inst.clear();
  GamingData.curGameLevelConfig = { folder: 'pourWater', prefabId: 99999, successTip: '' };
});

test('a cup rises under the finger, before it is let go', () => {
  begin([0, 0, 0, 7], [0, 0, 0, 0]);
  const { node } = logic.cupMgr._cupNodeArr[0];
  const before = node.y;
  const { x, y } = node.parent!.toWorld(node);
  const finger = stage.finger().down(x, y);
  stage.run(0.2);
  expect(node.y).toBeGreaterThan(before + 20);
  finger.up();
});

test('a refused cup that is chosen again in the middle of its shake stays up', () => {
  begin([0, 0, 0, 7], [0, 0, 0, 3]);
  tap(0, 1);
  const [{ node, orignPt }] = logic.cupMgr._cupNodeArr;
  // Waits until the shaking cup is nearly upright, at most 30 steps, so that the next tap falls
  // into the shake.
  for (let i = 0; i < 30 && Math.abs(node.angle) > 1; i++) stage.step();
  tap(0);
  stage.run(1);
  expect(node.y).toBeGreaterThan(orignPt.y + 20);
});

test('taps during a pour are dropped', () => {
  begin([0, 0, 4, 7], [0, 0, 0, 0], [0, 0, 0, 3], [0, 0, 0, 0]);
  tap(0, 1);
  // These come 0.2 seconds after the pour began. Were the first one dropped and the others heard,
  // 3 would move from cup 2 to cup 3.
  tap(2, 2, 3);
  stage.run(4);
  expect(cups()).toEqual(['0007', '0004', '0003', '0000']);
  // No stream may be left drawn once the pour is over.
  expect(logic.cupMgr._cupNodeArr.map((cup) => cup.flow.shapes.length)).toEqual([0, 0, 0, 0]);
});

test('each full slot bears the sign of its liquid, but none while the cup leans', () => {
  begin([0, 0, 1, 2], [0, 0, 0, 0]);
  // Lists the signs from the bottom slot up and skips inactive ones: colour 2 is the leaf, and 1
  // above it the berry.
  const signs = () =>
    logic.cupMgr._cupNodeArr.map(({ water }) =>
      water.node
        .parent!.child('signs')!
        .children.flatMap((sign) => (sign.active ? sign.get(Sprite)!.picture!.name.split(' ').at(-1) : [])),
    );
  stage.run(0.1);
  expect(signs()).toEqual([['leaf', 'berry'], []]);
  tap(0, 1);
  stage.run(0.5);
  expect(signs()).toEqual([[], []]);
  stage.run(3);
  expect(signs()).toEqual([['leaf'], ['berry']]);
});

test('undo takes back the last allowed pour, and leaves a cup that came later as it is', () => {
  begin([0, 0, 4, 7], [0, 0, 7, 7], [0, 0, 0, 0]);
  // 4 on 7 is refused, and a refused pour must leave nothing to undo.
  tap(0, 1);
  stage.run(1);
  expect(logic.getIsCanBack()).toBe(false);
  tap(0, 2);
  stage.run(2);
  logic.addNewCup();
  expect(cups()).toEqual(['0007', '0077', '0004', '0000']);
  logic.backLastStep();
  // The 4 returns to cup 0, while the added fourth cup remains.
  expect(cups()).toEqual(['0047', '0077', '0000', '0000']);
  expect(logic.getIsCanBack()).toBe(false);
});

test('once no pour leads on any more, also for who tries on, a word advises undos, which help', () => {
  // Pouring 4 onto 4 leaves '0073' and '4437': cup 1 is full, and its 4 doesn't go onto 7. After
  // the undo the opposite pour is open again.
  begin([0, 4, 7, 3], [0, 4, 3, 7]);
  const said = () => logic.node.child('remark')?.first(Label)?.text;
  tap(0, 1);
  expect(said()).toBeUndefined();
  stage.run(2);
  expect(said()).toBe('再倒也没用了，撤回几步吧');
  stage.run(2);
  // A refused try must bring the word back, even after it had time to vanish.
  tap(0, 1);
  expect(said()).toBe('再倒也没用了，撤回几步吧');
  stage.run(2);
  logic.backLastStep();
  tap(1, 0);
  stage.run(2);
  expect(cups()).toEqual(['4473', '0037']);
});

test('time that runs out during the solving pour is judged at its end', () => {
  begin([0, 0, 0, 7], [0, 7, 7, 7]);
  let ends = 0;
  App.inst.on(EventDef.SubGameOver, () => ends++, logic);
  tap(0, 1);
  // Forces the clock below zero while the last 7 is still on its way.
  logic.countDown.timeCount = -1;
  logic.onUpdate(0.1);
  expect(logic.isGameOver).toBe(false);
  stage.run(2);
  expect(ends).toBe(1);
});

test('the hand asks for no pour that is refused after an undo', () => {
  // The real first stage is needed here, since begin builds one without the hand.
  const { cups, solution } = (levels as unknown as Record<number, PourWaterLevel>)[1];
  const root = pourWaterStage({ cups, solution, time: 60 }, 1);
  assign(root, stage.middle);
  stage.root.add(root);
  logic = root.get(PWPourWaterGameLogic)!;
  const hand = root.find('board/guide')!;
  stage.run(1);
  const pour = (move: string) => {
    tap(...move.split('>').map(Number));
    stage.run(4);
  };
  for (const move of solution.slice(0, 2)) pour(move);
  expect(hand.valid).toBe(true);
  // The board is now one pour behind the solution, so the hand must go rather than point at the
  // next pour.
  logic.backLastStep();
  stage.run(0.1);
  expect(hand.valid).toBe(false);
});
