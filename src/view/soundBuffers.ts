import type { Clip } from '../engine/clip';
import { idle } from './idle';

/** Works out a sound's samples elsewhere, so that the game goes on meanwhile. */
export type RenderAside = (clip: Clip, sampleRate: number) => Promise<Float32Array>;

type Made = AudioBuffer | Promise<AudioBuffer>;

/** How many are kept of each kind: tunes are long. */
const kept = { effect: 100, music: 2 };
/** Enough for music, and half the work of the device's own rate. */
const musicRate = 24000;
/** Samples that are copied at once: memory is slow when it is first written to, and a tune takes much of it. */
const piece = 2 ** 17;

/** Makes sounds and keeps those that were asked for last. */
export class SoundBuffers {
  /** The latest are the last. Names would not tell them apart: games call sounds of their own as they like. */
  private readonly made = { effect: new Map<Clip, Made>(), music: new Map<Clip, Made>() };

  constructor(
    private readonly effectRate: number,
    private readonly aside?: RenderAside,
  ) {}

  /** `isDue` tells whether somebody waits for the sound. */
  take(clip: Clip, isDue = true): Made {
    const { kind } = clip;
    const made = this.made[kind];
    const buffer = made.get(clip) ?? this.make(clip, isDue);
    made.delete(clip);
    made.set(clip, buffer);
    for (const [oldest] of made) {
      if (made.size <= kept[kind]) break;
      made.delete(oldest);
    }
    return buffer;
  }

  private make(clip: Clip, isDue: boolean): Made {
    const { kind, order } = clip;
    const made = this.made[kind];
    const rate = kind === 'music' ? musicRate : this.effectRate;
    const blank = (length: number) => new AudioBuffer({ length: Math.max(1, length), sampleRate: rate });
    const copy = (samples: Float32Array, buffer: AudioBuffer, from = 0) => {
      buffer.copyToChannel(samples as Float32Array<ArrayBuffer>, 0, from);
      return buffer;
    };
    const aside = order && this.aside;
    // An effect that only the page can make is short, and answers a touch.
    if (!aside && isDue && kind === 'effect') {
      const samples = clip.render(rate) as Float32Array;
      return copy(samples, blank(samples.length));
    }
    const here = () => idle().then(() => clip.render(rate));
    const later = (aside ? aside(clip, rate).catch(here) : here()).then(async (samples) => {
      const buffer = blank(samples.length);
      for (let from = 0; from < samples.length; from += piece) {
        if (from) await new Promise((done) => setTimeout(done));
        copy(samples.subarray(from, from + piece), buffer, from);
      }
      return buffer;
    });
    later.then(
      // It may have become an old one while it was made.
      (buffer) => made.get(clip) === later && made.set(clip, buffer),
      () => made.delete(clip),
    );
    return later;
  }
}
