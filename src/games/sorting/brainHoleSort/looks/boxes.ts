import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import { material, type Tones, tone, white } from '../../../../art/drawing/palette';
import { area, disc, drawing, faded, line, oval } from '../../../../art/drawing/shapes';
import { emoji } from '../../../../art/drawing/svg';
import * as who from '../../../../art/figures/cast';
import type { OrangeTheme } from '../../common/oranges/level';
import * as places from './places';

const wood: Tones = { hi: material.woodHi, base: material.wood, lip: material.woodLip, deep: tone.cocoa.deep };

const lychee = /*#__PURE__*/ drawing('brainHoleSort lychee', [-43, -43, 86, 86], () => {
  const bumps = (r: number, count: number, size: number, fill: string) =>
    Array.from({ length: count }, (_, i) =>
      disc(r * Math.cos((i * 2 * Math.PI) / count), 4 + r * Math.sin((i * 2 * Math.PI) / count), size, fill),
    ).join('');
  return [
    bumps(31, 18, 5.5, tone.berry.lip),
    disc(0, 4, 32, tone.berry.lip),
    disc(-1, 2, 30, '#EE4562'),
    bumps(22, 11, 3.6, tone.berry.hi),
    bumps(10, 5, 3.6, tone.berry.hi),
    line('M0-26q-2-8 2-13', tone.cocoa.lip, 5),
    area('M2-32Q16-46 34-34Q18-22 2-32z', tone.leaf.base),
  ].join('');
});

const bun = /*#__PURE__*/ drawing('brainHoleSort bun', [-43, -43, 86, 86], () =>
  [
    oval(0, 10, 38, 28, '#DCC39A'),
    area('M-38 8Q-36-20-8-26Q0-38 8-26Q36-20 38 8Q36 32 0 32T-38 8z', white),
    line('M-6-22Q-18-16-22-4M0-22V-6M6-22Q18-16 22-4', '#E6CB9C', 4),
    disc(-11, 11, 3, tone.cocoa.deep) + disc(11, 11, 3, tone.cocoa.deep),
    oval(-22, 17, 6, 4, tone.pink.base, faded(0.6)) + oval(22, 17, 6, 4, tone.pink.base, faded(0.6)),
  ].join(''),
);

export const boxThemes = {
  oranges: () => ({
    name: 'oranges',
    piece: emoji('tangerine', tangerine, 86),
    box: wood,
    floor: '#FCEBC8',
    table: tone.teal,
    place: places.orchard,
    guests: [who.monkey, who.farmer, who.pig],
  }),
  apples: () => ({
    name: 'apples',
    piece: emoji('red-apple', redApple, 86),
    box: tone.lime,
    floor: '#F6FBDD',
    table: tone.cocoa,
    place: places.autumn,
    guests: [who.horse, who.oldWoman, who.bear],
  }),
  lychees: () => ({
    name: 'lychees',
    piece: lychee,
    box: tone.sun,
    floor: '#FFF6DA',
    table: tone.navy,
    place: places.terrace,
    guests: [who.princess, who.panda, who.king],
  }),
  buns: () => ({
    name: 'buns',
    piece: bun,
    box: wood,
    floor: '#B7D98A',
    table: tone.grape,
    place: places.kitchen,
    guests: [who.dog, who.cook, who.cat],
  }),
} satisfies Record<string, () => OrangeTheme>;
