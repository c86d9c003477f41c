/*
 * Draws the rope counter, the too-long mark, the cage, the ground under a beast and the arrows
 * round a movable piece, and pairs each beast with its prey. Each function returns one drawing
 * with its own name and box, given as left, top, width and height, and level.ts hangs the results
 * in the scene as picture nodes.
 */
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { girl, gorilla, pig, rabbit, sheep, tiger, wolf } from '../../../art/figures/cast';
import { ropeLook } from '../../../art/things/lines';

/**
 * The beast comes first: pullRopeLevel takes index 0 for a wolf and index 1 for prey.
 */
export const pairs = {
  ape: [gorilla, girl],
  tiger: [tiger, pig],
  lamb: [wolf, sheep],
  rabbit: [wolf, rabbit],
} as const;

/** A coil of rope, with room for the count beside it. */
export const ropeCounter = () =>
  drawing('pullRopeRescue counter', [-115, -38, 230, 76], () => {
    // The coil keeps to the left half, because the level puts the number at x 44.
    const coil = 'M-58-2a6 6 0 0 1 12 0a14 14 0 0 1-28 0a22 22 0 0 1 44 0q0 22 20 22';
    const [rim, core] = ropeLook('berry');
    return [
      rect(-115, -31, 230, 76, 38, tone.paper.lip),
      rect(-115, -38, 230, 76, 38, tone.paper.base),
      line(coil, rim.colour, 12),
      line(coil, core.colour, 7),
    ].join('');
  });

export const tooShort = () =>
  drawing(
    'pullRopeRescue too short',
    [-26, -26, 52, 52],
    () => disc(0, 0, 26, white) + line('M-11-11L11 11M11-11L-11 11', tone.berry.lip, 9),
  );

export const cage = () =>
  drawing('pullRopeRescue cage', [-85, -105, 170, 210], () => {
    // Stroked twice below, 11 wide and then 5, which leaves a dark edge of 3 on both sides. The
    // uprights at -35 and 35 stop at -78, just where the arch passes at about -79.
    const bars = `M-70 80V-30Q-70-84 0-84T70-30V80${[-35, 0, 35].map((x) => `M${x} 80V-78`).join('')}M-70-20H70`;
    return [
      rect(-84, 84, 168, 20, 10, ink, faded(0.18)),
      disc(0, -97, 11, 'none', `stroke="${tone.grey.deep}" stroke-width="7"`),
      line(bars, tone.grey.deep, 11),
      line(bars, material.metal, 5),
      rect(-82, 72, 164, 22, 10, tone.grey.deep),
      rect(-82, 72, 164, 14, 7, material.metalLip),
    ].join('');
  });

/** What a beast stands on, to tell it from its prey at a glance. */
export const danger = () =>
  drawing(
    'pullRopeRescue danger',
    [-60, -22, 120, 44],
    () => oval(0, 0, 60, 22, tone.berry.base) + oval(0, -1, 51, 16, tone.berry.hi),
  );

/** Round the feet of whoever can be carried to another cell. */
export const arrows = () =>
  drawing('pullRopeRescue arrows', [-88, -50, 176, 100], () => {
    // The fill covers the inner half of the white stroke, so 3.5 of its 7 show as an edge.
    const heads = 'M-84 0L-64-16V16ZM84 0L64-16V16ZM0-46L-20-30H20ZM0 46L-20 30H20Z';
    return line(heads, white, 7) + area(heads, tone.leaf.lip);
  });
