/*
 * Draws the pictures of the gorge as SVG markup, from the pegs and their supports to the sky and
 * the two sheep. Small builders return strings of shapes, and the exported functions pass them to
 * the drawing helper with a name and a box of left, top, width and height. A sky's key picks both
 * colours and variants, so pegs, plants and backdrop of one board match. Inside a picture y grows
 * downwards and later shapes cover earlier ones.
 */
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import duck from '~icons/fluent-emoji-flat/duck?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import eweRaw from '~icons/fluent-emoji-flat/ewe?raw';
import lollipop from '~icons/fluent-emoji-flat/lollipop?raw';
import lotus from '~icons/fluent-emoji-flat/lotus?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import {
  area,
  at,
  chance,
  disc,
  drawing,
  faded,
  fall,
  line,
  oval,
  rays,
  rect,
  star,
} from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';
import { mix } from '../../../art/figures/build/colour';
import { whole } from '../../../art/figures/build/whole';
import { cloudMarkup } from '../../../art/things/nature';

/**
 * Takes the colours first and draws when the returned function is called. The seven petals stand
 * 360 / 7, about 51.4 degrees, apart. The first ring is 1 larger, 4 lower and faint, which makes
 * it the shadow.
 */
const blossom = (petals: string, centre: string) => () => {
  const ring = (r: number, colour: string) =>
    Array.from({ length: 7 }, (_, i) => at(0, 0, oval(0, -17, 9 + r, 12 + r, colour), 1, (360 * i) / 7)).join('');
  return at(0, 4, ring(1, ink), 1, 0, faded(0.18)) + ring(0, petals) + disc(0, 0, 13, centre) + disc(-4, -4, 4, white);
};
/**
 * Each star is stroked in its own fill colour with round joins. That blunts the points and widens
 * the shape by half the stroke, 5 for the rim and 3 for the heart.
 */
const shining = (rim: string, heart: string) => () =>
  area(star(5, 25, 15), rim, `stroke="${rim}" stroke-width="10" stroke-linejoin="round"`) +
  area(star(5, 18, 11), heart, `stroke="${heart}" stroke-width="6" stroke-linejoin="round"`);
/**
 * At the scale of 1.2 that pegs get, the shadow ends at (4 + 26) * 1.2 = 36, exactly the lower
 * edge of the peg's box.
 */
const sweet = () =>
  disc(0, 4, 26, ink, faded(0.18)) +
  disc(0, 0, 26, white) +
  area(rays(5, 25, 18), tone.berry.base) +
  disc(0, 0, 7, white);

/** Planks are laid from one to the next. */
const pegs: Record<Sky, () => string> = {
  day: blossom(white, tone.orange.base),
  evening: blossom('#FFF3DC', tone.berry.base),
  winter: shining(white, tone.sky.base),
  morning: blossom(white, tone.pink.lip),
  night: shining(white, tone.sun.base),
  candy: sweet,
};
export const peg = (sky: Sky) => drawing(`drawBridge peg ${sky}`, [-36, -36, 72, 72], () => at(0, 0, pegs[sky](), 1.2));

/**
 * One pair of leaves for each full 110 of height, the right one at 46 and the left one at 74 of
 * its section. A height of 580 gives 5 pairs with the lowest leaf at 440 + 74 = 514, so none hangs
 * past the foot.
 */
const stalk = (height: number) =>
  [
    line(`M0 0V${height}`, '#3E9E4D', 11),
    ...Array.from({ length: Math.floor(height / 110) }, (_, i) =>
      [-1, 1].map((side) =>
        at(
          side * 13,
          110 * i + (side > 0 ? 46 : 74),
          oval(0, 0, 16, 8, side > 0 ? '#6CC56A' : '#55B35C'),
          1,
          -32 * side,
        ),
      ),
    ).flat(),
  ].join('');
/**
 * Rounding down keeps the last slanted stripe inside: a height of 580 gives 13 stripes, the last
 * between 552 and 562.
 */
const cane = (height: number) =>
  [
    line(`M0 0V${height}`, '#FF9CC4', 15),
    ...Array.from({ length: Math.floor(height / 44) }, (_, i) => line(`M-4 ${44 * i + 34}L4 ${44 * i + 24}`, white, 8)),
  ].join('');
