/*
 * Draws the sticks that carry the items and the beds the rows lie in, as SVG strings joined so
 * that later shapes cover earlier ones. A stick is made by holder from a function of its height
 * and tone: it rises from y 0 to negative values, and its grip hangs below. A bed is made by
 * platter from a function of its width and height, which mostly uses every to repeat a motif at a
 * fixed step. Wherever a motif is staggered, odd rows shift by half the step.
 */
import { ink, material, type Tones, tone, white } from '../../../../art/drawing/palette';
import { area, at, disc, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { woodTones } from '../../../../art/things/wood';
import { holder } from '../../../../kits/stackSort/looks/holders';
import { every, platter } from '../../common/stacks/beds';

/**
 * Rim tones for the grill. Its embers shift by 33, half of 66, in odd rows, and turn pink where (i
 * + 2 * row) % 3 is 0: first at i 0 in row 0, then at i 1 in row 1.
 */
const iron: Tones = { hi: '#9AA0BF', base: '#6A6F92', lip: '#41445F', deep: ink };

// ── Sticks ──

const spike = (height: number, light: string, dark: string) =>
  area(`M0 ${-height - 30}L7 ${-height - 8}V24H-7V${-height - 8}z`, dark) +
  area(`M0 ${-height - 30}L2 ${-height - 8}V24H-7V${-height - 8}z`, light);

/**
 * For a height of 100 the tip is at -130 and the shoulders at -108. The grip goes on after the
 * spike to hide its blunt end at 24. The tone is not read, so this stick looks the same whichever
 * one is named.
 */
export const ironSkewer = holder(
  'iron skewer',
  32,
  62,
  (height) =>
    spike(height, material.metalHi, material.metalLip) +
    rect(-26, 6, 52, 10, 5, material.metal) +
    rect(-14, 14, 28, 46, 12, woodTones.lip) +
    rect(-14, 14, 22, 41, 11, woodTones.base),
);
export const paddle = holder(
  'bamboo paddle',
  32,
  62,
  (height, colour) =>
    spike(height, woodTones.hi, woodTones.lip) +
    rect(-17, 8, 34, 52, 8, tone[colour].lip) +
    rect(-17, 8, 34, 45, 8, tone[colour].base) +
    line('M-8 22H8M-8 36H8', white, 5, faded(0.8)),
);
/**
 * The rod ends at y 60 for any height, since its length is height + 86 from a top of -height - 26.
 * The check drops stripes that would start at y 52 or lower, too near that end.
 */
export const ribbonStick = holder('ribbon stick', 32, 62, (height, colour) => {
  const { hi, base, lip } = tone[colour];
  return [
    rect(-7, -height - 26, 14, height + 86, 7, white),
    every(height + 50, 26, (y) => (y < height + 60 ? line(`M-4 ${y - height - 8}l8-7`, base, 6) : '')),
    area('M0 26L-34 8Q-42 26-34 46zM0 26L34 8Q42 26 34 46z', lip),
    area('M0 25L-31 10Q-36 24-31 38zM0 25L31 10Q36 24 31 38z', base),
    disc(0, 26, 10, hi),
  ].join('');
});
export const needle = holder(
  'needle',
  32,
  62,
  (height, colour) =>
    spike(height, white, material.metalLip) +
    rect(-20, 12, 40, 42, 4, tone[colour].base) +
    line('M-18 24H18M-18 33H18M-18 42H18', tone[colour].hi, 3) +
    rect(-29, 5, 58, 11, 5, woodTones.hi) +
    rect(-29, 50, 58, 11, 5, woodTones.hi),
);
/**
 * The bend moves with the height: at 100 it lies at y -40 and the top at -124. T mirrors the
 * control point, so the join stays smooth when the stick grows.
 */
export const twig = holder(
  'twig',
  36,
  56,
  (height, colour) =>
    line(`M2 48Q-8 10 1 ${-0.4 * height}T0 ${-height - 24}`, woodTones.lip, 14) +
    line(`M0 48Q-10 10-1 ${-0.4 * height}T-2 ${-height - 24}`, woodTones.base, 8) +
    area('M2 24Q18 2 44 10Q34 34 2 24zM-4 40Q-22 18-44 28Q-34 50-4 40z', tone[colour].base) +
    line('M8 22L32 14M-10 38L-32 32', tone[colour].hi, 3),
);
/**
 * Each stick widens from 6 at the top to 14 at y 60.
 */
export const chopsticks = holder('chopsticks', 32, 62, (height, colour) => {
  const { hi, base, lip } = tone[colour];
  const stick = (x: number, fill: string) =>
    area(`M${x - 5} ${-height - 26}h6l4 ${height + 86}h-14z`, fill) + rect(x - 8, 34, 14, 22, 3, tone.sun.base);
  // The darker stick goes first, so the lighter one lies over it; the highlight at x 6 follows the
  // middle of the front stick's tip.
  return stick(-5, lip) + stick(8, base) + line(`M6 ${-height - 16}V26`, hi, 3);
});

// ── What the rows lie in ──

export const grill = platter(
  'grill',
  iron,
  '#B9C1DE',
  (w, h) =>
    every(h, 52, (y, row) =>
      every(w, 66, (x, i) => oval(x + 33 * (row % 2), y, 27, 19, (i + 2 * row) % 3 ? '#B2B9D8' : '#D9B4BC')),
    ) + every(h, 46, (y) => rect(0, y, w, 6, 0, white, faded(0.4))),
);
/**
 * Where the two sets of stripes cross, the tint adds up to 1 - 0.8 * 0.8 = 0.36, which gives the
 * checks their darker squares.
 */
export const cloth = platter(
  'cloth',
  tone.paper,
  '#FFFBF2',
  (w, h) =>
    every(w, 100, (x) => rect(x + 25, 0, 50, h, 0, tone.berry.hi, faded(0.2))) +
    every(h, 100, (y) => rect(0, y + 25, w, 50, 0, tone.berry.hi, faded(0.2))),
  18,
);
export const mat = platter(
  'mat',
  tone.berry,
  '#CFC3EE',
  (w, h) => every(h, 26, (y) => rect(0, y, w, 3, 0, white, faded(0.45))),
  20,
);
/**
 * The grain lines start at x 40, 170 and 300 in turn, so they don't line up.
 */
export const chopping = platter(
  'board',
  woodTones,
  '#FCEBC8',
  (w, h) => every(h, 74, (y, i) => line(`M${40 + 130 * (i % 3)} ${y + 40}h${w / 2}`, woodTones.hi, 5, faded(0.6))),
  56,
);
/**
 * Each block is drawn around its own origin so that it turns about its middle, by 23 * (i + row).
 */
export const ice = platter('ice', tone.grey, '#DDF4FF', (w, h) =>
  every(h, 70, (y, row) =>
    every(w, 78, (x, i) => at(x + 39 * (row % 2), y, rect(-22, -22, 44, 44, 10, white, faded(0.6)), 1, 23 * (i + row))),
  ),
);
/**
 * Discs 38 wide at a step of 36 overlap by 2, so the lace edge has no gaps.
 */
export const doily = (name: string, rim: Tones, face: string) =>
  platter(
    name,
    rim,
    face,
    (w, h) => every(w, 36, (x) => disc(x + 8, 16, 19, white) + disc(x + 8, h - 14, 19, white)),
    44,
  );
export const velvet = platter('velvet', tone.sun, '#3D2C7A', (w, h) =>
  every(h, 60, (y, row) => every(w, 60, (x) => disc(x + 30 * (row % 2), y, 4, white, faded(0.12)))),
);

/** Broad leaves of a banana tree, side by side. */
export const leaves = platter('leaves', tone.leaf, '#BFEBA9', (w, h) =>
  every(
    w,
    140,
    (x) =>
      line(`M${x} 0V${h}`, '#8ED27C', 7) +
      every(h, 46, (y) => line(`M${x} ${y + 20}l60-30M${x} ${y + 20}l-60-30`, '#A6DE93', 4)),
  ),
);
/**
 * Squares of 90 at a step of 180, shifted by 90 in odd rows, make a chequerboard.
 */
export const quilt = platter('quilt', tone.navy, '#D8D9FA', (w, h) =>
  every(h, 90, (y, row) => every(w, 180, (x) => rect(x + 90 * (row % 2), y, 90, 90, 0, '#C3C6F4'))),
);
export const steamer = platter(
  'steamer',
  woodTones,
  '#F8E7C2',
  (w, h) =>
    every(w, 34, (x) => rect(x, 0, 7, h, 0, '#E5C68F', faded(0.8))) +
    every(h, 120, (y) => rect(0, y + 50, w, 12, 0, '#E5C68F')),
);
/** The sawn side of a thick log. */
export const log = platter(
  'log',
  { hi: '#A8744A', base: '#8A5A36', lip: '#5C3820', deep: ink },
  '#F0D2A2',
  (w, h) =>
    every(h, 44, (y, i) =>
      line(`M-20 ${y}Q${w / 3} ${y + (i % 2 ? 26 : -14)} ${w + 20} ${y + 8}`, '#DDB27A', 5, faded(0.7)),
    ),
  60,
);
export const steel = platter('steel', tone.berry, '#E4E9F2', (w, h) =>
  every(w, 120, (x) => area(`M${x} ${h}L${x + 60} 0h30L${x + 30} ${h}z`, white, faded(0.6))),
);
/**
 * Passes its stroke as raw attributes because the rings have no fill.
 */
export const shell = platter('shell', tone.pink, '#264C8F', (w, h) =>
  every(h, 74, (y, row) =>
    every(w, 84, (x) =>
      disc(x + 42 * (row % 2), y + 20, 30, 'none', `stroke="${white}" stroke-width="5" opacity=".1"`),
    ),
  ),
);
