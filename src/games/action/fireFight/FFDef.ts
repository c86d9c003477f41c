/*
 * Names and shapes shared by the pieces of the fight, with what its two events carry.
 */
import type { Point } from '../../../engine';

/**
 * The values index battleTypeSprite and typeNums, so they must stay 0 and 1.
 */
export enum FFBallType {
  Self = 0,
  AI = 1,
}
export enum FFCannonState {
  Idle,
  Launch,
}
export enum FFTouchScreenType {
  Start,
  End,
}
/** Each member's name is the sign on the gate. */
export enum FFOperationSign {
  '+' = 0,
  '-' = 1,
  '×' = 2,
  '÷' = 3,
}

export const FFConstant = { VelocityMul: 100 } as const;
export const FFEvent = { LaunchBall: 'FFLaunchBall', TouchScreen: 'FFTouchScreen' } as const;

export interface Launch {
  type: FFBallType;
  pos: Point;
  velocity: Point;
}
export interface ScreenTouch {
  deltaX?: number;
  touchType?: FFTouchScreenType;
  worldPos?: Point;
}
