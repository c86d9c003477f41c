import type { Point } from '../../../engine';

/** How a level was lost: by all, or by the two who ran into each other. */
export enum RiverLoseType {
  Common = 0,
  Collision = 1,
}

export enum RiverObjectType {
  起始位置 = 0,
  终止位置 = 1,
  障碍物 = 2,
  必须触碰的物体 = 3,
}

/** What a walker does when the level is won. */
export enum RiverResultEffect {
  无 = 0,
  变身 = 1,
}

/** How a walker faces its way: mirrored, or turned. */
export enum RiverMoveDir {
  左右 = 0,
  任意 = 1,
}

/** A point of a route. `time`: milliseconds since the point before it, as the finger drew it. */
export interface RiverWayPoint {
  point: Point;
  time: number;
}

export const RiverEventDef = {
  /** `{ id, ways }`: a route has been drawn for the walkers with that id. */
  SetTouchWayPoint: 'SetTouchWayPoint',
} as const;

export interface DrawnWay {
  id: number;
  ways: readonly RiverWayPoint[];
}
