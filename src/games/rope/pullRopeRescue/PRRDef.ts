import type { Node, Point } from '../../../engine';

/** The quarters into which its diagonals cut a cell. */
export enum FindPos {
  Up,
  Left,
  Down,
  Right,
}

/** From a cell's middle to where a piece stands in its quarter. */
export const quarterShifts = [
  [0, 50],
  [-50, 0],
  [0, -50],
  [50, 0],
] as const;

/** Where a piece stands: `rolePos.x` is its row, `rolePos.y` its column. */
export interface RoleInfo2 {
  roleNode: Node;
  rolePos: Point;
  currFindPos: FindPos;
  /** Of a prey: a wolf has chosen it. */
  isMark?: boolean;
  /** Of a wolf: it has a path. */
  isHasEndPos?: boolean;
}

export interface RopeInfo {
  startNode: Node;
  endNode: Node;
}
