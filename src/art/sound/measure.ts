import type { Clip } from '../../engine/clip';
import { EFFECT_LOUDNESS, HIGHEST_PEAK, loudness, MUSIC_LOUDNESS } from './loudness';

export interface Measure {
  clip: Clip;
  samples: Float32Array;
  /** In dB. */
  peak: number;
  loudness: number;
  /** What misses its bar, in words. */
  faults: string[];
}

const decibels = (value: number) => 20 * Math.log10(value + 1e-9);

/** Renders a clip and holds it against the bars that all sounds keep; `loops` where its end runs into its start. */
export function measure(clip: Clip, rate: number, loops: boolean): Measure {
  const samples = clip.render(rate);
  const peak = decibels(samples.reduce((most, value) => Math.max(most, Math.abs(value)), 0));
  const loud = loudness(samples, rate);
  const usual = clip.kind === 'music' ? MUSIC_LOUDNESS : EFFECT_LOUDNESS;
  const checks: [string, boolean][] = [
    ['not all samples are numbers', samples.every(Number.isFinite)],
    ['its length differs from what it says', Math.abs(samples.length / rate - clip.seconds) < 0.001],
    ['peak above -3 dB', peak < decibels(HIGHEST_PEAK) + 0.01],
    ['too loud or too soft', Math.abs(loud - usual) <= 2],
    [loops ? 'a jump where the loop closes' : 'a click at its start or end', smooth(samples, rate, loops)],
  ];
  return { clip, samples, peak, loudness: loud, faults: checks.filter(([, holds]) => !holds).map(([fault]) => fault) };
}

function smooth(samples: Float32Array, rate: number, loops: boolean): boolean {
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
