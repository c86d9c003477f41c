/*
 * Tests the core services together with the engine's simulated stage: events, tasks, resources,
 * pools, sounds and the clock. No real time passes: `stage.step` and `stage.run` move the stage
 * on, and loads that aren't in memory are answered only then. Many expectations therefore come in
 * pairs, before and after a step. The services are shared by all tests, so their state is cleared
 * before each one.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { addBundle, audio, type Clip, stage } from '../engine';
import type { Event } from './app/Event';
import { EventDispatcher } from './app/EventDispatcher';
import { LoadResGroupTask } from './loading/LoadResGroupTask';
import { Pool } from './loading/PoolMgr';
import { Res } from './loading/ResMgr';
import { Task } from './loading/Task';
import { ActionsExecutionMode, TaskList } from './loading/TaskList';
import { SoundMgr } from './services/SoundMgr';
import { TimeSystem } from './services/TimeSystem';

const clip = (name: string): Clip => ({ name, kind: 'effect', seconds: 0.2, render: () => new Float32Array() });

// `audio` isn't reset here, so the sound tests empty its log or stop the music themselves.
beforeEach(() => {
  stage.reset();
  Res.clear();
  TimeSystem.clear();
});

describe('event bus', () => {
  const calls: string[] = [];
  // Makes a new function on each call, so two listeners with the same name would still be two
  // registrations.
  const listener = (name: string, more?: (event: Event) => void) => (event: Event) => {
    calls.push(name);
    more?.(event);
  };
  beforeEach(() => {
    calls.length = 0;
  });

  test('priorities first, then the order of registration; the same registration counts once', () => {
    const bus = new EventDispatcher();
    const [a, b, c] = ['a', 'b', 'c'].map((name) => listener(name));
    // The fourth call repeats type, listener and target, so its priority 9 is ignored too;
    // otherwise `a` would come first.
    bus.on('x', a, calls).on('x', b, calls).on('x', c, calls, 1).on('x', a, calls, 9);
    bus.dispatchEventWith('x');
    expect(calls).toEqual(['c', 'a', 'b']);
  });

  test('removals take effect within the dispatch, and a one-shot listener hears one', () => {
    const bus = new EventDispatcher();
    const c = listener('c');
    const a = listener('a', () => bus.off('x', a, calls));
    const b = listener('b', () => bus.off('x', c, calls));
    bus.on('x', a, calls).on('x', b, calls).on('x', c, calls).once('x', listener('once'), calls);
    bus.dispatchEventWith('x', 1);
    // `a` left its place, so `b` was passed over.
    expect(calls).toEqual(['a', 'c', 'once']);
    // Now `b` and `c` are left. `b` runs and removes `c` before its turn, and the one-shot
    // listener is gone, so only one name is added.
    bus.dispatchEventWith('x');
    expect(calls.slice(3)).toEqual(['b']);
  });

  test('a nested dispatch has a record of its own', () => {
    const bus = new EventDispatcher();
    const seen: unknown[] = [];
    const outer = (event: Event) => {
      // Dispatches before reading its own data: with one event record shared by both, the outer
      // listener would no longer find its 1.
      bus.dispatchEventWith('inner', 2);
      seen.push(event.data);
    };
    bus.on('outer', outer, seen);
    bus.on('inner', (event) => seen.push(event.data), seen);
    bus.dispatchEventWith('outer', 1);
    expect(seen).toEqual([2, 1]);
  });
});

test('a sequence of tasks goes on in the step in which one ends, and never ends within `execute`', () => {
  addBundle('tasks', { json: { a: 1 } });
  const order: string[] = [];
  class Work extends Task {
    protected override onExecute(): void {
      order.push('work');
      // Ends the task through the stage instead of at once, so that 'work' can be seen before
      // 'done'.
      stage.answer(() => this.endAction());
    }
  }
  const list = new TaskList(ActionsExecutionMode.RunInSequence).addTask(new LoadResGroupTask()).addTask(new Work());
  list.setComplete((ok) => order.push(`done ${ok}`)).execute();
  // Even the group with nothing to load doesn't end within `execute`, so the second task hasn't
  // begun.
  expect(order).toEqual([]);
  stage.step();
  // One step is enough: the empty group ends in it, and `Work` starts in the same step.
  expect(order).toEqual(['work']);
  stage.run(0.1);
  expect(order).toEqual(['work', 'done true']);
});

test('a change of scene lets go of what was not asked for again', () => {
  addBundle('pictures', { json: { old: 1, both: 2, kept: 3, fresh: 4 } });
  const load = (name: string, keep = false) => Res.loadRes(`pictures://${name}`, keep, 'json');
  const there = () => ['old', 'both', 'kept', 'fresh'].filter((name) => Res.getRes(`pictures://${name}`, 'json'));
  load('old');
  load('both');
  load('kept', true);
  stage.step();
  // From here on requests belong to the new scene. `popRes` then drops only 'old': 'both' is asked
  // for again, 'kept' was loaded with `keep`, and 'fresh' is new.
  Res.pushRes();
  load('both');
  load('fresh');
  stage.step();
  Res.popRes();
  expect(there()).toEqual(['both', 'kept', 'fresh']);
  const answers: unknown[] = [];
  Res.loadRes('pictures://missing', false, 'json', (content) => answers.push(content));
  Res.loadRes('pictures://fresh', false, 'json', (content) => answers.push(content));
  // 'fresh' is in memory and answers within the call, overtaking 'missing', which was asked for
  // first and gets its undefined in the next step.
  expect(answers).toEqual([4]);
  stage.step();
  expect(answers).toEqual([4, undefined]);
});

test('a pool hands out what came back, and refuses what is not its own', () => {
  const pool = new Pool('test', () => ({}));
  const taken = pool.getObject();
  pool.revert(taken);
  // `toBe` compares identity: an equal new object from the factory wouldn't pass.
  expect(pool.getObject()).toBe(taken);
  expect(() => pool.revert({})).toThrow('无法回收不属于本对象池生成的对象');
});

test('a sound that was stopped while its clip was loading never starts', () => {
  const sounds = ['click', 'rain', 'wind'].map((name) => [`sound/${name}`, clip(name)]);
  addBundle('resources', { sound: Object.fromEntries(sounds) });
  // Emptied in place, because the log is shared and may hold sounds of other tests.
  audio.log.length = 0;
  // 'rain' is still loading when it is stopped below, so its clip must not start on arrival, while
  // 'click' has to play.
  SoundMgr.playSound('rain', true);
  SoundMgr.playSound('click');
  SoundMgr.stopSoundByRes('rain');
  stage.run(0.1);
  expect(audio.log).toEqual(['click']);
  // No bundle 'nowhere' exists, so the shared sound with the same last name plays instead. It
  // isn't loaded yet, hence no number comes back.
  expect(SoundMgr.playSound('game/res/sound/wind', false, 'nowhere')).toBeUndefined();
  stage.run(0.1);
  expect(audio.log).toEqual(['click', 'wind']);
  // In memory it can be stopped by whoever started it, also where a game has no such sound of its own.
  addBundle('game', { sound: { 'game/res/sound/rain': clip('own rain') } });
  // 'game' has no click of its own, and the shared one is in memory by now, so a number is
  // returned at once.
  expect(SoundMgr.playSound('game/res/sound/click', false, 'game')).toBeTypeOf('number');
  SoundMgr.playSound('game/res/sound/rain', false, 'game');
  stage.run(0.1);
  expect(audio.log).toEqual(['click', 'wind', 'click', 'own rain']);
});

test.each([
  ['music that a game lacks leaves the piece asked for before alone', ['bgm2', 'bgm'], 'bgm2'],
  ['of two pieces the later request wins, also when the earlier one arrives last', ['bgm2', 'loaded'], 'loaded'],
])('%s', (_name, asked, heard) => {
  addBundle('resources', { sound: { 'sound/bgm': clip('shared') } });
  // Loading 'loaded' beforehand puts it in memory. In the second case it can start at once, while
  // 'bgm2', asked for earlier, arrives later and must not replace it.
  addBundle('paving', { sound: { 'paving/bgm2': clip('bgm2'), 'paving/loaded': clip('loaded') } }).load(
    'paving/loaded',
    'sound',
    () => {},
  );
  stage.step();
  SoundMgr.stopMusic();
  // In the first case 'paving' has no 'bgm'. The shared piece of that name isn't taken instead,
  // and 'bgm2' goes on.
  for (const name of asked) SoundMgr.playMusic(`paving/${name}`, true, 'paving');
  stage.run(0.1);
  expect(audio.musicName).toBe(heard);
});

test("an asset is found by its folder's name and by the bundle that a record names", () => {
  addBundle('pond', { json: { 'pond/res/fish': 7 } });
  const urls = ['games3://pond/res/fish', 'pond://pond/res/fish'];
  Res.loadRes(urls[0], true, 'json');
  stage.step();
  expect(urls.map((url) => Res.getRes(url, 'json'))).toEqual([7, 7]);
  // Both addresses stand for one stored asset, so letting go of it by one removes it for the
  // other.
  Res.unLoadRes(urls[0]);
  expect(Res.getRes(urls[1], 'json')).toBeUndefined();
});

describe('clock', () => {
  test('timers count frames, and a key holds one', () => {
    const fired: string[] = [];
    TimeSystem.scheduleOnce('key', 0.5, () => fired.push('first'));
    // Takes the place of the first timer under this key, which never fires. The key is free again
    // by the time the callback runs, hence 'second false'.
    TimeSystem.scheduleOnce('key', 0.5, () => fired.push(`second ${TimeSystem.hasSchedule('key')}`));
    TimeSystem.registSecondUpdate('beat', () => fired.push('beat'), 0.25);
    // 31 frames of 0.016 make 0.496, just short of 0.5; the next makes 0.512. The beat fell due at
    // frame 16, with 0.256.
    for (let frame = 0; frame < 31; frame++) TimeSystem.update(0.016);
    expect(fired).toEqual(['beat']);
    TimeSystem.update(0.016);
    expect(fired).toEqual(['beat', 'second false', 'beat']);
  });

  test.each([
    [90061, '1天', '25:01:01'],
    [3725, '1时2分', '01:02:05'],
    [125, '2分5秒', '02:05'],
    [3600, '1时', '01:00:00'],
  ])('%i seconds read as %s and %s', (seconds, text, fields) => {
    expect(TimeSystem.getTimeStr(seconds)).toBe(text);
    expect(TimeSystem.convertTime(seconds)).toBe(fields);
  });

  test('days begin at midnight', () => {
    // Months count from 0, so 2 is March. The clock stands one minute past midnight, where two
    // minutes back is already another day.
    vi.useFakeTimers({ now: new Date(2026, 2, 10, 0, 1) });
    // The clock service takes seconds, `getTime` gives milliseconds.
    const at = (...parts: [number, number, number, number, number]) => new Date(...parts).getTime() / 1000;
    expect(TimeSystem.isNextDay(at(2026, 2, 9, 23, 59))).toBe(true);
    expect(TimeSystem.isNextDay(at(2026, 2, 10, 23, 59))).toBe(false);
    expect(
      [at(2026, 2, 8, 22, 0), at(2026, 1, 10, 0, 1), at(2026, 2, 10, 0, 0)].map((t) => TimeSystem.dayOffsetBut3(t)),
    ).toEqual([2, 3, 0]);
    vi.useRealTimers();
  });
});
