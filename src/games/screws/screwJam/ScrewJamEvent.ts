import type { Node } from '../../../engine';
import type { PictureName } from '../common/plates/pictures';
import type { SJScrewItemLogic } from './SJScrewItemLogic';

export enum SCScrewColorType {
  None,
  Red,
  Blue,
  Yellow,
  Green,
  Purple,
  Pink,
}

export interface SJWaitNodeInfo {
  waitNode: Node;
  /** Parked there, or on its way. */
  waitScrewLogic?: SJScrewItemLogic;
  isLock: boolean;
}

export interface JamLevel {
  picture: PictureName;
  /** Plate by plate from the back; each holds its own plate only. */
  screws: [x: number, y: number, plate: number, colour: SCScrewColorType][];
  /** In the order in which they come. */
  boxes: [colour: SCScrewColorType, wanted: number][];
  idea: string;
  /** A word is the index of a screw. */
  solution: (string | { wait: number })[];
}

/** Where the n-th screw stands in a box, from 0. */
export const placeInBox = (n: number, wanted: number): number => (wanted === 2 ? 70 * n - 35 : 67.5 * n - 67.5);
