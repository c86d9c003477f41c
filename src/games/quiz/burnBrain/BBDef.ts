import type { Point } from '../../../engine';
import type { Spot } from '../../../kits/replay/solution';

export const BBEventDef = {
  PlayerMove: 'BBPlayerMove',
  ResetPoint: 'BBResetPoint',
  ChangePointSpr: 'BBChangePointSpr',
  AISelectPoint: 'BBAISelectPoint',
  SetBlockInputVisible: 'BBSetBlockInputVisible',
  HidePlayer: 'BBHidePlayer',
  StartTurn: 'BBStartTurn',
} as const;

/** Who a piece is, or who may travel a line. */
export enum BBPlayerType {
  自己 = 0,
  AI = 1,
  全部 = 2,
}

export enum BBWinAniType {
  无 = 0,
  渐隐 = 1,
  移动 = 2,
}

export const BBPlayerAni = { Idle: 'daiji', Move: 'yidong', Attack: 'dajia' } as const;

export interface PlayerMove {
  id: number;
  playerType: BBPlayerType;
  worldPos: Point;
  /** Put there at once. */
  init: boolean;
}

export const exitPoint = 0;
/** Where the pieces of every board begin. */
export const startPoints = [1, 2] as const;

/** In place of who may walk there: both, but it breaks under the first who does. */
export const frail = 3;

export type Line = readonly [from: number, to: number, who: BBPlayerType | typeof frail];

export interface ChaseBoard {
  points: readonly Spot[];
  /** Their order decides where a follower goes that has lost the track. */
  lines: readonly Line[];
  /** A follower steps into the player's tracks, a hunter takes the shortest way. */
  pursuer: 'follower' | 'hunter';
  /** The index of the pursuer's line that becomes the player's by rubbing. */
  rub?: number;
}

export interface ChaseLevel extends ChaseBoard {
  /** The numbers of the points to go to, or "rub". */
  solution: readonly string[];
}

export interface CupLevel {
  cups: number;
  picks: number;
  rounds: number;
  /** For each round the numbers of its cups: "0,1,2". */
  solution: readonly string[];
}

export type BrainLevel = ChaseLevel | CupLevel;
