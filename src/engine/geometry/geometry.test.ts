/*
 * Pins down how the geometry functions answer at their borders, where touching, lying in a line,
 * lying wholly inside or running clockwise decides the result. Small shapes have answers that can
 * be worked out by hand, while seeded random stars try the splitting into convex parts more
 * broadly. Clipping is imported from its own module, since the index does not export it. The tests
 * share no state, so their order is free.
 */
import { describe, expect, it, test } from 'vitest';
import type { Point } from '../math';
import { seeded } from '../random';
import {
  angleOf,
  area,
  boxMeetsCircle,
  circlesMeet,
  convexParts,
  distanceToSegment,
  entryInto,
  pointInPolygon,
  polygonMeetsCircle,
  polygonsMeet,
  rectHolds,
  rectsMeet,
  segmentMeetsPolygon,
  segmentMeetsRect,
  segmentsMeet,
  signedArea,
  triangulate,
} from '.';
import { intersect, subtract } from './clipping';
import { turn } from './segments';

const points = (...numbers: number[]): Point[] =>
  Array.from({ length: numbers.length / 2 }, (_, i) => ({ x: numbers[2 * i], y: numbers[2 * i + 1] }));
/**
 * Runs anticlockwise with y up, so its signed area is positive; tests that need the other
 * direction reverse it.
 */
const square = (x: number, y: number, size: number) => points(x, y, x + size, y, x + size, y + size, x, y + size);

test.each([
  ['cross', [0, 0, 4, 4, 0, 4, 4, 0], true],
  ['share an end', [0, 0, 4, 4, 4, 4, 9, 0], true],
  ['an end on the other', [0, 0, 4, 0, 2, 0, 2, 5], true],
  ['end just short', [0, 0, 4, 0, 2, 0.001, 2, 5], false],
  ['the lines cross elsewhere', [0, 0, 1, 1, 0, 9, 9, 0], false],
  ['lie on each other', [0, 0, 4, 0, 2, 0, 6, 0], false],
  ['are parallel', [0, 0, 4, 0, 0, 1, 4, 1], false],
  ['follow each other on a slanting line', [1.7, 1.9, 2.5, 2.7, 3.3, 3.5, 4.1, 4.3], false],
])('segments that %s', (_, numbers, meet) => {
  const [a, b, c, d] = points(...numbers);
  // Asked again with the segments swapped and one reversed, since the answer must not depend on
  // their order.
  expect([segmentsMeet(a, b, c, d), segmentsMeet(d, c, a, b)]).toEqual([meet, meet]);
});

test('a segment wholly inside does not meet the outline, one through the closing edge does', () => {
  const [a, b, out] = points(2, 2, 8, 8, -5, 5);
  expect(segmentMeetsPolygon(a, b, square(0, 0, 10))).toBe(false);
  // The way leaves at x = 0, y ≈ 2.86, on the edge from the last corner back to the first, which
  // is found only if the corner index wraps round.
  expect(segmentMeetsPolygon(a, out, square(0, 0, 10))).toBe(true);
  expect(segmentMeetsRect(a, out, { x: 0, y: 0, width: 10, height: 10 })).toBe(true);
});

test.each([
  ['a corner at its height', 1, 5, true],
  ['outside at the height of a corner', -1, 5, false],
  ['on the lower edge', 5, 0, true],
  ['on the upper edge', 5, 10, false],
])('a point in a polygon: %s', (_, x, y, inside) => {
  // The extra corner at (0, 5) lies level with the tested points. From (-1, 5) the right side and
  // the upper left edge each flip the answer and the lower left edge is skipped, so two flips give
  // outside.
  const house = points(0, 0, 10, 0, 10, 10, 0, 10, 0, 5);
  expect(pointInPolygon({ x, y }, house)).toBe(inside);
  expect(pointInPolygon({ x, y }, house.toReversed())).toBe(inside);
});

test('polygons meet by an edge or by lying inside', () => {
  expect(polygonsMeet(square(0, 0, 10), square(3, 3, 2))).toBe(true);
  // No edges meet here or above; swapping the two makes each of the corner checks find the inner
  // square once.
  expect(polygonsMeet(square(3, 3, 2), square(0, 0, 10))).toBe(true);
  expect(polygonsMeet(square(0, 0, 10), square(10, 10, 5))).toBe(true);
  expect(polygonsMeet(square(0, 0, 10), square(11, 0, 5))).toBe(false);
});

test.each([
  ['through a side', [-5, 4, 5, 6], [0, 5]],
  ['over a corner, downwards', [12, 12, 2, 2], [10, 10]],
  ['from within', [3, 4, 50, 4], [3, 4]],
])('a way enters a box %s', (_, way, entry) => {
  const [a, b, expected] = points(...way, ...entry);
  expect(entryInto({ x: 0, y: 0, width: 10, height: 10 }, a, b)).toEqual(expected);
});

