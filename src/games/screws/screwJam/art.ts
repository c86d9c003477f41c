/*
 * Draws the screws, boxes, lids and the slot tray as vector pictures, and animates a screw. A
 * colour is an index into one table of tones and cuts, so a flying screw, the holes of its box and
 * the screws shown inside it match. Boxes and lids take their width from one formula, which lets a
 * lid cover its box exactly. The motions are looked up by name when a figure plays them.
 */
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, rect, star } from '../../../art/drawing/shapes';
import type { FigureData, Motion } from '../../../engine';
import { assign } from '../../../engine';
import { screwThread } from '../common/plates/art';
import { placeInBox, type SCScrewColorType } from './ScrewJamEvent';

/** Each colour has its own cut too, for players who see colours poorly. */
const looks: readonly [ToneName, (fill: string) => string][] = [
  ['grey', () => ''],
  ['berry', (fill) => line('M-10-10L10 10M10-10L-10 10', fill, 9)],
  ['sky', (fill) => line('M-14 0H14', fill, 10)],
  ['sun', (fill) => area(star(5, 18, 9), fill)],
  ['leaf', (fill) => area('M0-17L15 10H-15z', fill)],
  ['grape', (fill) => rect(-11, -11, 22, 22, 3, fill)],
  ['pink', (fill) => disc(0, 0, 11, 'none', `stroke="${fill}" stroke-width="7"`)],
];

export const jamHead = (colour: SCScrewColorType) =>
  drawing(`screwJam head ${colour}`, [-36, -36, 72, 72], () => {
    const [name, cut] = looks[colour];
    const t = tone[name];
    return (
      disc(0, 0, 39, ink, faded(0.3)) +
      disc(0, 0, 36, white) +
      disc(0, 0, 31, t.lip) +
      disc(0, 0, 28, t.base) +
      cut(name === 'sun' ? t.deep : white)
    );
  });

/** `out` says how far the screw stands out of its hole. */
const turning = (seconds: number, turns: number, out: (t: number) => number): Motion => ({
  seconds,
  // `t` runs from 0 to 1. The thread hangs from the head and is stretched to the same height, so
  // it vanishes when the screw is in: out(t) = 0.5 gives a height of 30 and a scale of 30/105.
  pose(t, part) {
    const height = 60 * out(t);
    assign(part('head'), { y: height, angle: 360 * turns * t });
    assign(part('thread'), { y: height, scaleY: height / 105 });
  },
});
const motions: Record<string, Motion> = {
  step_3: turning(0.22, 1, (t) => t),
  step_0: turning(0.1, 0, () => 1),
  step_1: turning(0.22, -1, (t) => 1 - t),
  step_2: turning(0.1, 0, () => 0),
};

export const screwFigure = (colour: SCScrewColorType): FigureData => ({
  name: `screwJam screw ${colour}`,
  width: 72,
  height: 72,
  parts: [
    { name: 'thread', picture: screwThread(), x: 0, y: 0, pivotX: 0.5, pivotY: 1 },
    { name: 'head', picture: jamHead(colour), x: 0, y: 0, pivotX: 0.5, pivotY: 0.5 },
  ],
  motion: (name) => motions[name],
  names: Object.keys(motions),
});

/**
 * Two screws give a width of 186, three give 254.
 */
const widthOf = (wanted: number) => 50 + 68 * wanted;

export function toolbox(colour: SCScrewColorType, wanted: number) {
  const [name, cut] = looks[colour];
  const t = tone[name];
  const w = widthOf(wanted);
  return drawing(
    `screwJam box ${colour} ${wanted}`,
    [-w / 2, -52, w, 104],
    () =>
      [
        light(t),
        line('M-36-50V-58Q-36-66-26-66H26Q36-66 36-58V-50', t.lip, 11),
        rect(-w / 2, -42, w, 104, 24, t.lip),
        rect(-w / 2, -52, w, 104, 24, lit(t)),
        ...Array.from({ length: wanted }, (_, n) =>
          at(placeInBox(n, wanted), 0, disc(0, 3, 29, t.hi) + disc(0, 0, 29, t.deep) + cut(t.lip)),
        ),
      ].join(''),
    24,
  );
}

/**
 * Must keep the frame of `toolbox`, since the closed lid lies right over it.
 */
export function lid(colour: SCScrewColorType, wanted: number) {
  const t = tone[looks[colour][0]];
  const w = widthOf(wanted);
  return drawing(
    `screwJam lid ${colour} ${wanted}`,
    [-w / 2, -52, w, 104],
    () =>
      rect(-w / 2, -52, w, 104, 24, t.hi) +
      rect(10 - w / 2, -42, w - 20, 84, 16, t.base) +
      line('M-22 0L-6 16L24-18', white, 12),
  );
}

/**
 * The outer slots are centred at -280 and 280, which leaves 60 of the tray beyond each.
 */
export const tray = () =>
  drawing(
    'screwJam tray',
    [-340, -46, 680, 92],
    () => rect(-340, -38, 680, 92, 46, tone.paper.lip) + rect(-340, -46, 680, 92, 46, tone.paper.base),
  );
