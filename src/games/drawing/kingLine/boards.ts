import { pointInPolygon } from '../../../engine/geometry';
import type { Spot } from '../../../kits/replay/solution';
import { allCells, cornerAt, middleY, pointOf, spotOf } from '../common/joining/lattice';

/** The shores of the islands, as columns and rows of their corners. */
const shores = {
  plain: '0,0 6,0 6,8 0,8',
  cross: '1,0 5,0 5,1 6,1 6,7 5,7 5,8 1,8 1,7 0,7 0,1 1,1',
  bay: '0,0 2,0 2,2 4,2 4,0 6,0 6,8 0,8',
  waist: '0,0 6,0 6,3 5,3 5,5 6,5 6,8 0,8 0,5 1,5 1,3 0,3',
  bend: '0,0 6,0 6,5 4,5 4,6 6,6 6,8 0,8 0,3 2,3 2,2 0,2',
  steps: '2,0 6,0 6,6 5,6 5,7 4,7 4,8 0,8 0,2 1,2 1,1 2,1',
};
export type Shore = keyof typeof shores;
export const shoreOf = (shore: Shore): Spot[] =>
  shores[shore].split(' ').map((corner) => cornerAt(...(corner.split(',').map(Number) as [number, number])));

export function landOf(shore: Shore): number[] {
  const outline = shoreOf(shore).map(pointOf);
  return allCells.filter((cell) => pointInPolygon(pointOf(spotOf(cell)), outline));
}

/** The animals, by their kinds. */
export const pairNames = ['兔子', '小猫', '小狗', '猴子', '小鸡', '老鼠', '小熊'];

export interface PairsBoard {
  shore: Shore;
  pairs: readonly (readonly [Spot, Spot])[];
  /** The pairs show numbers in place of animals and their food. */
  numbered?: boolean;
  /** The kind of the first pair; the others follow it in turn. */
  firstKind: number;
  /** Points, two to a pair, that lie under a bush. */
  covered?: readonly number[];
  /** Takes the place of a point of the first pair. */
  disguise?: 'egg' | 'seedling' | 'gift';
  guide?: readonly Spot[];
}

export interface GridBoard {
  /** "o" is a sprout, "." a stone, "?" a sprout in ice. */
  rows: readonly string[];
  /** Where the stored path begins, for the tip: row and column, from 1. */
  begin?: readonly [number, number];
  guide?: readonly Spot[];
}

export type KingBoard = PairsBoard | GridBoard;

export const gridPitch = ({ rows }: GridBoard) => Math.floor(Math.min(666 / rows[0].length, 888 / rows.length, 200));

export function gridSpot(board: GridBoard, cell: number): Spot {
  const [rows, columns, pitch] = [board.rows.length, board.rows[0].length, gridPitch(board)];
  return [
    ((cell % columns) - (columns - 1) / 2) * pitch,
    middleY + ((rows - 1) / 2 - Math.floor(cell / columns)) * pitch,
  ];
}
