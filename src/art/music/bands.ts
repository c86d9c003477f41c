import type { keys } from './keys';
import type { Mood } from './moods';
import * as by from './players';

/** A band, and what it plays while one of its leads sings. */
export interface Band {
  /** The second of two eighths comes late. */
  swings?: true;
  key: keyof typeof keys;
  /** How many notes the melody has, from 0 (few) to 1 (many). */
  busy: number;
  leads: readonly by.Player[];
  /** The leads take turns, every two bars. */
  answers?: true;
  chords: by.Player;
  /**
   * Bars of bass and chords, one sign an eighth: for the theme, the middle part and the quiet verse. The bass plays the
   * chord's root, its third, its fifth and the octave (1 3 5 8); of the chord sound the low, the middle and the high note,
   * or all (l m h c). "-" goes on, "." is silent.
   */
  patterns: readonly (readonly [bass: string, chords: string])[];
  /** Who strikes, how strongly, and when; then what they play in a phrase's last bar and in the quiet verse. */
  drums?: readonly (readonly [by.Drum, number, string, last?: string, quiet?: string])[];
  /** How much comes back from the walls. */
  room?: number;
}

const calm: Band = {
  key: 'major5',
  busy: 0.25,
  leads: [by.bell, by.vibraphone, by.thumbPiano],
  chords: by.harp,
  patterns: [
    ['1-------', 'l-mhmhm-'],
    ['1---5---', 'lmhmlmhm'],
    ['1-------', 'l-m-h---'],
  ],
  room: 0.3,
};

const tense: Band = {
  key: 'minor5',
  busy: 0.45,
  leads: [by.pluck, by.marimba, by.clarinet],
  chords: by.shortString,
  patterns: [
    ['1--1--5-', '..c.c..c'],
    ['1-1-5-1-', '.cc..cc.'],
    ['1-------', 'l.m.h.m.'],
  ],
  // A clock: tick, tock.
  drums: [
    [by.tick, 0.4, 'x...x...', undefined, 'x.......'],
    [by.tock, 0.4, '..x...x.', undefined, '....x...'],
    [by.lowDrum, 0.5, 'x.......'],
  ],
};

export const bands: Record<Mood, Band> = {
  menu: {
    key: 'major5',
    busy: 0.55,
    leads: [by.marimba, by.thumbPiano],
    chords: by.thumbPiano,
    patterns: [
      ['1--1--5-', '..c..c..'],
      ['1---5--3', '..c...c.'],
      ['1-------', 'l.m.h.m.'],
    ],
    drums: [
      [by.shaker, 0.1, '.x.x.x.x', undefined, ''],
      [by.woodBlock, 0.4, '..x...x.', '..x..xx.'],
    ],
    room: 0.15,
  },
  calm,
  cosy: {
    key: 'major5',
    busy: 0.45,
    leads: [by.clarinet, by.marimba, by.thumbPiano],
    chords: by.shortString,
    patterns: [
      ['1-----', '..c.c.'],
      ['1---5-', '..c.h.'],
      ['1-----', 'l.m.h.'],
    ],
    room: 0.15,
  },
  playful: {
    swings: true,
    key: 'major5',
    busy: 0.55,
    leads: [by.whistle, by.marimba, by.pluck],
    chords: by.shortString,
    patterns: [
      ['1...5...', '..c...c.'],
      ['1...3.5.', '..c..c.c'],
      ['1-------', 'l...h...'],
    ],
    drums: [[by.woodBlock, 0.5, '...x...x', '...x.xxx']],
  },
  curious: {
    swings: true,
    key: 'dorian7',
    busy: 0.35,
    leads: [by.vibraphone, by.clarinet, by.flute],
    chords: by.shortString,
    patterns: [
      ['1-3-5-3-', '...c....'],
      ['8-5-3-1-', '...c..c.'],
      ['1---5---', '..m...h.'],
    ],
    drums: [[by.tick, 0.4, '..x...x.', '..x..xx.']],
    room: 0.2,
  },
  lively: {
    key: 'major7',
    busy: 0.6,
    leads: [by.marimba, by.pluck, by.square],
    chords: by.shortString,
    patterns: [
      ['1---5-5-', '..c...c.'],
      ['1--85--8', '..c..c.c'],
      ['1---5---', 'lmhmlmhm'],
    ],
    drums: [
      [by.drum, 0.3, 'x...x...', 'x...xxx.'],
      [by.brush, 0.17, '..x...x.'],
      [by.shaker, 0.08, 'xxxxxxxx', undefined, 'x.x.x.x.'],
    ],
  },
  tense,
  duel: {
    key: 'minor5',
    busy: 0.7,
    leads: [by.pluck, by.square, by.marimba],
    answers: true,
    chords: by.shortString,
    patterns: [
      ['1-11--15', '..c...c.'],
      ['1--11-55', '.c...c..'],
      ['1---5---', 'l.m.h.m.'],
    ],
    drums: [
      [by.drum, 0.4, 'x....x..', 'x....xxx'],
      [by.brush, 0.22, '..x...x.'],
      [by.shaker, 0.07, 'xxxxxxxx', undefined, 'x.x.x.x.'],
    ],
  },
  festive: {
    key: 'major5',
    busy: 0.6,
    leads: [by.reed, by.pluck],
    answers: true,
    chords: by.shortString,
    patterns: [
      ['1---1-5-', '..cc..c.'],
      ['1--15---', '..c...cc'],
      ['1---5---', 'l.m.h.m.'],
    ],
    drums: [
      [by.drum, 0.55, 'x.......'],
      [by.highDrum, 0.36, '...xx.x.', '.x.xxxxx', 'x...x...'],
      [by.woodBlock, 0.4, '....x...'],
      [by.gong, 0.2, '', '.......x'],
    ],
  },
  classic: {
    key: 'major7',
    busy: 0.5,
    leads: [by.square, by.square],
    chords: by.blip,
    patterns: [
      ['1.1.5.5.', '.c.c.c.c'],
      ['1...5...', '..cc..cc'],
      ['1---5---', 'lmhmlmhm'],
    ],
    drums: [[by.shaker, 0.16, '..x...x.']],
  },
  zither: { ...calm, busy: 0.4, leads: [by.zither, by.flute] },
  market: {
    ...calm,
    busy: 0.4,
    leads: [by.thumbPiano, by.marimba],
    drums: [[by.crowd, 0.1, 'x.x.x.x.', undefined, 'x.x.x.x.']],
  },
  dread: {
    ...tense,
    busy: 0.15,
    leads: [by.bell, by.flute],
    drums: [[by.lowDrum, 0.5, 'xx..xx..', undefined, 'xx......']],
    room: 0.4,
  },
};
