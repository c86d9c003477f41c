/*
 * Plays the house puzzle through its real scenes, with simulated fingers and a stage that is moved
 * on by hand. Before each test the game is started afresh at level 1; open() then shows the scene,
 * and drag() and tapOn() act on its pieces. Rows and columns count from 0 in these helpers but
 * from 1 in the boxes themselves, and piece ids start at 1. Since time passes only in stage.step()
 * and stage.run(), the tests can stop right before or after the clock runs out.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { device, Figure, type Node, seeded, stage } from '../../engine';
import { GAME_TYPE } from '../../store/data/My_Data';
import { Scene_Data } from '../../store/data/Scene_Data';
import { Scene_Mgr } from '../../store/mgr/Scene_Mgr';
import { seen, tap, tryClassic } from '../../store/trial';
import content, { levels } from './bundle';
import { FangWuPinTu_Data, type Grid } from './FangWuPinTu_Data';
import { FangWuPinTu_Mgr } from './FangWuPinTu_Mgr';
import { countSolutions, cutHouse, make } from './maker';
import { plans } from './plans';
import type { Scene_Game_FangWuPinTu } from './Scene_Game_FangWuPinTu';
import { Select_One } from './Select_One';

const data = FangWuPinTu_Data.Instance;
const scene = Scene_Data.SCENE._Game_FangWuPinTu;
const game = () => Scene_Mgr.Instance.Scene_Handler<Scene_Game_FangWuPinTu>(scene)!;
const isOpen = (name: string) => seen(name).length > 0;
const wall = content.picture['images/level/5/wall_7_4'];
/**
 * The small boards below run as level 1 and have their wall in row 2, column 2, so a picture must
 * exist under that name; one from level 5 is lent to it.
 */
const bundle = { ...content, picture: { ...content.picture, 'images/level/1/wall_2_2': wall } };
const start = (kept = {}) => tryClassic(GAME_TYPE.FangWuPinTu, 'FangWuPinTu', bundle, kept);

beforeEach(() => {
  data._Select_Level_Id = 1;
  start();
});

function open(level = 1): void {
  data._Select_Level_Id = level;
  Scene_Mgr.Instance.Show_Scene(scene);
  stage.run(0.3);
}

const piece = (id: number): Node => seen('Select_One').find((one) => one.get(Select_One)!._Id === id)!;

/** Where a piece's middle lies when its picture begins with this box, both from 0 on. */
function place({ width, height }: Node, row: number, column: number) {
  const board = game()._Layer_Box;
  // Boxes are 60 wide with 5 between them, which makes steps of 65 and a margin of 2.5. A single
  // cell in column 1 has its middle 65 + 2.5 + 30 = 97.5 from the left edge. On the board x counts
  // from the middle and y from the lower edge.
  return board.toWorld({
    x: 65 * column + 2.5 + width / 2 - board.width / 2,
    y: board.height - 65 * row - 2.5 - height / 2,
  });
}

/** Drags a piece so that it begins with this box, give or take; answers whether it stays there. */
function drag(id: number, row: number, column: number, dx = 14, dy = -11): boolean {
  const moved = piece(id);
  // Only its cells can be touched on the board.
  const rect = game()._Level_Data.select_Rect[id - 1].rect;
  // In the tray a piece is taken by its middle, on the board by the first filled cell of its top
  // row. For a top row of 0 1 and a width of 125 that is x = 65 + 30 - 62.5 = 32.5.
  const grip =
    moved.parent === game()._Layer_Select
      ? moved.worldPlace
      : moved.toWorld({ x: 65 * rect[0].findIndex(Boolean) + 30 - moved.width / 2, y: moved.height / 2 - 30 });
  const { x, y } = place(moved, row, column);
  const finger = stage.finger().down(grip.x, grip.y);
  stage.step();
  finger.move((grip.x + x) / 2, (grip.y + y) / 2);
  stage.step();
  // A dragged piece hangs 50 above the finger, so the finger goes 50 below the goal. The default
  // 14 and -11 miss it on purpose, to show that the piece snaps into place.
  finger.move(x + dx, y - 50 + dy);
  stage.step();
  finger.up();
  stage.run(0.3);
  // A placed piece becomes a child of the scene's node; a refused one ends up in the tray again.
  return moved.parent === game().node;
}

