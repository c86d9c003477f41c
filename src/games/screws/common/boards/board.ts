import type { PictureName } from '../plates/pictures';

/** Holes go by their index. */
export interface ScrewBoard {
  picture: PictureName;
  holes: [x: number, y: number][];
  /** So many of the first holes hold a screw; it pins every plate that it lies in. */
  screws: number;
  /** Opens for a video, or with the key. */
  lockedHole?: number;
  lockedScrew?: number;
  key?: [x: number, y: number];
  breakable?: number;
  seconds: number;
  idea: string;
  /** "3>5" moves a screw, "3!" breaks it. */
  solution: (string | { wait: number })[];
}

export const screwRadius = 24;
/** The wall's size, the place of its middle in the level, and the height of the spare holes on it. */
export const wall = { width: 702, height: 880, y: -52, railY: 378 };

export const readMove = (word: string) => word.split(/[>!]/).filter(Boolean).map(Number);
