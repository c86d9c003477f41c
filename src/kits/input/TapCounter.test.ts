/*
 * Feeds each rule a row of taps and lists those that count as double, with gaps on both sides of
 * the default 300 milliseconds.
 */
import { expect, test } from 'vitest';
import { TapCounter, type TapRule } from './TapCounter';

// 300 is still in time, 301 (400 to 701) is late. In `fromFirst`, 400 is measured from 0, not from
// 290, and so begins anew.
test.each<[TapRule, number[], number[]]>([
  ['pairs', [0, 300, 400, 701, 800], [300, 800]],
  ['fromFirst', [0, 200, 290, 400, 500], [200, 290, 500]],
  ['fromLast', [0, 200, 400, 701, 800], [200, 400, 800]],
])('%s: of taps at %j the double taps are %j', (rule, times, doubles) => {
  const counter = new TapCounter(rule);
  expect(times.filter((time) => counter.tap({ press: { from: time, until: time } }))).toEqual(doubles);
});

test('the time runs from the lift of the first tap to the touch of the second, also where taps count as they come down', () => {
  const counter = new TapCounter();
  const first = { from: 0, until: 0 };
  expect(counter.tap({ press: first })).toBe(false);
  // The counter keeps the press object itself, so a lift entered later counts: 420 − 120 is 300,
  // in time.
  first.until = 120;
  expect(counter.tap({ press: { from: 420, until: 540 } })).toBe(true);
  counter.tap({ press: { from: 1000, until: 1100 } });
  expect(counter.tap({ press: { from: 1401, until: 1402 } })).toBe(false);
});
