/*
 * Checks the triangles by what they show at single points rather than by their corners. `at` finds
 * the triangle over a point and blends its places in the texture, so the tests hold however a
 * shape is cut up.
 */
import { expect, test } from 'vitest';
import { nothing, type Place, sector, sliced, strip, tiled } from './shapes';

/**
 * The painting is 240 wide with its margins. At half size on the node, the margin reaches 10 units
 * beyond the box, to 60.
 */
const place: Place = {
  left: -50,
  top: -50,
  width: 100,
  height: 100,
  pictureWidth: 200,
  pictureHeight: 200,
  margin: 20,
};

/** Whether a point is covered, and what of the painting it shows. */
function at({ positions: p, uvs, indices }: ReturnType<typeof strip>, x: number, y: number) {
  for (let i = 0; i < indices.length; i += 3) {
    const [a, b, c] = [...indices.slice(i, i + 3)].map((n) => 2 * n);
    // `u`, `v` and `w` are the weights of the three corners; one below zero means the point is
    // outside.
    const det = (p[b + 1] - p[c + 1]) * (p[a] - p[c]) + (p[c] - p[b]) * (p[a + 1] - p[c + 1]);
    const u = ((p[b + 1] - p[c + 1]) * (x - p[c]) + (p[c] - p[b]) * (y - p[c + 1])) / det;
    const v = ((p[c + 1] - p[a + 1]) * (x - p[c]) + (p[a] - p[c]) * (y - p[c + 1])) / det;
    const w = 1 - u - v;
    // The small tolerance lets points on an edge count as covered.
    if (Math.min(u, v, w) < -1e-6) continue;
    return [0, 1].map((n) => Number((uvs[a + n] * u + uvs[b + n] * v + uvs[c + n] * w).toFixed(3)));
  }
  return undefined;
}

test('a strip shows its part in place, and the margin where it reaches an edge', () => {
  // Begins at -50 + 0.4 * 100 = -10, so -20 is bare. At 59, in the margin, the share is 238 / 240.
  const right = strip(place, 'x', 0.4, 1);
  expect(at(right, -20, 0)).toBeUndefined();
  expect(at(right, 0, 0)).toEqual([0.5, 0.5]);
  expect(at(right, 59, 0)?.[0]).toBeCloseTo(0.996);
  // Shares of the height count from below.
  expect(at(strip(place, 'y', 0, 0.3), 0, 30)).toBeDefined();
  expect(at(strip(place, 'y', 0, 0.3), 0, 10)).toBeUndefined();
});

test.each([
  [0, 0.25, [true, false, false, false]],
  [0.25, -0.25, [true, false, false, false]],
  [0.85, 0.7, [true, true, false, true]],
  [0.5, -1, [true, true, true, true]],
])('a sector from %s over %s', (from, range, seen) => {
  const shape = sector(place, from, range, [0.5, 0.5]);
  const corners = [
    [30, -31],
    [-30, -31],
    [-30, 31],
    [30, 31],
  ];
  // The third case runs from 306 to 558 degrees, which leaves out only the lower left corner at
  // about 225.
  expect(corners.map(([x, y]) => Boolean(at(shape, x, y)))).toEqual(seen);
});

test('corners keep their size, tiles theirs', () => {
  const wide = { ...place, left: 0, top: 0, width: 400, height: 200 };
  const shape = sliced(wide, [30, 30, 30, 30]);
  expect(at(shape, 30, 30)).toEqual([50 / 240, 50 / 240].map((n) => Number(n.toFixed(3))));
  expect(at(shape, 370, 100)?.[0]).toBeCloseTo(190 / 240, 2);
  expect(sliced({ ...wide, width: 0 }, [30, 30, 30, 30])).toBe(nothing);
  // 300 / 200 + 0.25 = 1.75: shares beyond 1 stand for the next tile.
  expect(at(tiled(wide, 0.25), 300, 100)).toEqual([1.75, 0.5]);
});
