/*
 * Furnishes the indoor scenes as nested lists of markup strings and ledges, the stretches where
 * things can be put. Each function gets the tones of the wall and of the furniture, and rooms.ts
 * flattens its list depth first. The strings are joined in that order, so a later part covers an
 * earlier one and wall and floor come before what stands there. Places are on a screen of 750 ×
 * 1334 with y down; what runs on past the sides fills wider screens.
 */
import { ink, material, type Tones, tone, white } from '../../../../art/drawing/palette';
import { area, disc, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import {
  band,
  bed,
  boardFloor,
  bunting,
  casement,
  cornice,
  cupboard,
  type Furniture,
  ledge,
  openCase,
  pale,
  rail,
  rug,
  shelf,
  sofa,
  soft,
  table,
  tileFloor,
  times,
  wall,
  wallCupboards,
  wooden,
} from './furniture';

/**
 * Tags are parted by spaces, so the kitchen table can add its own to these with a plain template
 * string.
 */
const groceries = 'food drink';

export const living = (paint: Tones, accent: Tones): Furniture => [
  wall(paint, 860, 'stripes'),
  cornice(paint),
  boardFloor(860),
  rug(375, 1120, 330, 84, paint),
  casement(340, 332, 170, 196, accent),
  shelf(552, 420, 176),
  shelf(552, 556, 176),
  shelf(330, 660, 220, 100),
  openCase(24, 912, 270, 4, wooden),
  sofa(316, 936, 410, accent),
  table(196, 1052, 358, 62),
  ledge('floor', 24, 190, 1060, 132),
  ledge('floor', 560, 726, 1070, 124),
  ledge('floor', 24, 726, 1178, 100),
];

export const kitchen = (paint: Tones, accent: Tones): Furniture => [
  wall(paint, 860, 'tiles'),
  wallCupboards(accent),
  tileFloor(860, accent),
  shelf(296, 410, 430),
  rail(306, 462, 410, 102, 'kitchen'),
  shelf(296, 660, 430, 80),
  openCase(24, 912, 252, 4, { ...tone.grey, hi: '#BFE9FF', base: white, lip: material.metal }, groceries),
  // The open door of the fridge.
  area('M26 420l-70-26v540l70-26z', material.metalHi),
  cupboard(288, 786, 446, 126, accent),
  table(60, 1024, 630, 130, paint, `${groceries} ware teapot`),
  ledge('floor', 110, 640, 1178, 96),
];

/**
 * The case gives up the last entry of its list, and the two rects put a wardrobe top of the same
 * 310 width at x = 24 in its place. This leans on the order in which openCase returns its parts:
 * another last entry there would make another part vanish here.
 */
export const bedroom = (paint: Tones, accent: Tones): Furniture => [
  wall(paint, 860, 'dots'),
  bunting(196, [accent, tone.sun]),
  boardFloor(860),
  rug(400, 1100, 300, 88, accent),
  openCase(24, 912, 310, 2, wooden, 'hat shoe toy backpack wrapped-gift').slice(0, -1),
  rect(24, 414, 310, 250, 14, material.wood),
  rect(38, 430, 282, 220, 6, pale(wooden.hi, 0.72)),
  ledge('top', 30, 328, 416, 108),
  rail(42, 458, 274, 150, 'clothes'),
  casement(384, 332, 150, 190, accent),
  shelf(570, 420, 158),
  shelf(570, 556, 158),
  shelf(366, 676, 362, 92),
  bed(346, 950, 384, accent),
  cupboard(24, 1034, 200, 130, paint),
  ledge('floor', 236, 726, 1066, 108),
  ledge('floor', 236, 726, 1176, 104),
];

/**
 * The last two floor ledges keep inside the width of a table each: 76 to 306 under the one from 30
 * to 350, and 446 to 676 under the one from 400 to 720.
 */
export const classroom = (paint: Tones, accent: Tones): Furniture => [
  wall(paint, 880, 'plain'),
  boardFloor(880),
  bunting(196, [accent, tone.sun, tone.leaf]),
  rect(24, 316, 430, 250, 14, material.wood),
  rect(38, 330, 402, 226, 6, '#4E9A86'),
  line('M70 420l44-66l44 66zM196 356h64v64h-64zM300 388h36M318 370v36M366 378h40M366 398h40', white, 5, faded(0.5)),
  shelf(18, 556, 442),
  rail(30, 616, 420, 108, 'hat backpack sport music triangular-ruler scarf'),
  openCase(478, 916, 250, 4, soft(accent)),
  cupboard(24, 836, 430, 84, accent),
  table(30, 1030, 320, 110),
  table(400, 1030, 320, 110),
  ledge('floor', 76, 306, 1176, 104),
  ledge('floor', 446, 676, 1176, 104),
];

/**
 * The ledges fill the gaps between the furniture. The cases cover 24 to 314 and 436 to 726, which
 * leaves 318 to 432 in the middle; the counter covers 190 to 560, which leaves 24 to 184 and 566
 * to 726 beside it. Move one and the other has to follow.
 */
export const toyShop = (paint: Tones, accent: Tones): Furniture => [
  wall(paint, 880, 'stripes'),
  tileFloor(880, paint),
  bunting(196, [accent, tone.sun, tone.teal]),
  openCase(24, 916, 290, 4, soft(accent)),
  openCase(436, 916, 290, 4, soft(accent)),
  ledge('air', 318, 432, 470, 160),
  ledge('air', 318, 432, 680, 160),
  ledge('floor', 318, 432, 916, 150),
  cupboard(190, 1040, 370, 126, paint),
  [24, 566].map((x) => [ledge('floor', x, x + 160, 1056, 126), ledge('floor', x, x + 160, 1176, 110)]),
];

/**
 * The peg holes run from x 54 to 434 and from y 346 to 580, inside the board's inner face of 34 to
 * 454 by 326 to 602. A change to the board's size needs other counts or steps in the two loops.
 */
export const workshop = (paint: Tones, accent: Tones): Furniture => [
  wall(paint, 870, 'plain'),
  wallCupboards(accent),
  tileFloor(870, tone.grey),
  rect(24, 316, 440, 296, 14, material.wood),
  rect(34, 326, 420, 276, 8, '#FFF1DA'),
  times(7, (row) => times(11, (i) => disc(54 + i * 38, 346 + row * 39, 3.5, material.woodHi))),
  ledge('hook', 40, 448, 348, 112, 'tool scissors triangular-ruler key gloves hat'),
  ledge('hook', 40, 448, 484, 112, 'tool scissors triangular-ruler key gloves hat'),
  openCase(484, 916, 244, 4, soft(accent)),
  table(20, 744, 450, 170),
  shelf(62, 880, 366, 92),
  ledge('floor', 24, 726, 1050, 128),
  ledge('floor', 24, 726, 1176, 120),
];

/**
 * The bath is built from back to front: feet, foam, metal body, white body, rim. The foam must
 * come before the body, which hides the lower part of the bubbles. The white shape ends at y 914
 * and the metal one at 930, so a metal edge shows below.
 */
export const bathroom = (paint: Tones, accent: Tones): Furniture => [
  wall(paint, 870, 'tiles'),
  cornice(paint),
  tileFloor(870, accent),
  rug(300, 1110, 240, 70, paint),
  line('M-500 320H1250', material.ropeLip, 5),
  ledge('hook', 24, 726, 332, 116, 'clothes'),
  shelf(24, 570, 400, 100),
  shelf(24, 700, 300, 96),
  oval(600, 572, 92, 100, white) + oval(600, 572, 80, 88, '#D6F1FF'),
  line('M560 560l50-50M572 590l70-70', white, 9),
  cupboard(470, 780, 258, 140, accent),
  oval(235, 944, 200, 13, ink, faded(0.14)),
  line('M394 820v-64q0-24-24-24t-24 24', material.metalLip, 13),
  [90, 360].map((x) => rect(x, 910, 26, 36, 10, material.metalLip)),
  times(6, (i) => disc(230 + i * 30, 816 - (i % 2) * 14, 22, white)),
  area('M40 826H430q-4 104-100 104H140q-96 0-100-104z', material.metal),
  area('M40 826H430q-10 88-100 88H140q-90 0-100-88z', white),
  rect(24, 814, 422, 24, 12, soft(accent).base),
  ledge('top', 34, 206, 816, 84, 'wash toy'),
  table(490, 1046, 236, 110),
  ledge('floor', 24, 480, 1066, 112),
  ledge('floor', 24, 480, 1176, 104),
];

/** A stall under its awning, with the goods on steps. */
export const market = (paint: Tones, accent: Tones): Furniture => [
  band(-500, 1000, '#CDEBFF'),
  tileFloor(1000, tone.grey),
  rect(20, 200, 710, 760, 0, pale(paint.hi, 0.5)),
  [2, 728].map((x) => rect(x, 200, 20, 850, 6, material.woodLip)),
  times(12, (i) => area(`M${-45 + i * 70} 180h70v120a35 26 0 0 1-70 0z`, i % 2 ? white : soft(accent).base)),
  rect(-50, 160, 850, 34, 16, soft(accent).lip),
  times(5, (row) => {
    // Five steps, at y 446, 578, 710, 842 and 974.
    const y = 446 + row * 132;
    // Three crates and two take turns, so the joints are staggered: at x 257 and 493 in one row,
    // at 375 in the next.
    const crates = row % 2 ? 2 : 3;
    // Either count fills the same 708, with crates of 236 or 354, so every row runs from x 21 to
    // 729.
    const width = 708 / crates;
    return times(crates, (i) => {
      const x = 21 + i * width;
      // The back panel reaches 4 below the crate's upper edge, so no gap shows between them. The
      // ledge is 6 shorter than the crate at both ends: for the first of three it runs from 27 to
      // 251.
      return [
        rect(x + 8, y - 40, width - 16, 44, 8, pale(paint.hi, 0.2)),
        rect(x + 3, y, width - 6, 28, 6, material.woodLip) + rect(x + 3, y, width - 6, 21, 6, material.wood),
        rect(x + width / 2 - 24, y + 6, 48, 11, 5, material.woodHi),
        ledge('top', x + 6, x + width - 6, y + 3, 100),
      ];
    });
  }),
  times(12, (i) => rect(22 + i * 59, 1002, 57, 46, 5, i % 2 ? white : soft(accent).base)),
  table(150, 1150, 450, 40),
  [24, 604].map((x) => ledge('floor', x, x + 122, 1172, 112)),
];
