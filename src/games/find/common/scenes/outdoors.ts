/*
 * Builds the open-air scenes out of shared pieces such as sky, land, trees, ponds and shop fronts,
 * which return furniture just as whole scenes do. A scene starts with its backdrop and goes on
 * from far to near. This order matters because land fills everything below its line: a nearer
 * stretch hides the foot of what was drawn before it, and things meant to stand on it must come
 * after it. Ledges are numbered by hand to fit between the drawn pieces, so moving a piece means
 * checking the ledges around it.
 */
import { ink, material, type Tones, tone, white, world } from '../../../../art/drawing/palette';
import { area, at, curve, disc, faded, fall, line, oval, rect } from '../../../../art/drawing/shapes';
import { cloudMarkup, tuftMarkup } from '../../../../art/things/nature';
import { band, type Furniture, ledge, pale, soft, table, times } from './furniture';

/**
 * Shared by the blanket and by the tables in the park and on the beach, so a picnic takes the same
 * things wherever it is laid.
 */
const picnic = 'food drink toy ball basket hat camera radio';

/**
 * The gradient's id is made from the light tone without its #, so '#BFE9FF' gives skyBFE9FF, and
 * skies of different tones get different ids. The band must spell the id in the same way, or it
 * finds no gradient to fill it.
 */
const sky = (paint: Tones): Furniture => [
  fall(`sky${paint.hi.slice(1)}`, '#8FD6FF', '#C4ECFF', pale(paint.hi, 0.7)),
  band(-500, 760, `url(#sky${paint.hi.slice(1)})`),
  [at(130, 130, cloudMarkup, 0.9, 0, faded(0.7)), at(640, 40, cloudMarkup, 0.7, 0, faded(0.7))],
];

/** Land from a wavy line downwards, with a light edge. */
function land(y: number, swing: number, fill: string): string {
  // Eight points from x -500 to 1250 lie in turn above and below y: with y 580 and swing 22 they
  // are at 558 and 602. The path then drops to 1900 and closes along the left, beyond the 750 ×
  // 1334 screen on both sides and below.
  const d = `${curve(times(8, (i) => [-500 + i * 250, y + (i % 2 ? swing : -swing)] as const))}V1900H-500Z`;
  // The same outline is drawn twice, the second 9 lower, so the pale first one shows only as a rim
  // along the top.
  return area(d, pale(fill, 0.35)) + at(0, 9, area(d, fill));
}

/**
 * Multiplying and taking the remainder scatters the tufts without chance, so a scene looks the
 * same each time. For top 720 the fifth tuft, i = 4, lands at x -2 and y 1412. The top has to stay
 * above 1480, as the remainder is taken by 1480 - top.
 */
const tufts = (top: number) =>
  times(26, (i) => at(-120 + ((i * 277) % 990), top + ((i * 173) % (1480 - top)), tuftMarkup, 1, 0, faded(0.6)));

/** A tree at the edge of the picture; its boughs reach to the `side`. */
const tree = (x: number, bottom: number, side: 1 | -1, boughs: readonly number[], leaves = '#7BD592'): Furniture => [
  oval(x, bottom, 80, 14, ink, faded(0.12)),
  area(`M${x - 28} 200h56V${bottom - 50}q4 36 28 50h-112q24-14 28-50z`, '#C4936C'),
  line(`M${x - 8} ${bottom - 150}v70M${x + 10} ${bottom - 300}v60`, '#AD7A54', 5),
  boughs.map((y) => [
    line(`M${x} ${y + 44}q${side * 20} -36 ${side * 60} -36h${side * 170}`, '#C4936C', 20),
    oval(x + side * 244, y + 14, 22, 11, leaves) + oval(x + side * 150, y + 26, 20, 10, leaves),
    ledge('branch', Math.min(x + side * 36, x + side * 236), Math.max(x + side * 36, x + side * 236), y + 2, 108),
  ]),
  times(5, (i) => disc(x - 170 + i * 85, 210 - (i % 2) * 70, 105, leaves)),
  disc(x, 90, 130, leaves) + line(`M${x - 80} 60q30-50 90-50`, pale(leaves, 0.4), 14),
];

/**
 * The bright water is 5 lower and a little smaller than the dark, so both end at the same lower
 * edge and the dark shows as a bank at the top. The ledge stops 24 short of either end: a pond at
 * x 190 with rx 170 takes birds from 44 to 336.
 */
const pond = (x: number, y: number, rx: number): Furniture => [
  oval(x, y, rx + 12, 74, '#D9F5B8'),
  oval(x, y, rx, 64, material.waterLow) + oval(x, y + 5, rx - 2, 59, '#7FD8F8'),
  line(`M${x - 60} ${y + 44}h40M${x + 50} ${y - 30}h36`, material.waterHi, 6),
  ledge('water', x - rx + 24, x + rx - 24, y + 24, 110, 'bird'),
];

