/*
 * Checks the music by ear and by note. One tune in each mood is rendered and measured, then played
 * twice more with parts of the band silenced, to compare the lead with the rest. The songs of the
 * games are then only composed, not rendered, and their notes are held against each other, their
 * chords and the notes that follow.
 */
import { expect, it, test } from 'vitest';
import { gamePlaces } from '../../core/catalogue/GameLevelConfig.json';
import { loudness } from '../sound/loudness';
import { measure } from '../sound/measure';
import { Tape } from '../sound/tape';
import { type Band, bands } from './bands';
import { moodOf } from './moodOf';
import { type Mood, moods } from './moods';
import { music } from './music';
import { play, render, songOf } from './play';
import { apart } from './singer';

const RATE = 22050;
const allMoods = Object.keys(moods) as Mood[];

it.each(allMoods)('%s lies under the effects, closes into a loop, and its lead is heard over the others', (mood) => {
  const clip = music(mood, 'lineHome');
  const ready = { ...clip, render: (rate: number) => render(mood, 'lineHome', rate) };
  expect(measure(ready, RATE).faults).toEqual([]);
  const band: Band = bands[mood];
  const loudOf = (players: Band) => {
    const tape = new Tape(clip.seconds, RATE / 2, clip.name, true);
    play(players, songOf(mood, 'lineHome'), tape, clip.phrase!);
    return loudness(tape.samples, RATE / 2, 'music');
  };
  // `play()` calls the bass itself, not through the band, so only blank patterns silence it. There
  // is one pair for each pattern, because the song picks them by index.
  const lead = loudOf({ ...band, chords() {}, drums: [], patterns: band.patterns.map(() => ['', '']) });
  const others = loudOf({ ...band, leads: band.leads.map(() => () => {}) });
  expect(lead - others).toBeGreaterThan(3);
  expect(lead - others).toBeLessThan(9);
});

test('the tunes of all games differ, and each can be sung', () => {
  const games = [...gamePlaces].flatMap(([place, [folder]]) => (folder ? [[place, folder]] : []));
  expect(games.length).toBeGreaterThan(150);
  const songs = games.map(([place, folder]) => songOf(moodOf(place), folder));
  expect(new Set(songs.map(({ melody }) => JSON.stringify(melody))).size).toBe(games.length);

  const faults = songs.flatMap(({ phrases, melody, bar }, i) => {
    const tones = melody.map(({ tone }) => tone);
    const wrong: string[] = [];
    if (Math.max(...tones) - Math.min(...tones) > 15) wrong.push('its range is too wide');
    for (const [n, { phrase, at, long, tone }] of melody.entries()) {
      // `at` counts from the start of the phrase: with 8 eighths a bar, 17 falls under the third
      // chord.
      const chord = phrases[phrase].chords[Math.floor(at / bar)];
      // The last note is followed by the first, as the tune loops.
      const next = melody[(n + 1) % melody.length];
      if (at % bar === 0 && !chord.some((other) => apart(tone, other) === 0))
        wrong.push('a bar begins beside its chord');
      if (long > 1 && chord.some((other) => apart(tone, other) === 1)) wrong.push('a long note rubs against its chord');
      if (next.phrase === phrase) continue;
      if (next.tone === tone) wrong.push('a phrase begins with the note that ended the last one');
      // Counted from 0, these phrases close with the motif `home`; the last one leads back to the
      // beginning instead.
      if ([1, 3, 5].includes(phrase) && tone % 12) wrong.push('an answer does not end at home');
    }
    return wrong.map((fault) => `${games[i][0]}: ${fault}`);
  });
  expect(faults).toEqual([]);
});