/** On the first cell of a piece that lies on the board. */
function tapOn(lying: Node): void {
  // Takes the upper left cell for granted, so it suits only pieces that have one there.
  const { x, y } = lying.toWorld({ x: 30 - lying.width / 2, y: lying.height / 2 - 30 });
  stage.finger().down(x, y).up();
  stage.run(0.3);
}

const home = (id: number) => levels[data._Select_Level_Id].pieces[id - 1].at;
function solve(from = 1): void {
  for (let id = from; id <= game()._Level_Data.select_count; id++) drag(id, ...home(id));
}

// After the last level comes the first again, by (level % plans.length) + 1. The success window
// must not be open before any of the drags, so the win comes with the last piece only.
it.each(plans.map((_, i) => i + 1))('level %i is won by its pieces, which fit in one way only', (level) => {
  open(level);
  const { box_list, select_Rect } = game()._Level_Data;
  const rects = select_Rect.map(({ rect }) => rect);
  expect(countSolutions(box_list, rects)).toBe(1);
  for (const id of rects.keys()) {
    expect(isOpen('Scene_Success_FangWuPinTu')).toBe(false);
    drag(id + 1, ...home(id + 1));
    // Compares with the exact place, although drag() let go beside it.
    expect(piece(id + 1).worldPlace).toEqual(place(piece(id + 1), ...home(id + 1)));
  }
  stage.run(1);
  expect([isOpen('Scene_Success_FangWuPinTu'), data._Select_Level_Id]).toEqual([true, (level % plans.length) + 1]);
  tap('btn_Continue');
  expect([isOpen('Scene_Success_FangWuPinTu'), game()._Level_Data.id]).toEqual([false, (level % plans.length) + 1]);
});

it('the maker keeps the houses that players know, and gives up on one that cannot be cut', () => {
  // The levels are generated again and compared with the stored ones, so a change to the maker
  // that alters any house fails here.
  expect(make()).toEqual(levels);
  expect(() => cutHouse(['####', '.##.'], { pieces: 3, shared: 0 }, seeded(1))).toThrow('####\n.##.');
});

