/*
 * Supplies the looks of the levels in which pieces are put into boxes around a middle: a piece,
 * the colours of box, floor and table, a scene and three guests. Oranges bring a different piece
 * for each look, while apples, lychees and buns keep one piece and change only what surrounds it.
 * Those three lists therefore lack the piece until a last step adds it. The level code picks the
 * list by group name and the entry by the level's place in its run, starting over when the list is
 * shorter.
 */
import anchor from '~icons/fluent-emoji-flat/anchor?raw';
import basket from '~icons/fluent-emoji-flat/basket?raw';
import books from '~icons/fluent-emoji-flat/books?raw';
import croissant from '~icons/fluent-emoji-flat/croissant?raw';
import evergreenTree from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import firecracker from '~icons/fluent-emoji-flat/firecracker?raw';
import lotus from '~icons/fluent-emoji-flat/lotus?raw';
import redApple from '~icons/fluent-emoji-flat/red-apple?raw';
import redEnvelope from '~icons/fluent-emoji-flat/red-envelope?raw';
import sailboat from '~icons/fluent-emoji-flat/sailboat?raw';
import sled from '~icons/fluent-emoji-flat/sled?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import teapot from '~icons/fluent-emoji-flat/teapot?raw';
import tractor from '~icons/fluent-emoji-flat/tractor?raw';
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { emoji, placed } from '../../../../art/drawing/svg';
import * as who from '../../../../art/figures/cast';
import { kindSign } from '../../../../art/things/signs';
import { woodTones } from '../../../../art/things/wood';
import type { Picture } from '../../../../engine';
import {
  awning,
  beams,
  bricks,
  bunting,
  canopy,
  chequers,
  clouds,
  curtains,
  fence,
  floor,
  hills,
  lanterns,
  place,
  planks,
  props,
  sky,
  skyline,
  specks,
  stripes,
} from '../../../../kits/screen/layers';
import type { OrangeTheme } from '../../common/oranges/level';
import * as places from './places';

/**
 * Made once when the module loads and shared by all lychee looks. The mark before the call lets a
 * bundler drop the drawing if nothing uses it.
 */
