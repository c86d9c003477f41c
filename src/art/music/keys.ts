import type { Scale } from './singer';

export interface Key {
  /** All its notes, on which chords stand, and those that are sung. */
  notes: Scale;
  sung: Scale;
  /** Chords of four bars, by the notes on which they stand: the song's theme, and departures from it. All stay open. */
  themes: readonly string[];
  middles: readonly string[];
  /** Rungs on which a theme begins: of the first chord, but not its root, on which the phrase before it ends. */
  begins: readonly number[];
  /** The chord that leads home, and the rung beside the root from which the last step is taken. */
  closing: readonly [chord: number, rung: number];
}

const MAJOR: Omit<Key, 'sung' | 'begins'> = {
  notes: [0, 2, 4, 5, 7, 9, 11],
  themes: ['0534', '0354', '0314', '0234', '0514', '0324'],
  middles: ['3254', '5234', '3014', '5314', '1504'],
  closing: [4, 1],
};
const DORIAN = [0, 2, 3, 5, 7, 9, 10];

export const keys = {
  /** Major, with five notes for the melody: none of them ever rubs against another. */
  major5: { ...MAJOR, sung: [0, 2, 4, 7, 9], begins: [-2, 2, 3] },
  major7: { ...MAJOR, sung: MAJOR.notes, begins: [2, 4] },
  minor5: {
    notes: [0, 2, 3, 5, 7, 8, 10],
    sung: [0, 3, 5, 7, 10],
    begins: [-2, 1, 3],
    themes: ['0564', '0354', '0264', '0634', '0534'],
    middles: ['3064', '5264', '2634', '5034'],
    closing: [6, -1],
  },
  dorian7: {
    notes: DORIAN,
    sung: DORIAN,
    begins: [2, 4],
    themes: ['0304', '0634', '0364', '0234'],
    middles: ['2634', '3064', '6304', '2364'],
    closing: [6, -1],
  },
} satisfies Record<string, Key>;
