/*
 * Plays the whole game through its keys on a simulated stage, with time moved on by hand. Most
 * tests start a level with `play`, stop it at a chosen moment with `pressWhen`, and then read
 * which result scene is open. Modes 1 and 3 are judged by the x of the sliding picture, mode 2 by
 * the cell of the jumping piece. The data object is shared by all tests, so `begin` sets its
 * progress anew before each one.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { device, Label, stage } from '../../engine';
import { GAME_RESULT } from '../../store/data/Common_Data';
import { GAME_TYPE } from '../../store/data/My_Data';
import { type Descriptor, Scene_Data } from '../../store/data/Scene_Data';
import { Game_Mgr } from '../../store/mgr/Game_Mgr';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { UI_Mgr } from '../../store/mgr/UI_Mgr';
import { seen, tap, tryClassic } from '../../store/trial';
import { AnZanTing_Data } from './AnZanTing_Data';
import { AnZanTing_Mgr } from './AnZanTing_Mgr';
import content from './bundle';
import { ring } from './cells';
import type { Scene_Game_AnZanTing } from './Scene_Game_AnZanTing';
import type { Scene_Game_AnZanTing_2 } from './Scene_Game_AnZanTing_2';

const data = AnZanTing_Data.Instance;
const { _Select_Level_AnZanTing: Select, _Success_AnZanTing: Success, _Failed_AnZanTing: Failed } = Scene_Data.SCENE;
const game = () => AnZanTing_Mgr.Instance.game_Scene;
const open = (scene: Descriptor) => Scene_Mgr.Instance.Scene_Handler(scene);
const moving = () => (open(game()) as Scene_Game_AnZanTing)._view.img_Move;
const { SUCCESS, FAILED } = GAME_RESULT;

/** Opens the game with this progress, as a new run of the program does. */
function begin(progress: unknown = [0, 16, 16, 16]): void {
  // Overwritten first, so that progress left by an earlier test cannot pass for progress that was
  // read. Index 0 belongs to no mode; modes 1 to 3 use their own number as index.
  data._Arr_Cur_Max_Level = [0, 1, 1, 1];
  tryClassic(GAME_TYPE.AnZanTing, 'AnZanTing', content, { Level_Progress: progress });
}

/**
 * Goes straight to a level without the selection, so locks play no part. The level moves only
 * after `btn_Play`.
 */
function play(mode: number, level: number): void {
  Object.assign(data, { _Cur_Mode: mode, _Select_Level: level });
  Scene_Mgr.Instance.Show_Scene(game());
  stage.run(0.1);
  tap('btn_Play');
}

/** One step per look, so that no moment is missed. */
function pressWhen(isTime: () => boolean): void {
  // The finger is already down while the loop waits, so lifting it stops the level at the very
  // step where `isTime` became true. After 600 steps it lifts anyway, and the caller's check of
  // the result then fails instead of hanging. The last 0.6 seconds let the result open.
  const { x, y, width, height } = seen('btn_Stop')[0].worldBox();
  const finger = stage.finger().down(x + width / 2, y + height / 2);
  // The stop counts when the finger leaves the key.
  for (let i = 0; i < 600 && !isTime(); i++) stage.step();
  finger.up();
  stage.run(0.6);
}

/** Fully on its target, or clear of it. */
function isThere(): boolean {
  // The sliding picture's target is x 0. Between 24 and 240 neither `isThere` nor `isAway` holds,
  // so tests use only clear cases.
  if (data._Cur_Mode !== 2) return Math.abs(moving().x) < 24;
  const { _Last_Cell, _Target_Cell } = open(game()) as Scene_Game_AnZanTing_2;
  return _Last_Cell === _Target_Cell;
}
const isAway = () => (data._Cur_Mode === 2 ? !isThere() : Math.abs(moving().x) >= 240);

/** Which results are open: success, failure. */
const results = () => [Success, Failed].map((scene) => open(scene)?.node.valid ?? false);

beforeEach(() => begin());

