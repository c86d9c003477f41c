import { tone, white } from '../../../../art/drawing/palette';
import { area, disc, faded, oval } from '../../../../art/drawing/shapes';
import { multiplied } from '../../../../art/figures/build/colour';
import { times } from './furniture';

const nightSky = [
  times(30, (i) => disc(-60 + ((i * 277) % 870), 130 + ((i * 173) % 290), 2 + (i % 3), white, faded(0.75))).join(''),
  [92, 68].map((radius) => disc(400, 276, radius, tone.sun.hi, faded(0.1))).join(''),
  area('M412 232a46 46 0 1 0 30 64a40 40 0 0 1-30-64z', '#FFF3B8'),
].join('');

/** A room by moonlight: it keeps a trace of its colours, and is brightest where the things are. */
export const atNight = (markup: string, hasSky: boolean): string =>
  multiplied(markup, '#7079CC') +
  times(6, (i) => oval(375, 800, 380 + i * 30, 380 + i * 30, '#CFE4FF', faded(0.035))).join('') +
  (hasSky ? nightSky : '');
