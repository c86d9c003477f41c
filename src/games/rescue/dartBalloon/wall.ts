import { steps } from '../../../kits/grids/cells';

export const cellSize = 100;

/** The way a dart flies, by the quarter turns of its angle. */
export const flights = [steps.left, steps.down, steps.right, steps.up] as const;

export type Balloon = readonly [line: number, column: number, colour: number];
export type Dart = readonly [line: number, column: number, colour: number, flight: number];

export interface Wall {
  lines: number;
  columns: number;
  balloons: readonly Balloon[];
  darts: readonly Dart[];
  seconds: number;
  /** The dart that the hand points at. */
  guide?: number;
}
