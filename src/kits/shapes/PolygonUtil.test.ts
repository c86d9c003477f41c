/*
 * Checks cutting, crossing and locating on outlines whose answers can be worked out by hand, then
 * cuts random outlines again and again. There no single answer is known, so the test holds what
 * must stay true of all pieces: their total area, a least size, and that none crosses itself.
 */
import { expect, test } from 'vitest';
import { area } from '../../engine/geometry';
import type { Point } from '../../engine/math';
import { seeded } from '../../engine/random';
import { PolygonUtil } from './PolygonUtil';

const points = (...numbers: number[]): Point[] =>
  Array.from({ length: numbers.length / 2 }, (_, i) => ({ x: numbers[2 * i], y: numbers[2 * i + 1] }));
const square = points(0, 0, 100, 0, 100, 100, 0, 100);
/** Two prongs that point up. */
const fork = points(0, 0, 90, 0, 90, 100, 60, 100, 60, 30, 30, 30, 30, 100, 0, 100);

/**
 * Only code 0 counts. Neighbouring edges share a corner and an edge lies on itself, but neither is
 * a crossing with ends on both sides.
 */
const crossesItself = (ring: Point[]) =>
  ring.some((a, i) =>
    ring.some((c, j) => {
      const [b, d] = [ring[(i + 1) % ring.length], ring[(j + 1) % ring.length]];
      return PolygonUtil.lineCrossPoint(a, b, c, d)[0] === 0;
    }),
  );

// Areas stand in rising order, and an empty list means no cut. The fork has 6900: at y = 60 each
// prong loses 30 × 40 = 1200, which leaves 4500, or 5700 if only one is cut through.
test.each([
  ['across', square, [-10, 50, 110, 50], [5000, 5000]],
  ['backwards', square, [110, 50, -10, 50], [5000, 5000]],
  ['corner to corner', square, [-10, -10, 110, 110], [5000, 5000]],
  ['ends inside', square, [-10, 50, 60, 50], []],
  ['misses', square, [-10, 150, 110, 150], []],
  ['along an edge', square, [-10, 100, 110, 100], []],
  ['a mere point', square, [50, 50, 50, 50], []],
  ['through both prongs', fork, [-10, 60, 100, 60], [1200, 1200, 4500]],
  ['through one prong, ending between them', fork, [-10, 60, 45, 60], [1200, 5700]],
  ['starting between the prongs', fork, [45, 60, 100, 60], [1200, 5700]],
  ['a thin rope', points(0, 0, 2, 0, 2, 300, 0, 300), [-5, 100, 5, 100], [200, 400]],
])('a stroke %s', (_, polygon, stroke, areas) => {
  const [from, to] = points(...stroke);
  for (const outline of [polygon, polygon.toReversed()]) {
    // The copy shows that cutting leaves the caller's outline as it was.
    const before = structuredClone(outline);
    const found = PolygonUtil.lineCutPolygon(from, to, outline).map(area);
    expect(found.sort((a, b) => a - b).map(Math.round)).toEqual(areas);
    expect(outline).toEqual(before);
  }
});

test('thousands of strokes lose no area and make no piece that crosses itself', () => {
  // A fixed seed gives the same outlines and strokes on each run, so a failure can be repeated.
  const random = seeded(7);
  let cuts = 0;
  let most = 0;
  for (let run = 0; run < 4000; run++) {
    const corners = 4 + Math.floor(random() * 20);
    // The angles rise from corner to corner, since the random part is at most 0.7 of a step. So
    // the outline goes once round the origin and doesn't cross itself before the first cut.
    let pieces = [
      Array.from({ length: corners }, (_, i) => {
        const radius = 60 + random() * 200;
        const angle = ((i + 0.7 * random()) / corners) * 2 * Math.PI;
        return { x: radius * Math.cos(angle), y: radius * Math.sin(angle) };
      }),
    ];
    const whole = area(pieces[0]);
    for (let stroke = 0; stroke < 6; stroke++) {
      // Two strokes in five are aimed at corners, where crossings are hard to tell.
      const aim = () => {
        const piece = pieces[Math.floor(random() * pieces.length)];
        return random() < 0.4
          ? piece[Math.floor(random() * piece.length)]
          : { x: random() * 400 - 200, y: random() * 400 - 200 };
      };
      const [a, b] = [aim(), aim()];
      const length = Math.hypot(b.x - a.x, b.y - a.y);
      // `at` divides by this length, and two aims can pick the same corner.
      if (length < 1) continue;
      const at = (distance: number) => ({
        x: a.x + ((b.x - a.x) * distance) / length,
        y: a.y + ((b.y - a.y) * distance) / length,
      });
      // The stroke runs up to 900 either way from `a`, so it may also end inside a piece.
      const [from, to] = [at(-900 * random()), at(900 * random())];
      pieces = pieces.flatMap((piece) => {
        const parts = PolygonUtil.lineCutPolygon(from, to, piece);
        if (parts.length) cuts++;
        // No slivers: a part has at least an area of 1, or a tenth of its piece where that is
        // less. A piece of 4 may give parts of 0.4.
        expect(parts.every((part) => area(part) >= Math.min(1, area(piece) / 10))).toBe(true);
        most = Math.max(most, parts.length);
        return parts.length ? parts : [piece];
      });
    }
    expect(Math.abs(pieces.reduce((sum, piece) => sum + area(piece), 0) - whole)).toBeLessThan(1e-6 * whole);
    expect(pieces.filter(crossesItself)).toEqual([]);
  }
  // Without these two the test would also pass if nothing were ever cut, or no piece fell into
  // more than three parts at one stroke.
  expect(cuts).toBeGreaterThan(15_000);
  expect(most).toBeGreaterThan(3);
});

