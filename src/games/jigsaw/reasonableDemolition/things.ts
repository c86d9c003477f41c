import type { Direction } from '../../../kits/grids/cells';
import { touchWord } from '../common/table/Table';

export interface DemolitionLevel {
  /** The storeys on each cell; "." is no cell. */
  rows: string[];
  /** Row and column of the car. */
  start: readonly [number, number];
  steps: number;
  /** A way that wins. */
  way: Direction[];
  guide?: boolean;
}

export const cellSize = [160, 210] as const;
export const overlap = -10;
export const storeyHeight = 50;
/** How many storeys above itself the car can climb. */
export const climb = 2;

/** In rows and columns. */
export const ways: Record<Direction, readonly [number, number]> = {
  up: [-1, 0],
  down: [1, 0],
  left: [0, -1],
  right: [0, 1],
};

export const swipeWord = (way: Direction) =>
  touchWord({ x: 0, y: 0 }, { x: 110 * ways[way][1], y: -110 * ways[way][0] });
