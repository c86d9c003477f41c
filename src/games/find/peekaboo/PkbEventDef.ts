import type { Point } from '../../../engine';

export const PkbEventDef = {
  StartCountDown: 'PkbStartCountDown',
  CheckInPoint: 'PkbCheckInPoint',
  CheckCountDown: 'PkbCheckCountDown',
  CheckGameOver: 'PkbCheckGameOver',
} as const;

/** A dragged hider asks the hiding points whether one takes it; places are in the world. */
export interface PointQuestion {
  playerId: number;
  actionId: number;
  pos: Point;
  suc(target: Point): void;
  fail(): void;
}

/** The seeker's look: `win` if everybody is hidden. */
export interface HidingQuestion {
  win(): void;
  lose(): void;
}
