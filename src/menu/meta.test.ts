/*
 * Checks what lies around the levels: skins, the daily ladder, challenges for a score, juices, the
 * side bar gift and the rankings. A test mostly writes a situation straight into the player
 * record, opens the window that reads it, and then compares the record with what the window shows.
 * Each test starts at noon on 10 May 2026 with a new start of the program, and later days are
 * reached by moving the clock. The order of steps matters, because opening a window may itself
 * change the record, for example by handing out play times.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GameMoudle, GamingData } from '../core/app/GamingData';
import { Scene } from '../core/app/Scene';
import { GameTypeDef } from '../core/catalogue/GameTypeDef';
import { findLevel } from '../core/catalogue/levelLookup';
import { StorageData } from '../core/save/StorageData';
import { TimeSystem } from '../core/services/TimeSystem';
import { addBundle, importBundle, node, stage } from '../engine';
import { leaveRunningGame } from '../flow/levels/enterGame';
import { GameScene } from '../flow/levels/GameScene';
import { MainUIUtils } from '../flow/levels/MainUIUtils';
import type { Com, List } from '../gui';
import { gameBundle } from '../kits/gameBundle';
import { Platform } from '../platform/Platform';
import { PlatformSystem } from '../platform/PlatformSystem';
import { QuonSDKMgr } from '../platform/QuonSDKMgr';
import { registerShared } from '../start/registry';
import { startAnew } from '../start/startAnew';
import { ChallengeSystem } from './challenges/ChallengeSystem';
import { DailyChanllengeConfigJson } from './challenges/DailyChallengeConfig.json';
import { RankDailySystem, RankMJSystem } from './rankings/ScoreRank';
import { SkinSystem } from './skins/SkinSystem';
import { isShowing, open, pageOf, part, row, tap, textOf, windowOf } from './windowTouches';

const { MergeTen } = GameTypeDef;
/**
 * Months count from 0, so 4 is May. Noon is the default, which keeps clear of midnight on either
 * side.
 */
const dayOfMay = (day: number, hour = 12) => new Date(2026, 4, day, hour).getTime();

registerShared();
// Awaited while the module loads, so it is done before the first test runs.
await importBundle('bundle1');
for (const { GameType: kind } of DailyChanllengeConfigJson) {
  const { folder, prefabId } = findLevel(1, kind)!.levelCfg;
  // The tests do not choose which level the ladder enters, so each game gets 200 ids in a row,
  // beginning with that of level 1.
  const levels = Object.fromEntries(Array.from({ length: 200 }, (_, i) => [prefabId + i, {}]));
  addBundle(folder, gameBundle({ folder, levels, level: () => node('level') }));
}

/**
 * Kept in a variable because the test of score uploads reads what was logged.
 */
const log = vi.spyOn(console, 'log');
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: dayOfMay(10) });
  for (const output of ['info', 'warn'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  log.mockImplementation(() => {});
  startAnew();
  stage.run(0.5);
});
/**
 * A function, so that each use reads the record held at that moment, also after a new start.
 */
const player = () => StorageData.playerData;
const coinsShown = (name: 'SkinUI' | 'DailyChallengeUI') => textOf(part(name, 'coinCom/num'));

