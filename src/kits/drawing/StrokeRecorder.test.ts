/*
 * Checks the recorder with plain points and no stage: sampling, barred ways and self-crossing.
 * Points go in through `add`, whose answer tells whether each was kept.
 */
import { expect, test } from 'vitest';
import { StrokeRecorder } from './StrokeRecorder';

const at = (x: number, y = 0) => ({ x, y });

// `beyond` is strict and `atLeast` is not, so 30 is dropped by the first and kept by the second.
// Distances count from the last kept point: after 31, 60 is only 29 away.
test.each([
  [{ beyond: 30 }, [0, 31, 70]],
  [{ atLeast: 30 }, [0, 30, 60]],
])('%j keeps %j, and hands them over once', (sampling, kept) => {
  const stroke = new StrokeRecorder();
  stroke.begin(at(0), sampling);
  for (const x of [20, 30, 31, 60, 70]) stroke.add(at(x));
  expect([stroke.end(), stroke.end(), stroke.add(at(500))]).toEqual([kept.map((x) => at(x)), undefined, false]);
});

test('a stroke waits before a wall until the way from its last point is clear', () => {
  const stroke = new StrokeRecorder();
  stroke.begin(at(0), { isBarred: (from, to) => from.x < 50 && to.x > 50 && to.y < 100 });
  expect([at(60), at(90), at(90, 120)].map((point) => stroke.add(point))).toEqual([false, false, true]);
  expect(stroke.length).toBe(150);
});

test('a stroke crosses its earlier stretches, never its latest', () => {
  const stroke = new StrokeRecorder();
  stroke.begin(at(0));
  for (const point of [at(100), at(100, 100)]) stroke.add(point);
  expect([at(50, 1), at(50), at(50, -10)].map((point) => stroke.crosses(point))).toEqual([false, true, true]);
});
