import { AnZanTing_Data } from '../../store/data/AnZanTing_Data';

/** The cells around the middle of a 3 by 3 grid, clockwise from the upper left one. */
export const ring: readonly number[] = [1, 2, 3, 5, 8, 7, 6, 4];

/** Steps from the middle: right and up. */
const places: Readonly<Record<number, readonly [x: number, y: number]>> = {
  1: [-1, 1],
  2: [0, 1],
  3: [1, 1],
  4: [-1, 0],
  5: [1, 0],
  6: [-1, -1],
  7: [0, -1],
  8: [1, -1],
};

/** Between neighbouring cells: later levels have them closer together. */
export const spacing = (level: number): number => (level < 8 ? 142 : 71);

export const placeOf = (cell: number, level: number): readonly [x: number, y: number] => {
  const [x, y] = places[cell];
  return [x * spacing(level), y * spacing(level)];
};

/** Where the level's card lacks its piece. */
export const gapOf = (level: number) => placeOf(AnZanTing_Data.Instance._Arr_Mode2_Pos_Index[level], level);
