/*
 * Plays short solutions on the shared stage and compares the touches that come out. The first
 * tests step the stage directly, so places and times are exact; the later ones step a seeded
 * `Hand`, which steps the stage in turn and strays from its points, so they check order, limits
 * and repeatability instead.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { node, stage } from '../../engine';
import { markKey } from '../../engine/keys';
import { Hand } from './Hand';
import { replay } from './replay';
import type { Solution } from './solution';

beforeEach(() => stage.reset());

function touchesOf(solution: Solution, words?: (move: string) => Solution): string[] {
  const root = node('root', { x: 375, y: 667, size: [750, 1334] });
  stage.root.add(root);
  const log: string[] = [];
  const begun = stage.now;
  for (const type of ['start', 'end'] as const)
    root.on(
      type,
      ({ id, location }) => {
        const { x, y } = root.toLocal(location);
        log.push(`${type} ${id} ${Math.round(x)},${Math.round(y)} @${((stage.now - begun) / 1000).toFixed(1)}`);
      },
      log,
    );
  for (const _ of replay(solution, { root, words, heard: () => false })) stage.step();
  stage.step();
  return log;
}

test('drags end on their last point after the time given, whatever their legs', () => {
  expect(
    touchesOf([
      {
        drag: [
          [0, 0],
          [100, 0],
          [100, 50],
        ],
        for: 1,
      },
    ]),
  ).toEqual(['start 0 0,0 @0.0', 'end 0 100,50 @1.0']);
  // Without `for` the length decides the time: these 640 units take 0.8 seconds. Index 1 is the
  // line of the drag's end.
  expect(
    touchesOf([
      {
        drag: [
          [-320, 0],
          [320, 0],
        ],
      },
    ])[1],
  ).toBe('end 0 320,0 @0.8');
});

test('two fingers, double taps and own words', () => {
  const moves = touchesOf(
    [
      {
        drag: [
          [0, 0],
          [10, 0],
        ],
        with: [
          [50, 0],
          [60, 0],
        ],
      },
      'pair',
      { tap: [9, 9], at: 3 },
    ],
    () => [{ tap: [1, 2], times: 2 }],
  );
  expect(moves.map((line) => line.split(' @')[0])).toEqual([
    'start 0 0,0',
    'start 1 50,0',
    'end 0 10,0',
    'end 1 60,0',
    'start 0 1,2',
    'end 0 1,2',
    'start 0 1,2',
    'end 0 1,2',
    'start 0 9,9',
    'end 0 9,9',
  ]);
  // `at` counts from the beginning of the solution, not from the move before. The last line but
  // one is the start of the last tap.
  expect(moves.at(-2)).toContain('@3.0');
});

/**
 * Plays a wait and two taps with a hand of this seed. Ends also tell how long the press lasted,
 * and lines of the ball close with the distance from its middle. Each call adds another root to
 * the stage, so callers reset it in between.
 */
function pressesOf(seed: number): string[] {
  const root = node('root', { x: 375, y: 667, size: [750, 1334] });
  const [key, ball] = [node('key', { x: 200, size: [24, 24] }), node('ball', { x: -200, size: [200, 200] })];
  stage.root.add(root);
  root.add(key);
  root.add(ball);
  const log: string[] = [];
  const hand = new Hand(seed);
  for (const target of [root, key, ball])
    for (const type of ['start', 'end', 'cancel'] as const)
      target.on(
        type,
        ({ id, press, location, interrupted, stop }) => {
          const { x, y } = target.toLocal(location);
          const held = type === 'end' ? ` ${Math.round(press.until - press.from)} ms` : '';
          const at = target === ball ? ` ${Math.round(Math.hypot(x, y))}` : '';
          log.push(`${id} ${target.name} ${interrupted ? 'interrupted' : type}${held}${at}`);
          // Keeps a touch on the key or the ball from being logged a second time by the root
          // around them.
          stop();
        },
        log,
      );
  hand.layThumb();
  const solution: Solution = [{ wait: 0.2 }, { tap: [200, 0] }, { tap: [-200, 0] }];
  for (const _ of replay(solution, { root, hand, heard: () => false })) hand.step();
  return log;
}

// The key reaches only 12 units from its middle, while a tap may go 20 beside its point. The hand
// shortens a miss until it lies on the target: 20 becomes 14, then 9.8.
test('a hand hits small targets and misses the middle of large ones, while its thumb rests', () => {
  const log = pressesOf(1);
  const kinds = log.map((line) => line.split(' ').slice(0, 3).join(' '));
  expect(kinds).toEqual([
    '0 root start',
    '0 root interrupted',
    '1 key start',
    '1 key end',
    '1 ball start',
    '1 ball end',
  ]);
  const runs = Array.from({ length: 20 }, (_, seed) => {
    stage.reset();
    return pressesOf(seed).at(-1)!.match(/\d+/g)!.map(Number);
  });
  // The last line reads like `1 ball end 67 ms 12`, so its numbers are finger, milliseconds and
  // distance. A press lasts 3 to 12 sixtieths, which is 50 to 200 ms.
  for (const [, held, beside] of runs) {
    expect(held).toBeGreaterThanOrEqual(40);
    expect(held).toBeLessThanOrEqual(200);
    expect(beside).toBeLessThanOrEqual(30);
  }
  expect(new Set(runs.map(String)).size).toBeGreaterThan(10);
  stage.reset();
  expect(pressesOf(1)).toEqual(log);
});

// The key's middle lies at 375 - 305 = 70 and 667 - 597 = 70 on the stage, just where the ball of
// a thumb at the left side comes down.
test('a thumb rolls at the side, and its ball touches the key in the lower corner while a finger is far up', () => {
  const key = node('key', { x: -305, y: -597, size: [100, 100] });
  markKey(key);
  key.on('start', () => {}, key);
  const root = node('root', { x: 375, y: 667, size: [750, 1334] }, [key]);
  stage.root.add(root);
  const log: string[] = [];
  let rolled = 0;
  // Only the thumb, id 0, sets the value; moves of other fingers leave it as it was.
  root.on('move', ({ id, strayed }) => (rolled = id ? rolled : strayed), log);
  const put = vi.spyOn(stage.touches, 'put');
  onTestFinished(() => put.mockRestore());
  const hand = new Hand(1, true, true);
  hand.layThumb();
  // Only the first tap is in the upper half, so only that one brings the ball down. Its 0.2
  // seconds are 12 sixtieths, long enough for the ball, which comes 2 after the fingertip and
  // lifts 4 after it.
  const solution: Solution = [{ wait: 0.2 }, { tap: [0, 300], for: 0.2 }, { tap: [0, -200], for: 0.2 }];
  for (const _ of replay(solution, { root, hand, heard: () => false })) hand.step();
  for (const [type, id, { x, y }] of put.mock.calls)
    if (type !== 'move') log.push(`${id} ${type}${id === 3 ? ` ${x},${y}` : ''}`);
  expect(log).toEqual(['0 start', '1 start', '3 start 70,70', '1 end', '3 end 70,70', '1 start', '1 end']);
  expect(rolled).toBeGreaterThan(0);
  expect(rolled).toBeLessThanOrEqual(30);
});
