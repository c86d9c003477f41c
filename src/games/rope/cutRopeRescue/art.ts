/*
 * Draws the pictures of the rope rescue game: marks and ropes for the animals, the dangers on the
 * ground, the ways out, and the food and grill of the barbecue. They are built from markup in
 * which later shapes cover earlier ones, so a dark, larger shape usually comes first and leaves a
 * rim round the lighter one. Pictures that depend on a width are functions and carry the width in
 * their name. The origin often lies where a thing meets its surroundings, such as the ground under
 * the spikes.
 */
import bellPepper from '~icons/fluent-emoji-flat/bell-pepper?raw';
import bomb from '~icons/fluent-emoji-flat/bomb?raw';
import cutOfMeat from '~icons/fluent-emoji-flat/cut-of-meat?raw';
import earOfCorn from '~icons/fluent-emoji-flat/ear-of-corn?raw';
import meatOnBone from '~icons/fluent-emoji-flat/meat-on-bone?raw';
import oden from '~icons/fluent-emoji-flat/oden?raw';
import poultryLeg from '~icons/fluent-emoji-flat/poultry-leg?raw';
import shrimp from '~icons/fluent-emoji-flat/shrimp?raw';
import sparkles from '~icons/fluent-emoji-flat/sparkles?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect, star } from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';
import { pitWidth } from './things';

const { metal, metalHi, metalLip } = material;

/** Behind whoever is dangerous. */
export const danger = drawing(
  'cutRopeRescue danger',
  [-72, -72, 144, 144],
  () => area(star(12, 72, 55), tone.berry.lip) + area(star(12, 64, 49), tone.berry.base),
);
/** Behind one who is under a spell. */
export const spell = drawing('cutRopeRescue spell', [-90, -90, 180, 180], () =>
  [
    disc(0, 0, 76, white, faded(0.7)),
    disc(0, 0, 68, tone.grape.hi),
    placed(sparkles, -60, -48, 60),
    placed(sparkles, 62, 30, 52),
  ].join(''),
);

/** The rope around a belly. */
export const knot = drawing('cutRopeRescue knot', [-34, -14, 68, 30], () => {
  // Two turns of rope in one path, stroked twice: 11 wide in the dark colour, then 6.5 in the
  // light one, which leaves a rim of 2.25 on either side.
  const turns = 'M-27-6Q0 2 27-6M-28 5Q0 13 28 5';
  return line(turns, material.ropeLip, 11) + line(turns, material.rope, 6.5);
});
/**
 * The strand fills the full height of its box, so copies set end to end join without a gap.
 */
export const hangingRope = drawing(
  'cutRopeRescue hanging rope',
  [0, 0, 16, 20],
  () =>
    rect(0, 0, 16, 20, 0, material.ropeLip) +
    rect(2.5, 0, 11, 20, 0, material.rope) +
    line('M5 6L11 12', material.ropeHi, 4),
  0,
);
/**
 * Two upright strands 14 apart; their dark strokes are 15 wide, so they just touch and read as a
 * doubled rope.
 */
export const loop = drawing('cutRopeRescue loop', [-18, -30, 36, 60], () => {
  const turns = 'M-7-22V24M7-22V24';
  return line(turns, material.ropeLip, 15) + line(turns, material.rope, 9);
});

/** Its box ends with the ground. */
export const spikesPicture = (width: number) =>
  drawing(`cutRopeRescue spikes ${width}`, [0, -66, width, 76], () => {
    // Spikes are about 38 wide and stretched to fill the width exactly: 200 gives 5 of 40. There
    // are at least two, however narrow the strip.
    const count = Math.max(2, Math.round(width / 38));
    const w = width / count;
    // Each spike is drawn about the middle of its own foot and then moved: with a width of 40 the
    // first stands at 20, the next at 60. It has a lighter left half and a coloured tip.
    const one = (i: number) =>
      at(
        w * (i + 0.5),
        0,
        area(
          `M${-w / 2} 0L0-62L${w / 2} 0z`,
          metal,
          `stroke="${tone.grey.deep}" stroke-width="4" stroke-linejoin="round"`,
        ) +
          area(`M${4 - w / 2} 0L0-54V0z`, metalHi) +
          area('M-6-42L0-62L6-42z', tone.berry.base),
      );
    // The band comes last because it has to cover the feet of the spikes.
    return (
      Array.from({ length: count }, (_, i) => one(i)).join('') +
      rect(-4, -8, width + 8, 22, 8, tone.berry.deep) +
      rect(-4, -8, width + 8, 15, 7, tone.berry.base)
    );
  });

/** Where spikes come out of the ground, so that they are known while they are in. */
export const slotPicture = drawing(
  'cutRopeRescue slot',
  [-46, -16, 92, 32],
  () => rect(-46, -16, 92, 32, 10, tone.berry.base) + line('M-30 8L-20-8M-5 8L5-8M20 8L30-8', white, 7),
);

export const minesPicture = (width: number) =>
  drawing(`cutRopeRescue mines ${width}`, [0, -36, width, 72], () => {
    // At least two, since the spacing below divides by `count - 1`.
    const count = Math.max(2, Math.round(width / 64));
    const mine = area(star(10, 36, 22), tone.berry.lip) + disc(0, 0, 25, ink) + disc(-8, -9, 7, tone.grape.hi);
    // The first and last mine lie 32 from the ends and the others evenly between: a width of 320
    // gives 5, at 32, 96, 160, 224 and 288. Each is turned 17 degrees further than the one before,
    // so they don't look alike.
    return Array.from({ length: count }, (_, i) => at(32 + (i * (width - 64)) / (count - 1), 0, mine, 1, 17 * i)).join(
      '',
    );
  });

