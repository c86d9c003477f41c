/*
 * Plays the windows around a level through simulated touches and checks which of them are open,
 * what they say and which level the player ends up in. The program is registered once with a
 * bundle of bare levels; before each test the stage is built anew, gets empty storage and enters
 * level 1 of one game. Time on the stage is moved on by hand, so the waits between a touch and a
 * check are part of what is tested. GamingData, StorageData and LevelOutcome are shared state,
 * which several tests set directly instead of playing up to it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ink, tone } from '../src/art/drawing/palette';
import { App } from '../src/core/app/App';
import { EventDef } from '../src/core/app/EventDef';
import { GameLogicState, GameMoudle, GamingData } from '../src/core/app/GamingData';
import { Scene } from '../src/core/app/Scene';
import { GameTypeDef } from '../src/core/catalogue/GameTypeDef';
import { findLevel } from '../src/core/catalogue/levelLookup';
import { StorageData } from '../src/core/save/StorageData';
import { UIDef, type WindowName } from '../src/core/windows/UIDef';
import { UIWind } from '../src/core/windows/UIWind';
import {
  addBundle,
  Component,
  component,
  device,
  importBundle,
  Label,
  memoryStorage,
  node,
  type Point,
  prefab,
  stage,
} from '../src/engine';
import { leaveRunningGame } from '../src/flow/levels/enterGame';
import { GameScene } from '../src/flow/levels/GameScene';
import { LevelRoot } from '../src/flow/levels/LevelRoot';
import { LevelSystem } from '../src/flow/levels/LevelSystem';
import { MainUIUtils } from '../src/flow/levels/MainUIUtils';
import { CountDown, countDown } from '../src/flow/rules/CountDown';
import { GameLogicBase } from '../src/flow/rules/GameLogicBase';
import HandMove, { tipHand } from '../src/flow/rules/HandMove';
import { LevelOutcome } from '../src/flow/rules/LevelOutcome';
import type { GameTipUI } from '../src/flow/windows/GameTipUI';
import type { Com, Text } from '../src/gui';
import { gameBundle } from '../src/kits/gameBundle';
import { QuonSDKMgr } from '../src/platform/QuonSDKMgr';
import { gameStage } from '../src/start/gameStage';
import { registerAll } from '../src/start/registry';

const game = GameTypeDef.MathProblem;
/**
 * Grows through the whole run and is not set back between tests, so a test has to compare two
 * readings of it.
 */
let steps = 0;

/**
 * Sits on the level node and counts the updates that reach it: while the level stands still, steps
 * does not grow.
 */
class Runner extends Component {
  override update(): void {
    steps++;
  }
}

registerAll();
await importBundle('bundle1');
const { folder } = findLevel(1, game)!.levelCfg;
/**
 * The bundle holds these four levels by their prefab ids; a test that goes on to a fifth needs its
 * number here too.
 */
const levels = Object.fromEntries([1, 2, 3, 4].map((level) => [findLevel(level, game)!.levelCfg.prefabId, {}]));
/**
 * A bare level: the rules that logic() looks for, and the counter of updates.
 */
const level = () => node('level', {}, [component(GameLogicBase), component(Runner)]);
addBundle(folder, gameBundle({ folder, levels, level }));

/**
 * The ! hides that a window may not have been made yet, so code that waits for a first showing has
 * to ask with ?. as the banner test does.
 */
const windowOf = (name: WindowName) => UIWind.get(UIDef.Urls.UI[name as keyof typeof UIDef.Urls.UI])!;
const isOpen = (name: WindowName) => windowOf(name).isShowing;

/** Puts a finger on a part of a window and lifts it; whatever lies above gets the touch. Answers its place. */
function tap(name: WindowName, part: string): Point {
  const target = (windowOf(name).contentPane as Com).getChild(part)!;
  // The windows count y downwards from the top and the stage counts it upwards, hence the turn
  // below: on a stage 1000 high, a key whose middle is at y 200 is touched at 800.
  const { x, y } = target.toRoot({ x: target.width / 2, y: target.height / 2 });
  stage
    .finger()
    .down(x, stage.height - y)
    .up();
  // Gives the window a moment to act on the touch, so a caller can check right after the tap.
  stage.run(0.1);
  // The place is given as the windows count it, with y downwards, so two answers can be compared
  // but not handed to a finger as they are.
  return { x, y };
}
/**
 * The scene is changed in the callback of gotoLevel; the 3 seconds let the covering come and go
 * before a test touches anything.
 */
