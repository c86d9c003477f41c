import { ink, type Tones, tone, white } from '../../../art/palette';
import { disc, drawing, faded, line, rect } from '../../../art/shapes';

/** A paved round with a rim in its side's colour. */
export const camp = ({ hi, base }: Tones) =>
  drawing(
    `soldierWar camp ${base}`,
    [-88, -88, 176, 176],
    () =>
      [
        disc(0, 22, 88, ink, faded(0.16)),
        disc(0, 14, 88, base),
        disc(0, 4, 88, hi),
        disc(0, 4, 76, tone.paper.base),
        line('M-70-14H70M-66 34H66M-24-66V-14M30-14V34M-14 34V76', tone.paper.lip, 4, faded(0.6)),
      ].join(''),
    24,
  );

/** The same all along, so that it can be stretched. */
export const road = () =>
  drawing(
    'soldierWar road',
    [0, -26, 40, 52],
    () => rect(0, -26, 40, 52, 0, white) + rect(0, -18, 40, 36, 0, tone.sun.base) + rect(0, -4, 40, 8, 0, tone.sun.hi),
    0,
  );

export const badge = ({ base, lip }: Tones) =>
  drawing(
    `soldierWar badge ${base}`,
    [-54, -27, 108, 54],
    () => rect(-58, -31, 116, 64, 32, white) + rect(-54, -27, 108, 56, 28, lip) + rect(-54, -27, 108, 50, 25, base),
  );