test('rectangles and circles that only touch count', () => {
  const rect = { x: 0, y: 0, width: 10, height: 10 };
  expect(rectsMeet(rect, { x: 10, y: 10, width: 1, height: 1 })).toBe(true);
  expect(rectsMeet(rect, { x: 10.1, y: 0, width: 1, height: 1 })).toBe(false);
  expect(rectHolds(rect, { x: 10, y: 0 })).toBe(true);
  expect(circlesMeet({ x: 0, y: 0 }, 2, { x: 3, y: 4 }, 3)).toBe(true);
  expect(circlesMeet({ x: 0, y: 0 }, 2, { x: 3, y: 4 }, 2.9)).toBe(false);
  for (const [x, y, meet] of [
    [13, 5, true],
    [13.1, 5, false],
    [5, 5, true],
    [13, 13, false],
  ] as const) {
    // The circle at (13, 13) is about 4.24 from the corner (10, 10), so a radius of 3 misses,
    // although it would reach by x or y alone.
    expect(polygonMeetsCircle(square(0, 0, 10), { x, y }, 3)).toBe(meet);
    expect(boxMeetsCircle({ centre: { x: 5, y: 5 }, width: 10, height: 10, angle: 0 }, { x, y }, 3)).toBe(meet);
  }
  // Turned by 45 degrees the box reaches 7.07 to the side, and its old corner is free.
  const turned = { centre: { x: 0, y: 0 }, width: 10, height: 10, angle: 45 };
  expect(boxMeetsCircle(turned, { x: 8, y: 0 }, 1)).toBe(true);
  // The turned side faces this point at distance 5 from the centre, and the point is 7.07 away,
  // which leaves a gap of 2.07.
  expect(boxMeetsCircle(turned, { x: 5, y: 5 }, 1)).toBe(false);
});

test('measures', () => {
  expect(area(square(0, 0, 2).toReversed())).toBe(4);
  expect(distanceToSegment({ x: 5, y: 3 }, { x: 0, y: 0 }, { x: 10, y: 0 })).toBe(3);
  expect(distanceToSegment({ x: 13, y: 4 }, { x: 0, y: 0 }, { x: 10, y: 0 })).toBe(5);
  // A segment without length counts as a point, so no division by zero may spoil the result.
  expect(distanceToSegment({ x: 3, y: 4 }, { x: 0, y: 0 }, { x: 0, y: 0 })).toBe(5);
  expect([angleOf({ x: 1, y: 1 }), angleOf({ x: 0, y: -2 })]).toEqual([45, -90]);
  expect(triangulate(square(0, 0, 2))).toHaveLength(6);
});

describe('convex parts', () => {
  it('cover random stars, with at most 12 corners each', () => {
    const random = seeded(5);
    for (let run = 0; run < 500; run++) {
      const corners = 3 + Math.floor(random() * 40);
      const star = Array.from({ length: corners }, (_, i) => {
        const radius = 20 + random() * 200;
        // Each corner stays within the first 0.8 of its own slice, so the angles keep rising and
        // the outline cannot cross itself.
        const angle = ((i + 0.8 * random()) / corners) * 2 * Math.PI;
        return { x: radius * Math.cos(angle), y: radius * Math.sin(angle) };
      });
      const parts = convexParts(run % 2 ? star : star.toReversed());
      const covered = parts.reduce((sum, part) => sum + signedArea(part), 0);
      // Parts under one square unit are dropped, and n corners give at most n − 2 triangles, so
      // the loss stays below the number of corners.
      expect(Math.abs(covered - area(star))).toBeLessThan(corners);
      for (const part of parts) {
        expect(part.length).toBeLessThanOrEqual(12);
        part.forEach((corner, i) => {
          // Strictly above 0: a clockwise part or a leftover point in a line would fail.
          expect(turn(part.at(i - 1)!, corner, part[(i + 1) % part.length])).toBeGreaterThan(0);
        });
      }
    }
  });

  it('keep a convex outline whole, without its points in a line', () => {
    expect(convexParts(points(0, 0, 5, 0, 10, 0, 10, 10, 0, 10))).toEqual([expect.objectContaining({ length: 4 })]);
    expect(convexParts(points(0, 0, 5, 0, 10, 0))).toEqual([]);
    // Its area is 0.81, below the least part of 1.
    expect(convexParts(square(0, 0, 0.9))).toEqual([]);
  });
});

test('clipping gives simple outlines whose areas add up', () => {
  const whole = square(0, 0, 20);
  const corner = square(0, 0, 10);
  const [cut] = intersect([whole], [square(15, 15, 30)]);
  expect(area(cut)).toBe(25);
  expect(intersect([whole], [square(30, 0, 5)])).toEqual([]);
  // What is left are two squares that touch in one point: two outlines, not one that passes it twice.
  const rest = subtract([whole], [corner, square(10, 10, 10)]);
  expect(rest.map(area)).toEqual([100, 100]);
  // A hole runs the other way round.
  const ring = subtract([whole], [square(5, 5, 10)]);
  // The outer outline counts 400 and the hole −100; plain areas would add up to 500.
  expect(ring.reduce((sum, outline) => sum + signedArea(outline), 0)).toBe(300);
});