describe('placing', () => {
  /** A small board with pieces of our own. */
  function openBoard(box_list: Grid, ...rects: Grid[]): void {
    // The level list is replaced only while the scene opens, which keeps its own level data from
    // then on; the real levels are back before the test goes on.
    const before = data._Arr_All_Level_Data;
    data._Arr_All_Level_Data = [
      {
        id: 1,
        row_count: box_list.length,
        column_count: box_list[0].length,
        box_list,
        select_count: rects.length,
        select_Rect: rects.map((rect) => ({ rect })),
      },
    ];
    open();
    data._Arr_All_Level_Data = before;
    // These pieces have no drawn picture of matching size, so the size is set by hand: two cells
    // are 65 * 2 - 5 = 125 wide.
    for (const [i, rect] of rects.entries())
      Object.assign(piece(i + 1), { width: 65 * rect[0].length - 5, height: 65 * rect.length - 5 });
  }
  const board = (...rows: string[]): Grid => rows.map((row) => row.split(' ').map(Number));
  const plain = board('1 1 1', '1 1 1', '1 1 1');

  it.each<[string, Grid, Grid, row: number, column: number, fits: boolean]>([
    ['a whole piece', plain, board('1 1', '0 1'), 1, 1, true],
    ['one that sticks out', plain, board('1 1', '0 1'), 1, 2, false],
    ['one over a wall', board('1 1 1', '1 10 1', '1 1 1'), board('1', '1'), 0, 1, false],
    ['one over nothing', board('1 1 1', '1 0 1', '1 1 1'), board('1', '1'), 0, 1, false],
    ['one that leaves the wall free', board('1 1 1', '1 10 1', '1 1 1'), board('1 1', '1 0'), 0, 0, true],
    ['a whole cell in a corner box', board('11 1 1', '1 1 1'), board('1 1'), 0, 0, false],
    ['an inner half in a corner box', board('12 1 1', '1 1 1'), board('13 1'), 0, 0, false],
    ['a corner cell in a corner box', board('11 1 1', '1 1 1'), board('11 1', '1 0'), 0, 0, true],
  ])('%s', (_, boxes, rect, row, column, fits) => {
    openBoard(boxes, rect);
    expect(drag(1, row, column)).toBe(fits);
  });

  it('a side of corner cells begins 3 past the middle of its boxes', () => {
    openBoard(plain, board('11 1'), board('11', '1'), board('11', '11'));
    // How far the piece lies to the right of and below the plain place of its first box. World y
    // grows upwards, hence y - at.y.
    const shift = (id: number) => {
      const { x, y } = place(piece(id), 1, 1);
      const at = piece(id).worldPlace;
      return [at.x - x, y - at.y].map(Math.round);
    };
    for (const [i, expected] of [
      [33, 0],
      [0, 33],
      [33, 33],
    ].entries()) {
      // The drag has to come first in the list, as the shift is measured where the piece has come
      // to lie.
      expect([drag(i + 1, 1, 1), shift(i + 1)]).toEqual([true, expected]);
      // Back into the tray.
      tapOn(piece(i + 1));
    }
  });

  it('two halves share a box, a whole cell shares with none, and who stays counts', () => {
    openBoard(plain, board('1 13'), board('13 1'), board('1'));
    // Pieces 1 and 2 each bring a half, 13, to the box in row 1, column 1. The whole cell of piece
    // 3 is refused in between, because one half is already there. Counted from 1 the same box is
    // get_Box_One(2, 2).
    expect([drag(1, 1, 0), drag(3, 1, 1), drag(2, 1, 1)]).toEqual([true, false, true]);
    const box = FangWuPinTu_Mgr.Instance.get_Box_One(2, 2)!;
    expect(box._Arr_Id_Belong_Select_One).toEqual([1, 2]);
    drag(1, 0, 0);
    // Piece 2 has moved up to the first slot, and its half alone still counts as full.
    expect([box._Arr_Id_Belong_Select_One, box._Cur_Down_Type, box._Is_Full]).toEqual([[2, 0], 13, true]);
    drag(2, 2, 1);
    expect([box._Arr_Id_Belong_Select_One, box._Is_Full]).toEqual([[0, 0], false]);
  });

  it('a tap takes a piece off the board; a missed one can be dragged again; a second finger moves nothing', () => {
    open();
    const watchers = () => game()._view.cast.children.map((one) => one.get(Figure)!.playing());
    // The two watchers react to a miss and to a piece put in its right place. For piece 4 they
    // stay idle further down, as it is accepted there but does not belong there.
    expect([drag(2, 3, 5), watchers()]).toEqual([false, ['shibai', 'shibai']]);
    expect([drag(2, ...home(2)), watchers()]).toEqual([true, ['shengli', 'shengli']]);
    stage.run(1);
    // It fits one row too high, too.
    expect([drag(4, 3, 1), watchers()]).toEqual([true, ['daiji', 'daiji']]);
    const { x, y } = piece(2).worldPlace;
    // This finger rests on piece 2 without moving, so lifting it counts as a tap and sends the
    // piece to the tray. Meanwhile the second one tries to drag piece 1, which must stay where it
    // is.
    const finger = stage.finger().down(x, y);
    const other = stage.finger(1).down(piece(1).worldPlace.x, piece(1).worldPlace.y);
    stage.step();
    other.move(x, y + 200);
    stage.step();
    expect(piece(1).parent).toBe(game()._Layer_Select);
    finger.up();
    other.up();
    stage.step();
    expect(piece(2).parent).toBe(game()._Layer_Select);
  });
});

