/*
 * Runs the shortest-way search on a graph of four points: 0, 1 and 2 form a triangle whose direct
 * edge between 0 and 2 varies, and 3 is joined to none of them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { FloydArithmetic } from './FloydArithmetic';

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

const matrix = (direct: number) => [
  [0, 1, direct, Infinity],
  [1, 0, 1, Infinity],
  [direct, 1, 0, Infinity],
  [Infinity, Infinity, Infinity, 0],
];

test('a detour is taken only when it is shorter', () => {
  const ways = FloydArithmetic.create(matrix(5), 4).floyd();
  expect(ways.shortPathTable[0][2]).toBe(2);
  expect([ways.getPath(0, 2), ways.getPath(2, 0)]).toEqual([
    [0, 1, 2],
    [2, 1, 0],
  ]);
  ways.updateGraph(matrix(2), 4);
  // `updateGraph` leaves the tables alone, so the old way stands until `floyd` runs again. Then
  // the direct 2 ties with 1 + 1, and a tie keeps the direct edge.
  expect(ways.getPath(0, 2)).toEqual([0, 1, 2]);
  expect(ways.floyd().getPath(0, 2)).toEqual([0, 2]);
});

test('points without a way, the same point and unknown points', () => {
  const ways = FloydArithmetic.create(matrix(5), 4).floyd();
  expect(ways.shortPathTable[3][1]).toBe(Infinity);
  expect(ways.getPath(3, 1)).toEqual([3, 1]);
  expect([ways.getPath(1, 1), ways.getPath(0, 7), ways.getPath(-1, 2)]).toEqual([[], [], []]);
});