function enter(number: number): void {
  LevelSystem.gotoLevel(true, game, number, () => Scene.gotoScene(GameScene));
  stage.run(3);
}
/**
 * Looks the node up at each call, because a level that begins again gets a new one and a kept
 * reference would speak to the old rules.
 */
const logic = () => LevelRoot.inst.levelNode!.get(GameLogicBase)!;

beforeEach(() => {
  for (const output of ['log', 'info', 'warn', 'error'] as const)
    vi.spyOn(console, output).mockImplementation(() => {});
  // Before the first test there is no scene yet and nothing to hide. Later the windows of the
  // previous test are closed while their stage still stands.
  if (Scene.curScene) UIWind.hideAll();
  Scene.curScene = undefined;
  stage.reset();
  // Coins, unlocked games and won levels written by one test must not be read back from the device
  // by the next.
  device.storage = memoryStorage();
  stage.root.add(gameStage({ isDebug: true, showLog: true }));
  stage.run(0.5);
  enter(1);
});

test('a won level: the banner, then the window, whose key leads on', () => {
  // The second argument holds the window back: 0.4 seconds later the banner is still up and the
  // outcome is already decided.
  logic().gameOver(true, 0.5);
  stage.run(0.4);
  // The level has ended: its keys are out of reach.
  tap('GamingUI', 'btnReplay');
  // Had the tap on the replay key got through, the level would have begun again and the banner and
  // the decided outcome would be gone.
  expect([isOpen('GameResultUI'), isOpen('GameWinUI'), LevelOutcome.isDecided]).toEqual([true, false, true]);
  stage.run(3);
  expect([isOpen('GameResultUI'), isOpen('GameWinUI')]).toEqual([false, true]);
  tap('GameWinUI', 'btnNext');
  stage.run(3);
  expect([GamingData.curGameLevel, isOpen('GameWinUI'), isOpen('ChangeSceneAniUI')]).toEqual([2, false, false]);
  expect(GamingData.gameState).toBe(GameLogicState.Playing);
});

// Two ways to win with a window each: the rules of the level lead to GameWinUI, a direct call to
// GameWinNewUI. Both keys named here would close their window if the touch counted.
test.each<[string, 'GameWinUI' | 'GameWinNewUI', string, () => void]>([
  ['is not back in the level', 'GameWinUI', 'btnReplay', () => logic().gameOver(true)],
  ['sees no video', 'GameWinNewUI', 'btnDouble', () => MainUIUtils.showGameWin(0)],
])('who taps on to hurry the banner %s', (_, window, key, win) => {
  win();
  // Goes on frame by frame, so that the tap falls into the first frame in which the window shows,
  // where a finger meant for the banner would land.
  while (!windowOf(window)?.isShowing) stage.step();
  tap(window, key);
  expect(isOpen(window)).toBe(true);
  // After this wait the same key has to work, which shows that the early touch was ignored and the
  // key itself is not dead.
  stage.run(0.8);
  tap(window, key);
  expect(isOpen(window)).toBe(false);
});

test('after the last level of a list the ribbon says that all are won', () => {
  const ribbon = () => {
    logic().gameOver(true);
    stage.run(3);
    return (windowOf('GameWinUI').contentPane as Com).find('ribbon/title') as Text;
  };
  expect(ribbon().text).toBe('过关啦');
  // Closes the window and begins the level again, so that it can be won a second time.
  tap('GameWinUI', 'btnReplay');
  // Answers one question with false, as at the end of a list; later questions go to the real
  // method again.
  vi.spyOn(LevelSystem, 'haveNextLevel').mockReturnValueOnce(false);
  expect(ribbon().text).toBe('全部通关');
});

test('only the first try of a level is praised for its speed', () => {
  // Pins the choice among the sentences, so that the same words are expected on every run.
  vi.spyOn(stage, 'randomLook').mockReturnValue(0.99);
  const praise = () => {
    logic().gameOver(true);
    stage.run(3);
    return ((windowOf('GameWinUI').contentPane as Com).getChild('tip_text') as Text).text;
  };
  leaveRunningGame();
  // No other test has tried this level.
  enter(4);
  // Without a success tip of its own the level falls back on the general praise. The configuration
  // is copied, so the entry in the catalogue keeps its tip.
  GamingData.curGameLevelConfig = { ...GamingData.curGameLevelConfig, successTip: '' };
  const first = praise();
  tap('GameWinUI', 'btnReplay');
  // The first praise was read before the replay; the second win happens while this array is being
  // built.
  expect([first, praise()]).toEqual(['漂亮，一下就过！', '这都难不倒你！']);
});