test('a skin is bought for its exact price and put on; the daily one is won elsewhere', () => {
  player().coin = 100;
  open('SkinUI');
  // Skin ids begin at 1 and rows at 0.
  const card = (id: number) => row('SkinUI', 'list', id - 1);
  const useKey = (id: number) => card(id).getChild('btnUse') as Com;
  // Skin 3 costs more than the 100 coins held, so neither the purse nor the list of skins may
  // change.
  tap(useKey(3));
  expect([player().coin, SkinSystem.data.skinList]).toEqual([100, [1]]);
  // The price equals the purse, which is enough: 100 coins go down to 0.
  tap(useKey(2));
  expect([player().coin, coinsShown('SkinUI'), SkinSystem.data]).toEqual([
    0,
    '0',
    { skinList: [1, 2], curSkin: 2, limitSkinMap: {} },
  ]);
  expect([textOf(part('SkinGetUI', 'name')), ...isShowing('SkinGetUI')]).toEqual(['小咪', true]);
  tap(part('SkinGetUI', 'btnOk'));
  // Page 0 marks the skin that is worn, page 1 one that is owned but not worn. The purchase has
  // put skin 2 on by itself.
  expect([useKey(1).page, useKey(2).page]).toEqual([1, 0]);
  tap(useKey(1));
  expect(SkinSystem.data.curSkin).toBe(1);

  // A loan ends while the shop is open.
  const daily = SkinSystem.dailySkin;
  SkinSystem.addLimitSkin(daily);
  SkinSystem.setCurSkin(daily);
  open('SkinUI');
  (part('SkinUI', 'list') as List).scrollTo(daily - 1);
  stage.run(1.1);
  expect([useKey(daily).page, textOf(card(daily).getChild('time')!)]).toEqual([0, '剩余:1天']);
  // One day later to the hour the loan is over. The open shop has to notice it, offer the skin as
  // one to be won, and fall back to skin 1.
  vi.setSystemTime(dayOfMay(11));
  stage.run(1.1);
  expect([useKey(daily).page, SkinSystem.data.curSkin]).toEqual([3, 1]);
  tap(useKey(daily));
  expect(isShowing('SkinUI', 'DailyChallengeUI')).toEqual([false, true]);
});

test('the ladder begins at its foot each day, pays for steps won, and ends with a skin on loan', () => {
  const step = () => [player().lastChallengeLevel, pageOf('DailyChallengeUI', 'c1')];
  // Hidden first, so that each call is a new opening; two seconds let the climb finish.
  const show = (isShowing: boolean) => {
    windowOf('DailyChallengeUI').hide();
    open('DailyChallengeUI', { isShowing });
    stage.run(2);
  };
  player().lastChallengeLevel = 4;
  show(true);
  // No challenge was noted for today, so step 4 does not count: the ladder starts at 1, pays
  // nothing and notes the day.
  expect([...step(), player().coin, player().lastChallengeTime]).toEqual([1, 1, 0, '5月10日']);
  player().lastChallengeLevel = 3;
  show(true);
  // The day is noted by now, so step 3 stands and is paid with 100 coins.
  expect([...step(), player().coin, coinsShown('DailyChallengeUI')]).toEqual([3, 3, 100, '100']);
  // The window that blocks touches during the climb must not stay behind.
  expect(isShowing('BlockTouchUI')).toEqual([false]);
  // Opened with isShowing false, the ladder shows step 4 but pays nothing, so the purse stays at
  // 100.
  player().lastChallengeLevel = 4;
  show(false);
  expect([...step(), player().coin]).toEqual([4, 4, 100]);
  // One past the fourth and last step: the reward is a skin instead of coins, and the ladder
  // begins again.
  player().lastChallengeLevel = 5;
  show(true);
  expect([...step(), player().coin, ...isShowing('SkinGetUI')]).toEqual([1, 1, 100, true]);
  // The loan has to outlast another init, with its full day left.
  SkinSystem.init();
  expect(SkinSystem.getLeftTime(SkinSystem.dailySkin)).toBe(TimeSystem.oneDaySecond);
  // Ordinary wins may have led past the top.
  player().lastChallengeLevel = 6;
  show(true);
  // Level 6 is treated like 5. The second loan is added to the first, so one day and one day make
  // two.
  expect([...step(), SkinSystem.getLeftTime(SkinSystem.dailySkin)]).toEqual([1, 1, 2 * TimeSystem.oneDaySecond]);
});