test('where two segments cross or touch', () => {
  const [a, b, c, d] = points(0, 5, 10, 5, 5, 0, 5, 10);
  expect(PolygonUtil.lineCrossPoint(a, b, c, d)).toEqual([0, { x: 5, y: 5 }]);
  expect(PolygonUtil.lineCrossPoint(a, b, ...(points(0, 7, 10, 7) as [Point, Point]))).toEqual([-1, null]);
  const end = { x: 5, y: 5 };
  // `toBe` asks for the same object: a touch hands back the end point itself, not a computed copy.
  expect(PolygonUtil.lineCrossPoint(a, b, end, d)[1]).toBe(end);
  expect(PolygonUtil.lineCrossPoint(a, b, end, { x: 20, y: 5 })).toEqual([1, end]);
  expect(PolygonUtil.isLineSegmentIntersect(a, b, c, d)).toEqual({ x: 5, y: 5 });
  expect(PolygonUtil.isLineSegmentIntersect(a, b, b, d)).toBe(false);
  // Astride the line, but not in reach.
  expect(PolygonUtil.isLineSegmentCross(a, b, { x: 50, y: 0 }, { x: 50, y: 10 })).toBe(true);
});

test('where a point lies', () => {
  // A ray from (−3, 4) meets the corners at x = −2 and x = 2. Each counts once, for the edge that
  // rises from it, which makes two: outside.
  const kite = points(0, 0, 2, 4, 0, 8, -2, 4);
  const where = (x: number, y: number) => PolygonUtil.relationPointToPolygon({ x, y }, kite);
  expect([where(0, 0), where(1, 2), where(0, 3), where(5, 3)]).toEqual([2, 1, 0, -1]);
  // At the height of two corners.
  expect([where(0, 4), where(-3, 4), where(-1, 0), where(-1, 8)]).toEqual([0, -1, -1, -1]);
  expect(PolygonUtil.polygonInPolygon([], kite)).toBe(true);
});

test('crossing points go into the outline from the last edge to the first', () => {
  const outline = points(0, 0, 10, 0, 10, 10, 0, 10);
  const indices = PolygonUtil.splitPolygonByLine({ x: 5, y: -5 }, { x: 5, y: 15 }, outline);
  // Each number is one more than the place of insertion at that moment: (5, 10) goes in at 3, then
  // (5, 0) at 1. Going backwards keeps the places still to be visited unchanged.
  expect(indices).toEqual([4, 2]);
  // The −0 is 0 / −200 from the crossing formula, and `toEqual` would not take a 0 for it.
  expect(outline).toEqual(points(0, 0, 5, -0, 10, 0, 10, 10, 5, 10, 0, 10));
});

test('texture places and curves', () => {
  // The third point lies far above the box, so its v is clamped to 0.
  expect(PolygonUtil.computeUv(points(-5, 10, 5, -10, 0, 99), 10, 20)).toEqual(points(0, 0, 1, 1, 0.5, 0));
  const out = { x: 0, y: 0 };
  PolygonUtil.bezier3(...(points(0, 0, 0, 8, 8, 8, 8, 0) as [Point, Point, Point, Point]), 0.5, out);
  expect(out).toEqual({ x: 4, y: 6 });
});
