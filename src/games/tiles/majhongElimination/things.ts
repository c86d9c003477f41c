import type { HeapPlace } from '../common/mahjong/heaps';

export interface EliminationLevel {
  places: HeapPlace[];
  majhongTypeNum: number;
  idea: string;
  solution: { bot: number }[];
}

/** Announced after every change of the bar. */
export const updateVideoBtn = 'updateVideoBtn';
export interface BarNews {
  bottomLength: number;
  /** How many tiles are set aside. */
  outLength: number;
}