/**
 * The cloth is 60 narrower at the back than at the front, and the stripes fan out with it: at x
 * 300 and width 430 the first goes from about x 361 at the back to 336 in front. Its two ledges
 * are a back row and a front row, and y is the level near the front edge, not the middle.
 */
const blanket = (x: number, y: number, width: number, paint: Tones): Furniture => [
  area(`M${x + 30} ${y - 150}h${width - 60}l30 172h${-width}z`, white),
  line(
    times(
      6,
      (i) => `M${x + 30 + ((i + 0.5) * (width - 60)) / 6} ${y - 138}L${x + ((i + 0.5) * width) / 6} ${y + 10}`,
    ).join('') + times(3, (i) => `M${x + 38 - i * 10} ${y - 120 + i * 56}h${width - 76 + i * 20}`).join(''),
    paint.hi,
    24,
    faded(0.4),
  ),
  ledge('top', x + 30, x + width - 30, y - 100, 96, picnic),
  ledge('top', x + 10, x + width - 10, y + 4, 96, picnic),
];

/**
 * The extra picket is the one at the start. From 300 to 1240 there are 17, the last centred on
 * 1196, while the rails run on to 1240. Rails come first so that the pickets cover them.
 */
const fence = (y: number, from: number, to: number): Furniture => [
  [y - 50, y - 24].map((top) => rect(from, top, to - from, 11, 4, '#F1E6D6')),
  times(Math.floor((to - from) / 56) + 1, (i) => area(`M${from + i * 56 - 10} ${y}v-60l10-12l10 12v60z`, white)),
];

/**
 * The fence stands at 660 between two lands, and the nearer one, drawn after it, covers its foot
 * where the wave rises. The lower floor ledges end at 310 and 296 because the blanket begins just
 * beyond them, and the one at 950 starts at 380, past the pond's rim at 372.
 */
export const park = (paint: Tones, accent: Tones): Furniture => [
  sky(paint),
  land(580, 22, world.parkFar),
  fence(660, -480, 1240),
  land(660, 6, '#B9EC94'),
  tufts(720),
  tree(50, 770, 1, [430, 570]),
  ledge('air', 310, 726, 430, 124),
  ledge('air', 310, 726, 560, 116),
  [700, 730].map((y) => rect(440, y, 270, 22, 6, material.woodHi)),
  table(428, 768, 294, 56, undefined, picnic),
  ledge('floor', 110, 420, 790, 130),
  pond(190, 900, 170),
  ledge('floor', 380, 726, 950, 116),
  blanket(300, 1168, 430, accent),
  ledge('floor', 24, 310, 1070, 96),
  ledge('floor', 24, 296, 1176, 102),
];

/**
 * The barn covers x 30 to 290, so the fence begins at 300 and the air ledges at 310 or later. It
 * is drawn after the tufts, which would otherwise grow over its walls.
 */
export const farm = (paint: Tones, accent: Tones): Furniture => [
  sky(paint),
  land(560, 26, world.parkFar),
  land(630, 8, '#C6EE9C'),
  fence(650, 300, 1240),
  tufts(700),
  area('M30 670V470l130-90l130 90V670z', soft(accent).base),
  line('M16 478l144-102l144 102', white, 20),
  rect(100, 550, 120, 120, 4, white) + rect(110, 560, 100, 110, 2, soft(accent).lip),
  line('M112 562l96 106M208 562l-96 106', white, 8) + disc(160, 470, 28, white) + disc(160, 470, 19, soft(accent).lip),
  ledge('air', 310, 726, 420, 112),
  ledge('air', 320, 726, 540, 108),
  ledge('floor', 230, 726, 720, 140),
  ledge('floor', 24, 220, 760, 100),
  ledge('floor', 24, 726, 880, 146),
  pond(560, 980, 160),
  ledge('floor', 24, 390, 1020, 130),
  table(24, 1136, 380, 50, undefined, 'fruit veg egg basket'),
  ledge('floor', 410, 726, 1176, 116),
];

/**
 * The firs end at y 700, 730 or 760, and the land at 650 must follow them to hide those straight
 * feet. The left tree's boughs hold things from x 76 to 276 and the right one's from 474 to 674,
 * so the air ledges keep to 280 to 470 between them.
 */
export const forest = (paint: Tones): Furniture => [
  sky(paint),
  times(13, (i) => area(`M${-420 + i * 130} ${470 + (i % 3) * 30}l90 230h-180z`, i % 2 ? '#B4E6CF' : world.parkFar)),
  land(650, 12, '#B9EC94'),
  land(930, 16, '#A7E386'),
  tufts(720),
  tree(40, 740, 1, [420, 560], '#6CC56A'),
  tree(710, 740, -1, [450, 590]),
  ledge('air', 280, 470, 420, 112),
  ledge('air', 280, 470, 560, 112),
  ledge('floor', 90, 660, 750, 140),
  ledge('floor', 24, 726, 920, 168),
  ledge('floor', 24, 726, 1060, 134),
  ledge('floor', 24, 726, 1176, 110),
];

