/*
 * Tests the game from the dealing of boards to the windows that follow a level. The first test
 * works on generate and PokerMap alone; the later ones enter the running game, and those about
 * moves lay out a small board with table, touch it through the real view and compare the picture
 * that is left. Game time is advanced by stage.run and stage.step, so each wait must be long
 * enough for the tweens and windows it covers.
 */
import { expect, test, vi } from 'vitest';
import { enter, startedWith, touch } from '../../../../tests/inGame';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { StorageData } from '../../../core/save/StorageData';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { stage } from '../../../engine';
import { leaveRunningGame } from '../../../flow/levels/enterGame';
import { switchGame } from '../../../menu/lists/listedGames';
import { RankMJSystem } from '../../../menu/rankings/ScoreRank';
import { open, part, tap } from '../../../menu/windowTouches';
import bundle from './bundle';
import { clearableList, equalNeighbours } from './generate';
import { MaJiangUI } from './MaJiangUI';
import { MajiangLogic } from './MajiangLogic';
import MajiangMoveLevel from './MajiangMoveLevel';
import { mjtype, modes, obstacle } from './modes';
import { PokerMap } from './PokerMap';

const { UI } = UIDef.Urls;
const isShowing = (url: string) => !!UIWind.get(url)?.isShowing;

test.each([0, 1, 2, 3])(
  'boards of mode %i are full, begin with few pairs side by side and can be cleared; obstacles stand inside and apart',
  (number) => {
    const mode = modes[number];
    const [width, height] = mode.mapSize;
    for (let deal = 0; deal < 3; deal++) {
      const list = clearableList(mode);
      // An easy board begins with many more.
      expect(equalNeighbours(list, width).length).toBeLessThan(15);
      const map = new PokerMap(width, list);
      const stones = map.all.filter(({ id }) => id === obstacle);
      // Mode 3, for example, has 10 × 12 = 120 cells: 5 faces twice, 25 faces four times and 10
      // obstacles, 10 + 100 + 10.
      expect([map.all.length, stones.length]).toEqual([width * height, mode.hinder]);
      for (const { row, col } of stones) {
        expect(Math.min(row - 1, col - 1, height - row, width - col)).toBeGreaterThan(0);
        // A diagonal neighbour is about 1.41 away and a stone two cells off exactly 2, so the one
        // stone found is the stone itself.
        expect(stones.filter((other) => Math.hypot(other.row - row, other.col - col) < 2)).toHaveLength(1);
      }
      // playOut removes tiles from this very map; obstacles stay, but do not count among its
      // tiles.
      map.playOut();
      expect(map.tiles).toEqual([]);
    }
  },
);

/** Rows from the top: a digit is a tile, "#" an obstacle. They lie in the lower left of the mode's board. */
function table(picture: string, mode = mjtype.简单模式) {
  const told = startedWith(bundle, 'Majiang', 'bundleMajiang');
  MaJiangUI.majiangMode = mode;
  enter(GameTypeDef.Majiang);
  const board = MajiangMoveLevel.Inst!;
  // Row 1 is the lowest: '1.1 22.' becomes the ids 2, 2, 0, 1, 0, 1, where 0 is an empty cell.
  const rows = picture.split(' ').reverse();
  const ids = [...rows.join('')].map((sign) => (sign === '#' ? obstacle : Number(sign) || 0));
  board.createLevel(rows[0].length, ids);
  // One cell is a tap, several are a stroke from the first to the last; the 0.3 seconds give a
  // removed tile time to turn over.
  const play = (...cells: number[][]) => {
    touch(board.view.pokerRoot, ...cells.map(([row, col]) => board.view.placeOf({ row, col })));
    stage.run(0.3);
  };
  const signAt = (row: number, col: number) => `${board.pokerMap.at(row, col)?.id ?? '.'}`.replace('100', '#');
  const shown = () =>
    rows
      .map((row, r) => [...row].map((_, c) => signAt(r + 1, c + 1)).join(''))
      .reverse()
      .join(' ');
  return { told, board, play, shown };
}

// biome-ignore format: a case a line
test.each([
  ['a tap pairs over empty cells', '1.1 22.', [[2, 1]], '... 22.'],
  ['but not over a tile', '131 223', [[2, 1]], '131 223'],
  ['a push takes the tiles ahead along', '13.. .122', [[2, 1], [2, 2]], '..3. ..22'],
  ['a push without a pair slides back', '13.. .122', [[2, 1], [2, 3]], '13.. .122'],
  ['an obstacle stops a push', '1#.. .122', [[2, 1], [2, 2]], '1#.. .122'],
  ['a push that cannot move is a tap', '11. 22.', [[2, 2], [2, 1]], '... 22.'],
])('%s', (_, picture, way, expected) => {
  const { play, shown } = table(picture);
  play(...way);
  expect(shown()).toBe(expected);
});

