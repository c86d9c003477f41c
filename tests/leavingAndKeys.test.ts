/*
 * Plays two small made-up games through the program's own windows and checks what is left of a
 * level once it is over, and which keys still count. The bundles of both games are added once,
 * before the tests; then each test starts the program anew, enters a level and moves time on with
 * stage.run and stage.step. Results are read from GamingData, StorageData, LevelOutcome and the
 * windows, which all tests share. Many checks depend on there being no step between two calls, so
 * an added step can change what a test proves.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { App } from '../src/core/app/App';
import { EventDef } from '../src/core/app/EventDef';
import { GameLogicState, GameMoudle, GamingData } from '../src/core/app/GamingData';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { findLevel } from '../src/core/catalogue/levelLookup';
import { StorageData } from '../src/core/save/StorageData';
import { PlaySoundMgr } from '../src/core/services/PlaySoundMgr';
import { BlockTouchUI } from '../src/core/windows/BlockTouchUI';
import { UIDef, UIType } from '../src/core/windows/UIDef';
import { UIWind } from '../src/core/windows/UIWind';
import { addBundle, audio, component, importBundle, node, stage } from '../src/engine';
import { BlockInput } from '../src/flow/levels/BlockInput';
import { LevelRoot } from '../src/flow/levels/LevelRoot';
import { LevelSystem } from '../src/flow/levels/LevelSystem';
import { MainUIUtils } from '../src/flow/levels/MainUIUtils';
import { GameLogicBase } from '../src/flow/rules/GameLogicBase';
import GameRootLogicBase from '../src/flow/rules/GameRootLogicBase';
import { LevelOutcome } from '../src/flow/rules/LevelOutcome';
import { root, type UIObject } from '../src/gui';
import { gameBundle } from '../src/kits/gameBundle';
import { switchGame } from '../src/menu/lists/listedGames';
import { isShowing, open, part, tap, windowOf } from '../src/menu/windowTouches';
import { QuonSDKMgr } from '../src/platform/QuonSDKMgr';
import { registerAll } from '../src/start/registry';
import { startAnew } from '../src/start/startAnew';
import { Ad_Mgr } from '../src/store/Ad/Ad_Mgr';

/**
 * The plain game has a level of one node that carries the rules; the staged game has a root that
 * takes in one stage after another.
 */
const { MathProblem: plain, PourWater: staged } = GameTypeDef;
const { UI } = UIDef.Urls;

/**
 * Enters the stage that curGamePro names as soon as the root is enabled, so a test needs no call
 * of its own to get the first stage.
 */
class Stages extends GameRootLogicBase {
  override onEnable(): void {
    super.onEnable();
    this.enterLevel(GamingData.curGamePro);
  }
}

registerAll();
// Awaited at the top level, so the bundle is there before the lookups below and before the tests
// run.
await importBundle('bundle1');
for (const kind of [plain, staged]) {
  const records = [1, 2, 3].map((level) => findLevel(level, kind)!.levelCfg);
  // A level with stages lists their numbers in arrayParam, any other has its one prefabId. Records
  // with [7, 8] and with prefabId 9 would give [7, 8, 9].
  const numbers = records.flatMap(({ arrayParam, prefabId }) => arrayParam ?? [prefabId]);
  const { folder } = records[0];
  const levels = Object.fromEntries(numbers.map((number) => [number, {}]));
  const holder = () => node('level', {}, [component(Stages), node('btnGroup'), node('levelRoot')]);
  const parts =
    kind === plain
      ? { level: () => node('level', {}, [component(GameLogicBase)]), tips: true }
      : { level: () => node('stage'), root: holder };
  addBundle(folder, gameBundle({ folder, levels, ...parts }));
}

/**
 * The spy has no implementation of its own, so errors are still printed while their calls are
 * counted.
 */
