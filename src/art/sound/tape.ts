import { seeded, seedOf } from '../../engine/random';

/** How an instrument's overtones ring: [times the pitch, strength, share of the decay]. */
export type Body = readonly (readonly [number, number, number])[];

/** Strengths of the first, second, third … harmonic of a held tone. */
export type Tone = readonly number[];

export interface Shape {
  /** Seconds in which the sound swells, and in which it is damped at its end. */
  attack?: number;
  release?: number;
  /** Seconds in which it fades by 60 dB; without it the sound is held. */
  decay?: number;
}

export interface Voice extends Shape {
  tone?: Tone;
  /** Vibrato: how often a second, and which part of the pitch. */
  wobble?: number;
  depth?: number;
}

export interface Band extends Shape {
  /** How narrow the band of noise is. */
  q?: number;
}

/** Beyond this share of the sample rate overtones are left out instead of folding back as false tones. */
const HIGHEST = 0.45;
const CYCLE = 1024;
/** Samples between two settings of a moving filter. */
const STRIDE = 16;

const SINE: Tone = [1];

/** Samples on which sounds are laid. On a ring, what reaches beyond the end sounds on at the start: loops close. */
export class Tape {
  readonly samples: Float32Array;
  readonly random: () => number;
  private readonly notes = new Map<Body, Map<string, Float32Array>>();
  private readonly cycles = new Map<Tone, Map<number, Float32Array>>();

  constructor(
    seconds: number,
    readonly rate: number,
    seed: string,
    private readonly ring = false,
  ) {
    this.samples = new Float32Array(Math.round(seconds * rate));
    this.random = seeded(seedOf(seed));
  }

  /** A struck or plucked note: decaying sines. `decay` is the time to fall by 60 dB. */
  strike(at: number, pitch: number, gain: number, decay: number, body: Body): void {
    const key = `${pitch} ${decay}`;
    let notes = this.notes.get(body);
    if (!notes) this.notes.set(body, (notes = new Map()));
    let note = notes.get(key);
    if (!note) notes.set(key, (note = this.ringing(pitch, decay, body)));
    this.lay(at, note, gain);
  }

  /** A tone that slides from one pitch to another. */
  glide(at: number, seconds: number, from: number, to: number, gain: number, voice: Voice = {}): void {
    const { tone = SINE, wobble = 0, depth = 0.01 } = voice;
    const length = Math.round(seconds * this.rate);
    const cycle = this.cycle(tone, Math.max(from, to) * (1 + depth));
    const slide = (to / from) ** (1 / length);
    const sway = (2 * Math.PI * wobble) / this.rate;
    const sound = new Float32Array(length);
    let step = (from / this.rate) * CYCLE;
    let phase = 0;
    for (let i = 0; i < length; i++) {
      const whole = phase | 0;
      sound[i] = cycle[whole] + (cycle[whole + 1] - cycle[whole]) * (phase - whole);
      phase += wobble ? step * (1 + depth * Math.sin(sway * i)) : step;
      if (phase >= CYCLE) phase -= CYCLE;
      step *= slide;
    }
    this.lay(at, this.shape(sound, voice), gain);
  }

  /** Noise through a band that moves from one pitch to another. */
  hiss(at: number, seconds: number, from: number, to: number, gain: number, band: Band = {}): void {
    const { q = 1.5 } = band;
    const length = Math.round(seconds * this.rate);
    const sound = new Float32Array(length);
    let low = 0;
    let middle = 0;
    let g = 0;
    let loud = 0;
    let dull = 0;
    let soft = 0;
    for (let i = 0; i < length; i++) {
      if (i % STRIDE === 0) {
        const pitch = Math.min(from * (to / from) ** (i / length), this.rate * HIGHEST);
        g = Math.tan((Math.PI * pitch) / this.rate);
        // A narrow band lets little noise through: make up for it, so that `gain` means the same for every band.
        loud = Math.sqrt((0.3 * this.rate) / (pitch * q));
        dull = 1 - Math.exp((-2 * Math.PI * 1.8 * pitch) / this.rate);
      }
      const high = (this.random() * 2 - 1 - (1 / q + g) * middle - low) / (1 + g / q + g * g);
      const mid = g * high + middle;
      middle = mid + g * high;
      low += 2 * g * mid;
      // What lies far above the band would only sound sharp.
      soft += dull * (mid * loud - soft);
      sound[i] = soft;
    }
    this.lay(at, this.shape(sound, band), gain);
  }

