import type { Solution, Spot } from '../../../kits/replay/solution';

export const earth = { width: 720, bottom: -240, top: 380 };
export const rockThickness = 40;
export const drainThickness = 56;

export interface DigLevel {
  /** Where the pump pours; its overflow runs off to the nearer side. */
  source: number;
  tub: number;
  seconds: number;
  /** Ledges of stone, each along its points. */
  rocks?: readonly (readonly Spot[])[];
  /** Old burrows: water that gets into one runs off with it. */
  drains?: readonly (readonly Spot[])[];
  /** Which ground and which animal. */
  place?: number;
  guide?: readonly Spot[];
  idea?: string;
  solution?: Solution;
}
