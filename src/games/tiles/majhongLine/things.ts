import type { HeapPlace } from '../common/mahjong/heaps';

export interface LinkLevel {
  places: HeapPlace[];
  typeNum: number;
  seconds: number;
  idea: string;
  solution: { bot: number }[];
}

export const [cellWidth, cellHeight] = [77, 108];
/** Tiles of odd layers stand so far off their cells. */
export const oddShift = { x: 38.5, y: -54 };
/** The share of a tile that another one must hide to cover it. */
export const areamPer = 1 / 7;

export const updateIsCanBack = 'updateIsCanBack';
