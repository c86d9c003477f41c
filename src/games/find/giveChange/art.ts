/*
 * Draws the shop behind the counter, the counter itself and the small parts that lie on it. Except
 * for shop, the exported functions hand drawing a name, a box and a callback that joins strings of
 * shapes; a later shape covers an earlier one. shop returns a list of furniture instead, which
 * level.ts passes to furnished. Sizes here have to agree with the places that level.ts gives the
 * nodes.
 */
import { ink, material, type Tones, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect, star } from '../../../art/drawing/shapes';
import { band, bunting, type Furniture, pale, shelf, soft, times, wall } from '../common/scenes/furniture';
import { markup } from '../common/scenes/setPieces';
import { noteSize, receiptPitch } from './things';

/**
 * The 6 in stock's colour step is the length of this list: with fewer tones the lookup would miss
 * and reading hi would throw.
 */
const wares = [tone.berry, tone.sun, tone.leaf, tone.sky, tone.grape, tone.orange];

/** Packets and bottles far behind, too pale to be taken for goods. */
const stock = (y: number, shift: number): Furniture => [
  times(20, (i) => {
    // Heights run from 50 to 77. For i = 5 and shift = 3, x is 70, the height is 50 + 88 % 28 =
    // 54, and the tone is number (2 + 3) % 6 = 5, orange.
    const [x, height, fill] = [
      -240 + i * 62,
      50 + ((i * 17 + shift) % 28),
      pale(wares[((i >> 1) + shift) % 6].hi, 0.2),
    ];
    // Two boxes alternate with two bottles, and i >> 1 gives each such pair one colour. A bottle
    // ignores height: its neck starts 74 above the shelf and ends 8 inside the body.
    return [
      i % 4 < 2
        ? rect(x, y - height, 50, height, 7, fill)
        : rect(x + 6, y - 52, 38, 52, 12, fill) + rect(x + 17, y - 74, 16, 30, 5, fill),
      rect(x + 11, y - 36, 28, 16, 4, white, faded(0.8)),
    ];
  }),
  shelf(-300, y, 1350),
];

/**
 * The rows are 130 apart and the tallest packet is 77, so nothing touches the shelf above. The
 * shifts 0, 3 and 1 keep the rows from looking alike.
 */
export const shop = (paint: Tones): Furniture => [
  wall(paint, 560, 'stripes'),
  stock(150, 0),
  stock(280, 3),
  stock(410, 1),
  band(-500, 560, white, faded(0.3)),
  bunting(20, wares),
];

/** Printed on the mat: here lie notes and coins. */
const mat = [
  ...[132, 290, 460, 618].map(
    (x) =>
      line(`M${x - 60} 752h120v72h-120z`, white, 6) + disc(x, 788, 20, 'none', `stroke="${white}" stroke-width="5"`),
  ),
  disc(375, 788, 22, white),
].join('');

/** From the counter's far edge down to the edge of any screen. */
export const counter = (paint: Tones) =>
  drawing(
    `giveChange/counter ${paint.base}`,
    [-250, 520, 1250, 1080],
    () =>
      markup([
        rect(-250, 520, 1250, 440, 0, tone.paper.base),
        rect(-250, 520, 1250, 12, 0, white),
        rect(-250, 596, 1250, 72, 0, material.metalLip) + rect(-250, 602, 1250, 58, 0, material.metal),
        line(times(25, (i) => `M${-240 + i * 50} 606l-8 50`).join(''), material.metalHi, 4),
        rect(24, 682, 702, 260, 28, paint.lip) + rect(24, 688, 702, 254, 28, paint.deep, faded(0.55)),
        rect(
          38,
          700,
          674,
          228,
          18,
          'none',
          `stroke="${paint.hi}" stroke-width="3" stroke-dasharray="14 12" opacity="0.6"`,
        ),
        `<g ${faded(0.16)}>${mat}</g>`,
        rect(-250, 950, 1250, 650, 0, soft(paint).base),
        times(13, (i) => rect(-240 + i * 100, 970, 50, 630, 0, soft(paint).hi, faded(0.5))),
        rect(-250, 950, 1250, 18, 0, tone.paper.lip),
        rect(175, 1222, 400, 104, 52, paint.lip) + rect(175, 1214, 400, 104, 52, tone.paper.base),
        [225, 525].map((x) => at(x, 1266, area(star(5, 22, 11), tone.sun.base))),
      ]),
    0,
  );

