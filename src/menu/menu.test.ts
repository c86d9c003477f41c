import { beforeEach, expect, test, vi } from 'vitest';
import { MainScene } from '../core/MainScene';
import { Scene } from '../core/Scene';
import { StorageData } from '../core/StorageData';
import { UIDef, type WindowName } from '../core/UIDef';
import { UIWind } from '../core/UIWind';
import { addBundle, device, node, stage } from '../engine';
import { GameScene } from '../flow/GameScene';
import { GameTypeDef } from '../flow/GameTypeDef';
import { GamingData } from '../flow/GamingData';
import { findLevel } from '../flow/levelLookup';
import type { Com, List, Text, UIObject } from '../gui';
import { gameBundle } from '../kits/gameBundle';
import { registerShared } from '../registry';
import { startAnew } from '../startAnew';
import { StartKey } from './listedGames';
import { MainUI } from './MainUI';

const { HunterMan, PigGoHome, SaveAnimals, Main } = GameTypeDef;
const { UI } = UIDef.Urls;

/** Games with empty levels; all others are not built. */
function addGame(kind: GameTypeDef, ...levels: number[]): void {
  const { folder } = findLevel(levels[0], kind)!.levelCfg;
  const numbers = levels.map((level) => [findLevel(level, kind)!.levelCfg.prefabId, {}]);
  addBundle(folder, gameBundle({ folder, levels: Object.fromEntries(numbers), level: () => node('level') }));
}
registerShared();
addGame(HunterMan, 1, 2, 3);
addGame(PigGoHome, 1);
addGame(SaveAnimals, 1);

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 4, 10, 12).getTime() });
  for (const output of ['log', 'info', 'warn'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  startAnew();
  stage.run(0.5);
});

const windowOf = (name: Exclude<WindowName, 'LoadingUI'>) => UIWind.get(UI[name])!;
const isShowing = (...names: Exclude<WindowName, 'LoadingUI'>[]) => names.map((name) => windowOf(name).isShowing);
const part = (name: Exclude<WindowName, 'LoadingUI'>, path: string) => windowOf(name).contentPane!.find(path)!;
const textOf = (object: UIObject) => (object as Text).text;

/** A real touch on the middle of what is seen there. */
function tap(object: UIObject): void {
  const { x, y } = object.toRoot({ x: object.width / 2, y: object.height / 2 });
  const finger = stage.finger().down(x, stage.height - y);
  stage.step();
  finger.up();
  stage.run(0.5);
}
const row = (name: Exclude<WindowName, 'LoadingUI'>, path: string, index: number) =>
  (part(name, path) as List<Com>).rowAt(index)!;
const startKey = (of: Com) => of.getChild('btnStart') as Com;

test('the way from the menu into a level, to another one, and back', () => {
  expect(MainUI.Inst).toBeDefined();
  UIWind.show(UI.MainGameListUI);
  stage.run(0.5);
  // What is built stands first, the rest can't be started.
  const list = part('MainGameListUI', 'mainGameList/list1') as List<Com>;
  const rows = Array.from({ length: 14 }, (_, i) => list.rowAt(i)!);
  expect(rows.slice(0, 3).map((one) => textOf(one.getChild('name')!))).toEqual(['小猪回笼', '烧脑围堵', '夺回秋雅']);
  expect(rows.map((one) => startKey(one).page === StartKey.Coming)).toEqual(rows.map((_, i) => i > 1));
  tap(startKey(rows[2]));
  expect(isShowing('MainGameListUI', 'LevelSelectUI')).toEqual([true, false]);

  tap(startKey(rows[1]));
  expect(isShowing('MainUI', 'MainGameListUI', 'LevelSelectUI')).toEqual([false, false, true]);
  tap(row('LevelSelectUI', 'list', 1));
  expect(Scene.curScene).toBeInstanceOf(MainScene);
  tap(row('LevelSelectUI', 'list', 0));
  stage.run(3);
  expect([GamingData.curGameType, GamingData.curGameLevel]).toEqual([HunterMan, 1]);
  expect(Scene.curScene).toBeInstanceOf(GameScene);
  expect(isShowing('LevelSelectUI', 'ChangeSceneAniUI')).toEqual([false, false]);

  // From a running level into another game.
  UIWind.show(UI.LevelSelectUI, { gameType: PigGoHome });
  stage.run(0.5);
  tap(row('LevelSelectUI', 'list', 0));
  stage.run(3);
  expect([GamingData.curGameType, Scene.curScene instanceof GameScene]).toEqual([PigGoHome, true]);

  // Left for the menu, the level ends.
  UIWind.show(UI.LevelSelectUI, { gameType: HunterMan });
  stage.run(0.5);
  tap(part('LevelSelectUI', 'btnExit'));
  stage.run(1);
  expect([MainUI.Inst !== undefined, Scene.curScene instanceof MainScene]).toEqual([true, true]);
});