test('the ladder leads into a game and, after a loss, back to its step', () => {
  open('DailyChallengeUI');
  tap(part('DailyChallengeUI', 'btnChallenge'));
  stage.run(3);
  expect([Scene.curScene instanceof GameScene, GamingData.curGameMoudle]).toEqual([true, GameMoudle.Challenge]);
  const first = GamingData.curGameType;
  // A loss in a challenge leads back to the ladder and not to the usual window for lost levels.
  MainUIUtils.showGameFail(0);
  stage.run(3);
  expect(isShowing('DailyChallengeUI', 'GameFailUI')).toEqual([true, false]);
  tap(part('DailyChallengeUI', 'btnChallenge'));
  stage.run(3);
  // The next try must bring another game than the one just lost.
  expect([GamingData.curGameType === first, ...isShowing('DailyChallengeUI')]).toEqual([false, false]);
});

test('a game that ends in a score takes the player a step up the ladder', () => {
  open('DailyChallengeUI');
  tap(part('DailyChallengeUI', 'btnChallenge'));
  stage.run(3);
  ChallengeSystem.endGame();
  MainUIUtils.showChangeOver({ score: 10 });
  stage.run(3);
  tap(part('ChallengeResUI', 'btnOk'));
  stage.run(2);
  const shown = isShowing('DailyChallengeUI', 'ChallengeResUI', 'MainUI');
  // The score lifts the player from step 1 to step 2, which pays 50 coins, and the ladder is
  // shown, not the menu.
  expect([player().lastChallengeLevel, player().coin, ...shown]).toEqual([2, 50, true, false, false]);
});

test('windows that stay open over midnight go by the new day', () => {
  // The list of its calls has to stay empty: on a new day no video may be asked for.
  const ask = vi.spyOn(QuonSDKMgr, 'showVideo');
  Object.assign(player(), { lastChallengeTime: '5月10日', lastChallengeLevel: 3 });
  open('DailyChallengeUI');
  vi.setSystemTime(dayOfMay(11));
  // The window was opened on the 10th at step 3. The tap on the 11th has to start at step 1
  // without being opened again.
  tap(part('DailyChallengeUI', 'btnChallenge'));
  stage.run(3);
  expect([Scene.curScene instanceof GameScene, player().lastChallengeLevel, ask.mock.calls]).toEqual([true, 1, []]);

  leaveRunningGame();
  open('DailyChallengeMtUI');
  // Set to 0 after the opening, so a start can only succeed if the tap itself notices the new day
  // and gives play times.
  player().mergeTenPlayTime = 0;
  vi.setSystemTime(dayOfMay(12));
  tap(part('DailyChallengeMtUI', 'btnStart'));
  stage.run(3);
  expect([GamingData.curGameType, ...isShowing('AddChipUI')]).toEqual([MergeTen, false]);

  // The same is asked of the result window, whose key for another round also needs a play time.
  open('ChallengeResUI', { score: 1 });
  stage.run(2);
  player().mergeTenPlayTime = 0;
  vi.setSystemTime(dayOfMay(13));
  tap(part('ChallengeResUI', 'btnAgain'));
  expect(isShowing('ChallengeResUI', 'AddChipUI')).toEqual([false, false]);
});

// The columns are the play times held, when they were last given, and how many there are after
// opening. A gap of two days, or no gift so far, leads to 3 even if 1 was held. Late yesterday is
// just 13 hours ago but another day, so 0 becomes 1. Today's gift is not repeated, and a date in
// the future does not lock the player out.
test.each([
  ['never', 0, 0, 3],
  ['two days ago', 1, dayOfMay(8), 3],
  ['late yesterday', 0, dayOfMay(9, 23), 1],
  ['today', 1, dayOfMay(10, 1), 1],
  ['by a clock that ran ahead', 0, dayOfMay(20), 1],
])('play times given %s', (_when, held, given, now) => {
  // The table holds milliseconds and the record seconds.
  Object.assign(player(), { mergeTenPlayTime: held, mergeTenLastPlayTime: given / 1000 });
  open('DailyChallengeMtUI');
  expect([player().mergeTenPlayTime, textOf(part('DailyChallengeMtUI', 'chip/num'))]).toEqual([now, String(now)]);
});

