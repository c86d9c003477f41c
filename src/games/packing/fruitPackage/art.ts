/*
 * Draws what the packing grid shows in the fruit game: fruit, crates, tray, plates, conveyor belt
 * and the market stall behind them. Shapes are joined into SVG strings, in which a later shape
 * covers an earlier one, so the order inside each list is part of the picture. Kinds of fruit are
 * numbers from 1 that pick from one shared list, which serves the loose pieces, the labels on the
 * crates and the baskets of the stall. The pictures and measures leave through `looks`, save the
 * belt, which the stage builder takes by itself.
 */
import avocado from '~icons/fluent-emoji-flat/avocado?raw';
import banana from '~icons/fluent-emoji-flat/banana?raw';
import blueberries from '~icons/fluent-emoji-flat/blueberries?raw';
import cherries from '~icons/fluent-emoji-flat/cherries?raw';
import coconut from '~icons/fluent-emoji-flat/coconut?raw';
import grapes from '~icons/fluent-emoji-flat/grapes?raw';
import kiwi from '~icons/fluent-emoji-flat/kiwi-fruit?raw';
import lemon from '~icons/fluent-emoji-flat/lemon?raw';
import mango from '~icons/fluent-emoji-flat/mango?raw';
import melon from '~icons/fluent-emoji-flat/melon?raw';
import peach from '~icons/fluent-emoji-flat/peach?raw';
import pear from '~icons/fluent-emoji-flat/pear?raw';
import pineapple from '~icons/fluent-emoji-flat/pineapple?raw';
import apple from '~icons/fluent-emoji-flat/red-apple?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import tangerine from '~icons/fluent-emoji-flat/tangerine?raw';
import tomato from '~icons/fluent-emoji-flat/tomato?raw';
import watermelon from '~icons/fluent-emoji-flat/watermelon?raw';
import { ink, material, tint, tone, white } from '../../../art/drawing/palette';
import { area, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { mix } from '../../../art/figures/build/colour';
import { bear } from '../../../art/figures/cast/bear';
import { fox } from '../../../art/figures/cast/fox';
import { monkey } from '../../../art/figures/cast/monkey';
import { panda } from '../../../art/figures/cast/panda';
import { rabbit } from '../../../art/figures/cast/rabbit';
import type { PackingLooks } from '../../../kits/packingGrid/PackingDef';
import { band, below, boxPart, litTile, row } from '../../../kits/packingGrid/scenery';
import { dragonFruit, starfruit } from './exotics';

/** The set's flesh is grey, and looks like stone. */
const freshCoconut = coconut.replace('#d3d3d3', white).replace('#9b9b9b', '#e8dccb');

/**
 * The order is a contract: kind k is drawn from entry k - 1, so kind 1 is the apple and kind 18
 * the dragon fruit. Stages hold kinds as numbers, so new fruit belongs at the end; an insertion
 * would change the fruit of all later kinds. The first sixteen, apple to kiwi, also fill the
 * baskets of the scenery.
 */
const fruits = [
  apple,
  pear,
  tangerine,
  lemon,
  banana,
  watermelon,
  grapes,
  strawberry,
  blueberries,
  melon,
  cherries,
  peach,
  mango,
  pineapple,
  freshCoconut,
  kiwi,
  tomato,
  dragonFruit,
  avocado,
  starfruit,
];

/** Market stalls: awning, wall, and the cloth on the counter. */
const stalls = [
  [tone.berry, tint.sun, tone.leaf],
  [tone.leaf, tint.peach, tone.orange],
  [tone.sky, tint.mint, tone.berry],
  [tone.orange, tint.sky, tone.teal],
  [tone.grape, tint.berry, tone.sky],
] as const;
const { wood, woodHi, woodLip, woodGrain } = material;

/**
 * The theme is an index into `stalls` and must lie from 0 to 4; beyond that the destructuring
 * throws. `looks.themes` is the length of that list, so both grow together when a stall is added.
 */
function scenery(theme: number): string {
  // A basket holds three of one fruit, two at the sides and then one in the middle, 12 units
  // higher and painted over them. The theme shifts the choice by three: in theme 4, basket 5 takes
  // (5 + 12) % 16 = 1, the pear. The remainder keeps to the first sixteen fruits.
  const [awning, wall, cloth] = stalls[theme];
  const basket = (x: number, i: number) =>
    [-24, 24, 0].map((dx) => placed(fruits[(i + 3 * theme) % 16], x + dx, dx ? -428 : -440, 44)).join('') +
    area(`M${x - 50} -422h100l-10 34h-80z`, woodGrain) +
    line(`M${x - 50} -421h100`, woodHi, 8);
  // Painted from back to front: wall, baskets, shelf, awning, counter. The dark copy of the awning
  // is 14 units longer than the coloured one and comes before it, so only its lower rim shows as a
  // shadow. The cloth's check is made of stripes 50 wide and bands 50 high, each repeating every
  // 100 units; both are translucent, so their crossings look darker.
  return [
    below(-900, wall),
    row(90, (x) => rect(x, -900, 45, 760, 0, white, faded(0.3))),
    row(118, (x, i) => (Math.abs(x - 236) < 50 ? '' : basket(x, i))),
    band(-390, -374, woodLip),
    band(-392, -382, wood),
    row(80, (x) => rect(x - 40, -950, 80, 440, 40, ink, faded(0.12))),
    row(80, (x, i) => rect(x - 40, -950, 80, 426, 40, i % 2 ? '#FFF8EC' : awning.base)),
    below(-200, mix(cloth.hi, white, 0.55)),
    row(100, (x) => rect(x, -200, 50, 1100, 0, cloth.base, faded(0.25))),
    ...Array.from({ length: 10 }, (_, i) => band(-150 + 100 * i, -100 + 100 * i, cloth.base, faded(0.25))),
    band(-200, -182, ink, faded(0.15)),
  ].join('');
}

/** Five rollers; the belt moves by two such pieces, so it never shows its jump back. */
export const beltPiece = drawing('fruitPackage belt', [0, 0, 425, 52], () =>
  [
    rect(-1, 0, 427, 52, 0, '#3A3F5C'),
    rect(-1, 0, 427, 11, 0, '#6A7196'),
    ...[0, 1, 2, 3, 4].map((i) => disc(42 + 85 * i, 31, 15, material.metal) + disc(42 + 85 * i, 31, 5, '#3A3F5C')),
  ].join(''),
);

/**
 * Besides the handles of the crate, `inside` colours the rim round each loose fruit, so changing
 * it alters the pieces too.
 */
const carton = { face: '#DE9F5B', edge: '#F0BE82', inside: '#9C6036' };

/**
 * The three seats of a crate lie 81.5 apart while a fruit is 80 wide, so at a `seatScale` of 1
 * neighbours keep a gap of 1.5. Enlarging the fruit or the scale means moving the seats as well,
 * and then the crate has to be wide enough for them.
 */
export const looks: PackingLooks = {
  // The fruit is placed twice. The lower copy has the stroke and sits one unit further down; the
  // clean copy on top hides the inner half of that stroke, which leaves a thin outline that is
  // heavier at the bottom. The frame of 82 gives the 80-wide picture one unit on each side for it.
  piece: (kind) =>
    drawing(
      `fruitPackage fruit ${kind}`,
      [-41, -41, 82, 82],
      () =>
        // The rim lifts pale fruit off the pale tray.
        placed(fruits[kind - 1], 0, 1, 80, `stroke="${carton.inside}" stroke-width="1.7" stroke-linejoin="round"`) +
        placed(fruits[kind - 1], 0, 0, 80),
    ),
  // A crate is split so that things can be shown between its parts: the back has no `zIndex` of
  // its own, the front has 1 and the lid 2, which also starts inactive. Only the front shows the
  // fruit, so only its name carries the kind; back and lid look the same for all kinds and share
  // one name each.
  box: (kind) => [
    boxPart('back', 'fruitPackage box', [-170, -96, 340, 120], () =>
      [
        area('M-136-70l-32-22v70l32 40zM136-70l32-22v70l-32 40z', carton.edge),
        rect(-138, -76, 276, 100, 8, carton.face),
        rect(-129, -68, 258, 90, 6, '#FFF0D4'),
      ].join(''),
    ),
    boxPart(
      'front',
      `fruitPackage box ${kind}`,
      [-140, -22, 280, 80],
      () =>
        [
          rect(-140, -18, 280, 76, 10, woodLip),
          rect(-140, -18, 280, 68, 10, carton.face),
          rect(-140, -20, 280, 12, 6, carton.edge),
          line('M-116 14h40M76 14h40', carton.inside, 12),
          rect(-52, -12, 104, 64, 18, white),
          placed(fruits[kind - 1], 0, 20, 60),
        ].join(''),
      { zIndex: 1 },
    ),
    boxPart(
      'lid',
      'fruitPackage lid',
      [-146, -96, 292, 84],
      () =>
        [
          rect(-146, -96, 292, 84, 12, woodGrain),
          rect(-146, -96, 292, 76, 12, carton.edge),
          rect(-20, -96, 40, 84, 0, tone.berry.base),
        ].join(''),
      { zIndex: 2, active: false },
    ),
  ],
  seats: [-81.5, 0, 81.5].map((x) => ({ x, y: 47 })),
  seatScale: 1,
  lane: { x: 110, y: 256, scale: 0.82 },
  // The origin is the top left corner of the tray, and the wooden rim goes 18 units past it on
  // both sides. Each column gets a pale well with 3 units free to its left and right: a width of
  // 540 with six columns gives strips of 90 and wells of 84. The theme is ignored, so the tray
  // looks alike at every stall.
  ground: (width, height, _theme, columns) =>
    drawing(
      `fruitPackage tray ${columns}`,
      [0, 0, width, height],
      () =>
        [
          rect(-18, -6, width + 36, height + 40, 28, ink, faded(0.18)),
          rect(-18, -14, width + 36, height + 40, 28, woodLip),
          rect(-18, -14, width + 36, height + 30, 28, wood),
          rect(-3, -2, width + 6, height + 5, 18, '#8A5733'),
          ...Array.from({ length: columns }, (_, i) =>
            rect((i * width) / columns + 3, 3, width / columns - 6, height - 4, 16, '#FBE9C8'),
          ),
        ].join(''),
      40,
    ),
  slot: drawing(
    'fruitPackage plate',
    [-46, -46, 92, 92],
    () => oval(0, 6, 46, 45, ink, faded(0.18)) + disc(0, 0, 46, white) + disc(0, 1, 34, '#E9E4F2'),
  ),
  marker: litTile(white, tone.leaf.base),
  scenery,
  themes: stalls.length,
  hosts: [monkey, panda, rabbit, bear, fox].map((seller) => seller.with({ dress: ['apron'] })),
};
