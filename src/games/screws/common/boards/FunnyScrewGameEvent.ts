import type { Node } from '../../../../engine';

/** What the pieces of a screw level tell each other on `QuonEventDispatcher`. */
export const FunnyScrewGameEvent = {
  SelectScrew: 'SelectScrew',
  ClickHole: 'ClickHole',
  RevoluteJoint: 'RevoluteJoint',
  UnRevoluteJoint: 'UnRevoluteJoint',
  KeyBeHit: 'KeyBeHit',
  Unlock: 'Unlock',
  DropNode: 'DropNode',
  GameOver: 'GameOver',
  SubGameOver: 'SubGameOver',
  ShowTip: 'ShowTip',
  /** A locked hole's own video was watched. */
  HoleBought: 'FunnyScrewHoleBought',
} as const;

export interface Selected {
  screwNode: Node;
  weldNode: Node;
  isCanBreak: boolean;
}
export interface Pinned {
  boxNodeArr: Node[];
  hole: Node;
}
export interface Released {
  revoluteNode: Node;
}
