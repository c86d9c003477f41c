import type { Speaker } from '../engine/audio';
import type { Clip } from '../engine/clip';
import { runtime } from '../engine/runtime';
import { idle } from './idle';
import { type RenderAside, SoundBuffers } from './soundBuffers';

interface Voice {
  readonly id: number;
  readonly clip: Clip;
  readonly loop: boolean;
  readonly step: number;
  /** How many times as fast as it was made it is played, and so as high. */
  readonly pitch: number;
  heard?: { source: AudioBufferSourceNode; gain: GainNode };
  /** When it began, on the context's clock, and how far it was by then. */
  began: number;
  offset: number;
  paused: boolean;
}

const mostOfOneName = 4;
/** Milliseconds after which an answer to a touch would only confuse. */
const patience = 400;
/** Seconds in which a sound that is cut comes and goes: at once it would tick. */
const cut = 0.02;
const gestures = ['pointerdown', 'pointerup', 'touchend', 'keydown'] as const;

/** Half tones by which chimes climb that follow each other within so many steps of time, and then come down again. */
const ladder = [0, 2, 4, 7, 9, 12, 14, 16, 19];
const climbSteps = 120;

/** The loudest sum of sounds that is told apart from a louder one. */
const loudest = 2;
/** Leaves all that one sound reaches as it is, and bends what goes beyond, so that many at once never crackle. */
const bend = Float32Array.from({ length: 2001 }, (_, i) => {
  const value = loudest * (i / 1000 - 1);
  const over = Math.abs(value) - 0.8;
  return over > 0 ? Math.sign(value) * (0.8 + 0.2 * Math.tanh(over / 0.2)) : value;
});

/** Makes the game heard, from the first touch on: browsers allow no sound before. */
export class WebSpeaker implements Speaker {
  private context?: AudioContext;
  private isTouched = false;
  /** Since the last touch that woke it. */
  private running?: Promise<void>;
  private readonly gains = new Map<Clip['kind'], GainNode>();
  private readonly volumes = { effect: 1, music: 1 };
  private buffers?: SoundBuffers;
  /** Wanted before there was a context. */
  private readonly early = new Set<Clip>();
  private voices: Voice[] = [];
  /** Where each tune that was stopped goes on, in seconds: a level that follows another begins no tune anew. */
  private readonly reached = new Map<string, number>();
  private climb = { at: 0, step: Number.NEGATIVE_INFINITY };
  private resting = false;

  constructor(private readonly aside?: RenderAside) {
    for (const type of gestures) addEventListener(type, this.wake, true);
  }

  /** Opens the way to the loudspeaker while nobody waits: the first touch would be held up by it. */
  open(): void {
    idle().then(() => {
      if (this.isTouched) return;
      // Until the touch it costs no power, also where sounds are allowed from the start.
      const context = this.connect();
      context?.suspend().catch(() => {});
    });
  }

  prepare(clip: Clip): void {
    if (this.buffers) this.buffers.take(clip, false);
    else this.early.add(clip);
  }

  play(id: number, clip: Clip, loop: boolean, volume: number): void {
    this.setVolume(clip.kind, volume);
    const same = this.voices.filter((voice) => voice.clip.name === clip.name);
    const { step } = runtime;
    // What asks to be heard at once several times is one sound, not a louder one.
    if (!loop && same.some((voice) => voice.step === step)) return;
    if (same.length >= mostOfOneName) this.stop(same[0].id);
    // Before the first touch only what lasts is remembered.
    if (!this.isTouched && !loop) return;
    const pitch = clip.climbs ? this.nextPitch(step) : 1;
    const voice: Voice = {
      id,
      clip,
      loop,
      step,
      pitch,
      began: 0,
      offset: this.reached.get(clip.name) ?? 0,
      paused: false,
    };
    this.voices.push(voice);
    this.begin(voice);
  }

  stop(id: number): void {
    const voice = this.voices.find((other) => other.id === id);
    if (!voice) return;
    this.voices.splice(this.voices.indexOf(voice), 1);
    const { name, phrase, seconds } = voice.clip;
    // At the next phrase; one that had hardly begun comes again.
    if (phrase) this.reached.set(name, (Math.ceil(this.placeOf(voice) / phrase - 0.1) * phrase) % seconds);
    this.silence(voice);
  }

