import type { Point } from '../../../../../engine';

export enum PLCPort2Type {
  /** Its water begins by itself. */
  起点,
  /** It has a jar. */
  终点,
  /** Of a device: water that reaches one of its ports leaves through the others. */
  其它,
}

export enum PLCWaterMoveState {
  None,
  Start,
  Moving,
  End,
}

/** Most are questions, answered within the announcement. Their places lie in the board's space. */
export const PLCEventDef2 = {
  TouchStartPointOutObscale: 'pipelineConnect.TouchStartPointOutObscale',
  TouchStart: 'pipelineConnect.TouchStart',
  CheckMoveLine: 'pipelineConnect.CheckMoveLine',
  CheckStopDraw: 'pipelineConnect.CheckStopDraw',
  DrawWater: 'pipelineConnect.DrawWater',
  EndWaterFinish: 'pipelineConnect.EndWaterFinish',
  StartWater: 'pipelineConnect.StartWater',
} as const;

export interface PointQuestion<Answer extends unknown[] = []> {
  worldPos: Point;
  suc(...answer: Answer): void;
}

export interface LineQuestion {
  line: readonly [Point, Point];
  suc?(): void;
  fail?(): void;
}

export interface StopQuestion extends PointQuestion<[end: Point]> {
  line: readonly [Point, Point];
  path: Point[];
  fail?(): void;
  isTouchEnd?: boolean;
}

export interface WaterPath {
  id: number;
  points: Point[];
}
