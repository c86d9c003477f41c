/** One stage as it stands in `levels.json`. */
export interface PourWaterLevel {
  idea?: string;
  /** The colour ids of each cup, the top slot first; 0 is empty. */
  cups: number[][];
  /** Seconds on the clock. */
  time: number;
  /** Pours, such as "3>5": cups in their order, counted from 0. */
  solution: string[];
}
