/*
 * Runs the level flow on the engine's stage without a real screen: outcomes, physics under
 * resizing, level timers, names and titles, the random entry game, the next level and video
 * rewards. Time moves only when a test calls step or run, so callbacks can be checked just before
 * and just after they are due. Most state is shared through singletons, which the setup before
 * each test puts back in part.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '../core/app/App';
import { EventDef } from '../core/app/EventDef';
import { GamingData } from '../core/app/GamingData';
import { GameLevelConfigJson } from '../core/catalogue/GameLevelConfig.json';
import { GameTypeDef } from '../core/catalogue/GameTypeDef';
import { MainGameSystem } from '../core/catalogue/MainGameSystem';
import { StorageData } from '../core/save/StorageData';
import { component, device, memoryStorage, node, stage } from '../engine';
import { BodyBox, BodyCircle, physics, RigidBody } from '../engine/physics';
import { unitsPerMetre } from '../engine/units';
import { QuonSDKMgr } from '../platform/QuonSDKMgr';
import { LevelRoot, levelRoot } from './levels/LevelRoot';
import { LevelSystem } from './levels/LevelSystem';
import { LevelOutcome, outcomeOf } from './rules/LevelOutcome';
import { LevelTimers } from './rules/LevelTimers';

beforeEach(() => {
  for (const output of ['log', 'info', 'error'] as const) vi.spyOn(console, output).mockImplementation(() => {});
  stage.reset();
  stage.root.add(levelRoot(node('Bg')));
  // The child named levelRoot is needed below: the timer test hangs its stage under it.
  App.inst.dispatchEventWith(EventDef.AddLevelNodeToRoot, node('level', {}, [node('levelRoot')]));
  // Outcomes are shared by all tests, and one that is already decided would turn down the next.
  LevelOutcome.open();
});

// No report at all counts as a loss, but an object without a result counts as a win: { delay: 1 }
// gives win true.
test.each([
  [true, { win: true }],
  [false, { win: false }],
  [undefined, { win: false }],
  [
    { result: true, delay: 2 },
    { win: true, delay: 2 },
  ],
  [
    { result: false, isPlayYl: true },
    { win: false, isPlayYl: true },
  ],
  [{ delay: 1 }, { win: true, delay: 1 }],
])('a piece reports %j', (data, outcome) => {
  expect(outcomeOf(data)).toEqual(outcome);
});

test('the first outcome counts, is announced once, and its result is shown once', () => {
  const heard: unknown[] = [];
  const hear = ({ data }: { data: unknown }) => heard.push(data);
  App.inst.on(EventDef.LevelOutcome, hear, heard);
  const touched = vi.fn();
  const board = LevelRoot.inst.levelNode!;
  // Without a size the board could not be hit; the tap goes to 375, 667, the middle of a 750 by
  // 1334 stage.
  Object.assign(board, { width: 400, height: 400 });
  board.on('start', touched, board);
  const tap = () => {
    stage.finger().down(375, 667).up();
    stage.step();
  };
  tap();
  // pass(true) decides the outcome, so show(false) is refused as contradicting it. The first
  // show(true) is the one that shows the result, and the second finds it shown already.
  expect([LevelOutcome.pass(true), LevelOutcome.show(false), LevelOutcome.show(true), LevelOutcome.show(true)]).toEqual(
    [true, false, true, false],
  );
  tap();
  // Two taps but one touch: once the outcome is decided, the board no longer feels anything.
  expect([heard, touched.mock.calls.length]).toEqual([[{ win: true }], 1]);
  // A revive, or the next stage.
  LevelOutcome.open();
  tap();
  expect([LevelOutcome.show(false), touched.mock.calls.length]).toEqual([true, 2]);
  App.inst.off(EventDef.LevelOutcome, hear, heard);
});

test('what falls and flows in a level takes no notice of a window that changes its size', () => {
  // Drops a ball and 20 drops of liquid into a pit, runs 0.4 seconds after each size and returns
  // where everything ended.
  const fall = (sizes: [width: number, height: number][]) => {
    const wall = (x: number, y: number, width: number, height: number) =>
      node('wall', { x, y }, [
        component(RigidBody, { type: 'static' }),
        component(BodyBox, { size: { width, height } }),
      ]);
    const ball = node('ball', { x: 10, y: 100 }, [component(RigidBody), component(BodyCircle, { radius: 20 })]);
    const pit = node('pit', {}, [wall(0, -100, 300, 20), wall(-150, 0, 20, 300), wall(150, 0, 20, 300), ball]);
    LevelRoot.inst.levelNode!.add(pit);
    const water = physics.liquid({ owner: ball.get(RigidBody)!, radius: 0.25 });
    for (let i = 0; i < 20; i++) {
      // Five columns and four rows, 12 units apart: drop 7 stands in column 2, row 1, at x -76, y
      // 12 in the pit.
      const { x, y } = pit.toWorld({ x: 12 * (i % 5) - 100, y: 12 * Math.floor(i / 5) });
      // The liquid counts in metres, the nodes in stage units.
      water.add({ x: x / unitsPerMetre, y: y / unitsPerMetre }, 1);
    }
    for (const size of sizes) {
      stage.resize(...size);
      stage.run(0.4);
    }
    const end = [ball.x, ball.y, ...water.x.slice(0, 20), ...water.y.slice(0, 20)];
    water.destroy();
    pit.destroy();
    return end;
  };
  const still = fall([
    [750, 1334],
    [750, 1334],
    [750, 1334],
  ]);
  // The floor is centred at -100 and 20 high, so its top is at -90; a ball of radius 20 rests with
  // its centre at -70.
  expect(still[1]).toBeCloseTo(-70, 0);
  const changing = fall([
    [750, 1434],
    [1000, 1334],
    [750, 1334],
  ]);
  // Exact equality, not closeness: both runs last 1.2 seconds and end at 750 by 1334, so a size
  // that leaked into the simulation would show.
  expect(changing).toEqual(still);
});

test('timers of a stage stand still with the level and end with the stage', () => {
  const rang: string[] = [];
  LevelTimers.scheduleOnce('level', 1, () => rang.push('level'));
  const stageNode = node('stage');
  LevelRoot.inst.levelNode!.child('levelRoot')!.add(stageNode);
  LevelTimers.scheduleOnce('a', 1, () => rang.push('a'));
  // The same name again replaces the timer set before, which is why "a" is missing after one
  // second.
  LevelTimers.scheduleOnce('a', 2, () => rang.push('a again'));
  LevelTimers.registSecondUpdate('b', () => rang.push('b'));
  LevelRoot.still = true;
  // Five seconds would be enough for every timer here, yet none may count them while the level
  // stands still.
  stage.run(5);
  expect(rang).toEqual([]);
  LevelRoot.still = false;
  stage.run(1);
  expect(rang).toEqual(['level', 'b']);
  stageNode.destroy();
  stage.run(2);
  // The length stays 2: neither the second "a", due by now, nor the repeating "b" outlives the
  // stage node.
  expect([rang.length, LevelTimers.hasSchedule('a')]).toEqual([2, false]);
});

// Kind 0 is a game with its own name and must not be taken for a missing kind.
test.each([
  [0, '打螺丝'],
  [undefined, '大厅'],
  [GameTypeDef.CoinCompose, '硬币合成'],
  [GameTypeDef.MergeTen, '麻将合十'],
  [GameTypeDef.CutMaster, '主线关卡'],
])('kind %s is called %s', (kind, name) => {
  expect(LevelSystem.getGameTypeCNName(kind)).toBe(name);
});

test('every game has a title of its own', () => {
  const kinds = GameLevelConfigJson.filter(({ config }) => config.length).map(({ gameType }) => gameType);
  const titles = kinds.map((kind) => LevelSystem.titleOf(kind));
  // Leaves the titles that have already occurred further up the list.
  expect(titles.filter((title, i) => titles.indexOf(title) < i)).toEqual([]);
});

// The share is handed in instead of drawn, so the result is fixed. 100 / 700 lies on a border and
// must already give the next kind.
test.each([
  [0, GameTypeDef.MainScrew],
  [100 / 700, GameTypeDef.SaveAnimals],
  [0.9999, GameTypeDef.MergeTen],
])('a draw of %d among the entry games gives kind %i', (share, kind) => {
  expect(MainGameSystem.getRanGameType(() => share)).toBe(kind);
});

test('the next level passes over places that have none', () => {
  // Storage has to be in place before init; a fresh one keeps progress from other tests out.
  device.storage = memoryStorage();
  StorageData.init();
  const kind = GameTypeDef.NewYear1;
  const after = (level: number) => {
    const curGameLevelConfig = LevelSystem.getGameLevelConfig(level, kind)!.levelCfg;
    Object.assign(GamingData, { curGameType: kind, curGameLevel: level, curGameLevelConfig });
    LevelSystem.gotoNextLevel();
    return GamingData.curGameLevel;
  };
  // From level 1 the next is 2, but after 10 come places without a level, and the flow goes on at
  // 21.
  expect([after(1), after(10)]).toEqual([2, 21]);
});

test('of two videos asked for, the later one is rewarded, in the next frame', () => {
  const rewards: string[] = [];
  QuonSDKMgr.showVideo(() => rewards.push('first'));
  QuonSDKMgr.showVideo(
    () => rewards.push('second'),
    () => rewards.push('failed'),
    '复活',
  );
  // Nothing may be rewarded within the call itself; the reward comes when the stage runs.
  expect(rewards).toEqual([]);
  stage.run(1);
  expect(rewards).toEqual(['second']);
});
