import { seeded, seedOf } from '../../engine/random';

/** Beats a minute, give or take a twelfth, and whether a bar has only three of them. */
interface Pace {
  beats: number;
  waltz?: true;
}

/** What the page knows of each mood; who plays what in it, the worker knows by `bands.ts`. */
export const moods = {
  menu: { beats: 98 },
  calm: { beats: 90 },
  /** Unhurried, one-two-three. */
  cosy: { beats: 104, waltz: true },
  playful: { beats: 114 },
  /** Sneaks about. */
  curious: { beats: 96 },
  /** For belts and short clocks. */
  lively: { beats: 128 },
  tense: { beats: 112 },
  duel: { beats: 124 },
  festive: { beats: 120 },
  /** As the first machines played. */
  classic: { beats: 100 },
  /** Calm, on a zither. */
  zither: { beats: 90 },
  /** Calm, in the murmur of a market. */
  market: { beats: 90 },
  /** Tense and slow, with a heartbeat. */
  dread: { beats: 88 },
} satisfies Record<string, Pace>;
export type Mood = keyof typeof moods;

/** Bars of a phrase, and phrases of a song. */
export const PHRASE = 4;
export const PHRASES = 8;

/** Eighths of a bar. */
export const barOf = (mood: Mood) => ('waltz' in moods[mood] ? 6 : 8);

/** How many seconds a phrase lasts in the tune with this name. */
export function secondsOf(mood: Mood, name: string): number {
  const tempo = moods[mood].beats * (0.92 + 0.16 * seeded(seedOf(name))());
  return (PHRASE * barOf(mood) * 30) / tempo;
}
