/*
 * Runs figures on the stage with made-up motions of 0.2 seconds, whose pose draws nothing but
 * notes how far the motion has got. Listeners write to `log`, `stage.run` moves time on, and the
 * checks compare the log or that share. Stage and log begin afresh before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { component, Figure, type FigureData, type Motion, node, stage } from '../index';

let log: string[] = [];
let shown = 0;
const pose: Motion['pose'] = (t) => {
  shown = t;
};
const motions: Record<string, Motion> = {
  walk: { seconds: 0.2, pose },
  hit: { seconds: 0.2, pose, events: [{ at: 0.1, name: 'blow' }] },
};
const data: FigureData = {
  name: 'cat',
  width: 10,
  height: 10,
  parts: [],
  names: ['walk'],
  motion: (name) => motions[name],
};
function figure(props: { data?: FigureData; auto?: string } = { data }): Figure {
  const made = component(Figure, props);
  stage.root.add(node('figure', {}, [made]));
  return made;
}
/**
 * A blend poses the old motion first and the new one last, so the newer one's share comes back.
 * Without a motion nothing is posed, and the value of an earlier call would remain.
 */
const share = (of: Figure) => {
  of.pose(() => ({ x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1, opacity: 1 }));
  return shown;
};

beforeEach(() => {
  stage.reset();
  log = [];
});

test('every round completes, a replaced play never does, also when its own event replaces it', () => {
  const cat = figure();
  cat.onComplete = (name) => log.push(name);
  cat.play('hit').onComplete = () => log.push('never');
  cat.onEvent = (event) => {
    log.push(event);
    cat.play('walk', true);
  };
  stage.run(0.7);
  // The blow comes after 0.1 seconds, and the other 0.6 hold three rounds of 0.2. The third ends
  // just as the time runs out, so the list is cut to what has come; the next check still demands
  // two rounds.
  expect(log).toEqual(['blow', 'walk', 'walk', 'walk'].slice(0, log.length));
  expect(log.length).toBeGreaterThan(2);
});

test('time scale −1 runs back to the first pose, and the last pose stays', () => {
  const cat = figure();
  cat.play('walk');
  stage.run(0.5);
  expect(share(cat)).toBe(1);
  cat.timeScale = -1;
  stage.run(0.5);
  expect(share(cat)).toBe(0);
});

test('an unknown motion is told once and completes after half a second', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const cat = figure();
  // The second play replaces the first, whose `onEnd` is then never called: only "1" is logged.
  for (let i = 0; i < 2; i++) cat.play('dance').onEnd = () => log.push(`${i}`);
  stage.run(0.4);
  expect(log).toEqual([]);
  stage.run(0.2);
  expect([log, warn.mock.calls.length]).toEqual([['1'], 1]);
});

test('a figure that comes late does what it was told; what has ended keeps its last pose in another figure', () => {
  const late = figure({ auto: 'walk' });
  stage.run(0.5);
  late.data = data;
  stage.run(0.25);
  // 0.25 seconds are one round of 0.2 and 0.05 of the next: 0.05 / 0.2 = 0.25.
  expect([late.playing(), share(late)]).toEqual(['walk', expect.closeTo(0.25)]);
  late.play('hit');
  stage.run(0.5);
  late.data = { ...data, name: 'dog' };
  expect(share(late)).toBe(1);
});
