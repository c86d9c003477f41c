/*
 * Plays whole games through windows and touches, and checks the board, the score and the words
 * shown. begin opens the daily challenge, starts it and closes the rules, after which many tests
 * replace logic.matrix by a small board from matrixOf and drive it with touch. Replacing the
 * matrix leaves the pictures of the cells as they were, so the checks rest on numbers and state,
 * not on looks. Game time is moved on by stage.run, so the waits must cover the animations.
 */
import { expect, test, vi } from 'vitest';
import { startedWith, touch } from '../../../../tests/inGame';
import { GameMoudle, GamingData } from '../../../core/app/GamingData';
import { MergeTenCfg } from '../../../core/save/MergeTenCfg';
import { StorageData } from '../../../core/save/StorageData';
import { DateUtil } from '../../../core/services/DateUtil';
import { UIDef } from '../../../core/windows/UIDef';
import { UIWind } from '../../../core/windows/UIWind';
import { Label, type Point, stage } from '../../../engine';
import type { ChallengeResUI } from '../../../menu/challenges/ChallengeResUI';
import { ChallengeSystem } from '../../../menu/challenges/ChallengeSystem';
import { RankAreaSystem } from '../../../menu/rankings/RankAreaSystem';
import { QuonSDKMgr } from '../../../platform/QuonSDKMgr';
import bundle from './bundle';
import { MergeTenGameLogic } from './MergeTenGameLogic';
import { columns, findTen, gap_y, middleOf, rows } from './tens';

const { UI } = UIDef.Urls;

/** Lines from the top; all other cells are cleared. */
const matrixOf = (...lines: string[]) =>
  Array.from({ length: rows }, (_, r) =>
    Array.from({ length: columns }, (_, c) => Number(lines[rows - 1 - r]?.[c] ?? 0)),
  );

/**
 * Touches the middle of the key whatever its anchor: with anchor 0 and width 100 that is x = 50,
 * with anchor 0.5 it is 0. Then time runs on, so that the window can react.
 */
function press(window: string, key: string, seconds = 1): void {
  const { ui } = UIWind.get(window) as unknown as { ui: Record<string, { node: MergeTenGameLogic['node'] }> };
  const { node } = ui[key];
  touch(node, { x: (0.5 - node.anchorX) * node.width, y: (0.5 - node.anchorY) * node.height });
  stage.run(seconds);
}

/**
 * Returns a running game. With firstEnter false the rules open first, so loop must stay off until
 * they are closed; the 3 seconds after that cover the opening, which takes 2.5. The list told
 * collects tips and the reasons given for videos.
 */
function begin() {
  const told = startedWith(bundle, 'mergeTen', 'bundleMergeTen');
  ChallengeSystem.firstEnter = false;
  UIWind.show(UI.DailyChallengeMtUI);
  stage.run(2);
  press(UI.DailyChallengeMtUI, 'btnStart', 8);
  const logic = stage.root.first(MergeTenGameLogic)!;
  expect(logic.loop).toBe(false);
  press(UI.MergeTenTipUI, 'btnBack', 3);
  return { logic, told };
}

test('every set fills the board with whole tens', () => {
  // A sum ending in 0 is needed for clearing the board in tens.
  for (const { main, ramain } of MergeTenCfg.numberGen) {
    const numbers = [...main.flatMap((count, n) => Array<number>(count).fill(n)), ...ramain];
    expect([numbers.length, numbers.reduce((sum, n) => sum + n) % 10]).toEqual([rows * columns, 0]);
  }
});

// The top line is row 13. Frames may include cleared cells: in the second case the two fives stand
// in columns 5 and 7, yet the frame starts at column 0. There 1 + 2 + 3 + 4 would do as well, but
// a line goes first.
test.each([
  ['rightward before downward', ['37', '7'], { bottom: 13, top: 13, left: 0, right: 1 }],
  ['a line before a higher rectangle', ['12', '34', '', '00000505'], { bottom: 10, top: 10, left: 0, right: 7 }],
  ['a rectangle that inherited bounds hide', ['903', '970'], { bottom: 12, top: 13, left: 1, right: 11 }],
  ['nothing', ['99', '99'], undefined],
])('the tip finds %s', (_, lines, area) => {
  expect(findTen(matrixOf(...lines))?.area).toEqual(area);
});

