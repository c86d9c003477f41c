import eye from '~icons/fluent-emoji-flat/eyes?raw';
import bulb from '~icons/fluent-emoji-flat/light-bulb?raw';
import locked from '~icons/fluent-emoji-flat/locked?raw';
import web from '~icons/fluent-emoji-flat/spider-web?raw';
import unlocked from '~icons/fluent-emoji-flat/unlocked?raw';
import { ink, night, tone, white } from '../../../art/drawing/palette';
import { disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';
import { whole } from '../../../art/figures/build/whole';

export const icons = {
  open: emoji('spiderCard open', eye, 48),
  unlock: emoji('spiderCard unlock', unlocked, 48),
  tip: emoji('spiderCard tip', bulb, 48),
  lock: emoji('spiderCard lock', locked, 60),
  web: emoji('spiderCard web', web, 210),
};

const legs = (side: number) =>
  [0, 1, 2, 3].map((i) =>
    line(
      `M${16 + 6 * side} ${15 + 2.4 * i}q${(8.5 - i) * side} ${i - 6} ${(9 - 1.5 * i) * side} ${4 + i}`,
      tone.grape.deep,
      1.7,
    ),
  );
const spiderEye = (x: number) => disc(x, 14.5, 3.1, white) + disc(x, 15.2, 1.8, ink) + disc(x - 0.6, 14.5, 0.6, white);

/** Who collects the finished runs: rounder and friendlier than a real one. */
export const webSpider = whole(
  'spiderCard spider',
  `<svg viewBox="0 0 32 32">${[
    ...legs(-1),
    ...legs(1),
    oval(16, 16.6, 9.6, 9.2, tone.grape.lip),
    oval(16, 15.8, 9.4, 8.6, tone.grape.base),
    spiderEye(12.5),
    spiderEye(19.5),
    oval(9.6, 19, 1.5, 1, tone.pink.base),
    oval(22.4, 19, 1.5, 1, tone.pink.base),
    line('M13.8 19.8q2.2 2.2 4.4 0', ink, 0.9),
  ].join('')}</svg>`,
  { floor: 2, top: 7, shape: 'round' },
);

/** Sliced: the strip along which a column grows. */
export const lane = drawing('spiderCard lane', [0, 0, 60, 60], () => rect(0, 0, 60, 60, 14, night, faded(0.13)), 0);
export const dimmer = drawing('spiderCard dimmer', [0, 0, 40, 40], () => rect(0, 0, 40, 40, 0, night, faded(0.6)), 0);

/** The place of a column's first card. */
export const emptyPlace = (width: number) =>
  drawing(`spiderCard place ${width}`, [0, 0, width, (width * 4) / 3], () =>
    rect(
      2,
      2,
      width - 4,
      (width * 4) / 3 - 4,
      10,
      '#FFFFFF',
      'fill-opacity="0.12" stroke="#FFFFFF" stroke-width="3" stroke-opacity="0.55"',
    ),
  );