// The limits belong to the lower step: 50 still fails while 50.1 wins, and 90 gives 88.8888 while
// 90.1 gives 99.9999. No overlap at all has a step of its own.
it.each([
  [0, FAILED, 3.3333],
  [0.1, FAILED, 13.3333],
  [20, FAILED, 13.3333],
  [50, FAILED, 33.3333],
  [50.1, SUCCESS, 66.6666],
  [70, SUCCESS, 66.6666],
  [90, SUCCESS, 88.8888],
  [90.1, SUCCESS, 99.9999],
])('an overlap of %d counts as %d and beats %d', (overlap, Game_Result, Per_Chao_Guo) => {
  expect(AnZanTing_Mgr.Instance.get_Game_Result_Info(overlap)).toEqual({ Game_Result, Per_Chao_Guo });
});

describe.each([1, 2, 3])('mode %d', (mode) => {
  it('every level is lost by a careless touch, and can then be stopped perfectly', () => {
    for (let level = 1; level <= data._Max_Level; level++) {
      play(mode, level);
      pressWhen(isAway);
      // The level stands in both lists only so that a failure names it.
      expect([level, ...results()]).toEqual([level, false, true]);
      // A restart leads back to the waiting level, which needs `btn_Play` again.
      tap('btn_ReStart');
      tap('btn_Play');
      pressWhen(isThere);
      expect([level, ...results()]).toEqual([level, true, false]);
      expect([level, data._Game_Result_Info.Per_Chao_Guo]).toEqual([level, 99.9999]);
    }
  });

  it('opens level after level, and keeps the progress', () => {
    begin([0, 1, 1, 1]);
    data._Cur_Mode = mode;
    Scene_Mgr.Instance.Show_Scene(Select);
    stage.run(0.1);
    // The reset drops calls recorded for an earlier mode, as the list of calls is compared whole.
    const toast = vi.spyOn(UI_Mgr.Instance, 'Show_Toast').mockReset();
    const locks = () => seen('Layer_Lock').length;
    tap(seen('AnZanTing_Level_One')[1]);
    // A tap on a locked level does set `_Select_Level` to 2, but shows the toast and opens no
    // game.
    expect([locks(), data._Select_Level, open(game())]).toEqual([14, 2, undefined]);
    expect(toast.mock.calls).toEqual([['请先通过前面关卡~']]);
    tap(seen('AnZanTing_Level_One')[0]);
    tap('btn_Play');
    pressWhen(isThere);
    // Only the played mode moves on: in mode 2 the progress becomes [0, 1, 2, 1].
    const progress = [0, 1, 1, 1].map((open, i) => (i === mode ? 2 : open));
    expect(Game_Mgr.Instance.get_Item('Level_Progress', [])).toEqual(progress);
    // Both ways back show it.
    tap('btn_Main');
    expect([locks(), open(game())]).toEqual([13, undefined]);
    // The same entry that was refused above now opens, because level 1 has been won.
    tap(seen('AnZanTing_Level_One')[1]);
    tap('btn_Play');
    pressWhen(isThere);
    tap('btn_Continue');
    // Going on from a success closes the game and its result and returns to the list, now with one
    // lock fewer.
    expect([locks(), open(game()), ...results()]).toEqual([12, undefined, false, false]);
    tap('btn_Back');
    expect(Scene_Mgr.Instance.isOpen).toBe(false);
  });

  it('stands still in a pause, and can be begun anew or left from there', () => {
    play(mode, 5);
    tap('btn_Pause');
    // The position is taken half a second into the pause, then compared after two more seconds.
    stage.run(0.5);
    const { x, y } = moving();
    stage.run(2);
    expect([moving().x, moving().y]).toEqual([x, y]);
    tap('btn_Continue');
    stage.run(0.2);
    expect([moving().x, moving().y]).not.toEqual([x, y]);
    tap('btn_Pause');
    tap('btn_PlayAgain');
    stage.run(2);
    // Begun anew, the level waits for `btn_Play`; even after two seconds nothing has been lost.
    expect([seen('btn_Play').length, seen('btn_Stop').length, ...results()]).toEqual([1, 0, false, false]);
    tap('btn_Pause');
    tap('btn_Main');
    expect(Scene_Mgr.Instance.isOpen).toBe(false);
  });
});