/**
 * The surf is white land 20 above the sand. Both have a swing of 14, which keeps the white strip
 * equally wide along the whole wave; with different swings it would swell and shrink.
 */
export const beach = (paint: Tones, accent: Tones): Furniture => [
  sky(paint),
  band(520, 900, '#7FDCF7'),
  land(630, 6, '#62CDF3'),
  line(times(12, (i) => `M${-80 + ((i * 233) % 900)} ${548 + ((i * 67) % 190)}h44`).join(''), white, 6, faded(0.55)),
  land(766, 14, white),
  land(786, 14, '#FFF0C8'),
  times(40, (i) => disc(-100 + ((i * 277) % 950), 850 + ((i * 173) % 620), 4, '#EFD39C')),
  ledge('air', 24, 726, 440, 130),
  ledge('water', 24, 726, 590, 124),
  ledge('water', 24, 726, 730, 124),
  ledge('floor', 24, 400, 920, 132),
  table(420, 900, 300, 70, accent, picnic),
  blanket(20, 1168, 400, paint),
  ledge('floor', 420, 726, 1076, 96),
  ledge('floor', 430, 726, 1176, 96),
];

/**
 * The weeds are rooted at y 1040 and drawn before the sand at 1016, which buries their ends. Every
 * second one gets two more bends and reaches up to 720 instead of 880.
 */
export const sea = (paint: Tones, accent: Tones): Furniture => [
  fall(`deep${paint.hi.slice(1)}`, '#E3FAF3', '#B4EEF8', pale(paint.hi, 0.25)),
  band(-500, 1200, `url(#deep${paint.hi.slice(1)})`),
  times(5, (i) => area(`M${-60 + i * 220} -500h90l-180 1500h-150z`, white, faded(0.18))),
  times(22, (i) => disc(-60 + ((i * 277) % 870), 160 + ((i * 173) % 800), 5 + (i % 3) * 3, white, faded(0.45))),
  land(950, 30, pale(accent.hi, 0.35)),
  [-30, 24, 70, 400, 690, 740].map((x, i) =>
    line(`M${x} 1040q-26-40 0-80t0-80${i % 2 ? 't0-80t0-80' : ''}`, '#7FDDBB', 18),
  ),
  land(1016, 10, '#FFF0C8'),
  [450, 600, 750, 900].map((y) => ledge('deep', 24, 726, y, 144)),
  ledge('floor', 24, 726, 1060, 116),
  ledge('floor', 24, 726, 1176, 108),
];

/**
 * Without `takes` the front is mere scenery: the empty list adds neither markup nor ledges. With
 * it, goods stand on the shelf at 618 and on the lower edge of the pane at 738.
 */
const shopFront = (x: number, paint: Tones, takes?: string): Furniture => [
  rect(x, 450, 344, 320, 0, pale(paint.hi, 0.3)),
  rect(x - 6, 436, 356, 22, 8, soft(paint).lip),
  rect(x + 14, 500, 316, 246, 8, white) + rect(x + 22, 508, 300, 230, 4, '#E6F6FF'),
  times(8, (i) => area(`M${x + 8 + i * 41} 466h41v30a20 16 0 0 1-41 0z`, i % 2 ? white : soft(paint).base)),
  rect(x + 20, 616, 304, 12, 0, white) + rect(x + 20, 626, 304, 5, 0, ink, faded(0.1)),
  takes ? [618, 738].map((y) => ledge('top', x + 24, x + 320, y, 100, takes)) : [],
];

/**
 * Fronts are 344 wide and 18 apart, at -340, 22, 384 and 746. The outer two lie almost wholly off
 * the 750 screen and show on wider ones, so they take no goods.
 */
export const street = (paint: Tones, accent: Tones): Furniture => [
  sky(paint),
  [shopFront(-340, tone.sun), shopFront(746, tone.leaf)],
  shopFront(22, paint, 'dessert bread croissant drink'),
  shopFront(384, accent, 'toy electric hat shoe music'),
  band(766, 1900, world.streetWalk),
  band(896, 1190, '#A9B0CE') + band(888, 900, white) + band(1186, 1198, white),
  times(12, (i) => rect(-440 + i * 140, 1036, 80, 10, 5, white)),
  ledge('air', 24, 726, 420, 116),
  ledge('floor', 24, 726, 872, 112, 'pet bicycle motor-scooter kick-scooter skateboard luggage potted-plant'),
  ledge('road', 24, 726, 1022, 134),
  ledge('road', 24, 726, 1170, 134),
];
