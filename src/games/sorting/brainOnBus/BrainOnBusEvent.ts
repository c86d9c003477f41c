import type { BusData } from './BrainOnBusMap';

export const BrainOnBusEvent = {
  /** A seat was let go. */
  BOBTouchEnd: 'BOBTouchEnd',
  /** Nobody walks and the bus stands. */
  BOBRest: 'BOBRest',
} as const;

export interface BusLevel {
  buses: BusData[];
  seconds: number;
  /** "3 ULL": that seat of the standing bus slides up, left and left. */
  solution: string[];
}

export const cellSize = 96;
