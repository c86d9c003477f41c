import eye from '~icons/fluent-emoji-flat/eyes?raw';
import bulb from '~icons/fluent-emoji-flat/light-bulb?raw';
import locked from '~icons/fluent-emoji-flat/locked?raw';
import web from '~icons/fluent-emoji-flat/spider-web?raw';
import unlocked from '~icons/fluent-emoji-flat/unlocked?raw';
import { night } from '../../../art/palette';
import { drawing, faded, rect } from '../../../art/shapes';
import { emoji } from '../../../art/svg';

export const icons = {
  open: emoji('spiderCard open', eye, 48),
  unlock: emoji('spiderCard unlock', unlocked, 48),
  tip: emoji('spiderCard tip', bulb, 48),
  lock: emoji('spiderCard lock', locked, 60),
  web: emoji('spiderCard web', web, 170),
};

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
