/*
 * Notes what the program dispatches and what a board goes through in one shared list, so the order
 * in which levels load, begin and go can be compared as a whole. Small made-up bundles stand for
 * the games, and each test enters a level, steps the stage up to an event and compares the list
 * with the state. The later tests use bundles that come late or not at all, and a component that
 * throws, to see when the player is led back to the menu. Bundles stay registered from test to
 * test, so the failing ones belong to games that no other test plays.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '../src/core/app/App';
import { EventDef } from '../src/core/app/EventDef';
import { GameLogicState, GamingData } from '../src/core/app/GamingData';
import { program } from '../src/core/app/program';
import { Scene } from '../src/core/app/Scene';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { findLevel } from '../src/core/catalogue/levelLookup';
import { AutoLoad } from '../src/core/loading/AutoLoad';
import { StorageData } from '../src/core/save/StorageData';
import { UIDef, UIType } from '../src/core/windows/UIDef';
import { UIWind } from '../src/core/windows/UIWind';
import { addBundle, bundleOf, Component, component, node, prefab, registerBundle, runtime, stage } from '../src/engine';
import { guardErrors } from '../src/flow/levels/errorGuard';
import { GameScene } from '../src/flow/levels/GameScene';
import { LevelRoot } from '../src/flow/levels/LevelRoot';
import { LevelSystem } from '../src/flow/levels/LevelSystem';
import { MainUIUtils } from '../src/flow/levels/MainUIUtils';
import type { GameResultData } from '../src/flow/results/GameResultUI';
import { GameLogicBase } from '../src/flow/rules/GameLogicBase';
import GameRootLogicBase from '../src/flow/rules/GameRootLogicBase';
import { LevelOutcome } from '../src/flow/rules/LevelOutcome';
import { gameBundle } from '../src/kits/gameBundle';
import { part, tap } from '../src/menu/windowTouches';
import { registerShared } from '../src/start/registry';
import { startAnew } from '../src/start/startAnew';

const { DigRescue, MathProblem, Main, PourWater } = GameTypeDef;
const { UI } = UIDef.Urls;
const events: string[] = [];

/**
 * Adds its own load and disable to the list, so the going of the old level can be placed among the
 * events of the new one.
 */
class Board extends GameLogicBase {
  override onLoad(): void {
    super.onLoad();
    events.push('load');
  }
  override onDisable(): void {
    super.onDisable();
    events.push('disable');
  }
}
/**
 * Enters the stage named by curGamePro once it is enabled; after a restart this shows whether that
 * number was set back in time.
 */
class Root extends GameRootLogicBase {
  override onEnable(): void {
    super.onEnable();
    this.enterLevel(GamingData.curGamePro);
  }
}

/** A game in which a level is one board and a part that loads itself. */
function addGame(kind: GameTypeDef, ...levels: number[]): void {
  // The folder of the first level serves for all levels of the call, so levels from different
  // folders need calls of their own.
  const { folder } = findLevel(levels[0], kind)!.levelCfg;
  const numbers = levels.map((level) => [findLevel(level, kind)!.levelCfg.prefabId, {}]);
  const bundle = gameBundle({
    folder,
    levels: Object.fromEntries(numbers),
    // The url is looked up below the folder's autoLoad path, so it must match the key of the
    // prefab given in "more".
    level: () => node('level', {}, [component(Board), node('part', {}, [component(AutoLoad, { url: 'part' })])]),
    more: { prefab: { [`${folder}/autoLoad/part`]: prefab('part', () => node('part')) } },
  });
  addBundle(folder, bundle);
}

function addStagedGame(kind: GameTypeDef): void {
  const { folder, bundle, arrayParam } = findLevel(1, kind)!.levelCfg;
  // Only the stages of level 1 are built; arrayParam holds their numbers, and each stage carries
  // its number in its name.
  const content = gameBundle({
    folder,
    levels: Object.fromEntries(arrayParam!.map((number) => [number, {}])),
    level: (_data, number) => node(`stage ${number}`),
    root: () => node('level', {}, [component(Root), node('btnGroup'), node('levelRoot')]),
  });
  // The record names two bundles, and both get the same content.
  addBundle(folder, content);
  addBundle(bundle!, content);
}

const enter = (kind: GameTypeDef, level: number) =>
  LevelSystem.gotoLevel(true, kind, level, () => Scene.gotoScene(GameScene));