  /** A small wooden room: softened repeats of all that lies on the tape so far. */
  room(seconds: number, gain: number): void {
    const { samples } = this;
    const { length } = samples;
    const delay = Math.round(seconds * this.rate);
    const wet = new Float32Array(length);
    let soft = 0;
    // On a ring the last repeats before the end reach into the start, so they are made first.
    for (let i = this.ring ? -Math.min(length, 10 * delay) : 0; i < length; i++) {
      const here = i < 0 ? i + length : i;
      const from = here - delay + (this.ring && here < delay ? length : 0);
      if (from < 0) continue;
      soft += 0.45 * (samples[from] + wet[from] - soft);
      wet[here] = gain * soft;
    }
    for (let i = 0; i < length; i++) samples[i] += wet[i];
  }

  private ringing(pitch: number, decay: number, body: Body): Float32Array {
    const note = new Float32Array(Math.ceil(decay * this.rate));
    for (const [ratio, strength, share] of body) {
      const turn = (pitch * ratio) / this.rate;
      if (turn > HIGHEST) continue;
      const length = Math.floor(note.length * share);
      const fall = 10 ** (-3 / length);
      const a = 2 * fall * Math.cos(2 * Math.PI * turn);
      const b = fall * fall;
      let last = 0;
      let now = fall * Math.sin(2 * Math.PI * turn) * strength;
      for (let i = 1; i < length; i++) {
        note[i] += now;
        const next = a * now - b * last;
        last = now;
        now = next;
      }
    }
    // The hammer is soft: a millisecond and a half of swelling takes the click away.
    const swell = Math.ceil(0.0015 * this.rate);
    for (let i = 0; i < swell && i < note.length; i++) note[i] *= i / swell;
    return note;
  }

  private lay(at: number, sound: Float32Array, gain: number): void {
    const { samples, ring } = this;
    const { length } = samples;
    let place = Math.round(at * this.rate);
    if (ring) place = ((place % length) + length) % length;
    for (let from = 0; from < sound.length; ) {
      const count = Math.min(sound.length - from, length - place);
      for (let i = 0; i < count; i++) samples[place + i] += sound[from + i] * gain;
      if (!ring) return;
      from += count;
      place = 0;
    }
  }

  private shape(sound: Float32Array, { attack = 0.003, release = 0.01, decay = 0 }: Shape): Float32Array {
    const { length } = sound;
    const swell = 1 / (attack * this.rate);
    const damp = 1 / (release * this.rate);
    const fall = decay ? 10 ** (-3 / (decay * this.rate)) : 1;
    let level = 1;
    for (let i = 0; i < length; i++) {
      level *= fall;
      sound[i] *= level * Math.min(1, i * swell, (length - i) * damp);
    }
    return sound;
  }

  /** One cycle of a tone, with only those harmonics that the sample rate can hold. */
  private cycle(tone: Tone, highest: number): Float32Array {
    const count = Math.max(1, Math.min(tone.length, Math.floor((this.rate * HIGHEST) / highest)));
    let known = this.cycles.get(tone);
    if (!known) this.cycles.set(tone, (known = new Map()));
    let cycle = known.get(count);
    if (!cycle) {
      cycle = new Float32Array(CYCLE + 1);
      for (let k = 0; k < count; k++) {
        if (!tone[k]) continue;
        for (let i = 0; i <= CYCLE; i++) cycle[i] += tone[k] * Math.sin((2 * Math.PI * (k + 1) * i) / CYCLE);
      }
      known.set(count, cycle);
    }
    return cycle;
  }
}
