import type { Solution, Spot } from '../../../kits/replay/solution';
import type { FFOperationSign } from './FFDef';

export const field = { width: 700, height: 780 };
export const cannonY = 452;
export const ballRadius = 16;
export const barHeight = 36;
export const gateSize = [150, 64] as const;
export const boardSize = [130, 48] as const;

export interface Gate {
  sign: FFOperationSign;
  value: number;
  at: Spot;
  drift?: number;
  /** The places it jumps between. */
  jumps?: readonly Spot[];
}

export interface FireFightLevel {
  gates: readonly Gate[];
  boards: readonly (readonly [x: number, y: number, hp: number])[];
  bombs: readonly Spot[];
  /** How quickly the computer reloads; the player's is 1. */
  pace: number;
  idea?: string;
  solution?: Solution;
}
