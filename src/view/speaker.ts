import type { Speaker } from '../engine/audio';
import type { Clip } from '../engine/clip';
import { runtime } from '../engine/runtime';

/** Works out a tune's samples elsewhere, so that the game goes on meanwhile. */
export type RenderAside = (clip: Clip, sampleRate: number) => Promise<Float32Array>;

interface Voice {
  readonly id: number;
  readonly clip: Clip;
  readonly loop: boolean;
  readonly step: number;
  source?: AudioBufferSourceNode;
  /** When it began, on the context's clock, and how far it was by then. */
  began: number;
  offset: number;
  paused: boolean;
}

const mostOfOneName = 4;
/** Tunes are long: only the last few are kept. */
const keptTunes = 3;
/** Enough for music, and a third less work than the device's own rate. */
const musicRate = 32000;
const gestures = ['pointerdown', 'pointerup', 'touchend', 'keydown'] as const;

/** Makes the game heard, from the first touch on: browsers allow no sound before. */
export class WebSpeaker implements Speaker {
  private context?: AudioContext;
  private readonly gains = new Map<Clip['kind'], GainNode>();
  private readonly volumes = { effect: 1, music: 1 };
  private readonly buffers = new Map<string, AudioBuffer | Promise<AudioBuffer>>();
  private voices: Voice[] = [];
  /** Names of the music in `buffers`, latest last. */
  private tunes: string[] = [];
  private resting = false;

  constructor(private readonly aside?: RenderAside) {
    for (const type of gestures) addEventListener(type, this.wake, true);
  }

  play(id: number, clip: Clip, loop: boolean, volume: number): void {
    this.setVolume(clip.kind, volume);
    const same = this.voices.filter((voice) => voice.clip.name === clip.name);
    const { step } = runtime;
    // What asks to be heard at once several times is one sound, not a louder one.
    if (!loop && same.some((voice) => voice.step === step)) return;
    if (same.length >= mostOfOneName) this.stop(same[0].id);
    // Before the first touch only what lasts is remembered.
    if (!this.context && !loop) return;
    const voice: Voice = { id, clip, loop, step, began: 0, offset: 0, paused: false };
    this.voices.push(voice);
    this.begin(voice);
  }

  stop(id: number): void {
    const voice = this.voices.find((other) => other.id === id);
    if (!voice) return;
    this.voices.splice(this.voices.indexOf(voice), 1);
    this.silence(voice);
  }

  pause(id?: number): void {
    for (const voice of this.meant(id)) {
      if (voice.paused) continue;
      voice.paused = true;
      if (voice.source && this.context)
        voice.offset = (voice.offset + this.context.currentTime - voice.began) % voice.clip.seconds;
      this.silence(voice);
    }
  }

  resume(id?: number): void {
    for (const voice of this.meant(id)) {
      if (!voice.paused) continue;
      voice.paused = false;
      this.begin(voice);
    }
  }

  setVolume(kind: Clip['kind'], volume: number): void {
    if (volume === this.volumes[kind]) return;
    this.volumes[kind] = volume;
    const { context } = this;
    // A short glide: a jump would click.
    if (context) this.gains.get(kind)?.gain.setTargetAtTime(volume, context.currentTime, 0.02);
  }

  /** Stands still with a hidden page. */
  rest(resting: boolean): void {
    this.resting = resting;
    if (!this.context) return;
    const done = resting ? this.context.suspend() : this.context.resume();
    done.catch(() => {});
  }

  close(): void {
    for (const type of gestures) removeEventListener(type, this.wake, true);
    this.context?.close().catch(() => {});
    this.context = undefined;
    this.voices = [];
  }

  /** Every touch may wake it again: a call or another app may have taken the sound away. */
  private readonly wake = (): void => {
    if (!this.context) {
      if (typeof AudioContext === 'undefined') return;
      const context = new AudioContext();
      this.context = context;
      for (const kind of ['effect', 'music'] as const) {
        const gain = new GainNode(context, { gain: this.volumes[kind] });
        gain.connect(context.destination);
        this.gains.set(kind, gain);
      }
      for (const voice of this.voices) this.begin(voice);
    }
    if (this.context.state !== 'running' && !this.resting) this.context.resume().catch(() => {});
  };

  private meant(id: number | undefined): Voice[] {
    return this.voices.filter((voice) => (id === undefined ? voice.clip.kind === 'effect' : voice.id === id));
  }

  private begin(voice: Voice): void {
    const { context } = this;
    if (!context || voice.paused) return;
    const buffer = this.bufferOf(voice.clip, context);
    if (buffer instanceof AudioBuffer) this.sound(voice, buffer, context);
    else
      buffer.then(
        (ready) => {
          // It may have been stopped or paused while it was made.
          if (this.voices.includes(voice) && !voice.paused && !voice.source) this.sound(voice, ready, context);
        },
        (error) => console.error(`The sound "${voice.clip.name}" could not be made.`, error),
      );
  }

  private sound(voice: Voice, buffer: AudioBuffer, context: AudioContext): void {
    const source = new AudioBufferSourceNode(context, { buffer, loop: voice.loop });
    source.connect(this.gains.get(voice.clip.kind)!);
    source.onended = () => {
      if (voice.source === source) this.stop(voice.id);
    };
    source.start(0, voice.offset);
    voice.source = source;
    voice.began = context.currentTime;
  }

  private silence(voice: Voice): void {
    const { source } = voice;
    voice.source = undefined;
    if (!source) return;
    source.onended = null;
    source.stop();
    source.disconnect();
  }

  private bufferOf(clip: Clip, context: AudioContext): AudioBuffer | Promise<AudioBuffer> {
    const { name, kind } = clip;
    const made = this.buffers.get(name);
    if (made) return made;
    const rate = kind === 'music' ? musicRate : context.sampleRate;
    const fill = (samples: Float32Array) => {
      const buffer = new AudioBuffer({ length: Math.max(1, samples.length), sampleRate: rate });
      buffer.copyToChannel(samples as Float32Array<ArrayBuffer>, 0);
      // A tune may have become an old one while it was made.
      if (kind === 'effect' || this.tunes.includes(name)) this.buffers.set(name, buffer);
      return buffer;
    };
    // An effect answers a touch and must come at once; it is short.
    if (kind === 'effect') return fill(clip.render(rate));
    const here = () => idle().then(() => clip.render(rate));
    const later = (this.aside ? this.aside(clip, rate).catch(here) : here()).then(fill);
    this.buffers.set(name, later);
    later.catch(() => this.buffers.delete(name));
    this.dropOldTunes(name);
    return later;
  }

  private dropOldTunes(latest: string): void {
    this.tunes = [...this.tunes.filter((name) => name !== latest), latest];
    for (const name of this.tunes.splice(0, Math.max(0, this.tunes.length - keptTunes))) this.buffers.delete(name);
  }
}

const idle = () =>
  new Promise<void>((resolve) => {
    if (typeof requestIdleCallback === 'function') requestIdleCallback(() => resolve(), { timeout: 2000 });
    else setTimeout(resolve, 200);
  });
