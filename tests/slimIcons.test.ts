/*
 * Rewrites a sample of icon paths with `slimPath` and compares the box around each one before and
 * after.
 */
import { createRequire } from 'node:module';
import { expect, test } from 'vitest';
import { pathBox } from '../src/view/painter/box';
import { slimPath } from '../tools/slimIcons';

const { icons } = createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/icons.json') as {
  icons: Record<string, { body: string }>;
};

test('pictures written with two decimals keep their shapes', () => {
  const paths = Object.values(icons)
    .filter((_, i) => i % 25 === 0)
    .flatMap(({ body }) => [...body.matchAll(/ d="([^"]+)"/g)].map(([, d]) => d));
  expect(paths.length).toBeGreaterThan(500);
  const sides = (path: string) => {
    const { left, top, right, bottom } = pathBox(path);
    return [left, top, right, bottom];
  };
  const moved = paths.filter((path) => {
    const slim = sides(slimPath(path));
    // Written as a negated `<` so that NaN counts as moved, too: a side that can't be computed
    // compares as false.
    return sides(path).some((side, i) => !(Math.abs(side - slim[i]) < 0.03));
  });
  expect(moved).toEqual([]);
});