/** Runs on until an event has come; answers what came up to it. */
function until(event: string, seconds = 5): string[] {
  // Emptied first, so the answer leaves out what was noted before the call; whoever needs that has
  // to read the list earlier.
  events.length = 0;
  // Gives up after 60 steps for each second, 300 by default, so an event that never comes cannot
  // hang the test.
  for (let steps = seconds * 60; steps > 0 && !events.includes(event); steps--) stage.step();
  // What follows the event within the same step is cut off. If it never came, indexOf gives -1 and
  // the answer is an empty list, which fails the comparison.
  return events.slice(0, events.indexOf(event) + 1);
}

registerShared();
addGame(MathProblem, 1, 2);
addGame(Main, 1);
// A call of its own gives level 2 its own part to load, which the first test relies on.
addGame(Main, 2);
addStagedGame(PourWater);

const told = [
  ...(['AddLevelNodeToRoot', 'LoadLevelResSuc', 'StartGame', 'GameLevelDepResLoadFinish'] as const),
  ...(['GameLevelAutoLoadResFinish', 'AddSubLevelPefab', 'SubGamePro', 'LevelOutcome'] as const),
];

beforeEach(() => {
  for (const output of ['log', 'info', 'warn'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  startAnew();
  for (const event of told) App.inst.on(EventDef[event], () => events.push(event), {});
  stage.run(0.5);
});

/**
 * The part that every start has in common; "load" comes from the board, the others from App.
 */
const level = ['load', 'AddLevelNodeToRoot', 'LoadLevelResSuc', 'StartGame'];
const begun = 'GameLevelDepResLoadFinish';

test('levels begin in one order: first entry, next one, restart, another game', () => {
  enter(MathProblem, 1);
  expect(until(begun)).toEqual([...level, 'GameLevelAutoLoadResFinish', begun]);
  expect(GamingData.gameState).toBe(GameLogicState.Playing);
  stage.run(1);
  expect(UIWind.get(UI.ChangeSceneAniUI)!.isShowing).toBe(false);

  LevelSystem.gotoNextLevel();
  // The old board goes before the new one loads. Both levels share one folder and one part, and
  // this time no auto-load event comes.
  expect(until(begun)).toEqual(['disable', ...level, begun]);
  expect(GamingData.curGameLevel).toBe(2);
  stage.run(1);

  // Cleared by hand because "until" is not used: the whole restart has to happen within the call,
  // without a step.
  events.length = 0;
  LevelSystem.gotoSameLevel();
  expect(events).toEqual(['disable', ...level, begun]);

  LevelSystem.exitGame(UIType.MainUI);
  stage.run(0.5);
  expect(LevelRoot.inst.levelNode).toBeUndefined();
  enter(Main, 1);
  until(begun);
  stage.run(1);
  LevelSystem.gotoNextLevel();
  // Level 2 of this game was added with a part of its own, so the auto-load event is back.
  expect(until(begun)).toEqual(['disable', ...level, 'GameLevelAutoLoadResFinish', begun]);
});

test('a level ends once: won, it is saved; lost, it begins again', () => {
  enter(MathProblem, 1);
  until(begun);
  stage.run(1);
  const board = () => LevelRoot.inst.levelNode!.get(Board)!;
  events.length = 0;
  // Loss and win come in the same step; only the first may count, so the level begins again and
  // nothing is saved.
  board().gameOver(false);
  board().gameOver(true);
  expect(until(begun).filter((event) => event !== 'LevelOutcome')).toEqual(['disable', ...level, begun]);
  // Slot 0 belongs to no level; the win further down adds slot 1.
  expect(StorageData.levelMsgMap[MathProblem]).toEqual([false]);
  board().gameOver(true);
  stage.run(3);
  expect(StorageData.levelMsgMap[MathProblem]).toEqual([false, true]);
  expect(UIWind.get(UI.GameWinUI)!.isShowing).toBe(true);
});

test('a level of two stages leads from one to the next and is won with the last', () => {
  enter(PourWater, 1);
  expect(until('AddSubLevelPefab')).toContain('SubGamePro');
  stage.run(1);
  App.inst.dispatchEventWith(EventDef.SubGameOver);
  // The second report in the same step must not pass another stage; otherwise the level would end
  // here instead of at stage 2.
  App.inst.dispatchEventWith(EventDef.SubGameOver);
  // Read at each call, since the same window gets new data for the second banner: true for a
  // stage, false for the whole level.
  const isStage = () => (UIWind.get(UI.GameResultUI)!.data as GameResultData).isStage;
  expect(isStage()).toBe(true);
  expect(until('AddSubLevelPefab', 8)).toEqual(['SubGamePro', 'AddSubLevelPefab']);
  // The outcome has to be open again, or the end of the second stage would be ignored.
  expect([GamingData.curGamePro, LevelOutcome.isDecided]).toEqual([2, false]);
  App.inst.dispatchEventWith(EventDef.SubGameOver);
  expect(isStage()).toBe(false);
  stage.run(4);
  expect([UIWind.get(UI.GameWinNewUI)!.isShowing, StorageData.getGameTypeCurLevel(PourWater)]).toEqual([true, 2]);
});

test('a lost stage that is skipped for a video leads to the next one, which runs', () => {
  enter(PourWater, 1);
  until('AddSubLevelPefab');
  stage.run(1);
  // Opens the window of a lost level directly, without playing the stage to its loss.
  MainUIUtils.showGameFail(0);
  stage.run(3);
  tap(part('GameFailUI', 'btnJump'));
  until('AddSubLevelPefab', 8);
  expect([GamingData.curGamePro, GamingData.gameState]).toEqual([2, GameLogicState.Playing]);
});

test.each<[string, () => void]>([
  ['at once', () => LevelRoot.inst.levelNode!.get(Root)!.gameOver(false)],
  [
    'by the key of the window',
    () => {
      MainUIUtils.showGameFail(0);
      stage.run(3);
      tap(part('GameFailUI', 'btnRestart'));
    },
  ],
])('who has lost the second stage begins with the first, %s', (_, lose) => {
  enter(PourWater, 1);
  until('AddSubLevelPefab');
  stage.run(1);
  App.inst.dispatchEventWith(EventDef.SubGameOver);
  until('AddSubLevelPefab', 8);
  // Read before the loss, to prove that the second stage had been reached.
  const lost = GamingData.curGamePro;
  lose();
  until('AddSubLevelPefab', 8);
  // The stage is counted in GamingData and on the new root; both must be back at 1.
  expect([lost, GamingData.curGamePro, LevelRoot.inst.levelNode!.get(Root)!.curSubLevel]).toEqual([2, 1, 1]);
});

test('a level takes touches as soon as most of it can be seen', () => {
  UIWind.hide(UI.MainUI);
  enter(MathProblem, 1);
  until('LoadLevelResSuc');
  const board = node('board', { size: [2000, 3000] });
  // The handler does nothing; listening is enough for the board to be found as an owner of
  // touches.
  board.on('start', () => {}, board);
  LevelRoot.inst.levelNode!.add(board);
  const isOpenAfter = (seconds: number) => {
    stage.run(seconds);
    return stage.touches.ownersAt(board.worldPlace)[0] === board;
  };
  // The times add up to 0.1 and 0.4 seconds. At 0.4 the board gets touches though the window of
  // the scene change is still showing.
  expect([isOpenAfter(0.1), isOpenAfter(0.3), UIWind.get(UI.ChangeSceneAniUI)!.isShowing]).toEqual([false, true, true]);
});

test('a game that does not arrive is given up, and its late arrival disturbs nobody', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { folder } = findLevel(1, DigRescue)!.levelCfg;
  let arrive = () => {};
  // "arrive" is filled only when the loader is called, so the fetch must have begun before the
  // test can let it end.
  registerBundle(folder, () => new Promise((done) => (arrive = () => done({ default: {} }))));
  enter(DigRescue, 1);
  // Promises settle only between synchronous runs of the stage, so this waits in real time and
  // steps a little at each try.
  await vi.waitFor(() => {
    stage.run(0.1);
    expect(Scene.curScene).toBeInstanceOf(GameScene);
  });
  // Still waiting after 19 seconds, given up by 22: the limit lies between the two.
  stage.run(19);
  expect(UIWind.get(UI.ChangeSceneAniUI)!.isShowing).toBe(true);
  stage.run(3);
  expect([UIWind.get(UI.ChangeSceneAniUI)!.isShowing, Scene.curScene instanceof GameScene]).toEqual([false, false]);
  enter(MathProblem, 1);
  until(begun);
  const level = LevelRoot.inst.levelNode;
  arrive();
  await vi.waitFor(() => expect(bundleOf(folder)).toBeDefined());
  stage.run(1);
  // The same node, not just an equal one: the late bundle must not have started the level anew.
  expect(LevelRoot.inst.levelNode).toBe(level);
});

test('a level that is missing or breaks leads back to the menu', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // The bundle was added with levels 1 and 2 only.
  enter(MathProblem, 3);
  stage.run(4);
  expect(UIWind.get(UI.ChangeSceneAniUI)!.isShowing).toBe(false);
  expect(UIWind.get(UI.BlockTouchUI)!.isShowing).toBe(false);
  expect(Scene.curScene).not.toBeInstanceOf(GameScene);
  const { curGameType } = GamingData;
  // This game is refused before anything is changed, so the game type stays that of the last
  // attempt.
  enter(GameTypeDef.River, 1);
  expect(GamingData.curGameType).toBe(curGameType);
});

