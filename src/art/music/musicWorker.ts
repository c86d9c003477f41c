import type { Mood } from './moods';
import { music } from './music';

export interface MusicOrder {
  /** A music clip's name: its mood and its seed. */
  name: string;
  rate: number;
}

// Works out tunes beside the game, which would stand still meanwhile.
addEventListener('message', ({ data }: MessageEvent<MusicOrder>) => {
  const cut = data.name.indexOf(' ');
  const samples = music(data.name.slice(0, cut) as Mood, data.name.slice(cut + 1)).render(data.rate);
  postMessage({ name: data.name, samples }, { transfer: [samples.buffer] });
});
