/*
 * Builds the farmyard backdrop of burrowSwitch from SVG strings. The barn and mill are drawn once
 * as constants with their feet at y 0, and the farmyard places them a little below the horizon,
 * beside the trees. What stands ahead is placed from the foreground line instead, and part of it
 * changes with the ground.
 */
import chick from '~icons/fluent-emoji-flat/front-facing-baby-chick?raw';
import rooster from '~icons/fluent-emoji-flat/rooster?raw';
import sheaf from '~icons/fluent-emoji-flat/sheaf-of-rice?raw';
import sunflower from '~icons/fluent-emoji-flat/sunflower?raw';
import tractor from '~icons/fluent-emoji-flat/tractor?raw';
import { material, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, line, rect } from '../../../art/drawing/shapes';
import { isHidden } from '../../../art/scenery/behind';
import { foreground, horizon, outdoors, standing, trees } from '../common/outdoors/outdoors';

/**
 * Later shapes cover earlier ones, so the metal silo comes first to stand behind the barn.
 */
const barn = [
  rect(62, -104, 50, 104, 4, material.metal),
  area('M60-102a27 27 0 0 1 54 0z', tone.sky.lip),
  area('M-72 0V-66L-46-108L0-130L46-108L72-66V0z', tone.berry.base),
  line('M-78-60L-48-110L0-134L48-110L78-60', white, 10),
  rect(-30, -58, 60, 58, 0, tone.berry.lip),
  line('M-30-2V-58H30V-2M-30-58L30-2M30-58L-30-2', white, 6),
  disc(0, -92, 14, white),
  disc(0, -92, 9, tone.sun.base),
].join('');

/**
 * Four equal sails turn about the hub at height 86, a quarter turn apart from 35 degrees on; the
 * hub's disc comes last and covers their inner ends.
 */
const mill = [
  area('M-32 0L-20-84H20L32 0z', '#FFF8EC'),
  area('M-27-82L0-112L27-82z', tone.berry.lip),
  rect(-9, -28, 18, 28, 8, material.woodLip),
  ...[35, 125, 215, 305].map((angle) =>
    at(0, -86, rect(0, -66, 19, 48, 3, material.woodHi) + line('M0 0V-66', material.woodLip, 5), 1, angle),
  ),
  disc(0, -86, 7, material.woodLip),
].join('');

/**
 * A building that isHidden reports yields an empty string.
 */
export const farmyard = outdoors('burrowSwitch', (ground) => ({
  around: [
    () => (isHidden(-250, horizon - 50, 150) ? '' : at(-250, horizon + 16, barn)),
    () => (isHidden(262, horizon - 56, 130) ? '' : at(262, horizon + 12, mill)),
    trees(ground, horizon + 10, [-362, 78], [-84, 60], [176, 54], [350, 76]),
  ],
  ahead: [
    () =>
      [
        ...[-338, -276].map((x, i) => standing(ground === 'snow' ? sheaf : sunflower, x, foreground - 14 * i, 92)),
        standing(tractor, 226, foreground + 6, 150),
        standing(rooster, -130, foreground + 30, 104),
        ...[-40, 16, 72].map((x, i) => standing(chick, x, foreground + 34 + 10 * (i % 2), 48)),
      ].join(''),
  ],
}));