const lychee = /*#__PURE__*/ drawing('brainHoleSort lychee', [-43, -43, 86, 86], () => {
  // Spreads dots evenly on a circle round (0, 4), the centre of the fruit. With a count of 5 they
  // stand 72 degrees apart, and the first lies at (r, 4).
  const bumps = (r: number, count: number, size: number, fill: string) =>
    Array.from({ length: count }, (_, i) =>
      disc(r * Math.cos((i * 2 * Math.PI) / count), 4 + r * Math.sin((i * 2 * Math.PI) / count), size, fill),
    ).join('');
  // The dots of the outer ring reach 31 + 5.5 = 36.5 from the centre and the disc over them 32, so
  // 4.5 units stick out and make the rough edge. The bright dots have to follow the red disc, or
  // it would cover them.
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

/**
 * The tan oval reaches down to 38 and the white dough to 32, which leaves 6 units as a shaded
 * underside. In the outline, T mirrors the last control point from (36, 32) to (-36, 32), so the
 * lower left follows from the lower right; changing one side changes both.
 */
const bun = /*#__PURE__*/ drawing('brainHoleSort bun', [-43, -43, 86, 86], () =>
  [
    oval(0, 10, 38, 28, '#DCC39A'),
    area('M-38 8Q-36-20-8-26Q0-38 8-26Q36-20 38 8Q36 32 0 32T-38 8z', white),
    line('M-6-22Q-18-16-22-4M0-22V-6M6-22Q18-16 22-4', '#E6CB9C', 4),
    disc(-11, 11, 3, tone.cocoa.deep) + disc(11, 11, 3, tone.cocoa.deep),
    oval(-22, 17, 6, 4, tone.pink.base, faded(0.6)) + oval(22, 17, 6, 4, tone.pink.base, faded(0.6)),
  ].join(''),
);

/** A tangerine with something on it. */
const dressed = (name: string, more: string): Picture =>
  drawing(`brainHoleSort tangerine ${name}`, [-43, -43, 86, 86], () => placed(tangerine, 0, 0, 86) + more, 8);

/**
 * A function like the other variants of the fruit, so that the picture is requested together with
 * its look. The flower sits up and to the left, slightly tilted, with its yellow middle painted
 * last.
 */
const blossomed = () => dressed('blossom', at(-15, -17, kindSign(7, 46, white) + disc(0, 0, 6, tone.sun.base), 1, -12));
/**
 * Both loops start at the origin and the knot covers the point where they meet; the whole bow is
 * then moved up by 14.
 */
const ribboned = () =>
  dressed(
    'ribbon',
    at(0, -14, area('M0 0L-24-13Q-30 0-24 13zM0 0L24-13Q30 0 24 13z', tone.berry.base) + disc(0, 0, 8, tone.sun.base)),
  );
/**
 * Draws the cut fruit from scratch instead of dressing the emoji. One segment points upwards and
 * is repeated every 45 degrees. Its sides spread 9 to each side at a distance of 27, about 37
 * degrees in all, so some 8 degrees of pale flesh stay visible between neighbours.
 */
const slice = () =>
  drawing('brainHoleSort orange half', [-43, -43, 86, 86], () =>
    [
      disc(0, 3, 40, tone.orange.lip),
      disc(0, 0, 40, tone.orange.base),
      disc(0, 0, 34, '#FFEBC9'),
      ...Array.from({ length: 8 }, (_, i) =>
        at(0, 0, area('M0-5L-9-27Q0-34 9-27z', tone.orange.base) + line('M-3-23L-1-14', tone.orange.hi, 3), 1, 45 * i),
      ),
    ].join(''),
  );
/**
 * The cap's band ends at -14 and the eyes start at -1, so the face stays free below it.
 */
const capped = () =>
  dressed(
    'cap',
    area('M-27-19Q-24-42 0-42T27-19z', tone.sky.base) +
      rect(-31, -26, 62, 12, 6, white) +
      disc(0, -40, 8, white) +
      disc(-12, 4, 5, tone.cocoa.deep) +
      disc(12, 4, 5, tone.cocoa.deep) +
      line('M-7 15q7 7 14 0', tone.cocoa.deep, 4),
  );

/**
 * Five looks for the five levels 61 to 65, so none repeats within the run.
 */
const oranges: readonly (() => OrangeTheme)[] = [
  () => ({
    name: 'oranges',
    piece: emoji('tangerine', tangerine, 86),
    box: woodTones,
    floor: '#FCEBC8',
    table: tone.teal,
    place: places.orchard,
    guests: [who.monkey, who.farmer, who.pig],
  }),
  () => ({
    name: 'harbour',
    piece: blossomed(),
    box: tone.sky,
    floor: '#E2F3FF',
    table: { hi: material.woodHi, base: material.woodGrain, lip: material.woodLip, deep: ink },
    place: place(
      'harbour',
      sky('#6FCDF7', '#DDF6FF'),
      clouds,
      floor(material.water, material.waterHi, -80),
      floor(material.waterLow, material.water, 200),
      planks,
      props([sailboat, -270, -150, 130], [anchor, 300, 530, 90]),
    ),
    guests: [who.dog, who.frog, who.cat],
  }),
  () => ({
    name: 'festival',
    piece: ribboned(),
    box: tone.sun,
    floor: '#FFF6DA',
    table: tone.berry,
    place: place(
      'festival',
      sky('#A91F3C', '#E3563F', '#F79A55'),
      beams(-300, 0.12),
      lanterns,
      floor('#8E1B35', tone.sun.base),
      props([firecracker, -300, 535, 92], [redEnvelope, 300, 535, 92]),
    ),
    guests: [who.rabbit, who.tiger, who.pig],
  }),
  () => ({
    name: 'breakfast',
    piece: slice(),
    box: tone.leaf,
    floor: '#EFFBE6',
    table: tone.pink,
    place: place(
      'breakfast',
      sky('#FFF0B8', '#FFFBE6'),
      bricks(0.7, 110, 110),
      chequers('#BDE7C9'),
      curtains('orange'),
      props([teapot, -298, 530, 96], [croissant, 298, 545, 84]),
    ),
    guests: [who.bear, who.girl, who.mouse],
  }),
  () => ({
    name: 'snow',
    piece: capped(),
    box: tone.grape,
    floor: '#F0E9FF',
    table: tone.grey,
    place: place(
      'snowfall',
      sky('#6FA3E8', '#DCEBFF'),
      specks(6, 0.9),
      hills(230, '#F2F8FF'),
      floor('#E4EEFB', white),
      props([evergreenTree, -298, 470, 170], [sled, 298, 550, 96]),
    ),
    guests: [who.polarBear, who.fox, who.rabbit],
  }),
];

/**
 * Leaving out the piece by type makes the compiler refuse such an entry as a finished look until
 * filledWith has completed it.
 */
type Stand = Omit<OrangeTheme, 'piece'>;

/**
 * Three stands serve the five levels 66 to 70: level 69 starts over with the first, since (69 -
 * 66) % 3 is 0, and level 70 has the second.
 */
const apples: readonly (() => Stand)[] = [
  () => ({
    name: 'apples',
    box: tone.lime,
    floor: '#F6FBDD',
    table: tone.cocoa,
    place: places.autumn,
    guests: [who.horse, who.oldWoman, who.bear],
  }),
  () => ({
    name: 'cider',
    box: woodTones,
    floor: '#FFF1D2',
    table: tone.berry,
    place: place(
      'cider press',
      sky('#7FB8E8', '#E6F3F7'),
      hills(40, '#A9C98A'),
      fence(470),
      floor('#8DA86B', '#BAD18F'),
      lanterns,
      props([basket, -298, 535, 100], [tractor, 296, 525, 120]),
    ),
    guests: [who.farmer, who.sheep, who.raccoon],
  }),
  () => ({
    name: 'school apples',
    box: tone.sky,
    floor: '#E9F6FF',
    table: tone.sun,
    place: place(
      'school canteen',
      sky('#CBE9C9', '#F4FBEC'),
      stripes(white, 0.4, 90),
      planks,
      bunting,
      props([books, -298, 540, 92]),
    ),
    guests: [who.student, who.teacher, who.mouse],
  }),
];
/**
 * Levels 71 to 75 go through these in the same way, so the first two stands are seen twice.
 */
const lychees: readonly (() => Stand)[] = [
  () => ({
    name: 'lychees',
    box: tone.sun,
    floor: '#FFF6DA',
    table: tone.navy,
    place: places.terrace,
    guests: [who.princess, who.panda, who.king],
  }),
  () => ({
    name: 'river',
    box: tone.teal,
    floor: '#E4FBF7',
    table: woodTones,
    place: place(
      'river bank',
      sky('#FFD1B0', '#FFF2DC'),
      hills(-60, '#9BCBA2'),
      floor('#6FC4D9', '#C3EEF3', 150),
      planks,
      canopy('#2E8C57', '#4FB573'),
      props([lotus, -280, 300, 90]),
    ),
    guests: [who.frog, who.monkey, who.girl],
  }),
  () => ({
    name: 'night feast',
    box: tone.pink,
    floor: '#FFEFF8',
    table: tone.grape,
    place: place('night feast', sky('#241F63', '#7A4AA5'), specks(4, 0.7), floor('#453083', '#7A5DC0'), lanterns),
    guests: [who.fox, who.rabbit, who.wizard],
  }),
];
/**
 * The buns are white, and the floors here are darker than those in the lists above; a pale floor
 * would leave the pieces little contrast.
 */
const buns: readonly (() => Stand)[] = [
  () => ({
    name: 'buns',
    box: woodTones,
    floor: '#B7D98A',
    table: tone.grape,
    place: places.kitchen,
    guests: [who.dog, who.cook, who.cat],
  }),
  () => ({
    name: 'tea house',
    box: tone.orange,
    floor: '#F7B98C',
    table: tone.teal,
    place: place(
      'morning tea',
      sky('#B23A3A', '#E98B5C'),
      stripes('#7E2230', 0.18, 70),
      planks,
      lanterns,
      props([teapot, -298, 530, 96]),
    ),
    guests: [who.panda, who.oldMan, who.tiger],
  }),
  () => ({
    name: 'snack window',
    box: tone.navy,
    floor: '#A9B6F2',
    table: tone.sun,
    place: place(
      'street corner',
      sky('#9ED6F7', '#EAF7FF'),
      skyline('#C3DCF0', white),
      floor('#8A90AE', '#C9CFE2'),
      awning('orange'),
    ),
    guests: [who.policeman, who.hen, who.boy],
  }),
];

/**
 * Wraps each stand in a new function, so neither the stand nor the piece is evaluated before the
 * look is asked for. The result keeps the order and length of the list, on which the choice by
 * level depends.
 */
const filledWith = (stands: readonly (() => Stand)[], piece: () => Picture) =>
  stands.map((stand) => (): OrangeTheme => ({ ...stand(), piece: piece() }));

/** The boards of each group, in their order. */
export const boxThemes = {
  oranges,
  apples: filledWith(apples, () => emoji('red-apple', redApple, 86)),
  lychees: filledWith(lychees, () => lychee),
  buns: filledWith(buns, () => bun),
} satisfies Record<string, readonly (() => OrangeTheme)[]>;