describe('the clock', () => {
  const left = () => game()._Count_Down._Time_S;

  it('stands still under a window and takes more time', () => {
    open();
    game().start_Count_Down(37);
    tap('btn_AddTime');
    stage.run(5);
    expect(left()).toBe(37);
    // The same name is now tapped inside the window: 37 + 60 = 97, and the window closes within
    // half a second.
    tap('btn_AddTime');
    stage.run(0.5);
    expect([left(), isOpen('UI_AddTime_FangWuPinTu')]).toEqual([97, false]);
    for (const [key, way] of [
      ['btn_Tips', 'btn_OK'],
      ['btn_Pause', 'btn_Continue'],
    ]) {
      tap(key);
      stage.run(0.5);
      const before = left();
      stage.run(5);
      expect(left()).toBe(before);
      tap(way);
      stage.run(2);
      expect(left()).toBeLessThan(before);
    }
  });

  it('ends the level, which goes on with more time or is left', () => {
    open();
    drag(1, ...home(1));
    // Long enough for the clock of level 1 to run out. Piece 1 must still be on the board after
    // more time is taken.
    stage.run(201);
    expect([isOpen('Scene_Failed_FangWuPinTu'), left()]).toEqual([true, 0]);
    tap('btn_AddTime');
    expect([isOpen('Scene_Failed_FangWuPinTu'), left(), piece(1).parent]).toEqual([false, 60, game().node]);
    stage.run(61);
    tap('btn_Main');
    expect([Scene_Mgr.Instance.isOpen, data._Select_Level_Id]).toEqual([false, 1]);
  });

  it('is not left by a tap that was meant for a piece', () => {
    open();
    // Goes step by step to catch the very moment the window opens. Its buttons are pale then and
    // ignore a tap; 0.6 seconds later they no longer are.
    while (!isOpen('Scene_Failed_FangWuPinTu')) stage.step();
    stage.step();
    const isPale = () => seen('btn_Main').at(-1)!.opacity < 255;
    expect(isPale()).toBe(true);
    tap('btn_Main');
    expect(isOpen('Scene_Failed_FangWuPinTu')).toBe(true);
    stage.run(0.6);
    expect(isPale()).toBe(false);
  });

  it.each([
    ['btn_Pause', 'UI_Pause'],
    ['btn_AddTime', 'UI_AddTime_FangWuPinTu'],
    ['btn_Tips', 'UI_Tips_FangWuPinTu'],
  ])('never runs under what %s opens in the last moment', (key, window) => {
    // With one second left, the finger is lifted after 59 steps for 0 and after 45 for 14, so the
    // window opens at various moments before the end. If the level has failed, more time is taken
    // first. Either way an open window and a falling clock must not be seen together.
    for (const late of [0, 1, 2, 8, 14]) {
      open();
      game().start_Count_Down(1);
      const { x, y } = seen(key)[0].worldPlace;
      const finger = stage.finger().down(x, y);
      for (let step = 0; step < 59 - late; step++) stage.step();
      finger.up();
      stage.run(1);
      if (isOpen('Scene_Failed_FangWuPinTu')) tap('btn_AddTime');
      const before = left();
      stage.run(3);
      expect([late, isOpen(window) && left() < before]).toEqual([late, false]);
    }
  });

  it('stops at a win, also when the last piece is in the air as it runs out', () => {
    open();
    solve();
    stage.run(300);
    expect([isOpen('Scene_Success_FangWuPinTu'), isOpen('Scene_Failed_FangWuPinTu')]).toEqual([true, false]);
    tap('btn_Main');
    open();
    // Piece 1 is left for last and held over its place while the time runs out. It has to count as
    // placed, so the level is won and not failed.
    solve(2);
    const { x, y } = place(piece(1), ...home(1));
    const from = piece(1).worldPlace;
    const finger = stage.finger().down(from.x, from.y);
    stage.step();
    finger.move(x, y - 50);
    stage.run(201);
    expect([isOpen('Scene_Success_FangWuPinTu'), isOpen('Scene_Failed_FangWuPinTu')]).toEqual([true, false]);
  });
});

it('the pause window begins the level anew, or leaves it', () => {
  open(3);
  drag(1, ...home(1));
  tap('btn_Pause');
  stage.run(0.4);
  tap('btn_PlayAgain');
  // All eight pieces of level 3 are in the tray again, also the one that was placed before.
  expect([game()._Layer_Select.children.length, game()._Level_Data.id]).toEqual([8, 3]);
  tap('btn_Pause');
  stage.run(0.4);
  tap('btn_Main');
  expect(Scene_Mgr.Instance.isOpen).toBe(false);
});

// Only a whole number within the range of levels is taken over; one past the last, a fraction or a
// string falls back to 1. update_Data() then stores the next level as text, "5" after level 4.
it.each([
  [4, 4],
  [plans.length + 1, 1],
  [2.5, 1],
  ['4', 1],
])('a stored level of %j counts as %i', (stored, level) => {
  start({ FangWuPinTu_Level_Id: stored });
  FangWuPinTu_Mgr.Instance.init_Data();
  expect(data._Select_Level_Id).toBe(level);
  FangWuPinTu_Mgr.Instance.update_Data();
  expect(device.storage.get('classic.FangWuPinTu_Level_Id')).toBe(String(level + 1));
});
