import type { Point } from '../../../engine';

export enum KLEventDef {
  AddKinglineDrawPoint = 'kingLine.addDrawPoint',
  CheckKingling2PointInRect = 'kingLine.checkPointInRect',
  KingSubmitResult = 'kingLine.submitResult',
}

export enum TouchState {
  TouchStart = 0,
  TouchMove = 1,
  TouchEnd = 2,
  /** The stroke doesn't count and can be drawn again. */
  Dropped = 3,
}

/** The group of a point that is covered or in disguise. */
export const noGroup = -1;

/** A position of a stroke between pairs. */
export interface DrawPoint {
  id: number;
  groupId: number;
  /** In the world. */
  point: Point;
  touchState: TouchState;
  /** So far the finger may only have tapped. */
  isTapYet: boolean;
  /** Told where in the world the partner stands. */
  sucFn(partner: Point): void;
  failFn(): void;
}

/** A position of the finger over the grid. */
export interface GridTouch {
  /** In the world. */
  point: Point;
  /** The path has begun. */
  isLine: boolean;
  /** Its last point, in the logic node's space. */
  startPoint: Point;
  sucFn(world: Point): void;
}
