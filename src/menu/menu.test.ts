/*
 * Plays through the menu as a player would: windows are opened, their parts tapped, and their
 * texts and pages read back. Games get bundles of empty levels once, when the module loads, so a
 * test can enter them without real content. Before each test the clock is set to a fixed noon and
 * the program starts anew, so no test builds on the progress of another. Scene changes need
 * stage.run to get on, and day limits are crossed with vi.setSystemTime.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GamingData } from '../core/app/GamingData';
import { Scene } from '../core/app/Scene';
import { GameLevelState } from '../core/catalogue/GameLevelState';
import { GameTypeDef } from '../core/catalogue/GameTypeDef';
import { findLevel } from '../core/catalogue/levelLookup';
import { MainLevelConfigJson } from '../core/catalogue/MainLevelConfig.json';
import { StorageData } from '../core/save/StorageData';
import { SoundMgr } from '../core/services/SoundMgr';
import { UIDef } from '../core/windows/UIDef';
import { UIWind } from '../core/windows/UIWind';
import { addBundle, audio, device, node, stage } from '../engine';
import { GameScene } from '../flow/levels/GameScene';
import { MainScene } from '../flow/levels/MainScene';
import type { Com, List, Loader } from '../gui';
import { gameBundle } from '../kits/gameBundle';
import { QuonSDKMgr } from '../platform/QuonSDKMgr';
import { registerShared } from '../start/registry';
import { startAnew } from '../start/startAnew';
import { Ad_Mgr } from '../store/Ad/Ad_Mgr';
import { progressOf, StartKey, switchGame } from './lists/listedGames';
import { MainUI } from './main/MainUI';
import { isShowing, open, pageOf, part, row, tap, textOf } from './windowTouches';

const { ChuanchuanSort, CutMaster, GetIntoCar, HunterMan, PigGoHome, RiverChallenge, SaveAnimals, Main } = GameTypeDef;

/** Games with empty levels. */
function addGame(kind: GameTypeDef, ...levels: number[]): void {
  // The folder is taken from the first level, so one call needs at least one level and serves
  // levels of one folder.
  const { folder } = findLevel(levels[0], kind)!.levelCfg;
  // The bundle knows its levels by prefabId, not by the number that the player reads.
  const numbers = levels.map((level) => [findLevel(level, kind)!.levelCfg.prefabId, {}]);
  addBundle(folder, gameBundle({ folder, levels: Object.fromEntries(numbers), level: () => node('level') }));
}
registerShared();
addGame(HunterMan, 1, 2, 3);
addGame(PigGoHome, 1);
// Level 61 is the one that a test enters here; levels that are merely listed need no bundle.
addGame(RiverChallenge, 61);
addGame(SaveAnimals, 1);

