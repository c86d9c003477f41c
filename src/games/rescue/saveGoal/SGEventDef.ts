import type { Point } from '../../../engine';

/** The data of `CheckCanDraw`, in the world; `suc` is called if the finger may draw. */
export type DrawRequest = { suc(): void } & (
  | { touchState: 'start'; touchStartPos: Point }
  | { touchState: 'move'; line: readonly [Point, Point] }
);

export default {
  CheckCanDraw: 'SGCheckCanDraw',
  DrawLineFinish: 'SGDrawLineFinish',
  /** With the seconds until the ball flies. */
  PlayerShoot: 'SGPlayerShoot',
} as const;