const errors = vi.spyOn(console, 'error');
beforeEach(() => {
  for (const output of ['log', 'info', 'warn'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  startAnew();
  stage.run(0.5);
  // Forgets what the start itself reported; only errors from here on count against the test.
  errors.mockClear();
  // Vitest runs a function that beforeEach returns after the test, so an error printed on the way
  // fails a test whose own checks pass.
  return () => expect(errors.mock.calls).toEqual([]);
});

function enter(kind: GameTypeDef): void {
  switchGame(kind, 1, () => {});
  stage.run(3);
}
/**
 * Looks the rules up at each call, because a restart or a next level puts another node in place of
 * the old one.
 */
const logic = () => LevelRoot.inst.levelNode!.get(GameLogicBase)!;
/**
 * Presses the middle of a key and leaves the finger down; the caller must lift it. The windows
 * count y from the top and the stage from the bottom, so with a height of 1334 a key at y 100 is
 * pressed at 1234. Two fingers at once need different ids.
 */
function hold(key: UIObject, id = 0) {
  const { x, y } = key.toRoot({ x: key.width / 2, y: key.height / 2 });
  return stage.finger(id).down(x, stage.height - y);
}

describe('a level that is left', () => {
  test.each([
    ['a timer of its own', (win: () => void) => logic().scheduleOnce(win, 0.2)],
    ['a timer that outlives it', (win: () => void) => stage.after(200, win, stage.root)],
  ])('by a skip wins nothing by %s', (_name, later) => {
    enter(plain);
    // Kept before the skip: a lookup inside the timer would find the rules of level 2 and end that
    // level instead.
    const old = logic();
    later(() => old.gameOver(true));
    tap(part('GamingUI', 'btnJump'));
    stage.run(4);
    // The index is the level, so slot 0 stays false and slot 1 is set by the skip. A late win that
    // counted for the current level would show up in slot 2.
    expect([StorageData.levelMsgMap[plain], GamingData.curGameLevel]).toEqual([[false, true], 2]);
    expect([isShowing('GameWinUI'), LevelOutcome.isDecided]).toEqual([[false], false]);
  });

  test('between two stages lets the next one begin with its first', () => {
    enter(staged);
    App.inst.dispatchEventWith(EventDef.SubGameOver);
    // Runs up to the step in which the banner of the first stage closes, so the time that follows
    // is measured from there.
    while (windowOf('GameResultUI').isShowing) stage.step();
    stage.run(1.3);
    hold(part('GamingUINew', 'btnPause')).up();
    stage.run(1);
    tap(part('GamePauseUI', 'btnJump'));
    stage.run(3);
    // The second number is the stage: level 2 must begin with stage 1, not with the stage that was
    // about to come.
    expect([GamingData.curGameLevel, GamingData.curGamePro]).toEqual([2, 1]);
  });

  test.each([
    ['an exit', () => LevelSystem.exitGame(UIType.MainUI)],
    ['a restart', () => LevelSystem.gotoSameLevel()],
    ['the next level', () => LevelSystem.gotoNextLevel()],
    ['another game', () => switchGame(staged, 1, () => {})],
  ])('for %s is destroyed, and nothing that it switched on stays', (_name, leave) => {
    enter(plain);
    const old = LevelRoot.inst.levelNode!;
    // From here to the sound, each line switches on something that could outlive the level:
    // blocked input, two groups that no longer meet, an open window and a loop.
    BlockInput.show();
    stage.groups.apart('cat', 'dog');
    UIWind.show(UI.GameTipVideoUI);
    stage.step();
    const loop = PlaySoundMgr.playSound('shibai', true);
    const stop = vi.spyOn(audio, 'stop');
    leave();
    // Checked before any step, so the sound has to stop within the call that leaves; the other
    // things get three seconds.
    expect(stop).toHaveBeenCalledWith(loop);
    stage.run(3);
    expect([old.valid, BlockInput.node.active, stage.groups.meet('cat', 'dog')]).toEqual([false, false, true]);
    expect(isShowing('GameTipVideoUI')).toEqual([false]);
  });
});

test('a banner over another one leaves no blocker up, and a step of the ladder is kept before it has gone', () => {
  enter(staged);
  const step = StorageData.getLastChallengeLevel();
  MainUIUtils.showGameFailRevive();
  stage.run(0.2);
  // Makes the outcome open again after the offer to revive, so that the win below can still be
  // decided.
  LevelOutcome.open();
  BlockTouchUI.showUI();
  MainUIUtils.showGameWin();
  // No step lies between the win and this line, so the ladder's new step has to be stored within
  // showGameWin itself.
  expect([isShowing('BlockTouchUI'), StorageData.getLastChallengeLevel()]).toEqual([[false], step + 1]);
});

describe('keys', () => {
  test.each([
    ['btnReplay', 'btnJump', 1],
    ['btnJump', 'btnReplay', 2],
  ])('of %s and %s held at once, the first fires', (first, second, level) => {
    enter(plain);
    const old = LevelRoot.inst.levelNode!;
    const finger = hold(part('GamingUI', first));
    // The second key is pressed and lifted by another finger while the first is still down; if it
    // fired, the level number would be that of the other key.
    hold(part('GamingUI', second), 1).up();
    stage.run(0.1);
    finger.up();
    stage.run(3);
    expect([old.valid, GamingData.curGameLevel, GamingData.gameState]).toEqual([false, level, GameLogicState.Playing]);
  });

  test.each([
    ['btnTip', 'on the way to', 0],
    ['btnTip', 'in', 3],
    ['btnJump', 'in', 3],
  ])('grant nothing for the video of %s that ends %s the next level', (key, _name, seconds) => {
    let pay = () => {};
    // Keeps the reward for later instead of granting it, so the test chooses the moment at which
    // the video ends.
    vi.spyOn(QuonSDKMgr, 'showVideo').mockImplementationOnce((paid) => {
      pay = paid;
    });
    // At 0 the tip key asks for a video, which the mock then catches.
    StorageData.firstMainLevelFreeTipVideo = 0;
    enter(plain);
    tap(part('GamingUI', key));
    LevelSystem.gotoNextLevel();
    stage.run(seconds);
    pay();
    stage.run(3);
    // A skip that was still paid for would have led on from level 2.
    expect([isShowing('GameTipUI'), GamingData.curGameLevel]).toEqual([[false], 2]);
  });

  test.each([
    ['goes on', () => {}, GameLogicState.Playing],
    ['waits for an open pause', () => UIWind.show(UI.GamePauseUI), GameLogicState.Pause],
    ['stays lost', () => LevelOutcome.pass(false), GameLogicState.Pause],
    ['leads to its next stage', () => LevelOutcome.pass(true), GameLogicState.Playing],
  ])('show no tip for a video that earns nothing, and the level %s', (_name, meanwhile, state) => {
    let close = () => {};
    // Stands in below showVideo, so the program's own handling of a video runs; only its closing
    // is reported, never a reward.
    vi.spyOn(Ad_Mgr.Instance, 'Show_Ad').mockImplementationOnce((_type, caller) => {
      close = () => caller.ocVideoGone?.();
    });
    StorageData.firstMainLevelFreeTipVideo = 0;
    enter(plain);
    tap(part('GamingUI', 'btnTip'));
    expect(GamingData.gameState).toBe(GameLogicState.Pause);
    // Happens while the video is still open, and decides whether its closing may set the level
    // going again.
    meanwhile();
    close();
    expect([isShowing('GameTipUI'), GamingData.gameState]).toEqual([[false], state]);
  });

  test('let a level go on whose video ends without a word, but not by a touch while it loads', () => {
    vi.spyOn(Ad_Mgr.Instance, 'Show_Ad').mockImplementationOnce(() => {});
    StorageData.firstMainLevelFreeTipVideo = 0;
    enter(plain);
    tap(part('GamingUI', 'btnTip'));
    // The times add up: the first touch comes after 1 second and finds the level paused, the
    // second after 6 and finds it running.
    const states = [1, 5].map((seconds) => {
      stage.run(seconds);
      stage.finger().down(375, 667).up();
      stage.step();
      return GamingData.gameState;
    });
    expect(states).toEqual([GameLogicState.Pause, GameLogicState.Playing]);
  });

  test('pause nothing between two stages', () => {
    StorageData.firstMainLevelFreeTipVideo = 1;
    enter(plain);
    LevelOutcome.pass(true);
    tap(part('GamingUI', 'btnTip'));
    expect([isShowing('GameTipUI'), GamingData.gameState]).toEqual([[false], GameLogicState.Playing]);
  });

  test.each(['held before', 'tapped in the step after'])('%s the outcome, do not fire under its banner', (when) => {
    enter(plain);
    // One case presses before the outcome, the other only after it; both lift the finger
    // afterwards, with the outcome already decided.
    const early = when === 'held before' ? hold(part('GamingUI', 'btnTip')) : undefined;
    stage.step();
    logic().gameOver(true);
    (early ?? hold(part('GamingUI', 'btnTip'))).up();
    stage.run(3);
    expect(isShowing('GameTipUI', 'GameWinUI')).toEqual([false, true]);
  });

  test.each([1, 8])('a second tap %i steps after the skip leaves the next stage running', (steps) => {
    enter(staged);
    tap(part('GamingUINew', 'btnPause'));
    stage.run(1);
    const skip = part('GamePauseUI', 'btnJump');
    const first = hold(skip);
    stage.step();
    first.up();
    // Pressed in the same step in which the first tap was lifted, then held for 1 or 8 steps of a
    // sixtieth of a second.
    const second = hold(skip);
    stage.run(steps / 60);
    second.up();
    stage.run(5);
    // Level 1 at stage 2 means one skip was carried out; a second one would have gone beyond that
    // stage.
    expect([GamingData.curGameLevel, GamingData.curGamePro]).toEqual([1, 2]);
    expect(GamingData.gameState).toBe(GameLogicState.Playing);
  });

  test('are out of reach under a window whose content is still on its way', () => {
    enter(plain);
    // A source that is never loaded and whose load does nothing keeps the window waiting for as
    // long as the test lasts.
    windowOf('SkinUI').addSource({ loaded: false, load: () => {} });
    UIWind.show(UI.SkinUI);
    tap(part('GamingUI', 'btnJump'));
    expect(GamingData.curGameLevel).toBe(1);
  });
});

test('a pause in the frame of the exit leaves no window over the menu', () => {
  enter(staged);
  LevelSystem.exitGame(UIType.MainUI);
  // Exit and tap share a frame: the key of the level is still there to be pressed though the exit
  // has been called.
  hold(part('GamingUINew', 'btnPause')).up();
  stage.run(1);
  expect(isShowing('MainUI', 'GamePauseUI', 'BlockTouchUI')).toEqual([true, false, false]);
});

test('the coin window opens over the pause window', () => {
  enter(staged);
  tap(part('GamingUINew', 'btnPause'));
  stage.run(1);
  tap(part('GamePauseUI', 'coinCom'));
  expect(root().topWindow?.name).toBe('CoinUI');
});

test('a tip that is asked for right after a restart shows its picture', () => {
  enter(plain);
  // Changes a copy, so the record that was there before stays as it is.
  GamingData.curGameLevelConfig = { ...GamingData.curGameLevelConfig, gameTip: '' };
  LevelSystem.gotoSameLevel();
  open('GameTipUI');
  expect(windowOf('GameTipUI').pages.kind).toBe(1);
});

test('who only looks at the ladder and goes back plays ordinary games again', () => {
  open('DailyChallengeUI');
  stage.run(1);
  tap(part('DailyChallengeUI', 'btnBack'));
  expect(GamingData.curGameMoudle).toBe(GameMoudle.None);
});

test('a last stage that is skipped on the ladder is won once, whatever still falls into place', () => {
  enter(staged);
  // Jumps to the last of the two stages on the ladder without playing the first.
  Object.assign(GamingData, { curGamePro: 2, curGameMoudle: GameMoudle.Challenge });
  const step = StorageData.getLastChallengeLevel();
  tap(part('GamingUINew', 'btnPause'));
  stage.run(1);
  tap(part('GamePauseUI', 'btnJump'));
  stage.run(1);
  // Comes after the skip has already won the level, so it may neither open the result banner nor
  // add a second step.
  App.inst.dispatchEventWith(EventDef.SubGameOver);
  stage.run(1);
  expect(isShowing('GameWinNewUI', 'GameResultUI')).toEqual([true, false]);
  expect(StorageData.getLastChallengeLevel()).toBe(step + 1);
});

test('a level that the ladder draws is won, and its endless game stays where the player is', () => {
  StorageData.levelMsgMap[staged] = [true, true, true];
  StorageData.getCurrPlayerData().levelLoopMap[staged] = 3;
  enter(staged);
  Object.assign(GamingData, { curGameLevel: 9, curGamePro: 2, curGameMoudle: GameMoudle.Challenge });
  // The root entered stage 1 by itself, so its own counter has to be brought in line with the
  // curGamePro set above.
  LevelRoot.inst.levelNode!.get(Stages)!.curSubLevel = 2;
  App.inst.dispatchEventWith(EventDef.SubGameOver);
  // Level 9 is stored as won, while the game's own place stays at 3.
  expect([StorageData.getGameTypeCurLevel(staged), StorageData.levelMsgMap[staged]?.[9]]).toEqual([3, true]);
});
