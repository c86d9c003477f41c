import type { Solution } from '../../../kits/replay/solution';

/** Where the ground is. */
export const floorY = -440;

interface Board {
  solution?: Solution;
  /** Whether a hand shows the first move. */
  guide?: boolean;
}

/** A heap that must go, all of it. Rows from the top; a digit is a kind, a dot a hole. */
export interface HeapLevel extends Board {
  scene: 'tower' | 'balloon' | 'fire' | 'bus' | 'spider';
  clears: 'lines' | 'columns' | 'groups' | 'both';
  rows: string[];
  seconds: number;
  /** Holes have to close before the first group is tapped: a tap on a lone block does it. */
  settles?: true;
}
export interface GrowingLevel extends Board {
  scene: 'press' | 'rise';
  /** Cells of a line that clears. */
  across: number;
  speed: number;
  seconds: number;
}
export interface BeadLevel extends Board {
  scene: 'beads';
  /** From the top: the piles in walking order, each a list of columns of colours. More than one bead has a gate. */
  storeys: string[][][];
  speed: number;
}
export interface QuotaLevel extends Board {
  scene: 'quota';
  quotas: number[];
  columns: number;
  speed: number;
}
export interface PlankLevel extends Board {
  scene: 'plank';
  columns: number;
  speed: number;
}
/** Rows from the bottom. */
export interface DigLevel extends Board {
  scene: 'burrow' | 'shaft';
  rows: string[];
  /** How many cells above the bottom each gear turns; the lowest comes from the left, the next from the right. */
  gears: number[];
}
export type RescueLevel = HeapLevel | GrowingLevel | BeadLevel | QuotaLevel | PlankLevel | DigLevel;

export const hinge = { x: 250, y: 260 };
export const plankLength = 370;
/** The way out of a shaft, in cells above its bottom. */
export const exitHeight = 4;
