/*
 * Draws a nut in two halves, a post's foot and its threaded rod. A colour's number picks its tone
 * and its sign, and half() makes one picture from them; nutFigure gathers these pictures as skins
 * under the names in ScrewSkinArr and gives them one shared set of motions. The lists of tones,
 * signs and skins must therefore keep the same order.
 */
import { ink, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect, star } from '../../../art/drawing/shapes';
import type { FigureData, Motion } from '../../../engine';
import { ScrewSkinArr } from './ScrewGroupEvent';

export const nutHeight = 30;
/**
 * Indexed by colour number; entry 0 is never drawn, since nutFigure takes 1 in its stead.
 */
const tones: readonly ToneName[] = [
  'orange',
  'orange',
  'berry',
  'sun',
  'sky',
  'teal',
  'leaf',
  'navy',
  'cocoa',
  'grape',
  'pink',
];
/** For players who see colours poorly. */
const signs = [
  '',
  disc(0, 0, 6, white),
  area('M0 7L-7-1A4 4 0 0 1 0-4A4 4 0 0 1 7-1z', white),
  area(star(5, 8, 4), white),
  line('M-8 2Q-4-5 0 0T8-2', white, 3),
  area('M0-8L5 1A5 5 0 1 1-5 1z', white),
  area('M0-7L7 6H-7z', white),
  line('M-5-5L5 5M5-5L-5 5', white, 3),
  rect(-5, -5, 10, 10, 1, white),
  area(star(2, 8, 6), white),
  area(star(6, 8, 5), white),
];

function half(colour: number, isFront: boolean) {
  const t = tone[tones[colour]];
  return drawing(`screwGroup nut ${colour} ${isFront}`, [-42, -26, 84, 52], () =>
    isFront
      ? area('M-41-15L-21-6V23L-41 14z', t.base) +
        area('M41-15L21-6V23L41 14z', t.lip) +
        rect(-21, -6, 42, 29, 0, t.base) +
        area('M-41-15L-21-6V23L-41 14z', t.hi, faded(0.35)) +
        area('M-41-15L-21-6H21L41-15H14A14 5 0 0 1-14-15z', t.hi) +
        line('M-40 14L-21 23H21L40 14', t.lip, 2) +
        at(0, 8, signs[colour])
      : area('M-41-14.5L-21-24H21L41-14.5z', t.hi) + oval(0, -15, 14, 5, t.deep),
  );
}

const turning = (side: number): Motion => ({
  seconds: 0.3,
  // A quarter of the way through, the nut is 0.93 as wide and tilted by 4 to its side; halfway it
  // is 0.86 as wide and upright. It ends as it began, so the motion can be repeated without a
  // jump.
  pose(t, part) {
    part('nut').scaleX *= 0.93 + 0.07 * Math.cos(2 * Math.PI * t);
    part('nut').angle += side * 4 * Math.sin(2 * Math.PI * t);
  },
});
const motions: Record<string, Motion> = {
  animation2: turning(1),
  animation: turning(-1),
  daiji: { seconds: 1, pose() {} },
};

export const nutFigure = (isFront: boolean): FigureData => ({
  name: `screwGroup nut ${isFront}`,
  width: 84,
  height: 52,
  parts: [{ name: 'nut', picture: half(1, isFront), x: 0, y: 0, pivotX: 0.5, pivotY: 0.5 }],
  motion: (name) => motions[name],
  names: Object.keys(motions),
  skins: Object.fromEntries(ScrewSkinArr.map((skin, colour) => [skin, { nut: half(colour || 1, isFront) }])),
});

const { grey } = tone;
export const foot = () =>
  drawing(
    'screwGroup foot',
    [-50, -20, 100, 40],
    () =>
      oval(0, 12, 52, 13, ink, faded(0.18)) +
      oval(0, 6, 47, 14, grey.deep) +
      rect(-47, -3, 94, 9, 0, grey.deep) +
      oval(0, -3, 47, 14, grey.base) +
      oval(0, -4, 38, 10, grey.hi),
  );
/**
 * The 15 slanted lines start at y 11 to 137 on the left and end 4 less on the right, which keeps
 * them within the rod's 146.
 */
export const rod = () =>
  drawing(
    'screwGroup rod',
    [-14, 0, 28, 146],
    () =>
      rect(-11, 0, 22, 146, 6, grey.base) +
      rect(-8, 3, 6, 140, 3, grey.hi) +
      Array.from({ length: 15 }, (_, i) => line(`M-12 ${11 + 9 * i}L12 ${7 + 9 * i}`, grey.lip, 3)).join(''),
  );
