import type { Node, Point } from '../../../engine';

export enum BuildBlockPaveLogicType {
  /** Blocks fall at the start, and the role may be touched. */
  OriginalVersion = 0,
  /** Blocks are solid all along and stay where they are put. */
  NewVersion = 1,
}

/** The start button has been pressed. */
export const GameStart = 'GameStart';

/** Of the colliders that report overlaps. */
export const tags = { body: 0, goal: 1, hazard: 2, sensitive: 2, deadly: 3 } as const;

export interface AdsorbPos {
  pos: Point;
}

export interface RoleReport {
  result: boolean;
  /** Whether the ghost rises. */
  isPlayYl?: boolean;
}

export type BlockCallback = (block: Node, outline: readonly Point[]) => void;
