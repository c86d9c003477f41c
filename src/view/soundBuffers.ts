import type { Clip } from '../engine/clip';
import { idle } from './idle';

/** Works out a sound's samples elsewhere, so that the game goes on meanwhile. */
export type RenderAside = (clip: Clip, sampleRate: number) => Promise<Float32Array>;

type Made = AudioBuffer | Promise<AudioBuffer>;

/** How many are kept of each kind: tunes are long. */
const kept = { effect: 100, music: 3 };
/** Enough for music, and a third less work than the device's own rate. */
const musicRate = 32000;

/** Makes sounds and keeps those that were asked for last. */
export class SoundBuffers {
  /** The latest are the last. */
  private readonly made = { effect: new Map<string, Made>(), music: new Map<string, Made>() };

  constructor(
    private readonly effectRate: number,
    private readonly aside?: RenderAside,
  ) {}

  /** `isDue` tells whether somebody waits for the sound. */
  take(clip: Clip, isDue = true): Made {
    const { name, kind } = clip;
    const made = this.made[kind];
    const buffer = made.get(name) ?? this.make(clip, isDue);
    made.delete(name);
    made.set(name, buffer);
    for (const [oldest] of made) {
      if (made.size <= kept[kind]) break;
      made.delete(oldest);
    }
    return buffer;
  }

  private make(clip: Clip, isDue: boolean): Made {
    const { name, kind, order } = clip;
    const made = this.made[kind];
    const rate = kind === 'music' ? musicRate : this.effectRate;
    const fill = (samples: Float32Array) => {
      const buffer = new AudioBuffer({ length: Math.max(1, samples.length), sampleRate: rate });
      buffer.copyToChannel(samples as Float32Array<ArrayBuffer>, 0);
      return buffer;
    };
    const aside = order && this.aside;
    // An effect that only the page can make is short, and answers a touch.
    if (!aside && isDue && kind === 'effect') return fill(clip.render(rate));
    const here = () => idle().then(() => clip.render(rate));
    const later = (aside ? aside(clip, rate).catch(here) : here()).then(fill);
    later.then(
      // It may have become an old one while it was made.
      (buffer) => made.get(name) === later && made.set(name, buffer),
      () => made.delete(name),
    );
    return later;
  }
}