// The lower left 1 faces one 1 above it and another across the gap, so the first tap opens a
// selection. The 2s face each other but are not offered, and tapping one changes nothing.
test('of several partners the player chooses one, a hint too, and other tiles wait', () => {
  const { board, play, shown } = table('122 1.1');
  play([1, 1]);
  board.tip();
  expect(board.node.child('finger')).toMatchObject(board.view.placeOf({ row: 2, col: 1 }));
  play([2, 2]);
  expect(shown()).toBe('122 1.1');
  play([1, 3]);
  expect(shown()).toBe('122 ...');
});

// The single pair is the whole board, so all four bonuses of the mode fall due at once: 5 + 15 +
// 35 + 50 = 105.
test('a cleared board scores once, is sent to the leaderboard and opens the next mode', () => {
  const { play } = table('11');
  const upload = vi.spyOn(RankMJSystem, 'checkUploadScore');
  play([1, 1]);
  stage.run(4);
  expect(StorageData.playerData).toMatchObject({ majiangScore: 105, majiangMode: 3 });
  expect([upload.mock.calls.length, isShowing(UI.GameWinNewUI)]).toEqual([1, true]);
});

// Tapping (2, 4) takes away the two 3s, the only pair that could meet; what is left cannot be
// brought together.
test.each([
  [0, '12#33 21###', mjtype.简单模式],
  [1, '1##33 ####1', mjtype.噩梦模式],
])('a board without a move opens the window of type %i', (type, picture, mode) => {
  const { play } = table(picture, mode);
  play([2, 4]);
  stage.run(1);
  expect(UIWind.get(UI.MajiangTipUI)).toMatchObject({ isShowing: true, data: { type } });
});

test('a shuffle that can bring no move ends with the window', () => {
  const { board } = table('1#1');
  board.shuffle();
  stage.run(13);
  expect([board.isShuffling, isShowing(UI.MajiangTipUI)]).toEqual([false, true]);
});

// The first press spends the hint in stock; the second finds none, so the video is asked for and
// leaves one.
test('hints come from the stock, which a video refills', () => {
  const { told, board } = table('11');
  const root = MajiangLogic.Init!;
  root.onClickTip();
  expect([StorageData.playerData.majiangTipNum, board.node.child('finger')!.active]).toEqual([0, true]);
  root.onClickTip();
  expect([StorageData.playerData.majiangTipNum, told]).toEqual([1, ['简单模式挪对对提示']]);
});

test('who comes back on another day gets the highest open mode, the mode window and the gift', () => {
  startedWith(bundle, 'Majiang', 'bundleMajiang');
  MaJiangUI.majiangMode = null;
  Object.assign(StorageData.playerData, { isMajiangXS: true, majiangMode: 3, majiangTime: 1000 });
  enter(GameTypeDef.Majiang);
  expect(MajiangMoveLevel.Inst!.typeMode).toBe(mjtype.困难模式);
  expect([UI.MaJiangUI, UI.EveryDayRewardUI].map(isShowing)).toEqual([true, true]);
});

// The pause window is opened as soon as the root exists, before the entry has had time to show its
// own windows; the 5 seconds would let a late one appear.
test('who skips the level at once does not find the mode window beside the result', () => {
  startedWith(bundle, 'Majiang', 'bundleMajiang');
  MaJiangUI.majiangMode = null;
  StorageData.playerData.isMajiangXS = true;
  switchGame(GameTypeDef.Majiang, 1, () => {});
  while (!MajiangLogic.Init) stage.step();
  open('GamePauseUI');
  tap(part('GamePauseUI', 'btnJump'));
  stage.run(5);
  expect([UI.GameWinNewUI, UI.MaJiangUI].map(isShowing)).toEqual([true, false]);
});

// The 2 seconds after leaving show that no gift opens late, and the last entry that a gift once
// shown does not come again that day.
test('who leaves before the gift has opened gets it on the next entry of that day', () => {
  startedWith(bundle, 'Majiang', 'bundleMajiang');
  Object.assign(StorageData.playerData, { isMajiangXS: true, majiangMode: 3, majiangTime: 1000 });
  switchGame(GameTypeDef.Majiang, 1, () => {});
  while (!MajiangLogic.Init) stage.step();
  stage.run(0.3);
  leaveRunningGame();
  stage.run(2);
  expect(isShowing(UI.EveryDayRewardUI)).toBe(false);
  enter(GameTypeDef.Majiang);
  expect(isShowing(UI.EveryDayRewardUI)).toBe(true);
  UIWind.hide(UI.EveryDayRewardUI);
  leaveRunningGame();
  enter(GameTypeDef.Majiang);
  expect(isShowing(UI.EveryDayRewardUI)).toBe(false);
});
