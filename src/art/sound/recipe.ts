import type { Body, Tape, Tone } from './tape';

export interface Recipe {
  /** What games call it, with spaces between; each name sounds at a pitch of its own. */
  names: string;
  seconds: number;
  /** It is played over and over: its end runs into its start. */
  loop?: boolean;
  /** Decibels above or below the usual loudness. */
  lift?: number;
  /** Lays the sound on the tape; `p` is the pitch of the name, 1 in the middle, `step` how far a climbing one is up. */
  make(tape: Tape, p: number, step: number): void;
}

export const WOOD: Body = [
  [1, 1, 1],
  [2.57, 0.45, 0.6],
  [4.95, 0.2, 0.35],
];
export const MARIMBA: Body = [
  [1, 1, 1],
  [2, 0.12, 0.7],
  [3.95, 0.28, 0.35],
  [9.2, 0.06, 0.12],
];
export const BELL: Body = [
  [1, 1, 1],
  [2, 0.3, 0.7],
  [2.76, 0.25, 0.5],
  [5.4, 0.12, 0.25],
];
export const GLASS: Body = [
  [1, 1, 1],
  [2.32, 0.25, 0.55],
  [4.25, 0.12, 0.3],
];
export const METAL: Body = [
  [1, 0.8, 1],
  [1.48, 0.5, 0.9],
  [2.63, 0.5, 0.7],
  [4.1, 0.3, 0.5],
];
export const STRING: Body = [
  [1, 1, 1],
  [2, 0.5, 0.75],
  [3, 0.3, 0.55],
  [4, 0.16, 0.4],
  [5, 0.09, 0.3],
];
/** A skin or a board: low, with the overtones by which a small speaker still tells it. */
export const DRUM: Body = [
  [1, 1, 1],
  [1.6, 0.6, 0.6],
  [2.3, 0.4, 0.45],
  [3.6, 0.25, 0.3],
];

export const ROUND: Tone = [1, 0.35, 0.16, 0.05];
/** Dark, with the overtones by which a small speaker still tells a low note. */
export const MUTED: Tone = [0.8, 0.7, 0.4, 0.2, 0.1];
export const REED: Tone = [1, 0.6, 0.7, 0.35, 0.3, 0.15, 0.1];
export const BUZZ: Tone = [1, 0.7, 0.55, 0.45, 0.35, 0.3, 0.22, 0.16, 0.1, 0.07];

/** Pitch of a note, so many half tones above the C in the middle of a piano. */
export const note = (halfTones: number) => 261.63 * 2 ** (halfTones / 12);