test.each(['GamingUI', 'GamingUINew', 'GamingUICoin'] as const)('%s opens the covering at every showing', (name) => {
  // The mock serves as the listener and as the argument after it; off gets the same pair as on, so
  // that the listener is really taken away.
  const heard = vi.fn();
  App.inst.on(EventDef.LoadLevelResSuc, heard, heard);
  // Shown twice with no hide in between: a window that is open already has to announce itself
  // again, or the covering of the next level would stay shut.
  for (let i = 0; i < 2; i++) UIWind.show(UIDef.Urls.UI[name]);
  App.inst.off(EventDef.LoadLevelResSuc, heard, heard);
  expect(heard).toHaveBeenCalledTimes(2);
});

test('the way back to the challenge is shown for its own game only, not for the next one', () => {
  const back = () => (windowOf('GamingUINew').contentPane as Com).controller('back')!.page;
  // The second showing brings no data and must turn the page back to 0 instead of keeping the 1 of
  // the first.
  const pages = [{ back: true }, null].map((data) => {
    UIWind.show(UIDef.Urls.UI.GamingUINew, data);
    return back();
  });
  expect(pages).toEqual([1, 0]);
});

/** Wins a level that recommends a game, and goes on. Answers where the way on was. */
function winBefore(push: GameTypeDef): Point {
  // Works on a copy, so the recommendation ends with this visit to the level and the catalogue
  // stays as it was.
  GamingData.curGameLevelConfig = { ...GamingData.curGameLevelConfig, push };
  logic().gameOver(true);
  stage.run(3);
  const next = tap('GameWinUI', 'btnNext');
  // Time for either the recommendation or the next level to come up; callers check which of the
  // two it was.
  stage.run(1);
  return next;
}

test('a recommended game stands between a win and the next level only while it is locked', () => {
  const push = GameTypeDef.RiverChallenge;
  const next = winBefore(push);
  expect([isOpen('GamePushTipUI'), isOpen('GameWinUI')]).toEqual([true, false]);
  // This tap also goes on to level 2; its place is compared because a player who taps twice in the
  // same spot should not hit the other key.
  expect(tap('GamePushTipUI', 'btnExit'), 'the way on stays under the finger').toEqual(next);
  stage.run(3);
  expect(GamingData.curGameLevel).toBe(2);
  // With the game unlocked the same recommendation is passed over, and the second win leads
  // straight from level 2 to 3.
  StorageData.setGameTypeUnlock(push);
  winBefore(push);
  expect([isOpen('GamePushTipUI'), GamingData.curGameLevel]).toEqual([false, 3]);
});

test('a game is not recommended to who has just won it', () => {
  winBefore(game);
  expect([isOpen('GamePushTipUI'), GamingData.curGameLevel]).toEqual([false, 2]);
});

test('who goes on while the video of a recommended game is loading gets the game, and stays in the next level', () => {
  // Keeps the callback of the video, so the test decides when the video has been paid for.
  let pay = () => {};
  vi.spyOn(QuonSDKMgr, 'showVideo').mockImplementationOnce((paid) => {
    pay = paid;
  });
  const push = GameTypeDef.RiverChallenge;
  winBefore(push);
  tap('GamePushTipUI', 'btnSure');
  // Leaves while the video is still pending; until pay is called the game has to stay locked.
  tap('GamePushTipUI', 'btnExit');
  stage.run(3);
  expect(StorageData.getGameTypeUnlock(push)).toBe(false);
  // The late payment may unlock the game but must not carry the player into it: game, level 2 and
  // scene remain.
  pay();
  stage.run(3);
  expect([StorageData.getGameTypeUnlock(push), GamingData.curGameType, GamingData.curGameLevel]).toEqual([
    true,
    game,
    2,
  ]);
  expect(Scene.curScene).toBeInstanceOf(GameScene);
});

test('the covering: of two requests one covering and the last callback, and no touch gets through', () => {
  const came: string[] = [];
  // Each request leaves its name in came when its callback runs, which tells a replaced request
  // from one that was carried out.
  const ask = (name: string) =>
    UIWind.show(UIDef.Urls.UI.ChangeSceneAniUI, { gameType: game, gameName: name, callback: () => came.push(name) });
  ask('first');
  stage.step();
  // The key lies under the covering, which should swallow the touch, so GameTipUI stays closed.
  tap('GamingUI', 'btnTip');
  ask('second');
  stage.run(2);
  expect([came, isOpen('GameTipUI'), isOpen('ChangeSceneAniUI')]).toEqual([['second'], false, true]);
  // The covering has run its callback but stays until the level reports that it is loaded.
  App.inst.dispatchEventWith(EventDef.LoadLevelResSuc);
  stage.run(1);
  expect(isOpen('ChangeSceneAniUI')).toBe(false);
});