export const drawer = () =>
  drawing(
    'giveChange/drawer',
    [0, 0, 702, 216],
    () =>
      rect(0, 10, 702, 216, 22, ink, faded(0.2)) +
      rect(0, 0, 702, 216, 22, material.metalLip) +
      rect(0, 0, 702, 208, 22, material.metal),
  );
/**
 * level.ts sets the slots 170 by 98 apart, so floors painted 162 by 92 leave 8 of metal between
 * columns and 6 between rows.
 */
export const slotFloor = () =>
  drawing('giveChange/slot', [0, 0, 166, 96], () => rect(2, 2, 162, 92, 14, tone.grey.deep));

export const register = () =>
  drawing('giveChange/register', [0, 0, 340, 260], () =>
    [
      rect(140, 220, 60, 40, 0, tone.grey.lip) + rect(96, 248, 148, 16, 8, tone.grey.deep),
      rect(0, 0, 340, 228, 22, ink),
      rect(12, 12, 316, 204, 12, white),
      rect(12, 12, 316, 30, 12, tone.sky.base) + rect(12, 28, 316, 14, 0, tone.sky.base),
      [30, 48, 66].map((x, i) => disc(x, 27, 6, [tone.berry.hi, tone.sun.hi, tone.leaf.hi][i])).join(''),
      rect(240, 21, 74, 12, 6, tone.sky.hi),
      disc(170, 222, 3, tone.leaf.hi),
      line(times(4, (i) => `M26 ${77 + i * receiptPitch}H314`).join(''), tone.grey.hi, 2),
    ].join(''),
  );

/**
 * The grip comes first, so that the body hides its upper end. The scanning end is on the left,
 * where the beam joins it.
 */
export const scannerBody = () =>
  drawing('giveChange/scanner', [0, 0, 130, 140], () =>
    [
      line('M78 50L100 122', tone.orange.lip, 38) + line('M76 48L97 117', tone.orange.base, 30),
      line('M60 64l4 16', ink, 10),
      area('M12 6L96 14q26 4 24 26t-26 22L12 66z', tone.sun.base),
      line('M40 22l50 4', white, 6, faded(0.7)),
      rect(2, 0, 24, 72, 10, ink) + rect(0, 12, 10, 48, 5, tone.berry.base),
    ].join(''),
  );
/**
 * Narrow on the right and wide on the left: level.ts anchors it by the middle of its right edge,
 * at the scanner's mouth.
 */
export const beam = () =>
  drawing(
    'giveChange/beam',
    [0, 0, 44, 84],
    () => area('M44 22L0 0v84l44-22z', tone.berry.base, faded(0.5)) + line('M2 2v80', tone.berry.base, 5),
  );
export const tick = () =>
  drawing(
    'giveChange/tick',
    [0, 0, 48, 48],
    () => disc(24, 24, 24, white) + disc(24, 24, 20, tone.leaf.base) + line('M14 25l7 7l13-15', white, 6),
  );

/**
 * The box follows noteSize, but the shapes are drawn for 136 by 72, so the two must be changed
 * together.
 */
export const notePicture = (paint: Tones) =>
  drawing(`giveChange/note ${paint.base}`, [0, 0, ...noteSize], () =>
    [
      rect(-3, 2, 139, 74, 9, ink, faded(0.25)),
      rect(0, 0, 136, 72, 8, paint.hi, `stroke="${white}" stroke-width="3"`),
      rect(7, 7, 122, 58, 5, paint.base),
      oval(68, 36, 56, 25, pale(paint.hi, 0.6)),
    ].join(''),
  );
/**
 * The name holds the radius and not the paint, so each coin needs a radius of its own. The lower
 * disc sits 3 down, which makes 41 the largest radius that still ends within the box, at 44.
 */
export const coinPicture = (paint: Tones, radius: number) =>
  drawing(
    `giveChange/coin ${radius}`,
    [-44, -44, 88, 88],
    () => disc(0, 3, radius, paint.lip) + disc(0, -1, radius, paint.base) + disc(0, -1, radius - 6, paint.hi),
  );