test('a piece that fails once is told of and forgotten; a level that fails in every step is left', () => {
  // Kept and put back at the end, since runtime is shared with the tests that follow.
  const { onError } = runtime;
  const told: unknown[] = [];
  guardErrors((error) => told.push(error));
  let steps = 0;
  class Faulty extends Component {
    last = 1;
    override update(): void {
      // The count runs on through both rounds. With a limit of 1 only the first step throws; after
      // some 60 steps the limit of 1000 makes every further step throw.
      if (steps++ < this.last) throw new Error(`step ${steps}`);
    }
  }
  enter(MathProblem, 1);
  stage.run(3);
  const faulty = LevelRoot.inst.levelNode!.addComponent(Faulty);
  const stays = [1, 1000].map((last) => {
    faulty.last = last;
    stage.run(1);
    return Scene.curScene instanceof GameScene;
  });
  runtime.onError = onError;
  // One error is told over both rounds, though the second round throws again.
  expect([stays, told.length]).toEqual([[true, false], 1]);
});

test('a game that could not be fetched leads to a new page, and to the menu where there is none', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const restart = vi.spyOn(program, 'restartAt');
  const { SharkRescue, PigGoHome } = GameTypeDef;
  for (const game of [SharkRescue, PigGoHome])
    registerBundle(findLevel(1, game)!.levelCfg.folder, () => Promise.reject(new Error('offline')));
  // A page that came so itself waits for the player's second try.
  const tries: [game: GameTypeDef, isRestarted: boolean, restarts: number][] = [
    [PigGoHome, true, 0],
    [PigGoHome, true, 1],
    [SharkRescue, false, 2],
  ];
  // The restarts add up over the rows. A page that was itself restarted shows the menu first (0)
  // and restarts at the second try (1); a fresh page restarts at once (2).
  for (const [game, isRestarted, restarts] of tries) {
    program.isRestarted = isRestarted;
    enter(game, 1);
    // No promise can settle during this run, so the failure is not known yet and the game scene is
    // still there.
    stage.run(1);
    expect(Scene.curScene).toBeInstanceOf(GameScene);
    await vi.waitFor(() => {
      stage.run(1);
      expect(Scene.curScene).not.toBeInstanceOf(GameScene);
    });
    expect(restart).toHaveBeenCalledTimes(restarts);
  }
  expect(restart.mock.lastCall?.slice(0, 2)).toEqual([SharkRescue, 1]);
});

test('a fetch that fails late leaves alone whoever plays something else by now', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // The method may still carry the spy of the test before, along with its calls.
  const restart = vi.spyOn(program, 'restartAt').mockClear();
  const { ExtremeRescue } = GameTypeDef;
  let fail = () => {};
  const load = () => new Promise<never>((_, reject) => (fail = () => reject(new Error('offline'))));
  registerBundle(findLevel(1, ExtremeRescue)!.levelCfg.folder, load);
  enter(ExtremeRescue, 1);
  // By then he has been led back to the menu.
  stage.run(21);
  enter(MathProblem, 1);
  stage.run(3);
  fail();
  // Lets the handlers of the rejected promise run before the stage goes on.
  await new Promise((done) => setTimeout(done));
  stage.run(1);
  expect([GamingData.curGameType, Scene.curScene instanceof GameScene]).toEqual([MathProblem, true]);
  expect(restart).not.toHaveBeenCalled();
});