it('a near miss tells whether it was early or late', () => {
  // Odd levels slide to the left.
  const before = () => moving().x * (data._Select_Level % 2 ? 1 : -1);
  // Distances are counted along the way of travel, positive before the target. Level 2 slides to
  // the right, so x -200 counts as 200 and is early, while x 160 counts as -160 and is late. At
  // 300 past the target it is no near miss any more.
  for (const [level, away, verdict] of [
    [1, 200, '早了一点'],
    [1, -160, '晚了一点'],
    [2, 200, '早了一点'],
    [2, -160, '晚了一点'],
    [1, -300, '没停准'],
  ] as const) {
    play(1, level);
    // The picture moves in steps and may never stand exactly on the wanted distance, hence the
    // margin of 20.
    pressWhen(() => Math.abs(before() - away) < 20);
    expect([
      level,
      open(Failed)
        ?._view.title_Failed.subtree()
        .some((one) => one.get(Label)?.text === verdict),
    ]).toEqual([level, true]);
  }
});

it.each([
  [1, '早了一点'],
  [-1, '晚了一点'],
  [3, '没停准'],
])('a piece that stops %d jumps before its gap: %s', (before, verdict) => {
  play(2, 1);
  const scene = open(game()) as Scene_Game_AnZanTing_2;
  // Adding the length keeps the index from falling below zero. With eight cells and the target at
  // index 0, three jumps before is (0 - 3 + 8) % 8 = 5. A `before` of -1 gives the cell just after
  // the target.
  const wanted = ring[(ring.indexOf(scene._Target_Cell) - before + ring.length) % ring.length];
  pressWhen(() => scene._Last_Cell === wanted);
  expect(
    open(Failed)
      ?._view.title_Failed.subtree()
      .some((one) => one.get(Label)?.text === verdict),
  ).toBe(true);
});

it('shows the levels that were opened in another page meanwhile', () => {
  begin([0, 1, 1, 1]);
  data._Cur_Mode = 2;
  Scene_Mgr.Instance.Show_Scene(Select);
  stage.run(0.1);
  const locks = () => seen('Layer_Lock').length;
  const before = locks();
  // Written straight to storage, past the running game, as another page would do. The game learns
  // of it only through the `onReturn` listeners.
  device.storage.set('classic.Level_Progress', '[0,1,4,1]');
  for (const comeBack of device.onReturn) comeBack();
  // Mode 2 goes from 1 open level to 4, so three locks disappear.
  expect(locks()).toBe(before - 3);
});

it('plays the level that was chosen, whatever other one is still held', () => {
  data._Cur_Mode = 1;
  Scene_Mgr.Instance.Show_Scene(Select);
  stage.run(0.1);
  const [{ worldPlace: first }, { worldPlace: second }] = seen('AnZanTing_Level_One');
  // A second finger rests on level 2 while the first taps level 1. Its later release must not
  // change the choice.
  const held = stage.finger(1).down(second.x, second.y);
  stage.finger().down(first.x, first.y).up();
  stage.run(0.1);
  held.up();
  stage.run(0.1);
  expect(data._Select_Level).toBe(1);
});

it('takes no second touch once a sliding picture has been stopped', () => {
  play(1, 1);
  pressWhen(isAway);
  const { x } = moving();
  // Both keys are gone after the stop, so there is nothing left to start or stop the picture with.
  expect([seen('btn_Play').length, seen('btn_Stop').length]).toEqual([0, 0]);
  stage.run(1);
  expect(moving().x).toBe(x);
});

it('brings a sliding picture back on the other side', () => {
  for (const [level, from, to] of [
    [1, -490, 500],
    [2, 490, -500],
  ]) {
    play(1, level);
    moving().x = from;
    stage.step();
    // A single step from 490 on the far side carries the picture over the limit, and it is set to
    // exactly 500 on the opposite side.
    expect(moving().x).toBe(to);
  }
});