test('a challenge costs a chance, is revived once, and hands its score on', () => {
  const { logic } = begin();
  const player = StorageData.playerData;
  expect(player.mergeTenPlayTime).toBe(2);
  logic.matrix = matrixOf('307', '155');
  // 1 + 5 + 5 is 11, so nothing is taken.
  touch(logic.center, middleOf(12, 0), middleOf(12, 2));
  expect(logic.score).toBe(0);
  // Far out and back in two leaps.
  touch(logic.center, middleOf(13, 0), middleOf(5, 9), middleOf(13, 2));
  // 3 + 0 + 7: the cleared cell between adds no point.
  expect(logic.score).toBe(2);
  // The cells crossed on the way out must have lost their grey.
  expect(new Set(logic.center.children.map((cell) => cell.color.toUpperCase()))).toEqual(new Set(['#FFFFFF']));

  logic.remainTime = 1;
  stage.run(2);
  press(UI.GameReviveUI, 'btnGet', 0.5);
  expect([logic.loop, logic.remainTime]).toEqual([true, 30]);
  // Three in a hundred of 1250 are 37.5, shown below as 37.
  const entered = vi.spyOn(RankAreaSystem, 'getEnterNum').mockReturnValue(1250);
  // Covers 30 ticks, each slightly over a second, and 3 seconds of closing banner.
  stage.run(36);
  entered.mockRestore();
  expect(UIWind.get(UI.ChallengeResUI)?.isShowing).toBe(true);
  expect(player.mergeTenScore).toBe(2);
  // Two points beat three players in a hundred.
  expect(logic.node.find('board/score2')!.get(Label)!.text).toBe('前97%');
  expect((UIWind.get(UI.ChallengeResUI) as ChallengeResUI).ui.txtDefeat.text).toMatch(/^击败\[.+\]37\[.+名玩家！$/);

  stage.run(3);
  press(UI.ChallengeResUI, 'btnAgain', 5);
  const again = stage.root.first(MergeTenGameLogic)!;
  expect([again.loop, again.score, player.mergeTenPlayTime]).toEqual([true, 0, 1]);
  again.remainTime = 1;
  stage.run(2);
  press(UI.GameReviveUI, 'btnCancel', 4);
  expect(UIWind.get(UI.ChallengeResUI)?.isShowing).toBe(true);
});

// The rim is 26 wide, so a start 24 out still counts and is moved to the nearest cell, while 30
// out is not hit at all.
test.each([
  ['on the rim of the tray', 24, 2],
  ['farther away', 30, 0],
])('a frame that begins %s takes the tiles at the edge, or none', (_, beside, score) => {
  const { logic } = begin();
  logic.matrix = matrixOf('37');
  touch(logic.center, { x: -beside, y: rows * gap_y + beside }, middleOf(13, 1));
  expect(logic.score).toBe(score);
});

// The thumb goes down 20 to the left of the cells, so moving it 30 inward ends at x = 10, on a
// tile. Both frames of the other finger must count, which gives 2 + 2 points.
test.each([
  ['slides by 16 on the rim of the tray', 0, 16],
  ['slides by 90 there', 0, 90],
  ['rolls from there on to the tiles', 30, 0],
])('a thumb that %s keeps nobody from framing', (_, inward, slid) => {
  const { logic } = begin();
  logic.matrix = matrixOf('37', '46');
  const at = logic.center.toWorld({ x: -20, y: 300 });
  const thumb = stage.finger(1).down(at.x, at.y);
  stage.step();
  thumb.move(at.x + inward, at.y + slid);
  stage.step();
  touch(logic.center, middleOf(13, 0), middleOf(13, 1));
  thumb.move(at.x, at.y + 2 * slid);
  stage.step();
  touch(logic.center, middleOf(12, 0), middleOf(12, 1));
  expect(logic.score).toBe(4);
});

test('a thumb that only touches the rim is told nothing', () => {
  const { logic } = begin();
  const remarksAt = (...way: Point[]) => {
    touch(logic.center, ...way);
    return logic.node.find('board/remark') !== undefined;
  };
  // A remark left on the board would count for later touches too, so the one that earns it comes
  // last.
  const [{ y }, beside] = [middleOf(5, 0), { x: -20, y: middleOf(5, 0).y }];
  expect([remarksAt(beside), remarksAt(beside, { x: 8, y }), remarksAt({ x: 8, y })]).toEqual([false, false, true]);
});

// 2 + 7 is 9, so a ten depends on the other line. The lesson hangs on the board, the stuck message
// on the level's root, hence two places to look.
test.each([
  ['27', '拖个框，圈住加起来是10的牌', undefined, '37'],
  ['27', undefined, '凑不出10了，洗牌吧', ''],
])('a tap on a tile of %s, with a pair elsewhere or none', (line, taught, told, other) => {
  const { logic } = begin();
  logic.matrix = matrixOf(line, '', other);
  touch(logic.center, middleOf(13, 0));
  const said = [logic.node.child('board')!, logic.node].map((board) => board.child('remark')?.first(Label)?.text);
  expect(said).toEqual([taught, told]);
});

test.each<[string, (logic: MergeTenGameLogic) => void]>([
  [
    'whose revive is declined',
    (logic) => {
      logic.remainTime = 1;
      stage.run(2);
      press(UI.GameReviveUI, 'btnCancel');
    },
  ],
  [
    'whose board is cleared in time',
    (logic) => {
      logic.matrix = matrixOf('37');
      // Two points short, so taking this pair reaches rows * columns.
      logic.score = rows * columns - 2;
      touch(logic.center, middleOf(13, 0), middleOf(13, 1));
    },
  ],
  [
    'that is skipped, while hasty fingers tap on the keys above it,',
    () => {
      press(UI.GamingUINew, 'btnPause');
      press(UI.GamePauseUI, 'btnJump', 0.5);
      for (const key of ['btnPause', 'btnBack']) press(UI.GamingUINew, key, 0.5);
    },
  ],
])('on the daily ladder a game %s gets its result, which is a step up and leads on', (_, end) => {
  const { logic } = begin();
  GamingData.curGameMoudle = GameMoudle.Challenge;
  const player = StorageData.playerData;
  end(logic);
  // Who closes the program before the result has climbed, too.
  expect([logic.loop, UIWind.get(UI.ChallengeResUI)?.isShowing, player.lastChallengeLevel]).toEqual([false, false, 2]);
  stage.run(4);
  expect([UIWind.get(UI.ChallengeResUI)?.isShowing, player.lastChallengeLevel]).toEqual([true, 2]);
  stage.run(6);
  Object.assign(player, { lastChallengeTime: DateUtil.getCurDayInfo() });
  // In the challenge the key in this place begins a new game, which costs a chance.
  press(UI.ChallengeResUI, 'btnAgain');
  const { lastChallengeLevel, mergeTenPlayTime } = player;
  expect([UIWind.get(UI.DailyChallengeUI)?.isShowing, lastChallengeLevel, mergeTenPlayTime]).toEqual([true, 2, 2]);
});

test('a game that is skipped while it opens does not begin any more', () => {
  const { logic } = begin();
  press(UI.GamingUINew, 'btnPause');
  press(UI.GamePauseUI, 'btnRestart', 2);
  press(UI.GamingUINew, 'btnPause');
  press(UI.GamePauseUI, 'btnJump', 3);
  // The first game had begun and was left; the second was closing when its opening came to switch
  // loop on.
  expect([logic, stage.root.first(MergeTenGameLogic)!].map(({ loop }) => loop)).toEqual([true, false]);
  expect(UIWind.get(UI.ChallengeResUI)?.isShowing).toBe(true);
});

test('tips and shuffles run out; a search in vain uses none up', () => {
  const { logic, told } = begin();
  logic.matrix = matrixOf('99');
  logic.forceFind();
  logic.matrix = matrixOf('12', '34');
  // Three tips are allowed. The answer is a rectangle, so each takes two videos, the second
  // without a reason; the fourth call is turned down.
  for (let i = 0; i < 4; i++) logic.forceFind();
  for (let i = 0; i < 3; i++) logic.washMatrix();
  const rectangleTip = ['麻将合十提示', undefined];
  expect(told).toEqual([
    '麻将合十提示',
    '没有可以合成的方法',
    ...rectangleTip,
    ...rectangleTip,
    ...rectangleTip,
    '提示次数用尽',
    '麻将合十洗牌',
    '麻将合十洗牌',
    '洗牌次数用尽',
  ]);
  // A shuffle keeps the tiles in their four cells.
  expect(
    logic.matrix
      .slice(12)
      .flatMap((row) => row.slice(0, 2))
      .sort(),
  ).toEqual([1, 2, 3, 4]);
});

test('numbers that add up to ten no more say so, also after a shuffle, which helps as long as there are any', () => {
  const { logic } = begin();
  const word = () => {
    stage.run(0.1);
    return logic.node.child('remark')?.first(Label)?.text;
  };
  logic.matrix = matrixOf('1999');
  touch(logic.center, middleOf(13, 0), middleOf(13, 1));
  expect(word()).toBe('凑不出10了，洗牌吧');
  // Uses up both shuffles, after which the advice to shuffle is dropped.
  for (let i = 0; i < 2; i++) logic.washMatrix();
  expect(word()).toBe('凑不出10了');
});

test('a tip whose second video ends late tells what the board has by then', () => {
  const { logic } = begin();
  logic.matrix = matrixOf('12', '34');
  const pays: (() => void)[] = [];
  vi.mocked(QuonSDKMgr.showVideo).mockImplementation((reward) => void pays.push(reward));
  logic.forceFind();
  pays[0]();
  // The board changes between the videos; two marked tiles, not four, show that the second search
  // was used.
  logic.matrix = matrixOf('', '', '19');
  pays[1]();
  expect(logic.tagingArr).toHaveLength(2);
});
