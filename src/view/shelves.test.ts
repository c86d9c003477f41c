/*
 * Fills and empties one page in a long pseudo-random run, comparing each new box with those still
 * held, and finally returns them all to see whether the shelves merge again.
 */
import { expect, test } from 'vitest';
import { Shelves, type Spot } from './shelves';

test('boxes never overlap while they come and go, and the page is whole again at the end', () => {
  const size = 256;
  const shelves = new Shelves(size);
  const taken: (Spot & { width: number; height: number })[] = [];
  let seed = 7;
  // The fixed seed gives the same sequence on each run, so a failure can be repeated.
  const random = (below: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % below;
  };
  let most = 0;
  for (let i = 0; i < 3000; i++) {
    if (taken.length && random(100) < 45) {
      const [box] = taken.splice(random(taken.length), 1);
      // The shelves record only free stretches, so whoever returns a box must still know its
      // width.
      shelves.remove(box, box.width);
      continue;
    }
    const [width, height] = [4 + random(60), 4 + random(50)];
    const spot = shelves.add(width, height);
    if (!spot) continue;
    const box = { ...spot, width, height };
    expect(box.x + width).toBeLessThanOrEqual(size);
    expect(box.y + height).toBeLessThanOrEqual(size);
    // Strict comparisons let boxes share an edge.
    const hit = taken.find(
      (other) =>
        box.x < other.x + other.width &&
        other.x < box.x + width &&
        box.y < other.y + other.height &&
        other.y < box.y + height,
    );
    expect(hit).toBeUndefined();
    taken.push(box);
    most = Math.max(
      most,
      taken.reduce((sum, other) => sum + other.width * other.height, 0),
    );
  }
  expect(most / size ** 2).toBeGreaterThan(0.55);
  for (const box of taken) shelves.remove(box, box.width);
  // A box of the full size fits only if the shelves have merged into one with a single unbroken
  // stretch.
  expect(shelves.add(size, size)).toEqual({ x: 0, y: 0 });
});
