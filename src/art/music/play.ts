/*
 * Turns a mood and a seed into samples. The song is composed from its own seeded random numbers;
 * `play()` then draws key, singers and timing from the tape's, lays bass, chords and drums bar by
 * bar, and puts the melody over them. The result is brought to the level for music at the end.
 */
import { seeded, seedOf } from '../../engine/random';
import { level } from '../sound/loudness';
import { note } from '../sound/recipe';
import { Tape } from '../sound/tape';
import { type Band, bands } from './bands';
import { compose, isDuet, isQuiet, type Song } from './compose';
import { barOf, type Mood, PHRASE, PHRASES, secondsOf } from './moods';
import { bass } from './players';
import { read } from './tablature';

/** The samples of a tune. */
export function render(mood: Mood, seed: string, rate: number): Float32Array {
  // Has to be built as in `music()`: the tempo hangs on this name, and with it the length the clip
  // promises.
  const name = `${mood} ${seed}`;
  const seconds = secondsOf(mood, name);
  const tape = new Tape(PHRASES * seconds, rate, name, true);
  play(bands[mood], songOf(mood, seed), tape, seconds);
  return level(tape.samples, rate, 'music');
}

/** What is sung, and over which chords. */
export const songOf = (mood: Mood, seed: string): Song =>
  compose(seeded(seedOf(seed, mood)), { ...bands[mood], bar: barOf(mood) });

/** Lays a song on the tape; a phrase lasts so many seconds. */
export function play(band: Band, song: Song, tape: Tape, seconds: number): void {
  // The order of the draws below is part of the tune: one more or one less changes all that
  // follow.
  const { random } = tape;
  const { bar } = song;
  const eighth = seconds / (PHRASE * bar);
  // Off the beat a little late: hands, not a machine.
  const late = (band.swings ? 0.33 : 0.12 * random()) * eighth;
  // A bar has 6 or 8 eighths, so an odd `at` is off the beat in whichever bar it lies.
  const time = (phrase: number, at: number) => phrase * seconds + at * eighth + (at % 2 ? late : 0);
  const key = Math.floor(random() * 9) - 4;
  const pitch = (halfTones: number) => note(key + halfTones);
  const { leads } = band;
  const first = Math.floor(random() * leads.length);
  const [lead, other] = [leads[first], leads[(first + 1) % leads.length]];
  const turned = random() < 0.5;

  for (const [phrase, { chords, pattern }] of song.phrases.entries()) {
    const [low, high] = band.patterns[turned && pattern < 2 ? 1 - pattern : pattern];
    for (const [i, chord] of chords.entries()) {
      const [root, third, fifth] = chord;
      // Keeps the bass in a narrow band: a root of 5 sounds at -7, one of 7 at -17 instead of -5.
      const deep = root > 5 ? -24 : -12;
      const steps: Record<string, number> = { 1: root, 3: third, 5: fifth, 8: root + 12 };
      for (const { sign, at, long } of read(low))
        bass(tape, time(phrase, i * bar + at), pitch(steps[sign] + deep), long * eighth, at ? 0.3 : 0.4);
      // Close together near the middle of the piano, whatever the chord: so each note finds the next one beside it.
      const near = chord.map((tone) => ((((tone + 8) % 12) + 12) % 12) - 8).sort((a, b) => a - b);
      // The chord 7, 11, 14 has become -5, -1, 2, and "l" takes the -5.
      for (const { sign, at, long } of read(high))
        for (const tone of sign === 'c' ? near : [near['lmh'.indexOf(sign)]])
          band.chords(tape, time(phrase, i * bar + at), pitch(tone), long * eighth, 0.18);
      // A drum without a quiet pattern rests in the verse, even in its last bar.
      for (const [drum, gain, usual, last = usual, quiet = ''] of band.drums ?? [])
        for (const { at } of read(isQuiet(phrase) ? quiet : i === PHRASE - 1 ? last : usual))
          drum(tape, time(phrase, i * bar + at), gain);
    }
  }
  for (const { phrase, at, long, tone, under } of song.melody) {
    const answers = band.answers && at >= 2 * bar;
    const strength = at % bar === 0 ? 1 : at % 2 ? 0.7 : 0.82;
    // Verse and answer each swap the singers, so both together cancel out: the lead answers in the
    // verse's second half.
    const [one, two] = isQuiet(phrase) !== !!answers ? [other, lead] : [lead, other];
    one(tape, time(phrase, at), pitch(tone + 12), long * eighth, strength);
    if (isDuet(phrase) && long > 1) two(tape, time(phrase, at), pitch(under + 12), long * eighth, 0.4 * strength);
  }
  if (band.room) tape.room(eighth * 1.5, band.room);
}