test('a menu key for a game that is not there blocks nothing', () => {
  MainUI.Inst!.onClickBtnStart();
  stage.run(0.5);
  expect(isShowing('BlockTouchUI', 'MainUI')).toEqual([false, true]);
});

test('one video opens a hard game for good, another all of them for a day', () => {
  UIWind.show(UI.GameHardAddUI);
  stage.run(0.5);
  const first = () => startKey(row('GameHardAddUI', 'list1', 0));
  const page = () => windowOf('GameHardAddUI').contentPane!.controller('c2')!.page;
  expect(first().page).toBe(StartKey.Locked);
  tap(part('GameHardAddUI', 'btnUnlockAll'));
  expect([page(), first().page]).toEqual([1, StartKey.Open]);
  expect(textOf(part('GameHardAddUI', 'timeText'))).toBe('24小时00分00秒');
  vi.setSystemTime(Date.now() + 86400 * 1000);
  stage.run(0.1);
  expect([page(), first().page]).toEqual([0, StartKey.Locked]);

  tap(first());
  stage.run(3);
  expect([GamingData.curGameType, StorageData.getGameTypeUnlock(SaveAnimals)]).toEqual([SaveAnimals, true]);
  expect(isShowing('GameHardAddUI', 'MainUI')).toEqual([false, false]);
});

test('two videos open the whole game list until the day has passed', () => {
  UIWind.show(UI.MainGameListUI);
  stage.run(0.5);
  const key = () => startKey(row('MainGameListUI', 'mainGameList/list1', 0)).page;
  const unlock = part('MainGameListUI', 'btnUnlock') as Com;
  tap(unlock);
  expect([unlock.title, key()]).toEqual(['1/2', StartKey.Locked]);
  tap(unlock);
  expect([unlock.title, key()]).toEqual(['0/2', StartKey.Open]);
  vi.setSystemTime(Date.now() + 86400 * 1000);
  stage.run(1.1);
  expect([unlock.node.activeInTree, key()]).toEqual([true, StartKey.Locked]);
});

test('the main line lies in pages of three ranges, which open one after the other', () => {
  for (let level = 1; level <= 10; level++) StorageData.setGameTypeLevelState(Main, level);
  UIWind.show(UI.MainLevelSelectUI);
  stage.run(0.5);
  const list = part('MainLevelSelectUI', 'list') as List<Com>;
  const ranges = (page: number) => {
    list.scrollTo(page);
    stage.run(0.1);
    return (list.rowAt(page)!.children as Com[]).map((one) => [one.title, one.page]);
  };
  const open = (title: string, page: number) => [title, page];
  expect(list.count).toBe(13);
  expect(ranges(0)).toEqual([open('1-10', 1), open('11-20', 1), open('21-30', 0)]);
  expect(ranges(12)).toEqual([open('361-370', 0), open('371-380', 0), open('381-388', 0)]);
  const dots = part('MainLevelSelectUI', 'bottomList') as List<Com>;
  expect([dots.rowAt(0)!.page, dots.rowAt(12)!.page]).toEqual([0, 1]);

  ranges(0);
  tap((list.rowAt(0)!.children as Com[])[2]);
  expect(isShowing('LevelSelectUI')).toEqual([false]);
  tap((list.rowAt(0)!.children as Com[])[1]);
  const levels = part('LevelSelectUI', 'list') as List<Com>;
  expect([levels.count, levels.rowAt(0)!.title, levels.rowAt(0)!.page]).toEqual([10, '11', 1]);
});

test('refills and the unlimited day share their count; an entry that waits goes on', () => {
  const enter = vi.fn();
  StorageData.powerCount = 0;
  StorageData.infinitePowerVideoCount = 1;
  UIWind.show(UI.PowerUI, { get: enter, costFn: () => {} });
  stage.run(0.5);
  tap(part('PowerUI', 'btnSure'));
  expect([StorageData.powerCount, ...isShowing('PowerUI', 'InfinitePowerUI')]).toEqual([10, false, true]);
  expect((part('InfinitePowerUI', 'btnSure') as Com).title).toBe('2/3');
  tap(part('InfinitePowerUI', 'btnSure'));
  expect([enter.mock.calls.length, ...isShowing('InfinitePowerUI')]).toEqual([1, false]);
});

test('what was muted stays muted at the next start', () => {
  UIWind.show(UI.SettingUI);
  stage.run(0.5);
  tap(part('SettingUI', 'btnMusic'));
  const entry = device.storage.get('SoundSettings')!;
  startAnew({ SoundSettings: entry });
  stage.run(0.5);
  UIWind.show(UI.SettingUI);
  stage.run(0.5);
  expect([part('SettingUI', 'btnMusic'), part('SettingUI', 'btnSound')].map((one) => (one as Com).page)).toEqual([
    0, 1,
  ]);
});
