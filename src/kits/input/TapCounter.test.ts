import { expect, test } from 'vitest';
import { TapCounter, type TapRule } from './TapCounter';

test.each<[TapRule, number[], number[]]>([
  ['pairs', [0, 300, 400, 701, 800], [300, 800]],
  ['fromFirst', [0, 200, 290, 400, 500], [200, 290, 500]],
  ['fromLast', [0, 200, 400, 701, 800], [200, 400, 800]],
])('%s: of taps at %j the double taps are %j', (rule, times, doubles) => {
  const counter = new TapCounter(rule);
  expect(times.filter((time) => counter.tap(time))).toEqual(doubles);
});
