import type { Spot } from '../../../../kits/replay/solution';

/** What lies on the field: its name and its place. */
export type Thing = readonly [name: string, x: number, y: number];

export interface EnclosureBoard {
  theme: string;
  wanted: readonly Thing[];
  unwanted: readonly Thing[];
  /** The rope is tight with so many links. */
  links: number;
  /** The hand shows this stroke. */
  guide?: readonly Spot[];
}

export const posts: readonly Spot[] = [
  [-84, -372],
  [84, -372],
];
export const thingRadius = 40;
export const linkRadius = 12;
