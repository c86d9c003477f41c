import type { Point, Rect } from '../../../../engine';

export const BHSOEventDef = { CheckCanPut: 'CheckCanPut' } as const;

/** An orange that was let go asks where it may lie; it gets exactly one of the two answers. Places are in the world. */
export interface PutRequest {
  lastIndex: number;
  isInOrignalRect: boolean;
  worldBoundingBox: Rect;
  startWorldPos: Point;
  curWorldPos: Point;
  suc(place: Point, hasLeftStart: boolean, boxIndex: number): void;
  fail(): void;
}
