import { expect, test } from 'vitest';
import { Atlas, type Page } from './atlas';
import type { Context } from './canvas';

function setUp() {
  const painted: string[] = [];
  const freed: Page[] = [];
  const context = (width: number, height: number) =>
    ({ canvas: { width, height }, setTransform() {}, clearRect() {} }) as unknown as Context;
  const atlas = new Atlas((page) => freed.push(page), context);
  const take = (name: string, width = 100, height = 100, scale = 1) =>
    atlas.take(name, width, height, scale, () => painted.push(name));
  const frames = (count: number) => {
    for (let i = 0; i < count; i++) atlas.changes();
  };
  return { atlas, painted, freed, take, frames };
}

test('each picture is painted once for a scale, also when it was out of use for a moment', () => {
  const { atlas, painted, take } = setUp();
  const first = take('pig');
  expect(take('pig')).toBe(first);
  atlas.release(first);
  atlas.release(first);
  expect(take('pig')).toBe(first);
  expect(take('pig', 100, 100, 2)).toMatchObject({ width: 200, scale: 2 });
  expect(painted).toEqual(['pig', 'pig']);
  atlas.release(first);
  expect(() => atlas.release(first)).toThrow('too often');
});

test('a full page makes room from unused paintings before another page begins', () => {
  const { atlas, take } = setUp();
  const all = Array.from({ length: 100 }, (_, i) => take(`card ${i}`));
  expect(new Set(all.map(({ page }) => page)).size).toBe(1);
  atlas.release(all[42]);
  expect(take('another')).toMatchObject({ page: all[42].page, x: all[42].x, y: all[42].y });
  expect(take('one too many').page).not.toBe(all[0].page);
});

test('changes are told once, as one box a page, and unused pages are freed after a while', () => {
  const { atlas, freed, take, frames } = setUp();
  const kept = take('key', 50, 20);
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
  frames(100);
  expect(freed).toEqual([sky.page]);
  expect(take('sky', 750, 1600, 1.5)).not.toBe(sky);
});

test('what would be too large for a texture is painted smaller', () => {
  expect(setUp().take('wall', 1000, 2000, 3)).toMatchObject({ width: 2048, height: 4096, scale: 2.048 });
});

test('nothing of old paintings is left at the edges of new ones', () => {
  const size = 1024;
  const pixels = new Uint8Array(size * size);
  const fill = (x: number, y: number, width: number, height: number, value: number) => {
    for (let row = Math.max(0, y); row < Math.min(size, y + height); row++)
      pixels.fill(value, row * size + Math.max(0, x), row * size + Math.min(size, x + width));
  };
  const context = {
    canvas: {},
    setTransform() {},
    clearRect: (x: number, y: number, width: number, height: number) => fill(x, y, width, height, 0),
  } as unknown as Context;
  const atlas = new Atlas(
    () => {},
    () => context,
  );
  const paint = (name: string, width: number, height: number) =>
    atlas.take(name, width, height, 1, (_, x, y) => fill(x, y, width, height, 1));
  for (const old of Array.from({ length: 18 }, (_, i) => paint(`old ${i}`, 111, 500))) atlas.release(old);
  const lower = paint('lower', 150, 490);
  const next = paint('next', 100, 498);
  expect([next.page, next.x]).toEqual([lower.page, lower.x + 152]);
  const beside = Array.from({ length: 498 }, (_, row) => pixels[(next.y + row) * size + next.x - 1]);
  expect(Math.max(...beside)).toBe(0);
});