test('under the windows of pause and tip the level stands still, whoever opened them', () => {
  // The windows are shown directly and not by the keys of the level, so the pause has to come from
  // the windows themselves.
  for (const [name, close] of [
    ['GamePauseUI', 'btnBack'],
    ['GameTipUI', 'btnExit'],
  ] as const) {
    UIWind.show(UIDef.Urls.UI[name]);
    stage.run(0.5);
    // Read once the window stands, so that updates from its opening are not counted against it.
    const before = steps;
    stage.run(1);
    expect([name, steps - before]).toEqual([name, 0]);
    tap(name, close);
    stage.run(1);
    expect([steps > before, GamingData.gameState]).toEqual([true, GameLogicState.Playing]);
  }
});

test('a tip is its sentence, with the picture below it where the game has one, or the picture over the answer', () => {
  // Answers the text and whether there is a picture while the window is open, then whether the
  // picture is still held after it was closed.
  const seen = () => {
    UIWind.show(UIDef.Urls.UI.GameTipUI);
    stage.run(0.5);
    const { ui } = windowOf('GameTipUI') as GameTipUI;
    const parts = [ui.tip_text.text, !!ui.tip_img.content];
    tap('GameTipUI', 'btnExit');
    stage.run(0.5);
    return [...parts, !!ui.tip_img.content];
  };
  const record = findLevel(1, game)!.levelCfg;
  expect(seen()).toEqual([record.gameTip, false, false]);
  // These parts are kept over several showings; the size is noted as a number, because tip_text
  // itself changes below.
  const { note, tip_text } = (windowOf('GameTipUI') as GameTipUI).ui;
  const { size } = tip_text;
  // Changes the record itself and not a copy, as the window is to find the five lines at its next
  // showing. They have to shrink to fit, and the note asks to start over.
  Object.assign(record, { isTipWay: true, gameTip: '左\n右\n上\n下\n左' });
  seen();
  expect([note.visible, note.text]).toEqual([true, expect.stringContaining('从头开始')]);
  expect(tip_text.size).toBeLessThan(size);
  record.isTipWay = false;
  const { folder, prefabId, gameTip } = findLevel(1, GameTypeDef.HuaRongDao)!.levelCfg;
  // This game gets a bundle with pictures for its tips, which the first one lacks, so the second
  // part of the answer turns to true.
  addBundle(folder, gameBundle({ folder, levels: { [prefabId]: {} }, level, tips: true }));
  Scene.curScene = undefined;
  LevelSystem.gotoLevel(true, GameTypeDef.HuaRongDao, 1, () => Scene.gotoScene(GameScene));
  stage.run(3);
  expect(seen()).toEqual([gameTip, true, false]);
  const { size: usual } = tip_text;
  // A line that was ended by hand stays whole.
  GamingData.curGameLevelConfig.gameTip = `${'一'.repeat(19)}\n二`;
  seen();
  expect(tip_text.size).toBeLessThan(usual);
  // With an empty tip and an answer, the picture stays and the answer moves into the note.
  Object.assign(GamingData.curGameLevelConfig, { gameTip: '', gameAnswer: 'answer' });
  expect([...seen(), (windowOf('GameTipUI') as GameTipUI).ui.note.text]).toEqual(['', true, false, 'answer']);
});

test('a tip asks for a new beginning in the first stage, and later where a key of the game begins the stage anew', () => {
  const { levelNode } = LevelRoot.inst;
  // Sets the stage of the level by hand and reads the note while the window is open, before the
  // exit key closes it.
  const isAsked = (curGamePro: number) => {
    GamingData.curGamePro = curGamePro;
    UIWind.show(UIDef.Urls.UI.GameTipUI);
    stage.run(0.5);
    const { activeInTree } = (windowOf('GameTipUI') as GameTipUI).ui.note.node;
    tap('GameTipUI', 'btnExit');
    stage.run(0.5);
    return activeInTree;
  };
  const words = { gameTip: '左', gameTip2: '右', isTipWay: true };
  GamingData.curGameLevelConfig = { ...GamingData.curGameLevelConfig, arrayParam: [1, 2], ...words };
  expect([isAsked(1), isAsked(2)]).toEqual([true, false]);
  // Stands in for a key of the game that begins a stage anew; with it the note makes sense in
  // stage 2 as well.
  levelNode!.add(node('btnGroup', {}, [node('重置')]));
  expect(isAsked(2)).toBe(true);
});

