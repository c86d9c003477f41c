/*
 * Draws the game's stakes, paving, rings and signs as SVG fragments, and pairs the figures that
 * play catcher and captive. Each picture gets a name, a box of left, top, width and height, and a
 * function that returns its shapes. Within a picture the later shapes cover the earlier ones, so
 * the order of the strings matters. Both stakes share one log and differ in its height and in what
 * surrounds it.
 */
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { bear } from '../../../art/figures/cast/bear';
import { chick } from '../../../art/figures/cast/chick';
import { fox } from '../../../art/figures/cast/fox';
import { frog } from '../../../art/figures/cast/frog';
import { lion } from '../../../art/figures/cast/lion';
import { panda } from '../../../art/figures/cast/panda';
import { pig } from '../../../art/figures/cast/pig';
import { rabbit } from '../../../art/figures/cast/rabbit';
import { tiger } from '../../../art/figures/cast/tiger';
import { wolf } from '../../../art/figures/cast/wolf';

/**
 * Paving draws its stones in fixed units for a cell of 100, so another size would change its box
 * but not its shapes.
 */
export const cellSize = 100;

/** Catcher and captive, in the order of the grounds. */
export const casts = [
  [wolf, pig],
  [tiger, rabbit],
  [fox, chick],
  [bear, panda],
  [lion, frog],
] as const;

const { wood, woodHi, woodLip, woodGrain } = material;

/**
 * Takes the heights of the upper face's middle and of the side's lower corners; y grows downwards.
 * The rounded underside reaches 18 below bottom, so a log from -74 to -32 ends at -14.
 */
const log = (top: number, bottom: number) =>
  [
    area(`M-35 ${top}V${bottom}a35 18 0 0 0 70 0V${top}z`, woodLip),
    area(`M-35 ${top}V${bottom}a35 18 0 0 0 44 17V${top}z`, woodGrain),
    line(`M-19 ${top + 26}V${bottom - 2}M21 ${top + 24}V${bottom - 6}`, tone.cocoa.lip, 4, faded(0.45)),
    oval(0, top, 35, 20, wood),
    oval(0, top - 1, 29, 15, woodHi),
    oval(0, top - 1, 15, 7.5, 'none', `stroke="${woodGrain}" stroke-width="4"`),
  ].join('');

/** Both stand on the lower edge of their cell. */
export const plantedStake = drawing(
  'containmentRescue planted stake',
  [-50, -130, 100, 130],
  () => oval(0, -27, 46, 24, material.soilLip, faded(0.45)) + log(-74, -32),
);
/**
 * The log sits 30 higher than in the planted stake, which leaves room for the point beneath it,
 * whose tip is at -16.
 */
export const looseStake = drawing('containmentRescue loose stake', [-50, -130, 100, 130], () =>
  [
    oval(0, -20, 30, 12, ink, faded(0.2)),
    area('M-33-52L0-16L33-52z', woodHi),
    log(-104, -60),
    line('M-33-74q33 22 66 0', tone.berry.base, 9),
  ].join(''),
);

/** No stake goes into stone. */
export const paving = drawing('containmentRescue paving', [0, 0, cellSize, cellSize], () => {
  const stones = [
    oval(30, 28, 21, 17, white),
    oval(73, 34, 16, 20, white),
    oval(28, 72, 17, 18, white),
    oval(68, 76, 20, 14, white),
  ];
  return `${rect(1, 1, 98, 98, 14, '#CFD3DF')}<g ${faded(0.6)}>${stones.join('')}</g>`;
});

/** Tells catchers from captives at a glance. */
export const standingRing = (isCatcher: boolean) =>
  drawing(`containmentRescue ring ${isCatcher}`, [-48, -48, 96, 96], () => {
    // The radius of 44 and half the stroke make 47, which just fits the box's 48. The name above
    // includes isCatcher, so the two rings never share one.
    const { hi, base } = isCatcher ? tone.berry : tone.leaf;
    return disc(0, 0, 44, hi, `stroke="${base}" stroke-width="6"`);
  });

export const malletSign = drawing('containmentRescue mallet', [-36, -36, 72, 72], () => {
  // The head is drawn twice, 32 high in the darker tone and then 26 high over it, so 6 units stay
  // visible as its lower rim.
  const inner = rect(-7, -8, 14, 44, 6, woodLip) + rect(-29, -32, 58, 32, 10, tone.berry.lip);
  return `<g transform="rotate(-28)">${inner}${rect(-29, -32, 58, 26, 10, tone.berry.base)}${line('M-18-24H4', white, 5, faded(0.8))}</g>`;
});

/** Lights up a cell in the tip. */
export const answerMark = drawing('containmentRescue answer', [0, 0, cellSize, cellSize], () =>
  rect(0, 0, cellSize, cellSize, 20, tone.sun.hi, `stroke="${tone.sun.lip}" stroke-width="6"`),
);
