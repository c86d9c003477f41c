import type { Point } from '../../../engine';
import type { MBBlock } from './MBBlock';

export const MBEventDef = {
  TouchEnd: 'MoveBlockTouchEnd',
  CheckBlockCanMove: 'MoveBlockCheckBlockCanMove',
  /** With the world places of the obstacles that hold a block. */
  CreateObstacleEffect: 'MoveBlockCreateObstacleEffect',
} as const;

export interface Swipe {
  startPos: Point;
  /** Along an axis and of length 1, or zero. */
  dir: Point;
  isTap: boolean;
}

export interface MoveRequest {
  block: MBBlock;
  dir: Point;
  suc(): void;
  fail(blocking: readonly MBBlock[]): void;
}
