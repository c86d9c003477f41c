import { AnZanTing_Data } from './AnZanTing_Data';

/** The cells around the middle of a 3 by 3 grid, clockwise from the upper left one. */
export const ring: readonly number[] = [1, 2, 3, 5, 8, 7, 6, 4];

/** Steps from the middle: right and up. */
const places: Readonly<Record<number, readonly [right: number, up: number]>> = {
  1: [-1, 1],
  2: [0, 1],
  3: [1, 1],
  4: [-1, 0],
  5: [1, 0],
  6: [-1, -1],
  7: [0, -1],
  8: [1, -1],
};

/** A missing piece, and the third part of its card. */
export const cellSize = 142;

/** From the middle of the grid. */
export type Place = readonly [right: number, up: number];

/** Later levels have their cells closer together, so that the piece covers half of the next one. */
export function placeOf(cell: number, level: number): Place {
  const spacing = level < 8 ? cellSize : cellSize / 2;
  const [x, y] = places[cell];
  return [x * spacing, y * spacing];
}

/** Where the level's card lacks its piece. */
export const gapOf = (level: number): Place => placeOf(AnZanTing_Data.Instance._Arr_Mode2_Pos_Index[level], level);
