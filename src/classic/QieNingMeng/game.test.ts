/*
 * Plays whole attempts on the real stage: taps are sent as finger events, time is run forward by
 * hand, and the outcome is read from the open scenes and the stroke count. Strokes and widths are
 * partly random, so the tests check bounds or compare with the state of the game instead of fixed
 * values. Times follow from the knife's 25 seconds.
 */
import { beforeEach, expect, it } from 'vitest';
import { Label, type Node, Sprite, stage } from '../../engine';
import { GAME_TYPE, My_Data } from '../../store/data/My_Data';
import { type Descriptor, Scene_Data } from '../../store/data/Scene_Data';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { tryClassic } from '../../store/trial';
import content from './bundle';
import { NingMeng_Mgr } from './NingMeng_Mgr';
import type { Scene_Game_QieNingMeng } from './Scene_Game_QieNingMeng';

const { _Game_QieNingMeng: _Game, _Success_QieNingMeng: _Success, _Failed_QieNingMeng: _Failed } = Scene_Data.SCENE;
const open = (scene: Descriptor) => Scene_Mgr.Instance.Scene_Handler(scene);
/**
 * Looked up at every call, since another attempt may bring a new scene.
 */
const game = () => open(_Game) as Scene_Game_QieNingMeng;
const text = () => game()._view.lbl_Goal.get(Label)!.text;
const strokes = () => My_Data.Instance._Cut_NiMeng_Count;

/**
 * Presses and releases in the middle of the target, then lets the stage take one step so that the
 * effects can be seen.
 */
function tap(target: Node = game()._view.Layer_Bg): void {
  const { x, y, width, height } = target.worldBox();
  stage
    .finger()
    .down(x + width / 2, y + height / 2)
    .up();
  stage.step();
}

function begin(type = GAME_TYPE.NingMeng): void {
  My_Data.Instance._Select_Game_Type = type;
  Scene_Mgr.Instance.Show_Scene(_Game);
  stage.run(0.1);
}

beforeEach(() => tryClassic(GAME_TYPE.NingMeng, 'QieNingMeng', content));

it('the first tap only sets the knife off, and without a cut the attempt fails after 25 seconds', () => {
  begin();
  tap();
  stage.run(24.9);
  expect([strokes(), open(_Failed)]).toEqual([0, undefined]);
  stage.run(0.5);
  // Who is still cutting doesn't take the result away.
  tap(open(_Failed)!._view.btn_Main);
  expect(open(_Failed)?.node.valid).toBe(true);
  // The result has been open for about 0.4 seconds; 0.6 more go past the 900 milliseconds in which
  // its keys don't listen.
  stage.run(0.6);
  tap(open(_Failed)!._view.btn_Main);
  expect(Scene_Mgr.Instance.isOpen).toBe(false);
});

it.each([GAME_TYPE.NingMeng, GAME_TYPE.WenZi])('%s: ten cuts win, and the next attempt begins at nothing', (type) => {
  begin(type);
  tap();
  // A cut counts at least 10 strokes, so ten of them reach 100 whatever chance brings.
  for (let i = 0; i < 10; i++) {
    stage.run(1);
    tap();
  }
  expect(strokes()).toBeGreaterThanOrEqual(100);
  expect(game()._view[`Layer_${type}`].active).toBe(true);
  expect(text()).toContain(`${NingMeng_Mgr.Instance.get_ChaoGuo_Per()}%`);
  expect(game()._view.bar.get(Sprite)!.range).toBeCloseTo((strokes() % 100) / 100);
  stage.run(15);
  expect([open(_Success)?.node.valid, open(_Failed)]).toEqual([true, undefined]);
  stage.run(1);
  tap(open(_Success)!._view.btn_Continue);
  stage.run(0.1);
  expect([open(_Success), strokes(), game()._Cur_Per]).toEqual([undefined, 0, 0]);
  // The attempts before must not end this one.
  tap();
  stage.run(26);
  expect([open(_Success), open(_Failed)?.node.valid]).toEqual([undefined, true]);
});

it('cuts at the knife: slices, the rest and the drift to the left', () => {
  begin();
  tap();
  stage.run(10);
  tap();
  // 27.2 units a second over 600.
  const at = (10 * 27.2) / 600;
  const whole = game()._view.NingMeng.get(Sprite)!;
  // The cut lies 0.005 to 0.01 ahead of the knife; the limits leave 0.001 for the length of a
  // step.
  expect(game()._Cur_Per - at).toBeGreaterThan(0.004);
  expect(game()._Cur_Per - at).toBeLessThan(0.011);
  expect([whole.from, whole.range]).toEqual([game()._End_Per, 1]);
  tap();
  // The knife has hardly moved, so the width is nearly the difference of two random extras, at
  // most 0.005 either way.
  expect(Math.abs(game()._Add_Per)).toBeLessThan(0.006);
  stage.run(0.2);
  expect(game()._Arr_NiMeng_Cut.map(({ x }) => Math.round(x))).toEqual([-6, -3]);
});

it('past the picture nothing is cut or counted, and the result still waits for the knife', () => {
  begin();
  tap();
  // The edge leaves the picture after 600 / 27.2, about 22.06 seconds.
  stage.run(22.3);
  tap();
  expect([game()._Is_End, strokes(), game()._Arr_NiMeng_Cut.length]).toEqual([true, 0, 0]);
  expect(text()).toBe('已经切到头啦，等刀停下');
  stage.run(2);
  expect(open(_Failed)).toBeUndefined();
  tap(game()._view.btn_Back);
  // Beyond the 25 seconds: a game that was left must not open a result any more.
  stage.run(3);
  expect([Scene_Mgr.Instance.isOpen, open(_Failed)]).toEqual([false, undefined]);
});
