import '../../engine/olderBrowsers';
import type { ReadyClip } from '../../engine/clip';
import type { Mood } from '../music/moods';
import { render } from '../music/play';
import { effect, ownSound } from './sounds';

export interface SoundOrder {
  /** Of a clip: who makes it, and of what. */
  order: readonly unknown[];
  rate: number;
}

const makers: Record<string, (...how: never[]) => Pick<ReadyClip, 'render'> | undefined> = {
  music: (mood: Mood, seed: string) => ({ render: (rate) => render(mood, seed, rate) }),
  effect,
  ownSound,
};

// Works out sounds beside the game, which would stand still meanwhile.
addEventListener('message', ({ data: { order, rate } }: MessageEvent<SoundOrder>) => {
  const [maker, ...how] = order;
  const samples = makers[maker as string](...(how as never[]))!.render(rate);
  postMessage(samples, { transfer: [samples.buffer] });
});
