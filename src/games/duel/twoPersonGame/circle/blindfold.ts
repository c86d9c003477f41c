/*
 * Draws a head accessory as inline SVG on a 32-unit square centred on the origin. The shapes are
 * painted in array order, so the band covers the inner end of the knot and its highlight comes
 * last.
 */
import { tone } from '../../../../art/drawing/palette';
import { area, line } from '../../../../art/drawing/shapes';
import type { Accessory } from '../../../../art/figures/build/castFigure';

const { base, lip, hi } = tone.berry;

/** A scarf over the eyes, knotted at the side. */
export const blindfold: Accessory = {
  name: 'blindfold',
  on: 'head',
  size: 86,
  x: 0,
  y: 92,
  raw: `<svg viewBox="-16 -16 32 32">${[
    area('M13.2-1Q15.6-4.4 17-3.4Q16.4-0.6 14 0.8Q16.8 1.6 16.6 4.6Q14 4.8 12.6 1.6z', lip),
    area(
      'M-14.2-3.6Q0-0.4 14.2-3.6Q15 0 14.2 3.4Q0 6.8-14.2 3.4Q-15 0-14.2-3.6z',
      base,
      `stroke="${lip}" stroke-width="0.8"`,
    ),
    line('M-12.4-1.2Q0 1.6 12.4-1.2', hi, 0.9),
  ].join('')}</svg>`,
};