test('a challenge costs a play time; without any, videos give one or six free hours', () => {
  open('DailyChallengeMtUI');
  // Comes after the opening, which has just filled the play times up.
  player().mergeTenPlayTime = 0;
  tap(part('DailyChallengeMtUI', 'btnStart'));
  expect([pageOf('AddChipUI', 'c1'), ...isShowing('AddChipUI')]).toEqual([1, true]);
  tap(part('AddChipUI', 'btnVideo'));
  expect([player().mergeTenPlayTime, ...isShowing('AddChipUI')]).toEqual([1, false]);

  tap(part('DailyChallengeMtUI', 'chip'));
  // The long offer takes three videos. The counter is back at 0 afterwards, ready for the next
  // time.
  for (let i = 0; i < 3; i++) tap(part('AddChipUI', 'btnVideo3'));
  expect([ChallengeSystem.isMtBuff(), player().mergeTenVideoCounter, ...isShowing('AddChipUI')]).toEqual([
    true,
    0,
    false,
  ]);
  const time = () => textOf(part('DailyChallengeMtUI', 'chip/time'));
  expect(time()).toBe('06:00:00');
  stage.run(2);
  expect(time()).toBe('05:59:58');
  // The page has slept.
  vi.setSystemTime(dayOfMay(10, 15));
  // The rest follows the clock, not the seconds that the stage has run: six hours from noon end at
  // 18:00, so three are left at 15:00.
  stage.run(1.1);
  expect(time()).toBe('03:00:00');

  tap(part('DailyChallengeMtUI', 'btnStart'));
  stage.run(3);
  // The play time won earlier is still there, since a start during the free hours costs none.
  expect([GamingData.curGameType, GamingData.curGameMoudle, player().mergeTenPlayTime]).toEqual([
    MergeTen,
    GameMoudle.newChallenge,
    1,
  ]);
});

test('a result counts up, then shows what it was worth', () => {
  open('DailyChallengeMtUI');
  tap(part('DailyChallengeMtUI', 'btnStart'));
  stage.run(3);
  // The markup in square brackets is cut out, so that only the words and the number are compared.
  const score = () => textOf(part('ChallengeResUI', 'txtScore')).replace(/\[.*?\]/g, '');
  const again = () => part('ChallengeResUI', 'btnAgain').visible;
  MainUIUtils.showChangeOver({ score: '120' });
  // Stopped half way through the count: 60 of 120, and the key for another round is still hidden.
  stage.run(1.52);
  expect([score(), again()]).toEqual(['智力总分数为60', false]);
  stage.run(3);
  expect([score(), textOf(part('ChallengeResUI', 'rankName')), again()]).toEqual(['智力总分数为120', '雀圣', true]);
  expect(player().mergeTenScore).toBe(120);
  tap(part('ChallengeResUI', 'btnAgain'));
  // The first opening gave 3 play times; the start took one and this round another, which leaves
  // 1.
  expect([player().mergeTenPlayTime, ...isShowing('ChallengeResUI')]).toEqual([1, false]);
  // A score of 0 must show 0 players beaten and must not replace the best score, which stays at
  // 120.
  MainUIUtils.showChangeOver({ score: 0 });
  stage.run(2);
  expect([textOf(part('ChallengeResUI', 'txtDefeat')), player().mergeTenScore]).toEqual([
    '击败[color=#F8DD17]0[/color]名玩家！',
    120,
  ]);
  tap(part('ChallengeResUI', 'btnOk'));
  stage.run(1);
  expect(isShowing('MainUI', 'ChallengeResUI')).toEqual([true, false]);
});