test('a tip that was paid for lasts while its level begins again, a free one is counted once a showing', () => {
  // The cast opens a field that the type of the window does not show.
  const display = windowOf('GamingUI') as unknown as { curTip: boolean };
  const look = () => {
    tap('GamingUI', 'btnTip');
    stage.run(0.5);
    tap('GameTipUI', 'btnExit');
    stage.run(0.5);
  };
  StorageData.firstMainLevelFreeTipVideo = 2;
  LevelSystem.gotoSameLevel();
  look();
  look();
  // Two free tips and two looks leave one: the second look within the same try costs nothing more.
  expect(StorageData.firstMainLevelFreeTipVideo).toBe(1);
  // With no free tip left, the next look has to be paid for by a video, and only such a tip is
  // remembered in curTip.
  StorageData.firstMainLevelFreeTipVideo = 0;
  enter(1);
  LevelSystem.gotoNextLevel();
  stage.run(3);
  expect(display.curTip).toBe(false);
  look();
  LevelSystem.gotoSameLevel();
  stage.run(0.5);
  expect(display.curTip).toBe(true);
  // The next level is a new one, so the tip paid for in the last must not carry over.
  LevelSystem.gotoNextLevel();
  stage.run(3);
  expect(display.curTip).toBe(false);
});

test('a revive opens the outcome before the game hears of it; without one the way depends on where one came from', () => {
  // Runs in single steps to the frame in which the revive window opens, at most 300, so that the
  // next tap comes as early as it can.
  const lose = () => {
    MainUIUtils.showGameFailRevive(0, () =>
      UIWind.show(UIDef.Urls.UI.GameReviveUI, {
        // Notes the state of the outcome at the moment of the call: false means that it was opened
        // before the two events went out.
        call: () => told.push(`call ${LevelOutcome.isDecided}`),
        failCallback: () => told.push('fail'),
      }),
    );
    for (let steps = 300; steps > 0 && !isOpen('GameReviveUI'); steps--) stage.step();
  };
  const told: string[] = [];
  const events = [EventDef.GameRevive, EventDef.ResumeGame];
  const hear = ({ type }: { type: string }) => told.push(type);
  for (const event of events) App.inst.on(event, hear, told);
  lose();
  tap('GameReviveUI', 'btnGet');
  expect(told, 'heard at once, since the banner has told of the loss').toEqual(['call false', ...events]);
  for (const event of events) App.inst.off(event, hear, told);

  // In this mode a refusal is handed to the fail callback and the usual window of a loss stays
  // closed.
  GamingData.curGameMoudle = GameMoudle.newChallenge;
  lose();
  tap('GameReviveUI', 'btnCancel');
  expect([told.at(-1), isOpen('GameFailUI')]).toEqual(['fail', false]);
  // Nothing was revived after the refusal, so the outcome is opened by hand before the level can
  // be lost again.
  LevelOutcome.open();
  GamingData.curGameMoudle = GameMoudle.Normal;
  lose();
  tap('GameReviveUI', 'btnCancel');
  expect(isOpen('GameFailUI')).toBe(true);
  stage.run(0.5);
  // Nobody leads through stages here, so the skip wins the level.
  tap('GameFailUI', 'btnJump');
  stage.run(3);
  expect([GamingData.curGameLevel, StorageData.levelMsgMap[game]?.[1]]).toEqual([2, true]);
});

test('a lost level begins again by its key', () => {
  const { levelNode } = LevelRoot.inst;
  MainUIUtils.showGameFail(0);
  stage.run(3);
  tap('GameFailUI', 'btnRestart');
  // The second false says that the node was replaced, not reused; tap has let just 0.1 seconds
  // pass by then.
  expect([isOpen('GameFailUI'), LevelRoot.inst.levelNode === levelNode]).toEqual([false, false]);
  expect(GamingData.gameState).toBe(GameLogicState.Playing);
});

