/*
 * Checks that `Atlas` shares, places, frees and clears paintings, without a real canvas. Most
 * tests build a fresh atlas over a fake context that only records what was painted, cleared and
 * freed. The last one keeps a byte for each pixel instead, so that leftovers can be found.
 */
import { expect, test } from 'vitest';
import { Atlas, type Page } from './atlas';
import type { Context } from './canvas';

function setUp() {
  const painted: string[] = [];
  const freed: Page[] = [];
  const cleared: number[][] = [];
  const clearRect = (...box: number[]) => cleared.push(box);
  const context = (width: number, height: number) =>
    ({ canvas: { width, height }, setTransform() {}, clearRect }) as unknown as Context;
  const atlas = new Atlas((page) => freed.push(page), context);
  const take = (name: string, width = 100, height = 100, scale = 1) =>
    atlas.take(name, width, height, scale, () => painted.push(name));
  // Ages unused pages: an atlas counts time only in calls of `changes`.
  const frames = (count: number) => {
    for (let i = 0; i < count; i++) atlas.changes();
  };
  return { atlas, painted, freed, cleared, take, frames };
}

test('each picture is painted once for a scale, also when it was out of use for a moment', () => {
  const { atlas, painted, take } = setUp();
  const first = take('pig');
  expect(take('pig')).toBe(first);
  atlas.release(first);
  atlas.release(first);
  expect(take('pig')).toBe(first);
  // The scale is part of the key, so this is a second painting and `pig` is painted twice in all.
  expect(take('pig', 100, 100, 2)).toMatchObject({ width: 200, scale: 2 });
  expect(painted).toEqual(['pig', 'pig']);
  atlas.release(first);
  expect(() => atlas.release(first)).toThrow('too often');
});

test('a full page makes room from unused paintings before another page begins', () => {
  const { atlas, take } = setUp();
  const all = Array.from({ length: 100 }, (_, i) => take(`card ${i}`));
  // With its gap each takes 102 pixels, so ten rows of ten fill 1020 of 1024.
  expect(new Set(all.map(({ page }) => page)).size).toBe(1);
  atlas.release(all[42]);
  expect(take('another')).toMatchObject({ page: all[42].page, x: all[42].x, y: all[42].y });
  expect(take('one too many').page).not.toBe(all[0].page);
});

test('changes are told once, as one box a page, and unused pages are freed after a while', () => {
  const { atlas, freed, take, frames } = setUp();
  const kept = take('key', 50, 20);
  // 750 × 1.5 = 1125 pixels are wider than a shared page, so it gets one of its own.
  const sky = take('sky', 750, 1600, 1.5);
  expect(sky.page).not.toBe(kept.page);
  expect(atlas.changes()).toEqual([
    { page: kept.page, x: 0, y: 0, width: 52, height: 22 },
    { page: sky.page, x: 0, y: 0, width: 1125, height: 2400 },
  ]);
  expect(atlas.changes()).toEqual([]);
  atlas.release(sky);
  frames(30);
  expect(take('sky', 750, 1600, 1.5)).toBe(sky);
  atlas.release(sky);
  // Taking it again didn't reset the page's count, as no `changes` came while it was in use: it
  // goes on from 30 and passes 60 here.
  frames(100);
  expect(freed).toEqual([sky.page]);
  expect(take('sky', 750, 1600, 1.5)).not.toBe(sky);
});

test('nothing old is left around a painting', () => {
  const { cleared, take } = setUp();
  take('low', 100, 90);
  const { x, y } = take('high', 50, 90);
  expect(cleared.at(-1)).toEqual([x - 2, y - 2, 54, 94]);
});

test('what would be too large for a texture is painted smaller', () => {
  // The longer side sets both scales: 4096 / 2000 = 2.048.
  expect(setUp().take('wall', 1000, 2000, 3)).toMatchObject({ width: 2048, height: 4096, scale: 2.048 });
});

test('nothing of an older painting is left around a new one', () => {
  const pixels = new Uint8Array(1024 * 1024);
  const fill = (value: number) => (left: number, y: number, width: number, height: number) => {
    // Clearing begins a gap before the painting, at -2 on the page's edge, hence the lower limits.
    for (let row = Math.max(0, y); row < y + height; row++)
      pixels.fill(value, row * 1024 + Math.max(0, left), row * 1024 + left + width);
  };
  const context = { canvas: {}, setTransform() {}, clearRect: fill(0) } as unknown as Context;
  const atlas = new Atlas(undefined, () => context);
  const take = (name: string, width: number, height: number) =>
    atlas.take(name, width, height, 1, (_context, x, y) => fill(1)(x, y, width, height));
  const old = take('old', 100, 100);
  // With gaps, 102 + 922 fill the width and 102 + 461 + 461 the height, so only the place of `old`
  // can be had again.
  take('rest of the row', 1020 - 100, 100);
  take('all below', 1020, 459);
  take('and below', 1020, 459);
  atlas.release(old);
  take('low', 50, 60);
  expect(take('high', 46, 100)).toMatchObject({ x: 52, y: 0 });
  // Column 51 lies in the gap between both. Clearing for `low` ends at row 61; below that only
  // clearing for `high` removes what `old` left.
  expect(Array.from({ length: 100 }, (_, row) => pixels[row * 1024 + 51])).not.toContain(1);
});
