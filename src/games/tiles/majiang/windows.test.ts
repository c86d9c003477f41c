/*
 * Tests the game's windows without a level behind them: a plain object plays the board in running,
 * and the calls that would restart or fail a level are only counted. The tests tap real window
 * parts and then check the saved player data, the window's page and those counts.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { LoadFGUIPackTask } from '../../../core/loading/LoadFGUIPackTask';
import { StorageData } from '../../../core/save/StorageData';
import { UIDef } from '../../../core/windows/UIDef';
import { stage } from '../../../engine';
import { LevelSystem } from '../../../flow/levels/LevelSystem';
import { MainUIUtils } from '../../../flow/levels/MainUIUtils';
import { isShowing, open, pageOf, part, tap } from '../../../menu/windowTouches';
import { QuonSDKMgr } from '../../../platform/QuonSDKMgr';
import { registerShared } from '../../../start/registry';
import { startAnew } from '../../../start/startAnew';
import { MaJiangUI } from './MaJiangUI';
import { running } from './running';

registerShared();
const again = vi.spyOn(LevelSystem, 'gotoSameLevel').mockImplementation(() => {});
const fail = vi.spyOn(MainUIUtils, 'showGameFail').mockImplementation(() => {});
/**
 * Its typeMode of 2 is what a restart from the tip window has to hand on as the next mode.
 */
const board = { typeMode: 2, gameOver: false, shuffle: vi.fn(), lostDelScore: vi.fn() };
const player = () => StorageData.playerData;

beforeEach(() => {
  for (const output of ['log', 'info'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  startAnew();
  // Or the first window would wait for it, and its keys would be heard later than usual.
  new LoadFGUIPackTask(UIDef.Pack.Majiang).execute();
  stage.run(0.5);
  // Comes after the start, so that calls made by the start itself do not count; the
  // implementations set above remain.
  vi.clearAllMocks();
  MaJiangUI.majiangMode = null;
  running.board = board;
});

// A tap on a closed mode only shows its page, so no level has been started; once the mode is open,
// the same key chooses it and closes the window.
test('modes open one after the other, by a win or at once', () => {
  open('MaJiangUI');
  tap(part('MaJiangUI', 'btnEM'));
  expect([pageOf('MaJiangUI', 'mode'), pageOf('MaJiangUI', 'js')]).toEqual([2, 1]);
  open('MaJiangUI');
  tap(part('MaJiangUI', 'btnKN'));
  expect([pageOf('MaJiangUI', 'mode'), again.mock.calls.length]).toEqual([1, 0]);
  tap(part('MaJiangUI', 'btnKNLJJS'));
  expect([player().majiangMode, pageOf('MaJiangUI', 'mode'), ...isShowing('MaJiangUI')]).toEqual([3, 0, true]);
  tap(part('MaJiangUI', 'btnKN'));
  expect([MaJiangUI.majiangMode, again.mock.calls.length, ...isShowing('MaJiangUI')]).toEqual([2, 1, false]);
});

test('a mode that is paid for after the window was closed is open the next time', () => {
  let pay = () => {};
  // The video's callback is kept instead of run, so that the payment can come after the window has
  // closed.
  vi.spyOn(QuonSDKMgr, 'showVideo').mockImplementationOnce((paid) => {
    pay = paid;
  });
  open('MaJiangUI');
  tap(part('MaJiangUI', 'btnKN'));
  tap(part('MaJiangUI', 'btnKNLJJS'));
  MaJiangUI.hide();
  pay();
  expect([player().majiangMode, ...isShowing('MaJiangUI')]).toEqual([3, false]);
});

test('a stuck board is shuffled from the stock first, then for a video, or given up', () => {
  player().majiangXPNum = 1;
  // The first round uses up the one shuffle in stock, the second finds none and gets its shuffle
  // through the video; both must clear gameOver.
  for (const shuffles of [1, 2]) {
    board.gameOver = true;
    open('MajiangTipUI', { type: 0 });
    tap(part('MajiangTipUI', 'btnYes'));
    expect([player().majiangXPNum, board.shuffle.mock.calls.length, board.gameOver]).toEqual([0, shuffles, false]);
  }
  open('MajiangTipUI', { type: 0 });
  tap(part('MajiangTipUI', 'btnNo'));
  expect([board.lostDelScore.mock.lastCall, fail.mock.lastCall]).toEqual([[10], [1]]);
  open('MajiangTipUI', { type: 1 });
  tap(part('MajiangTipUI', 'btnCXKS'));
  expect([MaJiangUI.majiangMode, again.mock.calls.length]).toEqual([2, 1]);
});

test.each([
  ['btnOne', 999, 6],
  ['btnThree', 999, 8],
])('the daily gift, taken by %s, fills the stock up to its limit', (key, shuffles, hints) => {
  // From 998 the shuffles stop at 999, while the hints show the amount itself: 5 becomes 6 with
  // one key and 8 with the other.
  Object.assign(player(), { majiangXPNum: 998, majiangTipNum: 5 });
  const call = vi.fn();
  open('EveryDayRewardUI', { call });
  tap(part('EveryDayRewardUI', key));
  expect([player().majiangXPNum, player().majiangTipNum, call.mock.calls.length]).toEqual([shuffles, hints, 1]);
});
