/*
 * Draws the road with its pipes and the workshop with its hammer as strings of SVG shapes, and
 * gives the hammer its motions. Shapes are painted in the order of their list, so shadows and
 * backgrounds come first. The hammer's picture, its pivot and its motions share one origin, the
 * hand, and have to be changed together.
 */
import bomb from '~icons/fluent-emoji-flat/bomb?raw';
import saw from '~icons/fluent-emoji-flat/carpentry-saw?raw';
import screwdriver from '~icons/fluent-emoji-flat/screwdriver?raw';
import toolbox from '~icons/fluent-emoji-flat/toolbox?raw';
import ruler from '~icons/fluent-emoji-flat/triangular-ruler?raw';
import wrench from '~icons/fluent-emoji-flat/wrench?raw';
import { ink, material, type Tones, tone, white, world } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, fall, line, oval, rect } from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';
import type { FigureData, Motion } from '../../../engine';
import { pipeWidth } from './things';

/**
 * The index runs from 0 to count - 1, and the pieces are joined without a separator; a count of 0
 * gives an empty string.
 */
const repeated = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

// ── The road ──

export const roadPicture = drawing(
  'responseChallenge road',
  [-140, 0, 280, 2000],
  () =>
    [
      rect(-140, 0, 280, 2000, 0, white),
      repeated(20, (i) => rect(-140, 100 * i, 280, 50, 0, tone.berry.base)),
      rect(-122, 0, 244, 2000, 0, world.streetRoad),
      repeated(16, (i) => rect(-5, 125 * i, 10, 66, 5, white, faded(0.55))),
    ].join(''),
  0,
);

/**
 * Three rows of six dark squares on white, the middle row moved by one square. Number 7 is column
 * 1 of row 1: x = -122 + (2 + 1) * 20.3 = -61.1 and y = -30 + 20 = -10.
 */
export const finishPicture = drawing(
  'responseChallenge finish',
  [-122, -30, 244, 60],
  () =>
    rect(-122, -30, 244, 60, 0, white) +
    repeated(18, (i) =>
      rect(-122 + (2 * (i % 6) + (Math.floor(i / 6) % 2)) * 20.3, -30 + 20 * Math.floor(i / 6), 20.3, 20, 0, ink),
    ),
);

/** The rails on which pipes slide over the road. */
export const railPicture = drawing(
  'responseChallenge rail',
  [-600, -30, 1200, 60],
  () =>
    repeated(24, (i) => rect(50 * i - 584, -30, 16, 60, 4, ink, faded(0.14))) +
    [-18, 12].map((y) => rect(-600, y, 1200, 7, 0, material.metal)).join(''),
  0,
);

export const pipePicture = (length: number, t: Tones) =>
  drawing(
    `responseChallenge pipe ${length} ${t.base}`,
    [0, 0, length, pipeWidth],
    () => {
      // The middle layer ends 16 above the bottom and so leaves the lip showing there; the bright
      // strip needs w above 14.
      const tube = (x: number, y: number, w: number, h: number) =>
        rect(x, y, w, h, 9, t.lip) +
        rect(x + 2, y + 2, w - 4, h - 18, 8, t.base) +
        rect(x + 7, y + 12, w - 14, 11, 5, t.hi);
      // Shadow first, then the tube, then a collar 42 wide at each end, which stands out above and
      // below it.
      return [
        rect(4, 16, length, pipeWidth, 14, ink, faded(0.2)),
        tube(0, 2, length, pipeWidth - 4),
        tube(0, -6, 42, pipeWidth + 12),
        tube(length - 42, -6, 42, pipeWidth + 12),
      ].join('');
    },
    20,
  );

// ── The workshop ──

export const workshop = (width: number, height: number) =>
  drawing(
    `responseChallenge workshop ${width}×${height}`,
    [-width / 2, -height / 2, width, height],
    () =>
      [
        fall('wall', '#C9F1EA', '#8FD6D2'),
        rect(-width / 2, -height / 2, width, height, 0, 'url(#wall)'),
        repeated(14, (i) => rect(100 * i - 700, -height / 2, 50, height, 0, white, faded(0.16))),
        rect(-310, -484, 620, 160, 22, material.woodLip),
        rect(-302, -478, 604, 144, 16, material.woodHi),
        [saw, wrench, screwdriver, ruler].map((raw, i) => placed(raw, [-245, -180, 180, 245][i], -406, 92)).join(''),
        rect(-width / 2, 540, width, height, 0, material.soilLow),
        rect(-width / 2, 532, width, 18, 0, material.soilLip),
        [-300, 250].map((x) => rect(x, 340, 50, 250, 8, tone.navy.lip)).join(''),
        oval(-60, 584, 100, 14, ink, faded(0.2)),
        placed(toolbox, -60, 510, 180),
        rect(-width / 2, 318, width, 72, 0, tone.navy.lip),
        repeated(
          14,
          (i) => disc(90 * i - 585, 354, 25, material.metal) + disc(90 * i - 585, 354, 9, material.metalLip),
        ),
      ].join(''),
    0,
  );