test('a win pays its coins once, twice as many for a video', () => {
  for (const [key, coins] of [
    ['btnNextLevel', 20],
    ['btnDouble', 40],
  ] as const) {
    const before = StorageData.playerData.coin;
    MainUIUtils.showGameWin(0);
    stage.run(3);
    tap('GameWinNewUI', key);
    // The second tap on the same key must neither pay again nor skip a level: two wins from level
    // 1 end at level 3.
    tap('GameWinNewUI', key);
    stage.run(3);
    expect([key, StorageData.playerData.coin - before]).toEqual([key, coins]);
  }
  expect(GamingData.curGameLevel).toBe(3);
});

test.each([
  ['btnBack', {}, 'MainUI'],
  ['btntiaozhan', { isChallenge: true }, 'DailyChallengeUI'],
] as const)('a win of several stages leads on by its key %s', (key, data, next) => {
  // Shown with data straight away, without a win, since the keys alone are under test here.
  UIWind.show(UIDef.Urls.UI.GameWinNewUI, data);
  stage.run(1);
  tap('GameWinNewUI', key);
  stage.run(3);
  expect([isOpen('GameWinNewUI'), isOpen(next)]).toEqual([false, true]);
});

test('a countdown ends once, and again only after it was given time; a pause stops it', () => {
  const ends = vi.fn();
  App.inst.on(EventDef.CountDownTimeFinish, ends, ends);
  // The clock is not put on the stage; the calls of onUpdate below are the only time it gets.
  const clock = countDown(2).get(CountDown)!;
  // Ten updates of 0.1 make a second. Their sum is not exact in floating point, hence the
  // rounding. The second number counts the ends since the test began.
  const run = (seconds: number) => {
    for (let i = 0; i < seconds * 10; i++) clock.onUpdate(0.1);
    return [Math.round(clock.timeCount), ends.mock.calls.length];
  };
  GamingData.gameState = GameLogicState.Pause;
  expect(run(5)).toEqual([2, 0]);
  GamingData.gameState = GameLogicState.Playing;
  expect(run(1)).toEqual([1, 0]);
  // Five more seconds on a rest of one: the count stops at 0 and the end is told once, not again
  // with each later update.
  expect(run(5)).toEqual([0, 1]);
  // From 0 to 20, and 19 seconds later 1 is left with no new end. Setting the count to -1 then
  // makes the next update end it a second time.
  clock.addTime(20);
  expect(run(19)).toEqual([1, 1]);
  clock.timeCount = -1;
  expect(run(1)).toEqual([0, 2]);
  App.inst.off(EventDef.CountDownTimeFinish, ends, ends);
});

test('a short countdown is red only once it runs', () => {
  const made = countDown(4);
  LevelRoot.inst.levelNode!.add(made);
  // The first reading is taken before any update and shows the plain ink; one second on, with 3 of
  // 4 left, the text has turned.
  const colours = [0, 1].map((seconds) => {
    if (seconds) made.get(CountDown)!.onUpdate(seconds);
    return made.child('text')!.get(Label)!.color;
  });
  expect(colours).toEqual([ink, tone.berry.base]);
});

test('a tip hand draws a line of whole pieces; one announcement takes all hands away', () => {
  const linePrefab = prefab('piece', () => node('piece', { size: [20, 8] }));
  // The second target lies straight above the first, hence the 90 degrees below. The other hand
  // has no line and checks that the event reaches it too.
  const hands = [tipHand([0, 0], [0, 100], { linePrefab, moveTime: 1, delltaTime: 1 }), tipHand([0, 0])];
  for (const hand of hands) LevelRoot.inst.levelNode!.add(hand);
  const list = hands[0].get(HandMove)!.listNode!;
  stage.run(1.2);
  // 100 long, 20 a piece and 8 between them.
  expect([list.children.length, Math.round(list.angle)]).toEqual([4, 90]);
  App.inst.dispatchEventWith(EventDef.HideTipHand);
  stage.step();
  expect(hands.map(({ valid }) => valid)).toEqual([false, false]);
});

// One step of 0.08 seconds a coin and one more at the end: 10 coins take 11 × 0.08 = 0.88, and
// none still take 0.08 before done is called.
test.each([
  [0, 0.08],
  [10, 0.88],
])('%i coins have been sent after %f seconds', (count, seconds) => {
  const done = vi.fn();
  MainUIUtils.coinFly({ x: 0, y: 0 }, { x: 300, y: -400 }, count, windowOf('GamingUI'), done);
  stage.run(seconds - 0.02);
  expect(done).not.toHaveBeenCalled();
  stage.run(0.2);
  expect(done).toHaveBeenCalledOnce();
});
