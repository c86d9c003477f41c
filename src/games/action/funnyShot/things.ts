import type { Solution, Spot } from '../../../kits/replay/solution';

export const bulletRadius = 18;
export const board = { width: 150, height: 26 };
export const cup = { width: 180, height: 170, y: -345 };
export const gearRadius = 46;
export const portalRadius = 56;
export const millLength = 190;
/** The draught of a fan, from the fan on. */
export const draught = { width: 380, height: 150 };
/** The wall of pegs between the cannon and the cup. */
export const wall = { width: 716, top: 476, bottom: -438 };
export const pegRadius = 14;
export const fireKey: Spot = [0, -565];

export interface Baffle {
  at: Spot;
  lineAngle: number;
  baffleAngle: number;
  /** Where the board stands at first, along its stick. */
  start: number;
}
export const stickLength = 240;

export interface FunnyShotLevel {
  cannon: { at: Spot; angle: number; count: number };
  cup: { x: number; count: number };
  baffles: readonly Baffle[];
  /** Each by its route. */
  gears?: readonly (readonly Spot[])[];
  portal?: readonly [from: Spot, to: Spot];
  /** It blows to the right for 1, to the left for −1. */
  fan?: { at: Spot; side: number };
  mill?: Spot;
  pegs?: readonly Spot[];
  guide?: readonly Spot[];
  idea?: string;
  solution?: Solution;
}

export function onStick({ at: [x, y], lineAngle }: Baffle, along: number): Spot {
  const angle = (lineAngle * Math.PI) / 180;
  return [Math.round(x + along * Math.cos(angle)), Math.round(y + along * Math.sin(angle))];
}
