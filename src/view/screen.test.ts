/*
 * Runs fitStage on windows of several shapes and compares its answers with known sizes, then with
 * limits that hold for every row.
 */
import { expect, test } from 'vitest';
import { fitStage } from './screen';

test.each([
  ['a long phone', 390, 844, 3, { stageWidth: 750, stageHeight: 1623.1, width: 390 }],
  ['a short phone', 375, 600, 2, { stageWidth: 833.8, stageHeight: 1334, width: 375 }],
  ['a desk', 1920, 1080, 1, { stageWidth: 1000, stageHeight: 1334, width: 809 }],
  ['a fractional ratio', 411, 731, 2.625, { stageWidth: 750, stageHeight: 1334, width: 411.05 }],
])('%s shows the whole stage on whole pixels', (_, width, height, ratio, expected) => {
  const fit = fitStage(width, height, ratio);
  for (const [key, value] of Object.entries(expected))
    expect(Math.abs(fit[key as keyof typeof expected] - value), `${key} ${fit[key as 'width']}`).toBeLessThan(1.5);
  expect(fit.stageWidth).toBeGreaterThanOrEqual(750);
  // On the desk the width rounds up from 809.6 to 810, so a unit is 0.81 pixels and 1080 / 0.81
  // gives only 1333.3; fitStage lifts that to 1334.
  expect(fit.stageHeight).toBeGreaterThanOrEqual(1334);
  expect(fit.stageWidth).toBeLessThanOrEqual(1000);
  for (const length of [fit.width * fit.ratio, fit.height * fit.ratio])
    expect(Math.abs(length - Math.round(length))).toBeLessThan(1e-6);
});

test('a tablet is filled from edge to edge', () => {
  // 1000 × 1024 / 1334 is 767.6, and rounding up makes it the full 768.
  expect(fitStage(768, 1024, 1).width).toBe(768);
});
