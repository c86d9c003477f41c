import '../../engine/olderBrowsers';
import type { Clip } from '../../engine/clip';
import { music } from '../music/music';
import { effect, ownSound } from './sounds';

export interface SoundOrder {
  /** Of a clip: who makes it, and of what. */
  order: readonly unknown[];
  rate: number;
}

const makers: Record<string, (...how: never[]) => Clip | undefined> = { music, effect, ownSound };

// Works out sounds beside the game, which would stand still meanwhile.
addEventListener('message', ({ data: { order, rate } }: MessageEvent<SoundOrder>) => {
  const [maker, ...how] = order;
  const samples = makers[maker as string](...(how as never[]))!.render(rate);
  postMessage(samples, { transfer: [samples.buffer] });
});
