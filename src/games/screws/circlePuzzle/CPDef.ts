/**
 * Tells hubs from petals and names the board's touch events.
 */
export enum CPBlockType {
  中心 = 0,
  边缘 = 1,
}

export const CPEventDef = {
  TouchStart: 'CirclePuzzleTouchStart',
  TouchMove: 'CirclePuzzleTouchMove',
  TouchEnd: 'CirclePuzzleTouchEnd',
} as const;