test('juices stand in the order in which they came', () => {
  // The ids run from high to low on purpose: a list sorted by id would put the second juice first.
  player().ctInfoMap = [
    { id: 5, num: 2 },
    { id: 3, num: 1 },
  ];
  open('SnackPanelUI');
  const place = (i: number) => {
    const { pages, ui } = row('SnackPanelUI', 'list', i);
    return [pages.key, pages.num, textOf(ui.name)];
  };
  // In each entry the first number tells whether the place is filled, the second whether there is
  // more than one of that juice. The third place is empty.
  expect([place(0), place(1), place(2)]).toEqual([
    [1, 1, '草莓汁'],
    [1, 0, '西瓜汁'],
    [0, 0, ''],
  ]);
  // Two of one juice and one of another make 3 in all, of 2 kinds out of 27.
  expect(['allNum', 'typeNum'].map((name) => textOf(part('SnackPanelUI', name)))).toEqual(['3个', '2/27']);
});

// The columns are the two answers of the platform, the key that must be visible, and the coins
// after two openings.
test.each([
  [false, false, 'btnClose', 0],
  [false, true, 'btnEnter', 0],
  [true, true, 'btnGet', 40],
])('the side bar: came from it %s, can be opened %s', (came, canOpen, answer, coins) => {
  PlatformSystem.curPlatform = { islaunchFromSide: () => came, checkScene: () => canOpen };
  open('SideGiftUI');
  const keys = ['btnClose', 'btnEnter', 'btnGet'].filter((name) => part('SideGiftUI', name).visible);
  tap(part('SideGiftUI', answer));
  // Opened a second time because each opening pays anew: twice 20 coins make 40.
  open('SideGiftUI');
  // Taken away before the check, so that a failure does not leave this platform to the tests that
  // follow.
  PlatformSystem.curPlatform = undefined;
  expect([keys, player().coin]).toEqual([[answer], coins]);
});

// The last column is the number that checkUploadScore logs last, which tells how far the upload
// got. A score of 4 stops at 44, while 5 goes on to 66.
test.each([
  ['not better than the last one sent', RankMJSystem, { majiangScore: 600, recMajiangScore: 700 }, 11],
  ['too low', RankDailySystem, { mergeTenScore: 4, userId: 'me' }, 44],
  ['good enough, but no list answers', RankDailySystem, { mergeTenScore: 5, userId: 'me' }, 66],
])('a score that is %s', (_what, ranking, record, last) => {
  vi.spyOn(Platform, 'isMiniPlatform').mockReturnValue(true);
  Object.assign(player(), record);
  // Forgets what the new start has logged, so that only the call below is judged.
  log.mockClear();
  ranking.checkUploadScore();
  // Restored before the check, so that later tests run with the real answer even if this one
  // fails.
  vi.mocked(Platform.isMiniPlatform).mockRestore();
  const told = log.mock.calls.flat().filter((word) => String(word).startsWith('checkUploadScore'));
  expect(told.at(-1)).toBe(`checkUploadScore ${last}`);
});

test('rankings list their players, and tell those who are not on them', () => {
  open('RankDailyUI');
  // With no players in the list, both notes appear: that nobody is there, and that the player has
  // no place.
  expect([part('RankDailyUI', 'nobody'), part('RankDailyUI', 'myItem/noEnter')].map((one) => one.visible)).toEqual([
    true,
    true,
  ]);
  const entry = (uid: string, score: number) => ({ uid, nname: '', score, aUrl: '' });
  RankDailySystem.levelRankList = [entry('a', 130), entry('me', 61)];
  player().userId = 'me';
  open('RankDailyUI');
  // Emptied before the checks, as other tests use the same ranking. The words compared below were
  // drawn when the window opened.
  RankDailySystem.levelRankList = [];
  const words = (of: Com) => ['rank', 'name', 'title', 'score'].map((name) => textOf(of.getChild(name)!));
  // With 61 points the player stands second, behind 130, and his own line repeats his rank, title
  // and score.
  expect([row('RankDailyUI', 'levelList', 0).page, words(part('RankDailyUI', 'myItem') as Com)]).toEqual([
    1,
    ['2', 'me', '雀杰', '61'],
  ]);
});
