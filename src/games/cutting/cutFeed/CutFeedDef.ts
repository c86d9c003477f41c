import type { Node, Point } from '../../../engine';

export const CutFeedEvent = {
  /** `BorderNews`: the ground has a new outline. */
  updateBorder: 'updateBorder',
  /** `SpawnNews`: some ground was cut away. */
  updateSpawn: 'updateSpawn',
  /** `DropNews`: food has reached the box. */
  dropItem: 'dropItem',
} as const;

export interface BorderNews {
  polygon: Point[];
}
export interface SpawnNews {
  /** In the world. */
  lineCenter: Point;
  /** Of the ground that is left. */
  subArea: number;
}
export interface DropNews {
  otherColliderNode: Node;
}
export interface LineInfo {
  startPos: Point;
  endPos: Point;
}

/** Who meets whom: walkers only each other and the border, food in the air not even other food. */
export const groups = {
  ground: 'cutFeed ground',
  falling: 'cutFeed falling',
  chute: 'cutFeed chute',
};
