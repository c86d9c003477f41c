/*
 * Makes the picture of each good on the counter, either from an emoji icon set down by its foot or
 * from plain shapes, and sometimes from both. The goods list holds one function per row of the
 * price table, in the same order, and goodPicture calls the one at the given position inside its
 * drawing callback. level.ts takes that position from GoodsConfig.goodInfo, so a row added,
 * removed or moved there needs the same change here, or goods get the wrong picture or none.
 */
import palette from '~icons/fluent-emoji-flat/artist-palette?raw';
import drink from '~icons/fluent-emoji-flat/beverage-box?raw';
import cap from '~icons/fluent-emoji-flat/billed-cap?raw';
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import fish from '~icons/fluent-emoji-flat/fish?raw';
import fan from '~icons/fluent-emoji-flat/folding-hand-fan?raw';
import chocolates from '~icons/fluent-emoji-flat/heart-with-ribbon?raw';
import shoe from '~icons/fluent-emoji-flat/high-heeled-shoe?raw';
import lipstick from '~icons/fluent-emoji-flat/lipstick?raw';
import lotion from '~icons/fluent-emoji-flat/lotion-bottle?raw';
import van from '~icons/fluent-emoji-flat/minibus?raw';
import phone from '~icons/fluent-emoji-flat/mobile-phone?raw';
import music from '~icons/fluent-emoji-flat/musical-notes?raw';
import book from '~icons/fluent-emoji-flat/orange-book?raw';
import pill from '~icons/fluent-emoji-flat/pill?raw';
import pot from '~icons/fluent-emoji-flat/pot-of-food?raw';
import bags from '~icons/fluent-emoji-flat/shopping-bags?raw';
import noodles from '~icons/fluent-emoji-flat/steaming-bowl?raw';
import television from '~icons/fluent-emoji-flat/television?raw';
import { ink, material, type Tones, tone, white, world } from '../../../art/drawing/palette';
import { area, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';

// Goods stand at (0, 0) and are at most 130 high.

const of = (raw: string, size = 124) => placed(raw, 0, -0.44 * size, size);
/**
 * The foot is at y = 0 and the neck rises 22 above height, so height can be 108 at most to stay
 * within 130. The neck comes first and runs 6 down behind the body. The white label covers from
 * 0.72 to 0.22 of the height: for 84 that is about -60 to -18. The sign is painted last and is not
 * scaled, so the caller has to place it around the label's middle, as the pill at -40 is.
 */
const bottle = (paint: Tones, width: number, height: number, neck: number, sign: string) =>
  rect(-neck / 2, -height - 22, neck, 28, 6, paint.deep) +
  rect(-width / 2, -height, width, height, 16, paint.base) +
  rect(-width / 2, -0.72 * height, width, 0.5 * height, 0, white) +
  line(`M${9 - width / 2} ${14 - height}v8`, white, 5, faded(0.7)) +
  sign;
/**
 * Both curves start and end at the tip, 16 above y, and the longer one swings down to 11 below y.
 * With y = -50 the drop reaches from -66 to -39, which keeps it on the label of the bottles 104
 * and 106 high.
 */
const drop = (y: number, fill: string) => area(`M0 ${y - 16}c22 26-22 26 0 0c-24 36 24 36 0 0z`, fill);

/** In the order of the goods table. */
const goods: readonly (() => string)[] = [
  () => of(lipstick, 108),
  () => of(shoe),
  () => of(noodles),
  () => of(book),
  () =>
    area('M-58-44L-46 0h92l12-44z', material.iceLip) +
    line('M-30-28l4 22M0-26v22M30-28l-4 22', white, 4) +
    oval(0, -44, 58, 20, material.ice) +
    oval(0, -43, 40, 11, material.waterLow),
  () => of(pot),
  () => of(lotion),
  () =>
    rect(-20, -24, 40, 24, 5, tone.leaf.deep) +
    area('M-34-112h68L22-22h-44z', tone.leaf.base) +
    rect(-36, -118, 72, 12, 3, tone.leaf.lip) +
    line('M0-84v30M-15-69h30', white, 10),
  () =>
    rect(-46, -120, 92, 120, 10, tone.pink.base) +
    oval(0, -60, 33, 42, white) +
    [-14, 14].map((x) => oval(x, -68, 8, 5, tone.pink.lip)).join('') +
    oval(0, -38, 10, 5, tone.pink.lip),
  () => bottle(tone.cocoa, 68, 98, 30, line('M-16-30q-6-18 2-32M0-30q-4-18 4-34M14-30q0-16 8-26', ink, 5)),
  () => bottle(tone.orange, 76, 84, 66, placed(pill, 0, -40, 40)),
  () => bottle(tone.teal, 56, 68, 16, oval(0, -32, 19, 11, tone.sky.hi) + disc(0, -32, 7, ink)),
  () => of(drink, 108),
  () => of(television, 150),
  () =>
    line('M34-128L-6-14', material.metalLip, 8) +
    line('M36-132l-13 36', ink, 13) +
    area('M0-24L-2 0h-44q-16-22 4-30z', tone.navy.base),
  () => of(fish, 116) + rect(-60, -104, 120, 104, 16, material.ice, faded(0.5)) + line('M-46-70v-20h20', white, 6),
  () => of(phone, 100),
  () => bottle(tone.grape, 52, 106, 24, drop(-50, tone.grape.base)),
  () => of(van, 134),
  () => of(cap),
  () =>
    disc(0, -60, 52, 'none', `stroke="${ink}" stroke-width="15"`) +
    line('M-46-64H46M0-60v46', tone.grey.lip, 14) +
    disc(0, -60, 19, tone.berry.base),
  () => of(cactus) + placed(music, 44, -108, 42),
  () => of(chocolates),
  () => of(palette),
  () => of(fan),
  () => of(bags),
  () => bottle({ ...tone.sky, base: tone.sky.hi, deep: tone.sky.lip }, 50, 104, 24, drop(-50, tone.sky.base)),
  () => bottle(tone.navy, 98, 98, 84, area('M6-68L-16-42h14l-4 18l22-26H2z', tone.sun.base)),
  () =>
    rect(-62, -44, 124, 16, 8, material.metalLip) +
    [-1, 1]
      .map((side) => rect(side * 32 - 10, -72, 20, 72, 8, ink) + rect(side * 50 - 8, -62, 16, 52, 7, tone.berry.base))
      .join(''),
  () =>
    rect(-58, -30, 116, 30, 10, tone.leaf.lip) +
    area('M-50-26c-16-42 18-80 52-70c16 4 22 16 32 28c16 18 20 30 10 42z', world.canyonFar) +
    line('M-34-44c0-22 16-36 32-34M-4-36c12-2 24-8 30-18', white, 6, faded(0.7)),
];

/**
 * The position counts from 0, while levels number goods from 1, so good 3 is position 2. A
 * position without an entry throws when the picture is drawn. The shadow goes first, to lie under
 * the good; it reaches 8 below the box, and the dumbbell's bar runs 2 past either side.
 */
export const goodPicture = (position: number) =>
  drawing(
    `giveChange/good ${position}`,
    [-60, -130, 120, 130],
    () => oval(0, 0, 52, 8, ink, faded(0.16)) + goods[position](),
    20,
  );
