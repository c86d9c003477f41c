import type { Point } from '../../../engine';

/** What the pieces of a chase and its rules tell each other. */
export const HunterManEventDef = {
  HunterMoveEnd: 'HunterMoveEnd',
  RunerMoveEnd: 'RunerMoveEnd',
  /** The player may drag. */
  DragCoolDown: 'DragCoolDown',
} as const;

/** `pos` is where the finger left the screen. */
export interface RunnerDrop {
  pos: Point;
}
export interface HunterDrop extends RunnerDrop {
  index: number;
}
