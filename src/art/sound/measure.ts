import type { Clip, ReadyClip } from '../../engine/clip';
import { HIGHEST_PEAK, LOUDNESS, loudness } from './loudness';

export interface Measure {
  clip: Clip;
  samples: Float32Array;
  /** In dB; the loudness of a tune is its mean. */
  peak: number;
  loudness: number;
  /** What misses its bar, in words. */
  faults: string[];
}

const decibels = (value: number) => 20 * Math.log10(value + 1e-9);

/** How far a sound may be from its usual loudness: tunes follow each other, and play all the time. */
const SPREAD = { effect: 2, music: 1 };

/** Renders a clip and holds it against the bars that all sounds keep; `lift` is how much louder than usual it is meant. */
export function measure(clip: ReadyClip, rate: number, lift = 0): Measure {
  const samples = clip.render(rate);
  const peak = decibels(samples.reduce((most, value) => Math.max(most, Math.abs(value)), 0));
  const loud = loudness(samples, rate, clip.kind);
  const checks: [string, boolean][] = [
    ['not all samples are numbers', samples.every(Number.isFinite)],
    ['its length differs from what it says', Math.abs(samples.length / rate - clip.seconds) < 0.001],
    ['peak above -3 dB', peak < decibels(HIGHEST_PEAK) + 0.01],
    ['too loud or too soft', Math.abs(loud - lift - LOUDNESS[clip.kind]) <= SPREAD[clip.kind]],
    [clip.loops ? 'a jump where the loop closes' : 'a click at its start or end', smooth(samples, rate, clip.loops)],
  ];
  return { clip, samples, peak, loudness: loud, faults: checks.filter(([, holds]) => !holds).map(([fault]) => fault) };
}

function smooth(samples: Float32Array, rate: number, loops = false): boolean {
  const last = samples[samples.length - 1];
  if (!loops) return Math.abs(samples[0]) < 0.02 && Math.abs(last) < 0.003;
  // The step over the seam may be as large as those that the sound makes around it.
  const near = Math.round(rate * 0.05);
  let usual = 0.0005;
  for (let i = 1; i < near; i++) {
    const end = samples.length - i;
    usual = Math.max(usual, Math.abs(samples[i] - samples[i - 1]), Math.abs(samples[end] - samples[end - 1]));
  }
  return Math.abs(samples[0] - last) <= usual * 1.05;
}
