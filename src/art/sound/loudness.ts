import type { Clip } from '../../engine/clip';

/** Peaks stay below −3 dB, so that several sounds at once don't distort. */
export const HIGHEST_PEAK = 0.7;
/** Loudness of every effect, and of music, which lies under them and can still be followed. */
export const LOUDNESS: Readonly<Record<Clip['kind'], number>> = { effect: -17, music: -31 };

/** The ear adds up a short sound over about this time. */
const EAR = 0.1;

/**
 * Loudness in dB as the ear hears it: weighted as in ITU-R BS.1770 (bass counts less, treble more). An effect is as loud
 * as its loudest tenth of a second, a tune as its mean.
 */
export function loudness(samples: Float32Array, rate: number, kind: Clip['kind']): number {
  const shelf = biquad(1681.97, 0.7072, rate, 1.5849);
  const pass = biquad(38.135, 0.5003, rate);
  const keep = Math.exp(-1 / (EAR * rate));
  let power = 0;
  let most = 1e-12;
  let sum = 1e-12;
  for (let i = 0; i < samples.length; i++) {
    const heard = pass(shelf(samples[i]));
    power += (1 - keep) * (heard * heard - power);
    if (power > most) most = power;
    sum += heard * heard;
  }
  return 10 * Math.log10(kind === 'music' ? sum / samples.length : most);
}

/** Brings samples to their kind's loudness, or so many dB above; peaks that would be too high are rounded off, never cut. */
export function level(samples: Float32Array, rate: number, kind: Clip['kind'], lift = 0): Float32Array {
  const gain = 10 ** ((LOUDNESS[kind] + lift - loudness(samples, rate, kind)) / 20);
  const knee = HIGHEST_PEAK * 0.6;
  const rest = HIGHEST_PEAK - knee;
  for (let i = 0; i < samples.length; i++) {
    const value = samples[i] * gain;
    const over = Math.abs(value) - knee;
    samples[i] = over > 0 ? Math.sign(value) * (knee + (rest * over) / (over + rest)) : value;
  }
  return samples;
}

/** A high shelf that lifts by `gain`, or without it a high pass. */
function biquad(pitch: number, q: number, rate: number, gain = 0): (x: number) => number {
  const k = Math.tan((Math.PI * pitch) / rate);
  const a0 = 1 + k / q + k * k;
  const a1 = (2 * (k * k - 1)) / a0;
  const a2 = (1 - k / q + k * k) / a0;
  const middle = gain ** 0.4997;
  const b0 = gain ? (gain + (middle * k) / q + k * k) / a0 : 1;
  const b1 = gain ? (2 * (k * k - gain)) / a0 : -2;
  const b2 = gain ? (gain - (middle * k) / q + k * k) / a0 : 1;
  let z1 = 0;
  let z2 = 0;
  return (x) => {
    const y = b0 * x + z1;
    z1 = b1 * x - a1 * y + z2;
    z2 = b2 * x - a2 * y;
    return y;
  };
}
