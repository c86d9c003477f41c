import { expect, it } from 'vitest';
import { seeded, seedOf } from '../../engine/random';
import { measure } from '../sound/measure';
import { compose } from './compose';
import { moods } from './moods';
import { music } from './music';

it.each(moods)('%s lies under the effects and closes into a loop', (mood) => {
  expect(measure(music(mood, 'lineHome'), 22050).faults).toEqual([]);
});

it('gives each game a tune of its own, always the same', () => {
  const tune = (seed: string) => JSON.stringify(compose(seeded(seedOf(seed)), { five: true, busy: 0.6 }));
  const tunes = Array.from({ length: 180 }, (_, i) => tune(`game ${i}`));
  expect(new Set(tunes).size).toBe(180);
  expect(tune('game 7')).toBe(tunes[7]);
});

it('keeps melodies in a singing range, on the chord where the bar starts', () => {
  for (let i = 0; i < 200; i++) {
    const manner = [{ five: true, busy: 0.25 }, { minor: true, busy: 0.75 }, { busy: 0.6 }][i % 3];
    const { chords, melody } = compose(seeded(seedOf(`game ${i}`)), manner);
    for (const { bar, at, tone } of melody) {
      expect(tone).toBeGreaterThanOrEqual(3);
      expect(tone).toBeLessThanOrEqual(31);
      if (at === 0) expect(chords[bar].map((one) => one % 12)).toContain(tone % 12);
    }
  }
});