  pause(id?: number): void {
    for (const voice of this.meant(id)) {
      if (voice.paused) continue;
      voice.paused = true;
      voice.offset = this.placeOf(voice);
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
    // Browsers complain about what would sound before a touch.
    if (!this.context || !this.isTouched) return;
    if (resting) this.context.suspend().catch(() => {});
    else this.run(this.context);
  }

  close(): void {
    for (const type of gestures) removeEventListener(type, this.wake, true);
    this.context?.close().catch(() => {});
    this.context = undefined;
    this.voices = [];
  }

  /** Every touch may wake it again: a call or another app may have taken the sound away. */
  private readonly wake = ({ type }: Event): void => {
    // A finger opens the way only when it is lifted; before, browsers complain.
    if (type === 'pointerdown' && navigator.userActivation?.hasBeenActive === false) return;
    const context = this.connect();
    if (!context) return;
    if (context.state !== 'running' && !this.resting) this.run(context);
    if (this.isTouched) return;
    this.isTouched = true;
    for (const voice of this.voices) this.begin(voice);
  };

  private run(context: AudioContext): void {
    this.running = context.resume().catch(() => {});
  }

  /** Nothing where the browser has no sound, or denies it. */
  private connect(): AudioContext | undefined {
    if (this.context) return this.context;
    let context: AudioContext;
    try {
      context = new AudioContext();
    } catch {
      return undefined;
    }
    this.context = context;
    this.buffers = new SoundBuffers(context.sampleRate, this.aside);
    const shaper = new WaveShaperNode(context, { curve: bend });
    const scale = new GainNode(context, { gain: 1 / loudest });
    scale.connect(shaper).connect(context.destination);
    for (const kind of ['effect', 'music'] as const) {
      const gain = new GainNode(context, { gain: this.volumes[kind] });
      gain.connect(scale);
      this.gains.set(kind, gain);
    }
    for (const clip of this.early) this.prepare(clip);
    this.early.clear();
    for (const voice of this.voices) this.begin(voice);
    return context;
  }

  /** How far it has come, in seconds of its clip. */
  private placeOf({ heard, began, pitch, offset, clip }: Voice): number {
    const played = heard && this.context ? (this.context.currentTime - began) * pitch : 0;
    return (offset + played) % clip.seconds;
  }

  private meant(id: number | undefined): Voice[] {
    return this.voices.filter((voice) => (id === undefined ? voice.clip.kind === 'effect' : voice.id === id));
  }

  private nextPitch(step: number): number {
    const { at, step: last } = this.climb;
    this.climb = { at: step - last > climbSteps ? 0 : at + Number(step > last), step };
    const top = ladder.length - 1;
    return 2 ** (ladder[top - Math.abs(top - (this.climb.at % (2 * top)))] / 12);
  }

  private begin(voice: Voice): void {
    const { context, buffers } = this;
    if (!context || !buffers || voice.paused) return;
    const { clip, loop } = voice;
    if (!this.isTouched) {
      buffers.take(clip, false);
      return;
    }
    const answers = clip.kind === 'effect' && !loop;
    const buffer = buffers.take(clip);
    if (buffer instanceof AudioBuffer && (!answers || context.state === 'running')) {
      this.sound(voice, buffer, context);
      return;
    }
    const asked = performance.now();
    Promise.all([buffer, answers && this.running]).then(
      ([ready]) => {
        // It may have been stopped or paused while it was made.
        if (!this.voices.includes(voice) || voice.paused || voice.heard) return;
        const isLate = performance.now() - asked > patience || context.state !== 'running';
        if (answers && isLate) this.stop(voice.id);
        else this.sound(voice, ready, context);
      },
      (error) => console.error(`The sound "${clip.name}" could not be made.`, error),
    );
  }

  private sound(voice: Voice, buffer: AudioBuffer, context: AudioContext): void {
    const { clip, loop, offset, pitch } = voice;
    const { currentTime: now } = context;
    const source = new AudioBufferSourceNode(context, { buffer, loop, playbackRate: pitch });
    const cutsIn = clip.loops || offset > 0;
    const gain = new GainNode(context, { gain: cutsIn ? 0 : 1 });
    if (cutsIn) gain.gain.setTargetAtTime(1, now, cut / 5);
    // Of a loop that is played once, the end is the midst of its sound.
    if (clip.kind === 'effect' && clip.loops && !loop) {
      const fades = Math.max(offset, clip.seconds / 4);
      gain.gain.setTargetAtTime(0, now + fades - offset, (clip.seconds - fades) / 5);
    }
    source.connect(gain).connect(this.gains.get(clip.kind)!);
    const heard = { source, gain };
    source.onended = () => {
      gain.disconnect();
      if (voice.heard === heard) this.stop(voice.id);
    };
    source.start(0, offset);
    voice.heard = heard;
    voice.began = now;
  }

  private silence(voice: Voice): void {
    const { heard } = voice;
    voice.heard = undefined;
    if (!heard || !this.context) return;
    const { source, gain } = heard;
    const { currentTime: now } = this.context;
    gain.gain.setTargetAtTime(0, now, cut / 5);
    source.stop(now + cut);
  }
}
