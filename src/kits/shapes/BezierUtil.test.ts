/*
 * Checks the general curve formula against the cubic one, the derivative against a difference
 * quotient, and the clamping of `t`.
 */
import { expect, test } from 'vitest';
import { BezierUtil } from './BezierUtil';

test('curves of any degree agree with the quadratic and cubic ones', () => {
  expect(BezierUtil.getYangHuiTriangle(5)).toEqual([1, 4, 6, 4, 1]);
  expect(BezierUtil.getBezierPos([0, 0, 10, 0]).filter((_, i) => i % 2 === 0)).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9]);
  const cubic = [0, 0, 10, 40, 50, -20, 80, 30];
  const round = (numbers: number[]) => numbers.map((value) => Math.round(value * 1e6) / 1e6);
  const sampled = BezierUtil.getBezierPos(cubic, 4);
  // With 4 segments the second sample has t = 1/4 and fills places 2 and 3 of the flat list.
  expect(round(sampled.slice(2, 4))).toEqual(round(BezierUtil.getCubicBezierPoint(cubic, 0.25)));
  expect(BezierUtil.getCubicBezierPoint(cubic, 1.5)).toEqual([80, 30]);
  const [x, y] = BezierUtil.getCubicBezierPoint(cubic, 0.5);
  const [x2, y2] = BezierUtil.getCubicBezierPoint(cubic, 0.5 + 1e-6);
  const [dx, dy] = BezierUtil.getCubicBezierFirstDerivative(cubic, 0.5);
  // The derivative is (90, −22.5). `Math.round` takes a half upwards, so both sides give −22.
  expect([(x2 - x) * 1e6, (y2 - y) * 1e6].map(Math.round)).toEqual([Math.round(dx), Math.round(dy)]);
  // `Math.abs` turns −0 into 0, which `toEqual` tells apart.
  expect(BezierUtil.getQuadraticBezierNormal([0, 0, 5, 0, 10, 0], 0.3).map(Math.abs)).toEqual([0, 1]);
});