/**
 * It takes its width from `pitWidth`, so drawing and pit stay the same size. The dark inside
 * starts 14 from either edge and leaves the earth walls standing.
 */
export const pitPicture = drawing(
  'cutRopeRescue pit',
  [0, 0, pitWidth, 190],
  () => rect(0, 0, pitWidth, 190, 0, tone.cocoa.deep) + rect(14, 0, pitWidth - 28, 190, 0, ink, faded(0.5)),
  0,
);

/** A floor board, with an arrow the way it slides. */
export const boardPicture = (width: number) =>
  drawing(`cutRopeRescue board ${width}`, [-width / 2, -22, width, 44], () =>
    [
      rect(-width / 2, -22, width, 46, 8, material.woodLip),
      rect(-width / 2 + 2, -22, width - 4, 38, 7, tone.sun.base),
      line('M-24-3H24M12-13L24-3L12 7', tone.sun.deep, 7),
    ].join(''),
  );

/** The cellar under the board, and who looks out of it. Its mouth leaves only the far edge of what grows there. */
export const cellarPicture = drawing('cutRopeRescue cellar', [-70, -12, 140, 162], () =>
  [
    rect(-74, 0, 148, 154, 22, tone.cocoa.deep) + rect(-74, -12, 148, 60, 0, tone.cocoa.deep),
    rect(-64, 0, 128, 144, 16, tone.sun.hi) + rect(-64, -6, 128, 60, 0, tone.sun.hi),
    line('M36-4V140M58-4V140M36 10h22M36 40h22M36 70h22M36 100h22', material.woodLip, 5),
  ].join(''),
);

/**
 * The threshold lies at y = 0 and the door rises from there. Three arches nest in each other, with
 * half widths of 58, 48 and 34; the sign with its arrow to the right comes later and covers their
 * top.
 */
export const exitPicture = drawing('cutRopeRescue exit', [-60, -200, 120, 200], () =>
  [
    area('M-58 0V-115a58 62 0 0 1 116 0V0z', material.woodLip),
    area('M-48 0V-115a48 52 0 0 1 96 0V0z', tone.sun.hi),
    area('M-34 0V-110a34 40 0 0 1 68 0V0z', '#FFF8DC'),
    rect(-46, -204, 88, 46, 14, tone.leaf.lip),
    rect(-46, -206, 88, 41, 14, tone.leaf.base),
    line('M-26-186H22M10-197L22-186L10-175', white, 8),
  ].join(''),
);

// ── The barbecue ──

export const foods = Object.entries({ cutOfMeat, earOfCorn, poultryLeg, bellPepper, shrimp }).map(([name, raw]) =>
  emoji(`cutRopeRescue ${name}`, raw, 120),
);
export const bombPicture = emoji('cutRopeRescue bomb', bomb, 112);
/** Behind food, which comes in all colours. */
export const glow = drawing('cutRopeRescue glow', [-72, -72, 144, 144], () => disc(0, 0, 72, white, faded(0.85)));
/**
 * Each dish is one emoji drawn twice, 76 apart and 128 in size, so the right one overlaps the
 * left. The list follows the order of the names here, which matters to whoever picks a dish by
 * index.
 */
export const dishes = Object.entries({ meatOnBone, oden, poultryLeg }).map(([name, raw]) =>
  drawing(`cutRopeRescue dish ${name}`, [-110, -90, 220, 180], () =>
    [-40, 36].map((x) => placed(raw, x, -8, 128)).join(''),
  ),
);
export const platePicture = drawing(
  'cutRopeRescue plate',
  [-110, -34, 220, 68],
  () => oval(0, 6, 110, 30, metalLip) + oval(0, 0, 110, 30, white) + oval(0, 0, 76, 18, tone.grey.hi),
);

/** Its grate lies at 0. */
export const grillPicture = drawing('cutRopeRescue grill', [-372, -50, 744, 260], () => {
  // Spreads `count` things evenly from -330 to 330, passing the x and the index: 11 of them stand
  // 66 apart. It needs at least two, or it would divide by zero.
  const along = (count: number, one: (x: number, i: number) => string) =>
    Array.from({ length: count }, (_, i) => one(-330 + (660 * i) / (count - 1), i)).join('');
  // Drawn with its foot near 0, so that scaling it in place changes its height and not where it
  // stands.
  const flame = area('M-20 0Q-26-26-4-48Q-2-30 10-34Q26-16 20 0z', tone.orange.base) + oval(0, -8, 10, 14, tone.sun.hi);
  // The order gives the depth: legs at the back, then flames in alternating sizes, whose feet the
  // grate hides, then the pan. The coals use 0.86 of each x to stay within the pan, which narrows
  // towards its bottom. The 23 bars come last, 30 apart and 18 wide.
  return [
    line('M-250 70L-290 200M250 70L290 200', tone.grey.deep, 18),
    along(11, (x, i) => at(x, 14, flame, i % 2 ? 0.8 : 1.15)),
    area('M-364 16H364Q356 92 290 92H-290Q-356 92-364 16z', tone.berry.lip),
    area('M-364 16H364Q356 78 290 78H-290Q-356 78-364 16z', tone.berry.base),
    along(9, (x) => rect(0.86 * x - 20, 42, 40, 14, 7, tone.sun.hi)),
    rect(-372, 0, 744, 22, 11, tone.grey.deep),
    along(23, (x) => rect(x - 9, 2, 18, 12, 6, metal)),
  ].join('');
});
