import type { Clip } from '../../engine/clip';
import { seeded, seedOf } from '../../engine/random';
import { level } from '../sound/loudness';
import { BELL, DRUM, GLASS, MARIMBA, METAL, note, REED, ROUND, STRING, WOOD } from '../sound/recipe';
import { type Body, Tape, type Tone, type Voice } from '../sound/tape';
import { BAR, BARS, compose } from './compose';
import type { Mood } from './moods';

/** Plays one note: when, its pitch, its length in seconds, its strength. */
type Player = (tape: Tape, at: number, pitch: number, seconds: number, gain: number) => void;

const struck =
  (body: Body, decay: number): Player =>
  (tape, at, pitch, _, gain) =>
    tape.strike(at, pitch, gain, decay, body);

const held =
  (tone: Tone, voice: Voice, strength = 0.6): Player =>
  (tape, at, pitch, seconds, gain) =>
    tape.glide(at, seconds + 0.04, pitch, pitch, gain * strength, { tone, attack: 0.02, release: 0.06, ...voice });

const marimba = struck(MARIMBA, 0.7);
const bell = struck(BELL, 1.5);
const thumb = struck(GLASS, 0.9);
const pluck = struck(STRING, 0.8);
const bass = struck(STRING, 0.65);
const flute = held(ROUND, { attack: 0.04, wobble: 5, depth: 0.005 });
const reed = held(REED, { attack: 0.03, wobble: 5.5, depth: 0.007 }, 0.4);
const square = held([1, 0, 0.33, 0, 0.2, 0, 0.14, 0, 0.11], { attack: 0.005, release: 0.02, decay: 1.6 }, 0.4);
/** A zither's string is bent a little as it rings, and touched before. */
const zither: Player = (tape, at, pitch, seconds, gain) => {
  if (seconds > 0.5) tape.strike(at - 0.07, pitch * 0.891, gain * 0.5, 0.3, STRING);
  tape.strike(at, pitch, gain, 1.3, STRING);
};

type Beat = (tape: Tape, at: number, eighth: number, bar: number) => void;

const drum = (tape: Tape, at: number, pitch: number, gain: number) => tape.strike(at, pitch, gain, 0.22, DRUM);
const shake = (tape: Tape, at: number, gain: number) =>
  tape.hiss(at, 0.05, 4200, 5200, gain, { attack: 0.012, release: 0.03 });
const block = (tape: Tape, at: number, pitch: number, gain: number) => tape.strike(at, pitch, gain, 0.06, WOOD);

interface Style {
  beats: number;
  minor?: boolean;
  /** Whether the lead keeps to five notes. */
  five?: boolean;
  /** How many notes a bar of melody has, from 0 (few) to 1 (many). */
  busy: number;
  leads: Player[];
  /** Answers the lead every two bars. */
  answer?: Player;
  chords: Player;
  /** Eighths of a bar on which the bass plays its root, its fifth, and on which the chord sounds. */
  patterns: [root: number[], fifth: number[], chord: number[]][];
  beat?: Beat;
  room?: number;
}

const calm: Style = {
  beats: 84,
  five: true,
  busy: 0.25,
  leads: [bell, thumb],
  chords: held(ROUND, { attack: 0.5, release: 0.9 }, 0.3),
  patterns: [
    [[0], [4], [0]],
    [[0], [5], [0]],
  ],
  room: 0.35,
};

const tense: Style = {
  beats: 112,
  minor: true,
  busy: 0.5,
  leads: [pluck, marimba],
  chords: struck(STRING, 0.25),
  patterns: [
    [[0, 3], [6], [2, 4, 7]],
    [[0, 6], [4], [1, 2, 5, 6]],
  ],
  beat(tape, at, eighth) {
    // A clock: tick, tock.
    if (eighth % 2 === 0) block(tape, at, eighth % 4 ? 1150 : 1450, 0.28);
    if (eighth === 0) drum(tape, at, 95, 0.5);
  },
};

