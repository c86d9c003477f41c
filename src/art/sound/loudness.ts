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
  // Both filters are written out here: called for each sample, they would take most of the time in which a tune is made.
  const [a0, a1, a2, a3, a4] = biquad(1681.97, 0.7072, rate, 1.5849);
  const [b0, b1, b2, b3, b4] = biquad(38.135, 0.5003, rate);
  const keep = Math.exp(-1 / (EAR * rate));
  let [c1, c2, d1, d2] = [0, 0, 0, 0];
  let power = 0;
  let most = 1e-12;
  let sum = 1e-12;
  for (let i = 0; i < samples.length; i++) {
    const sample = samples[i];
    const lifted = a0 * sample + c1;
    c1 = a1 * sample - a3 * lifted + c2;
    c2 = a2 * sample - a4 * lifted;
    const heard = b0 * lifted + d1;
    d1 = b1 * lifted - b3 * heard + d2;
    d2 = b2 * lifted - b4 * heard;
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

/** The five factors of a high shelf that lifts by `gain`, or without it of a high pass. */
function biquad(pitch: number, q: number, rate: number, gain = 0): number[] {
  const k = Math.tan((Math.PI * pitch) / rate);
  const a0 = 1 + k / q + k * k;
  const a1 = (2 * (k * k - 1)) / a0;
  const a2 = (1 - k / q + k * k) / a0;
  if (!gain) return [1, -2, 1, a1, a2];
  const middle = gain ** 0.4997;
  const b0 = (gain + (middle * k) / q + k * k) / a0;
  const b2 = (gain - (middle * k) / q + k * k) / a0;
  return [b0, (2 * (k * k - gain)) / a0, b2, a1, a2];
}
