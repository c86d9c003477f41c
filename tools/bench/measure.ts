/** A number beside the bar that it must not pass. */
export interface Measure {
  what: string;
  value: number;
  bar: number;
  unit: string;
}

export const mean = (values: readonly number[]): number => values.reduce((sum, one) => sum + one, 0) / values.length;