describe('a jumping piece', () => {
  const scene = () => open(game()) as Scene_Game_AnZanTing_2;

  // Level 2 takes the ring of level 1 in reverse.
  it('starts beside its gap and goes round cell by cell', () => {
    for (const [level, way] of [
      [1, [1, 2, 3, 5, 8, 7, 6, 4]],
      [2, [4, 6, 7, 8, 5, 3, 2, 1]],
    ] as const) {
      play(2, level);
      const { _Start_Cell, _Target_Cell } = scene();
      expect(_Start_Cell).not.toBe(_Target_Cell);
      const cells: number[] = [];
      for (let i = 0; i < 200 && cells.length < 9; i++) {
        stage.step();
        const { _Last_Cell: cell } = scene();
        // The piece rests on a cell for several steps, so repeats are dropped, as are steps before
        // it has a cell. Nine entries make a full round of eight and the return to the start.
        if (cell && cell !== cells.at(-1)) cells.push(cell);
      }
      const first = way.indexOf(_Start_Cell as (typeof way)[number]);
      // The round is turned to begin at the start cell: from cell 3 on level 1 it is 3, 5, 8, 7,
      // 6, 4, 1, 2, 3.
      expect(cells).toEqual([...way.slice(first), ...way.slice(0, first), _Start_Cell]);
    }
  });

  // A wrong stop is not judged at once: `btn_Play` soon after it lets the piece go on. One second
  // without a result shows that the judgement was dropped, and the level can still be won.
  it('forgives a stop that is taken back in time', () => {
    play(2, 1);
    for (let i = 0; i < 200 && !isAway(); i++) stage.step();
    tap('btn_Stop');
    tap('btn_Play');
    stage.run(1);
    expect(results()).toEqual([false, false]);
    pressWhen(isThere);
    expect(results()).toEqual([true, false]);
  });

  // Unlike a wrong stop, a right one cannot be taken back: the second tap changes nothing and the
  // success opens.
  it('stays where it was stopped right when a hasty finger taps once more', () => {
    play(2, 1);
    for (let i = 0; i < 200 && !isThere(); i++) stage.step();
    tap('btn_Stop');
    tap('btn_Play');
    stage.run(0.6);
    expect(results()).toEqual([true, false]);
  });
});

it.each([
  [99.9999, 'WanMei', 'title_Success', -306],
  [88.8888, 'title_Success', 'WanMei', 0],
])('a share of %d is shown with %s', (Per_Chao_Guo, shown, hidden, y) => {
  // Level 15 has been won before, as the progress of 16 shows, so showing its result again must
  // leave the progress as it is.
  Object.assign(data, { _Cur_Mode: 3, _Select_Level: 15 });
  data._Game_Result_Info = { Game_Result: SUCCESS, Per_Chao_Guo };
  // Called directly with a made-up result, because a share of 88.8888 is hard to reach by stopping
  // in time.
  AnZanTing_Mgr.Instance.show_Game_Result();
  stage.step();
  const { lbl_Tips, lbl_Per } = open(Success)!._view;
  expect([seen(shown).length, seen(hidden).length, lbl_Tips.x, lbl_Tips.y]).toEqual([1, 0, 0, y]);
  expect(lbl_Per.get(Label)!.text).toBe(`${Per_Chao_Guo}%`);
  expect(data._Arr_Cur_Max_Level).toEqual([0, 16, 16, 16]);
});

// A bad entry falls back to 1 on its own without spoiling its neighbours: text, fractions and
// numbers that are too high are refused, and missing entries are filled in. Index 0 becomes 0
// whatever was kept, 16 is still accepted, and a value that is no list gives a fresh start.
it.each([
  [
    [0, 3, 16, 1],
    [0, 3, 16, 1],
  ],
  [
    [7, 'a', 2.5, 99],
    [0, 1, 1, 1],
  ],
  [
    [0, 4],
    [0, 4, 1, 1],
  ],
  ['?', [0, 1, 1, 1]],
])('reads the progress %j as %j', (kept, progress) => {
  begin(kept);
  expect(data._Arr_Cur_Max_Level).toEqual(progress);
});
