import type { Color, Picture } from '../../../engine';

export enum PigArchCabbageDir {
  Up,
  Down,
  Left,
  Right,
}

/** By heading. Rows count upward, so y is the step in rows and x that in columns. */
export const forwards = [
  { x: 0, y: 1 },
  { x: 0, y: -1 },
  { x: -1, y: 0 },
  { x: 1, y: 0 },
] as const;

export enum PigArchCabbageAnim {
  Eat = 'chi',
  Eat1 = 'chi2',
  Idle = 'daiji',
  Win = 'shengli',
  Hit = 'zhuang',
}

export interface PigArchCabbageSpriteInfo {
  type: number;
  /** The cabbage. */
  sprite: Picture;
  pigBodySprite: Picture;
  pigTailSprite: Picture;
  pigSkin: string;
  /** Of the crumbs. */
  color: Color;
}

/** A pig lies from its head's cell backwards. */
export type PigPlan = [row: number, col: number, dir: PigArchCabbageDir, length: number, type: number];

export interface Garden {
  rows: number;
  cols: number;
  pigs: PigPlan[];
  cabbages: [row: number, col: number, type: number][];
  rocks: [row: number, col: number][];
}

export const cellLength = 101;