/**
 * The left 3 units show the lip as a seam where beams meet. A grain line starts every 160 units,
 * at height 68 or 42 in turn; a length of 400 gets two, and one below 160 none.
 */
export const beamPicture = (length: number) =>
  drawing(
    `responseChallenge beam ${length}`,
    [0, 0, length, 110],
    () =>
      [
        rect(0, 0, length, 110, 0, material.woodLip),
        rect(3, 0, length - 3, 94, 0, material.wood),
        rect(3, 0, length - 3, 14, 0, material.woodHi),
        repeated(Math.floor(length / 160), (i) =>
          line(`M${160 * i + 30} ${i % 2 ? 42 : 68}q40-10 100 0`, material.woodGrain, 6),
        ),
      ].join(''),
    0,
  );

export const bombPicture = emoji('responseChallenge bomb', bomb, 150);

/** Light on the place where the hammer falls. */
export const aimPicture = drawing(
  'responseChallenge aim',
  [-70, -330, 140, 330],
  () =>
    rect(-66, -330, 132, 350, 40, white, faded(0.5)) +
    area(
      'M-26-300H26L0-262z',
      tone.berry.base,
      `stroke="${tone.berry.base}" stroke-width="10" stroke-linejoin="round"`,
    ),
  0,
);

/** From the hand to the middle of the hammer's head. */
export const hammerReach = 240;

/**
 * The hand is at x 0 and the middle of the head at -240; the box runs from -310 to 40, which the
 * pivot of the figure relies on.
 */
const hammerPicture = drawing('responseChallenge hammer', [-310, -90, 350, 180], () =>
  [
    rect(-hammerReach, -17, hammerReach + 36, 34, 17, material.woodLip),
    rect(-hammerReach, -17, hammerReach + 34, 25, 12, material.wood),
    at(
      -hammerReach,
      0,
      rect(-62, -88, 124, 176, 26, tone.berry.lip) +
        rect(-62, -88, 112, 176, 26, tone.berry.base) +
        rect(-62, -62, 124, 16, 0, tone.sun.base) +
        rect(-62, 46, 124, 16, 0, tone.sun.base) +
        line('M-40-26V22', tone.berry.hi, 11),
    ),
    disc(0, 0, 30, '#FFC83D'),
  ].join(''),
);

/**
 * The angle at rest. At 0 the handle is level, which is where the blow lands.
 */
const raised = -58;
const swing = (seconds: number, angle: (time: number) => number, events?: Motion['events']): Motion => ({
  seconds,
  events,
  // Here t is the share of the motion that has passed: 0.5 of a 0.5 second blow is 0.25 seconds.
  pose(t, part) {
    part('hammer').angle = angle(t * seconds);
  },
});
/**
 * Idle and win run through one whole sine wave, so they repeat without a jump. The blow speeds up
 * from -58 to 0 in 0.15 seconds, with -43.5 at half that time, sinks to 14 by 0.3 and is back at
 * -58 at 0.5, where idle begins.
 */
const motions: Record<string, Motion> = {
  daiji: swing(1.6, (time) => raised + 3 * Math.sin((time * Math.PI) / 0.8)),
  gongji: swing(
    0.5,
    // It follows the nail down before it is lifted again.
    (time) =>
      time < 0.15
        ? raised * (1 - (time / 0.15) ** 2)
        : time < 0.3
          ? (14 * (time - 0.15)) / 0.15
          : 14 + ((raised - 14) * (time - 0.3)) / 0.2,
    [
      { at: 0.15, name: '1' },
      { at: 0.4, name: '2' },
    ],
  ),
  shengli: swing(0.7, (time) => raised - 10 + 14 * Math.sin((time * Math.PI) / 0.35)),
  shibai: swing(1.2, () => -14),
};

/** Turns about the hand that holds it. */
export const hammer: FigureData = {
  name: 'responseChallenge hammer',
  width: 350,
  height: 180,
  parts: [{ name: 'hammer', picture: hammerPicture, x: 0, y: 0, pivotX: 310 / 350, pivotY: 0.5 }],
  names: Object.keys(motions),
  motion: (name) => motions[name],
};