/** What bears the pegs of a column: it grows out of the river. Stars need nothing. */
export const support = (sky: Sky, height: number) =>
  sky !== 'winter' &&
  sky !== 'night' &&
  drawing(`drawBridge support ${sky} ${height}`, [-32, 0, 64, height], () =>
    sky === 'candy' ? cane(height) : stalk(height),
  );

/**
 * A string pattern replaces the first match only, so a second shape of that colour would keep it.
 * The fruits are offsets from y and move with the crown.
 */
const fruitTree = (crown: string, fruit: string) => (y: number) =>
  placed(tree.replace('#44911b', crown), 0, y, 300) +
  [
    [-52, -50],
    [8, -92],
    [56, -40],
    [-8, -22],
    [-84, 2],
    [88, 6],
    [34, 14],
  ]
    .map(([dx, dy]) => disc(dx, y + dy, 11, fruit))
    .join('');
/** What grows on the cliffs under each sky. */
const plants: Record<Sky, (y: number) => string> = {
  day: fruitTree('#4DB152', tone.berry.base),
  evening: fruitTree('#F0873F', tone.sun.hi),
  winter: (y) => placed(fir, 0, y, 290),
  morning: fruitTree('#F79CC8', white),
  night: (y) => placed(fir, 0, y, 290),
  // Upright, on its own stick.
  candy: (y) => at(0, y, placed(lollipop, 0, 0, 236), 1, 45),
};
export const plant = (sky: Sky) =>
  drawing(`drawBridge plant ${sky}`, [-150, -290, 300, 290], () => plants[sky](-144), 20);
export const duckling = () => emoji('drawBridge duck', duck, 92);

/** The water at the bottom of the gorge, wide and deep enough for every screen. */
export const river = () =>
  drawing(
    'drawBridge river',
    [-540, -20, 1080, 520],
    () => {
      // Ten waves of 120 make 1200, so a start anywhere from -660 to -540 covers the box from -540
      // to 540; the dashed lines begin at -630, -600 and -570. A crest rises 11, half of the
      // control point's 22, and with half the line's width stays below the 20 kept free above
      // zero.
      const waves = (y: number, x: number) => `M${x} ${y}${'q30-22 60 0t60 0'.repeat(10)}`;
      return [
        fall('drawBridgeRiver', material.water, material.waterLow),
        area(`${waves(0, -600)}V500H-600z`, 'url(#drawBridgeRiver)'),
        line(waves(0, -600), material.waterHi, 12),
        placed(rock, -330, 40, 130),
        placed(rock, 356, 66, 110),
        placed(lotus, -262, 128, 92),
        placed(lotus, 268, 162, 76),
        placed(lotus, 60, 268, 84),
        ...[110, 220, 330].map((y, i) =>
          line(waves(y, -630 + 30 * i), material.waterHi, 6, `stroke-dasharray="70 110" ${faded(0.5)}`),
        ),
      ].join('');
    },
    0,
  );

/**
 * The loose cloud and its place both go through here, so a new size or offset keeps them alike.
 */
const cloudAt = (inner: string) => at(0, 16, inner, 0.78);

/**
 * The lower copy, 8 further down and tinted, gives the cloud an underside. It has to come first,
 * or it would cover the white one.
 */
export const looseCloud = () =>
  drawing(
    'drawBridge cloud',
    [-80, -48, 160, 96],
    () => at(0, 8, cloudAt(cloudMarkup.replace(white, tone.sky.hi))) + cloudAt(cloudMarkup),
  );

/** Where a cloud would carry the lamb. */
export const cloudPlace = () =>
  drawing('drawBridge cloud place', [-66, -66, 132, 132], () => at(0, 0, cloudAt(cloudMarkup), 0.85, 0, faded(0.4)));

/** A signpost whose board points to the right; its foot is the middle of the lower edge. */
export const signpost = () =>
  drawing('drawBridge signpost', [-56, -190, 112, 190], () =>
    [
      rect(-7, -180, 14, 180, 5, material.woodLip),
      area('M-50-186H28l28 28l-28 28H-50z', material.woodHi),
      line('M-32-158H26m-16-13l16 13l-16 13', tone.berry.base, 8),
    ].join(''),
  );

