import type { Solution } from '../../../kits/replay/solution';
import type { Ground } from '../common/country/land';

export const car = { width: 92, length: 160, startY: -400, speed: 1100 };
export const pipeWidth = 72;
export const finishY = 372;

/** A pipe lies across the road at `y`; its middle begins at `x` and shuttles between the two ends of `path`. */
export interface Pipe {
  y: number;
  x: number;
  path: readonly [number, number];
  length: number;
  speed: number;
}

export interface CarLevel {
  ground: Ground;
  seconds: number;
  targetNum: number;
  pipes: readonly Pipe[];
  /** "20,2": twice as fast from 20 seconds on the clock. */
  timeVelocityMsg?: readonly string[];
  guide?: boolean;
}

export interface NailLevel {
  /** "3,2": nails and bombs in each stretch. */
  obstacleRatio: string;
  hitNum: number;
  /** "4,6": six units a step from the fourth nail on. */
  speedArr: readonly string[];
}

export type ResponseLevel = (CarLevel | NailLevel) & { idea?: string; solution?: Solution };
