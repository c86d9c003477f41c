/*
 * Builds the instruments and drums of the music, each a function that writes one sound onto the
 * tape it is given. `struck` and `held` fix the traits of an instrument and return a `Player`;
 * `skin` and `block` fix a pitch and return a `Drum`. Nothing is remembered between calls, so
 * notes may be written in any order as far as this code is concerned.
 */
import { BELL, DRUM, GLASS, MARIMBA, METAL, REED, ROUND, STRING, WOOD } from '../sound/recipe';
import type { Body, Tape, Tone, Voice } from '../sound/tape';

/** Plays one note: when, its pitch, its length in seconds, its strength. */
export type Player = (tape: Tape, at: number, pitch: number, seconds: number, gain: number) => void;
/** Strikes once. */
export type Drum = (tape: Tape, at: number, gain: number) => void;

/** `strength` makes all players equally loud. */
const struck =
  (body: Body, decay: number, strength: number): Player =>
  (tape, at, pitch, _, gain) =>
    tape.strike(at, pitch, gain * strength, decay, body);
/**
 * The pitch is passed twice, so the glide ends where it began. A note of 0.5 seconds is written as
 * 0.54. `voice` is spread last, so that an instrument's own attack or release replaces the
 * defaults here.
 */
const held =
  (tone: Tone, strength: number, voice: Voice): Player =>
  (tape, at, pitch, seconds, gain) =>
    tape.glide(at, seconds + 0.04, pitch, pitch, gain * strength, { tone, attack: 0.02, release: 0.06, ...voice });

const VIBRAPHONE: Body = [
  [1, 1, 1],
  [4, 0.16, 0.45],
  [9.9, 0.05, 0.1],
];
const HOLLOW: Tone = [1, 0.04, 0.45, 0.04, 0.2, 0, 0.07];
/**
 * Odd harmonics of a square wave, each at one over its number: 1, 1/3, 1/5, 1/7, 1/9. The zeros
 * hold the places of the even ones.
 */
const SQUARE: Tone = [1, 0, 0.33, 0, 0.2, 0, 0.14, 0, 0.11];

/**
 * Players made by `struck` ignore the length of the note: only the decay given here differs
 * between them in time.
 */
export const bell = struck(BELL, 1.5, 0.6);
export const vibraphone = struck(VIBRAPHONE, 2.2, 0.55);
export const thumbPiano = struck(GLASS, 0.9, 0.8);
export const marimba = struck(MARIMBA, 0.7, 0.9);
export const pluck = struck(STRING, 0.8, 0.75);
export const harp = struck(STRING, 1.3, 0.65);
export const shortString = struck(STRING, 0.3, 1.4);
export const bass = struck(STRING, 0.65, 1);
export const clarinet = held(HOLLOW, 0.24, { attack: 0.03, wobble: 5, depth: 0.003 });
export const flute = held(ROUND, 0.25, { attack: 0.04, wobble: 5, depth: 0.005 });
export const whistle = held([1, 0.08], 0.28, { attack: 0.03, wobble: 5.5, depth: 0.008 });
export const reed = held(REED, 0.17, { attack: 0.03, wobble: 5.5, depth: 0.007 });
export const square = held(SQUARE, 0.5, { attack: 0.005, release: 0.02, decay: 1.6 });
/**
 * Sets no release, so the 0.06 from `held` stays, while `square` shortens it to 0.02.
 */
export const blip = held(SQUARE, 0.8, { attack: 0.004, decay: 0.4 });
/** A zither's string is bent a little as it rings, and touched before. */
export const zither: Player = (tape, at, pitch, seconds, gain) => {
  // The touch comes 0.07 seconds early, a whole tone lower (440 becomes about 392) and at half the
  // strength of the main strike. Notes of half a second or less go without it.
  if (seconds > 0.5) tape.strike(at - 0.07, pitch * 0.891, gain * 0.3, 0.3, STRING);
  tape.strike(at, pitch, gain * 0.6, 1.3, STRING);
};

const skin =
  (pitch: number): Drum =>
  (tape, at, gain) =>
    tape.strike(at, pitch, gain, 0.22, DRUM);
const block =
  (pitch: number): Drum =>
  (tape, at, gain) =>
    tape.strike(at, pitch, gain, 0.06, WOOD);

export const lowDrum = skin(95);
export const drum = skin(125);
export const highDrum = skin(175);
export const tick = block(1450);
export const tock = block(1150);
export const woodBlock = block(820);
export const gong: Drum = (tape, at, gain) => tape.strike(at, 330, gain, 1.8, METAL);
export const shaker: Drum = (tape, at, gain) => tape.hiss(at, 0.05, 4200, 5200, gain, { attack: 0.012, release: 0.03 });
export const brush: Drum = (tape, at, gain) =>
  tape.hiss(at, 0.09, 1900, 1300, gain, { q: 0.8, attack: 0.003, release: 0.06 });
/** Many voices far away: a soft band of noise where speech lies, and now and then a vowel. */
export const crowd: Drum = (tape, at, gain) => {
  const { random } = tape;
  const pitch = 350 + 500 * random();
  tape.hiss(at, 0.9, pitch, pitch * (0.8 + 0.4 * random()), gain, { q: 2.5, attack: 0.4, release: 0.45 });
  if (random() < 0.4) tape.glide(at, 0.16, 240, 200 + 80 * random(), gain / 2, { tone: REED, attack: 0.05 });
};
