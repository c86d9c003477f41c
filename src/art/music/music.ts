import type { Clip } from '../../engine/clip';
import { type Mood, PHRASES, secondsOf } from './moods';

const clips = new Map<string, Clip>();

/** The tune of a game: eight phrases that close into a loop. The seed, its folder's name, decides all but the mood. */
export function music(mood: Mood, seed: string): Clip {
  const name = `${mood} ${seed}`;
  let clip = clips.get(name);
  if (!clip) {
    const phrase = secondsOf(mood, name);
    clip = {
      name,
      kind: 'music',
      seconds: PHRASES * phrase,
      phrase,
      loops: true,
      order: ['music', mood, seed],
      // The band sits in the worker; the page only fetches one where there is no worker.
      render: async (rate) => (await import('./play')).render(mood, seed, rate),
    };
    clips.set(name, clip);
  }
  return clip;
}