const STYLES: Record<Mood, Style> = {
  menu: {
    beats: 96,
    five: true,
    busy: 0.6,
    leads: [marimba],
    chords: struck(GLASS, 0.5),
    patterns: [
      [[0, 3], [6], [2, 5]],
      [[0, 4], [7], [2, 6]],
    ],
    beat(tape, at, eighth) {
      shake(tape, at, eighth % 2 ? 0.1 : 0.05);
      if (eighth === 2 || eighth === 6) block(tape, at, 820, 0.16);
    },
    room: 0.15,
  },
  calm,
  tense,
  duel: {
    beats: 124,
    minor: true,
    busy: 0.75,
    leads: [pluck, square],
    answer: marimba,
    chords: struck(STRING, 0.2),
    patterns: [
      [[0, 2, 3, 6], [7], [2, 6]],
      [
        [0, 3, 4],
        [6, 7],
        [1, 5],
      ],
    ],
    beat(tape, at, eighth, bar) {
      if (eighth === 0 || eighth === 5) drum(tape, at, 125, 0.65);
      if (eighth === 2 || eighth === 6) tape.hiss(at, 0.09, 1900, 1300, 0.35, { q: 0.8, attack: 0.003, release: 0.06 });
      if (bar % 4 === 3 && eighth > 4) drum(tape, at, 150 + eighth * 14, 0.6);
      shake(tape, at, 0.07);
    },
  },
  festive: {
    beats: 120,
    five: true,
    busy: 0.7,
    leads: [reed],
    answer: pluck,
    chords: struck(STRING, 0.3),
    patterns: [
      [[0, 4], [6], [2, 3, 6]],
      [[0, 3], [4], [2, 6, 7]],
    ],
    beat(tape, at, eighth, bar) {
      if ([0, 3, 4, 6].includes(eighth)) drum(tape, at, eighth ? 170 : 125, eighth ? 0.55 : 0.9);
      if (bar % 4 === 3 && eighth % 2) drum(tape, at, 190, 0.4);
      if (eighth === 4) block(tape, at, 1250, 0.2);
      if (bar % 4 === 0 && eighth === 0) tape.strike(at, 330, 0.45, 1.8, METAL);
    },
  },
  classic: {
    beats: 100,
    busy: 0.6,
    leads: [square],
    chords: held([1, 0, 0.33, 0, 0.2], { attack: 0.004, decay: 0.4 }, 0.2),
    patterns: [
      [
        [0, 2],
        [4, 6],
        [1, 3, 5, 7],
      ],
      [
        [0, 4],
        [2, 6],
        [2, 3, 6, 7],
      ],
    ],
    beat: (tape, at, eighth) => eighth % 4 === 2 && shake(tape, at, 0.16),
  },
  zither: { ...calm, busy: 0.45, leads: [zither], chords: struck(STRING, 1.1) },
  market: {
    ...calm,
    busy: 0.4,
    leads: [thumb, marimba],
    beat(tape, at, eighth) {
      // Many voices far away: soft bands of noise where speech lies, and now and then a vowel.
      if (eighth % 2) return;
      const pitch = 350 + 500 * tape.random();
      tape.hiss(at, 0.9, pitch, pitch * (0.8 + 0.4 * tape.random()), 0.1, { q: 2.5, attack: 0.4, release: 0.45 });
      if (tape.random() < 0.4) tape.glide(at, 0.16, 240, 200 + 80 * tape.random(), 0.05, { tone: REED, attack: 0.05 });
    },
  },
  dread: {
    ...tense,
    beats: 76,
    busy: 0.2,
    leads: [bell, flute],
    beat(tape, at, eighth) {
      if (eighth === 0 || eighth === 4) drum(tape, at, 88, 1);
      if (eighth === 1 || eighth === 5) drum(tape, at, 76, 0.7);
    },
    room: 0.4,
  },
};

const clips = new Map<string, Clip>();

/** The tune of a game: sixteen bars that close into a loop. The seed, its folder's name, decides all but the mood. */
export function music(mood: Mood, seed: string): Clip {
  const name = `${mood} ${seed}`;
  let clip = clips.get(name);
  if (!clip) {
    const style = STYLES[mood];
    const random = seeded(seedOf(name));
    const tempo = style.beats * (0.92 + 0.16 * random());
    const seconds = (BARS * BAR * 30) / tempo;
    clip = {
      name,
      kind: 'music',
      seconds,
      loops: true,
      order: ['music', mood, seed],
      render: (rate) => play(style, name, seconds, rate),
    };
    clips.set(name, clip);
  }
  return clip;
}

function play(style: Style, name: string, seconds: number, rate: number): Float32Array {
  const tape = new Tape(seconds, rate, name, true);
  const { random } = tape;
  const pick = <T>(list: readonly T[]): T => list[Math.floor(random() * list.length)];
  const key = Math.floor(random() * 9) - 4;
  const lead = pick(style.leads);
  const [root, fifth, strum] = pick(style.patterns);
  const tune = compose(random, style);
  const eighth = seconds / (BARS * BAR);
  // Off the beat a little late: hands, not a machine.
  const swing = pick([0, 0.06, 0.12]) * eighth;
  const time = (bar: number, at: number) => (bar * BAR + at) * eighth + (at % 2 ? swing : 0);
  const pitch = (halfTones: number) => note(key + halfTones);

  for (const [bar, chord] of tune.chords.entries()) {
    const low = chord[0] > 5 ? chord[0] - 24 : chord[0] - 12;
    for (const at of root) bass(tape, time(bar, at), pitch(low), 0.4, at ? 0.5 : 0.75);
    for (const at of fifth) bass(tape, time(bar, at), pitch(low + chord[2] - chord[0]), 0.4, 0.45);
    for (const at of strum) {
      const long = strum.length > 1 ? eighth : eighth * BAR;
      for (const tone of chord) style.chords(tape, time(bar, at), pitch(tone > 7 ? tone - 12 : tone), long, 0.2);
    }
    for (let at = 0; at < BAR; at++) style.beat?.(tape, time(bar, at), at, bar);
  }
  for (const { bar, at, long, tone, strength } of tune.melody) {
    const answers = style.answer && bar % 4 > 1;
    const player = answers ? style.answer! : lead;
    player(tape, time(bar, at), pitch(tone), long * eighth, strength);
  }
  if (style.room) tape.room(eighth * 1.5, style.room);
  return level(tape.samples, rate, 'music');
}
