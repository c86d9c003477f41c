/**
 * Holds the colours, collider tags and event names by which the candy scripts understand each
 * other.
 */
export enum BallType {
  white = 0,
  color = 1,
}

export const Tag = { ball: 1, crocodile: 4, line: 5, bomb: 6, noWhite: 7 } as const;

export const CandyEvent = {
  collisionEnter: 'collisionEnter',
  hitLine: 'hitLine',
  whiteDrop: 'whiteDrop',
  zhaBall: 'zhaBall',
  zha: 'zha',
  zhaEYu: 'zhaEYu',
} as const;
