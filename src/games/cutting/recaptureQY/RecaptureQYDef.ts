import type { Node, Point } from '../../../engine';
import type { RecaptureQYPlayerBase } from './RecaptureQYPlayerBase';

/** Heard only by the pieces of the running level. */
export const RecaptureQYEvent = {
  /** `MovedPiece`: a piece of ground is pushed, and takes along who stands on it. */
  CheckPointInSplitPolygon: 'CheckPointInSplitPolygon',
  /** A stroke has cut something. */
  RQYCutSuccess: 'RQYCutSuccess',
  /** `SinkingPiece` */
  SyncDestroyBlockBySameGid: 'SyncDestroyBlockBySameGid',
  /** `PlayerAction`: for everybody who stands on the ground. */
  ExecuteSpecialAction: 'ExecuteSpecialAction',
} as const;

export const RecaptureQYConstant = {
  PlayerAnimation: {
    daiji: 'daiji',
    shibai: 'shibai',
    shengli: 'shengli',
    hejiu: 'hejiu',
    move: 'move',
  },
  Sound: {
    bgm: 'bgm',
    hejiu: 'hejiu',
    qiege: 'qiege',
    haidaoshengli: 'haidaoshengli',
    haidaoshibai: 'haidaoshibai',
    shitoushengli: 'shitoushengli',
    shitoushibai: 'shitoushibai',
    xialuoshengli: 'xialuoshengli',
    yuanhuashengli: 'yuanhuashengli',
    shengli: 'shengli',
  },
} as const;

export interface MovedPiece {
  gid: number;
  /** Moves a node as the piece moves, from the place given. */
  suc: (node: Node, position: Point) => void;
  worldPolygon: readonly Point[];
}

export interface SinkingPiece {
  gid: number;
  sinkY: number;
  sinkTime: number;
}

export type PlayerAction = (player: RecaptureQYPlayerBase) => void;