/** On a floor that can be pulled out. */
export const grip = () =>
  drawing('drawBridge grip', [-30, -16, 60, 32], () =>
    line('M-22-11l12 11l-12 11m18-22l12 11l-12 11m18-22l12 11l-12 11', material.woodLip, 6),
  );

/** Above, at the horizon, the far hills and the near ones. */
const skies = {
  day: ['#35ABF7', '#CDEFFF', '#A5E3C4', '#7BD592'],
  evening: ['#FF9F7A', '#FFE3B0', '#F7BFA6', '#EE9F86'],
  winter: ['#3F6FD0', '#8FB4F0', '#6F96DE', '#5578C8'],
  morning: ['#3CC4C9', '#FFF1BF', '#BFE3A0', '#8FD07F'],
  night: ['#241743', '#7B4BB5', '#5A3A9A', '#43297E'],
  candy: ['#A47CF0', '#FFC9E4', '#F3A6D3', '#DD86C4'],
} as const;
/**
 * The table decides which skies exist. A new key makes the compiler ask for its peg and its plant
 * too.
 */
export type Sky = keyof typeof skies;

/** Calm behind the pegs: the hills stay low. The night has no clouds but those to play with. */
export const skyPicture = (sky: Sky) => (width: number, height: number) =>
  drawing(
    `drawBridge sky ${sky} ${width}×${height}`,
    [-width / 2, -height / 2, width, height],
    () => {
      const [top, horizon, far, near] = skies[sky];
      // Seven arcs of 220, alternately crest and dip because t mirrors the curve before it. The
      // starts at -660 and -870 put near crests (-320, 120, 560) in front of far dips (-330, 110,
      // 550), which leaves no gap between the two rows.
      const hills = (x: number, y: number, colour: string) =>
        area(`M${x} ${y}q110-130 220 0${'t220 0'.repeat(6)}V900H${x}z`, colour);
      // Seeded by a character of the sky's own colour, '4' or 52 for the night, so the stars do
      // not depend on anything outside the sky.
      const random = chance(top.charCodeAt(2));
      // With random() from 0 to 1, stars lie between -450 and 450 across and between -800 and -40
      // in height, at half to one and a half times their size.
      const starAt = () =>
        at(900 * random() - 450, 760 * random() - 800, area(star(4, 11, 4), tone.sun.hi), 0.5 + random());
      const clouds = [
        [-250, -330, 0.9],
        [270, -520, 0.75],
        [-120, -590, 0.55],
      ].map(([x, y, size]) => at(x, y, cloudMarkup, size, 0, faded(0.75)));
      return [
        fall('drawBridgeSky', top, horizon, horizon),
        rect(-width / 2, -height / 2, width, 1.25 * height, 0, 'url(#drawBridgeSky)'),
        ...(sky === 'night'
          ? Array.from({ length: 30 }, starAt)
          : [disc(110, -310, 76, white, faded(0.25)), disc(110, -310, 52, '#FFF6CF'), ...clouds]),
        // Far mountains.
        ...[
          [-190, 560, 430, 0.5],
          [230, 620, 560, 0.35],
        ].map(([x, wide, high, haze]) => {
          // The farther mountain takes more of the horizon's colour, 0.5 against 0.35, and so
          // looks paler.
          const colour = mix(far, horizon, haze);
          // The flanks end at 0.8 of the height and the curve's control point is at 1.1, so the
          // round top reaches 0.95: for 560 that is 532 above the foot.
          return at(
            x,
            330,
            area(`M${-wide / 2} 0L-60 ${-0.8 * high}Q0 ${-1.1 * high} 60 ${-0.8 * high}L${wide / 2} 0z`, colour),
          );
        }),
        hills(-660, 270, far),
        hills(-870, 350, near),
      ].join('');
    },
    0,
  );

/**
 * The wool's colour is replaced wherever it occurs, in either letter case, so one source picture
 * serves for lamb and ewe.
 */
const sheepIn = (name: string, wool: string) => whole(name, eweRaw.replaceAll(/#cdc4d6/gi, wool), { facesLeft: true });
export const lambFigure = sheepIn('drawBridge lamb', white);
export const eweFigure = sheepIn('drawBridge ewe', '#FFF3DC');