beforeEach(() => {
  // Months count from 0, so this is noon on 10 May 2026, local time. Date alone is faked, and real
  // timers go on.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 4, 10, 12).getTime() });
  for (const output of ['log', 'info', 'warn'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  startAnew();
  stage.run(0.5);
});

test('the way back from the main line leads to the start panel as it was', () => {
  const panel = node('panel');
  // The node is put in place before the list opens, so the check can tell whether the way back has
  // dropped it.
  Ad_Mgr.Instance._Ad_Buttons_Node = panel;
  open('MainLevelSelectUI');
  tap(part('MainLevelSelectUI', 'btnExit'));
  expect([isShowing('MainUI', 'MainLevelSelectUI'), Ad_Mgr.Instance._Ad_Buttons_Node]).toEqual([[true, false], panel]);
});

test('who comes back reads at which level of the main line he was', () => {
  const titles = [0, 60, 388].map((won) => {
    // The map holds one entry more than there are wins, for the level that is open: 60 wins give
    // 61 entries and the title names level 61. Without a win there is nothing to come back to, and
    // after 388, the last level, nothing to go on with, so both give no title.
    StorageData.levelMsgMap[Main] = Array.from({ length: won + 1 }, () => true);
    return MainUI.Inst!.mainLineTitle;
  });
  expect(titles).toEqual([undefined, '主线闯关 · 第 61 关', undefined]);
});

test('behind an open list nothing moves, or the screen would be drawn anew all the time', () => {
  const line = part('MainUI', 'rankCom/rankTip');
  // Compares x before and after half a second of stage time.
  const moves = () => {
    const { x } = line;
    stage.run(0.5);
    return line.x !== x;
  };
  expect(moves()).toBe(true);
  open('MainGameListUI');
  expect(moves()).toBe(false);
  tap(part('MainGameListUI', 'btnExit'));
  expect(moves()).toBe(true);
});

const startKey = (of: Com) => of.getChild('btnStart') as Com;

test('the way from the menu into a level, to another one, and back', () => {
  expect(MainUI.Inst).toBeDefined();
  open('MainGameListUI');
  const list = part('MainGameListUI', 'mainGameList/list1') as List<Com>;
  const names = Array.from({ length: 14 }, (_, i) => textOf(list.rowAt(i)!.getChild('name')!));
  // Row 4 is checked by name because the next tap relies on that position. It leads to HunterMan,
  // as the game type further down shows.
  expect([names[0], names.indexOf('烧脑围堵'), names[13]]).toEqual(['夺回秋雅', 4, '割绳救援']);
  tap(startKey(list.rowAt(4)!));
  expect(isShowing('MainUI', 'MainGameListUI', 'LevelSelectUI')).toEqual([false, false, true]);
  // Row 1 is level 2, still locked in a new record, so the tap must leave the player in the menu.
  // Row 0 is level 1 and lets him in.
  tap(row('LevelSelectUI', 'list', 1));
  expect(Scene.curScene).toBeInstanceOf(MainScene);
  tap(row('LevelSelectUI', 'list', 0));
  // Time for the whole change of scene; its curtain, ChangeSceneAniUI, has to be gone as well.
  stage.run(3);
  expect([GamingData.curGameType, GamingData.curGameLevel]).toEqual([HunterMan, 1]);
  expect(Scene.curScene).toBeInstanceOf(GameScene);
  expect(isShowing('LevelSelectUI', 'ChangeSceneAniUI')).toEqual([false, false]);

  // From a running level into another game.
  open('LevelSelectUI', { gameType: PigGoHome });
  tap(row('LevelSelectUI', 'list', 0));
  stage.run(3);
  expect([GamingData.curGameType, Scene.curScene instanceof GameScene]).toEqual([PigGoHome, true]);

  // Left for the menu, the level ends.
  open('LevelSelectUI', { gameType: HunterMan });
  // The list was opened over a running level, so its exit has to end that level and bring the menu
  // back.
  tap(part('LevelSelectUI', 'btnExit'));
  stage.run(1);
  expect([MainUI.Inst !== undefined, Scene.curScene instanceof MainScene]).toEqual([true, true]);
});

test('who leaves a level finds it in the list; the levels of another game begin at the open one', () => {
  // The wins are set one by one up to 61, so that row 60, tapped below, is open.
  for (let level = 1; level <= 61; level++) StorageData.setGameTypeLevelState(RiverChallenge, level);
  open('LevelSelectUI', { gameType: RiverChallenge });
  const list = part('LevelSelectUI', 'list') as List<Com>;
  list.scrollTo(60);
  // Taken before the level is entered, to be compared once the list is open again.
  const place = list.scrolledBy;
  tap(row('LevelSelectUI', 'list', 60));
  stage.run(3);
  expect([GamingData.curGameLevel, isShowing('LevelSelectUI')]).toEqual([61, [false]]);
  // Without a game type the window returns to the list it showed last, at the same place.
  // HunterMan, named afterwards, has no wins, so its list starts at the top.
  open('LevelSelectUI');
  expect([list.scrolledBy, list.rowAt(60)?.title]).toEqual([place, '61']);
  open('LevelSelectUI', { gameType: HunterMan });
  expect(list.scrolledBy).toBe(0);
});

test('a list of levels opens where the next one to win lies', () => {
  const win = (level: number) => StorageData.setGameTypeLevelState(ChuanchuanSort, level);
  // A row that rowAt does not give counts as out of view, and so does one that carries the title
  // of another level.
  const isInView = (level: number) => {
    open('LevelSelectUI', { gameType: ChuanchuanSort });
    return (part('LevelSelectUI', 'list') as List<Com>).rowAt(level - 1)?.title === String(level);
  };
  expect(StorageData.getGameTypeUnlock(ChuanchuanSort)).toBe(false);
  for (let level = 1; level <= 60; level++) win(level);
  const seen = [isInView(61)];
  // The same window shows ten levels of the main line in between. The long list must find its
  // place again after the short one.
  open('LevelSelectUI', { gameType: Main, minLevel: 1, maxLevel: 10, length: 10 });
  seen.push(isInView(61));
  // Now 324 levels are won, so the next one is 325, far from where the list stood at 61.
  for (let level = 61; level < 325; level++) win(level);
  seen.push(isInView(325));
  expect(seen).toEqual([true, true, true]);
});

/** In another page of the game, from which the player comes back. */
function playElsewhere(change: (record: ReturnType<typeof StorageData.getCurrPlayerData>) => void): void {
  // Another page shares the storage with this one but not its memory, so the change is made in the
  // stored text and not in StorageData.
  const record = JSON.parse(device.storage.get('playerData')!);
  change(record);
  // Raised together with the change, so that the new record is ahead of the one it replaces.
  record.version++;
  device.storage.set('playerData', JSON.stringify(record));
  // Writing to the storage does not call these handlers, so the return is played here.
  for (const comeBack of device.onReturn) comeBack();
}

test('a list that stands open shows what was won in another page meanwhile, and leads there', () => {
  open('LevelSelectUI', { gameType: HunterMan });
  // The row is looked up at each call, so that a check after the return reads what is shown then.
  const level = (number: number) => row('LevelSelectUI', 'list', number - 1);
  expect([level(1).page, level(2).page]).toEqual([GameLevelState.Unlock, GameLevelState.Lock]);
  playElsewhere(({ levelMsgMap }) => {
    // Two entries mean one win and one open level: the first row turns to Finished, the second to
    // Unlock.
    levelMsgMap[HunterMan] = [true, true];
  });
  expect([level(1).page, level(2).page]).toEqual([GameLevelState.Finished, GameLevelState.Unlock]);
  tap(level(2));
  stage.run(3);
  expect([GamingData.curGameType, GamingData.curGameLevel]).toEqual([HunterMan, 2]);
});

test('the menu shows the stamina that is left after another page has spent some', () => {
  playElsewhere((record) => {
    record.powerCount = 3;
  });
  // MainUI is not opened again, so the number has to change in the window that already stands.
  expect(textOf(part('MainUI', 'power/powerCount'))).toBe('3');
});

test('on the main line the plaque speaks of the game that the level comes from', () => {
  // Finds the place of HunterMan's second level on the main line. Levels count from 1 and indexOf
  // from 0, hence the added 1.
  const level = MainLevelConfigJson.indexOf(findLevel(2, HunterMan)!.levelCfg.prefabId) + 1;
  switchGame(Main, level, () => {});
  stage.run(3);
  // The type stays Main although the task shown below comes from HunterMan.
  expect(GamingData.curGameType).toBe(Main);
  expect(textOf(part('GamingUI', 'levelTip/title'))).toBe(`第 ${level} 关`);
  expect(textOf(part('GamingUI', 'levelTip/task'))).toBe('沿着小路围堵，别让对方逃走');
});

test('one video opens a hard game for good, another all of them for a day', () => {
  open('GameHardAddUI');
  const list = part('GameHardAddUI', 'list1') as List<Com>;
  // Row 10 belongs to SaveAnimals, as the end of the test confirms. It is scrolled to before its
  // key is read.
  list.scrollTo(10);
  const first = () => startKey(list.rowAt(10)!);
  const page = () => pageOf('GameHardAddUI', 'c2');
  expect(first().page).toBe(StartKey.Locked);
  tap(part('GameHardAddUI', 'btnUnlockAll'));
  expect([page(), first().page]).toEqual([1, StartKey.Open]);
  // Read right after the unlock, so the whole day is still left.
  expect(textOf(part('GameHardAddUI', 'timeText'))).toBe('24小时00分00秒');
  // One day in milliseconds: the offer must be over once the full 24 hours are reached.
  vi.setSystemTime(Date.now() + 86400 * 1000);
  stage.run(0.1);
  expect([page(), first().page]).toEqual([0, StartKey.Locked]);

  // With the day over, the same key now opens this one game and starts it. In these tests a video
  // pays within the tap, unless showVideo is mocked.
  tap(first());
  stage.run(3);
  expect([GamingData.curGameType, StorageData.getGameTypeUnlock(SaveAnimals)]).toEqual([SaveAnimals, true]);
  expect(isShowing('GameHardAddUI', 'MainUI')).toEqual([false, false]);
});

test('a hard game with one endless board is new until it is opened', () => {
  open('GameHardAddUI');
  const list = part('GameHardAddUI', 'list1') as List<Com>;
  const notes = () =>
    ['麻将挪对子', '麻将三消'].map((game) => {
      // Looks for the row by its name and scrolls to each candidate first, so that rowAt has it.
      // Only the first 12 rows are searched.
      const index = Array.from({ length: 12 }, (_, i) => i).find((i) => {
        list.scrollTo(i);
        return textOf(list.rowAt(i)!.getChild('gameName')!) === game;
      })!;
      return textOf(list.rowAt(index)!.getChild('note')!);
    });
  expect(notes()).toEqual(['新游戏', '新游戏']);
  tap(part('GameHardAddUI', 'btnUnlockAll'));
  // The same unlock changes the first note and leaves the second as it was, so being open is not
  // enough for the other text.
  expect(notes()).toEqual(['随时来一局', '新游戏']);
});

test('an endless game tells its next level until all are won, also to who plays on', () => {
  // The last step wins level 1 once more: an old win must not turn the text back from all three
  // passed to level 2.
  const told = [1, 2, 3, 1].map((level) => {
    StorageData.setGameTypeLevelState(GetIntoCar, level);
    return progressOf(GetIntoCar);
  });
  expect(told).toEqual(['玩到第 2 关', '玩到第 3 关', '3 关全部通过', '3 关全部通过']);
});

test('a game that no menu lists stands behind the others once a win has unlocked it, also after a new start', () => {
  // Opens the window and looks up the list at each call, because the program starts anew between
  // the two calls.
  const games = () => {
    open('MainGameListUI');
    const list = part('MainGameListUI', 'mainGameList/list3') as List<Com>;
    return Array.from({ length: list.count }, (_, i) => textOf(list.rowAt(i)!.getChild('name')!));
  };
  const before = games();
  StorageData.setGameTypeUnlock(CutMaster);
  // The stored record is handed over to the new start, so the added game has to come out of the
  // storage.
  startAnew({ playerData: device.storage.get('playerData')! });
  stage.run(0.5);
  expect(games()).toEqual([...before, '切分高手']);
  tap(part('MainGameListUI', 'btnMore1'));
  // Rows count from 0, so the number of games before the unlock is the index of the one added.
  const added = row('MainGameListUI', 'mainGameList/list3', before.length);
  expect((added.getChild('icon') as Loader).icon).toBeDefined();
  // Scrolled into view before its start key is tapped.
  (part('MainGameListUI', 'mainGameList/list3') as List).scrollTo(before.length);
  tap(startKey(added));
  expect(textOf(part('LevelSelectUI', 'heading'))).toBe('切分高手');
});

test('two videos open the whole game list until the day has passed', () => {
  open('MainGameListUI');
  const key = () => startKey(row('MainGameListUI', 'mainGameList/list1', 2)).page;
  const unlock = part('MainGameListUI', 'btnUnlock') as Com;
  tap(unlock);
  // One video is counted and the key stays locked. The second opens the list and sets the count
  // back, hence 0/2.
  expect([unlock.title, key()]).toEqual(['1/2', StartKey.Locked]);
  tap(unlock);
  expect([unlock.title, key()]).toEqual(['0/2', StartKey.Open]);
  vi.setSystemTime(Date.now() + 86400 * 1000);
  stage.run(1.1);
  // The offer has to be back on the screen, not just the locks.
  expect([unlock.node.activeInTree, key()]).toEqual([true, StartKey.Locked]);
});

test('the main line lies in pages of three ranges, which open one after the other', () => {
  for (let level = 1; level <= 10; level++) StorageData.setGameTypeLevelState(Main, level);
  open('MainLevelSelectUI');
  const list = part('MainLevelSelectUI', 'list') as List<Com>;
  const ranges = (page: number) => {
    // The page is scrolled to and given a moment before its three ranges are read.
    list.scrollTo(page);
    stage.run(0.1);
    return (list.rowAt(page)!.children as Com[]).map((one) => [one.title, one.page]);
  };
  const entry = (title: string, page: number) => [title, page];
  // 388 levels in tens make 39 ranges, the last with 8 levels, and three to a page make 13 pages.
  expect(list.count).toBe(13);
  // Ten wins open level 11, so the second range is open and the third is not.
  expect(ranges(0)).toEqual([entry('1-10', 1), entry('11-20', 1), entry('21-30', 0)]);
  expect(ranges(12)).toEqual([entry('361-370', 0), entry('371-380', 0), entry('381-388', 0)]);
  const dots = part('MainLevelSelectUI', 'bottomList') as List<Com>;
  // The list was left on its last page, so the last dot is lit and the first is not.
  expect([dots.rowAt(0)!.page, dots.rowAt(12)!.page]).toEqual([0, 1]);

  // Back to the first page, whose ranges are tapped next: the third is locked and opens nothing,
  // the second opens levels 11 to 20.
  ranges(0);
  tap((list.rowAt(0)!.children as Com[])[2]);
  expect(isShowing('LevelSelectUI')).toEqual([false]);
  tap((list.rowAt(0)!.children as Com[])[1]);
  const levels = part('LevelSelectUI', 'list') as List<Com>;
  expect([levels.count, levels.rowAt(0)!.title, levels.rowAt(0)!.page]).toEqual([10, '11', 1]);

  for (let level = 11; level <= 30; level++) StorageData.setGameTypeLevelState(Main, level);
  open('MainLevelSelectUI');
  // After 30 wins the next level is 31, in the fourth range, which is the first on the second
  // page: index 1.
  expect(list.currentPage).toBe(1);
});

test('refills and the unlimited day share their count; an entry that waits goes on', () => {
  const enter = vi.fn();
  StorageData.powerCount = 0;
  // One video is already counted. The refill makes it two, shown as 2/3, and the next tap is the
  // third.
  StorageData.infinitePowerVideoCount = 1;
  open('PowerUI', { get: enter, costFn: () => {} });
  tap(part('PowerUI', 'btnSure'));
  expect([StorageData.powerCount, ...isShowing('PowerUI', 'InfinitePowerUI')]).toEqual([10, false, true]);
  expect((part('InfinitePowerUI', 'btnSure') as Com).title).toBe('2/3');
  tap(part('InfinitePowerUI', 'btnSure'));
  // By the end the waiting entry has run exactly once, although two windows were passed on the
  // way.
  expect([enter.mock.calls.length, ...isShowing('InfinitePowerUI')]).toEqual([1, false]);
});

test('a refill that is paid after its window was closed leads nowhere', () => {
  let pay = () => {};
  // Keeps the callback instead of calling it, so that the test decides when the video pays.
  vi.spyOn(QuonSDKMgr, 'showVideo').mockImplementationOnce((paid) => {
    pay = paid;
  });
  const enter = vi.fn();
  StorageData.powerCount = 0;
  // Both callbacks are the same mock, so a call of either one would be counted.
  open('PowerUI', { get: enter, costFn: enter });
  tap(part('PowerUI', 'btnSure'));
  UIWind.hide(UIDef.Urls.UI.PowerUI);
  pay();
  // The stamina is still credited, since the video was watched, but no level is entered and no
  // window opens.
  expect([StorageData.powerCount, enter.mock.calls.length]).toEqual([10, 0]);
  expect(isShowing('PowerUI', 'InfinitePowerUI')).toEqual([false, false]);
});

test('what was muted stays muted at the next start', () => {
  open('SettingUI');
  tap(part('SettingUI', 'btnMusic'));
  const entry = device.storage.get('SoundSettings')!;
  // Nothing but the sound entry is carried over, so the muted music can come from nowhere else.
  startAnew({ SoundSettings: entry });
  stage.run(0.5);
  open('SettingUI');
  expect([part('SettingUI', 'btnMusic'), part('SettingUI', 'btnSound')].map((one) => (one as Com).page)).toEqual([
    0, 1,
  ]);
});

test('with the music off, sounds go on', () => {
  open('SettingUI');
  tap(part('SettingUI', 'btnMusic'));
  // A number from playSound tells that the sound was started, and the volume of effects must not
  // follow the music.
  expect([SoundMgr.playSound('click'), audio.volume('effect')]).toEqual([expect.any(Number), 1]);
});
