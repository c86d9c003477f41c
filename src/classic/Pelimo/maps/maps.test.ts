/*
 * Checks each map against its level without drawing it: the walls become a grid of cells, the
 * game's own path search runs over that grid, and the longest way found must stay within the
 * limit. Furniture blocks the way just as walls do, so moving a table can fail this test.
 */
import { expect, it } from 'vitest';
import type { Point } from '../../../engine';
import { GRID_TYPE } from '../GRID_TYPE';
import { levelFile } from '../levelFile';
import { type PathCell, searchPath } from '../searchPath';
import { livingRoom } from './livingRoom';
import type { MapLook } from './mapPrefab';
import { market } from './market';
import { park } from './park';
import { school } from './school';

/**
 * Keep the order of levelFile.data, since the test finds the level by the index of the look.
 */
const looks: readonly (readonly [name: string, look: MapLook, walls: number])[] = [
  ['livingRoom', livingRoom, 23],
  ['school', school, 16],
  ['park', park, 20],
  ['market', market, 30],
];
/** What a role walks in the time for hiding. */
const farthest = 25;

function cellsOf({ walls }: MapLook) {
  // The far edges are exclusive: column 21 with 2 columns covers 21 and 22, not 23.
  const isWall = (x: number, y: number) =>
    walls.some(([, column, row, columns, rows]) => x >= column && x < column + columns && y >= row && y < row + rows);
  const cells = new Map<string, PathCell>();
  for (let y = 1; y <= 33; y++)
    for (let x = 1; x <= 22; x++) {
      const type = isWall(x, y) ? GRID_TYPE.ZhangAiWu : GRID_TYPE.Normal;
      cells.set(`${x}_${y}`, { _Pos_Index: { x, y }, _Default_Grid_Type: type, _Grid_Type: type, _G: 0, _H: 0, _F: 0 });
    }
  return cells;
}

function lengthOf(look: MapLook, from: Point, to: Point): number {
  // Each search gets a new grid, because the search leaves its links in the cells and old ones
  // would spoil the count below.
  const cells = cellsOf(look);
  const [start, end] = [from, to].map(({ x, y }) => cells.get(`${x}_${y}`)!);
  // Infinity exceeds the limit, so a spot that can't be reached fails the test.
  if (!searchPath((x, y) => cells.get(`${x}_${y}`), start, end)) return Number.POSITIVE_INFINITY;
  let length = 0;
  // Follows the links back from the end and counts cells, not steps: with the start included, 25
  // cells are 24 steps.
  for (let cell: PathCell | undefined = end; cell; cell = cell._Pre_One) length++;
  return length;
}

it.each(looks)('%s: everyone reaches every spot in time, and the finder too', (_name, look, walls) => {
  const level = levelFile.data[looks.findIndex(([, one]) => one === look)];
  const point = ([x, y]: readonly [number, number]) => ({ x, y });
  const starts = level.all_role_start_pos.map(point);
  const spots = level.all_pos.map(point);
  // Tries every pair: 9 starts and 9 spots make 81 searches.
  const longest = (from: readonly Point[], to: readonly Point[]) =>
    Math.max(...from.flatMap((one) => to.map((other) => lengthOf(look, one, other))));
  expect(look.walls).toHaveLength(walls);
  expect(look.covers).toHaveLength(spots.length);
  expect(longest(starts, spots)).toBeLessThanOrEqual(farthest);
  expect(longest([point(level.finder_start_pos)], [...starts, ...spots])).toBeLessThanOrEqual(farthest);
});
