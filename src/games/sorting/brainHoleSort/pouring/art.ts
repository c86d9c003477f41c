import blueberries from '~icons/fluent-emoji-flat/blueberries?raw';
import grapes from '~icons/fluent-emoji-flat/grapes?raw';
import greenApple from '~icons/fluent-emoji-flat/green-apple?raw';
import lemon from '~icons/fluent-emoji-flat/lemon?raw';
import strawberry from '~icons/fluent-emoji-flat/strawberry?raw';
import { ink, material, tone, white } from '../../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import { kindSign } from '../../../../art/things/signs';
import { WaterColors } from '../../../../kits/pouring/colors';
import { liquids } from './board';

/** What tells the liquids apart besides their colour: the fruit that they are made of, or signs. */
export type Marks = 'fruit' | 'sign';

const fruits = [strawberry, lemon, blueberries, greenApple, grapes];
const signs = [0, 2, 5, 3, 6];
const markOf = (liquid: number, marks: Marks, x: number, y: number, size: number) =>
  marks === 'fruit'
    ? placed(fruits[liquid - 1], x, y, size)
    : at(x, y, kindSign(signs[liquid - 1], 0.8 * size, toneOf(liquid).base));
const toneOf = (liquid: number) => tone[WaterColors[liquids[liquid - 1]].tone!];

/** Says what a target wants: a drop of that colour with its fruit. */
export const wish = (liquid: number, marks: Marks = 'fruit') =>
  drawing(`brainHoleSort wish ${marks} ${liquid}`, [-44, -56, 88, 104], () => {
    const { base, lip } = toneOf(liquid);
    const drop = 'M0-54C18-30 40-18 40 6A40 40 0 0 1-40 6C-40-18-18-30 0-54z';
    return [
      area(drop, lip, 'transform="translate(0 6)"'),
      area(drop, base, `stroke="${white}" stroke-width="5" stroke-linejoin="round"`),
      disc(0, 7, 24, white, faded(0.9)),
      // The bottles bear the same sign.
      markOf(liquid, 'sign', 0, 7, 40),
      marks === 'fruit' ? markOf(liquid, marks, 27, 30, 38) : '',
    ].join('');
  });

export const cross = /*#__PURE__*/ drawing('brainHoleSort cross', [-50, -50, 100, 100], () => {
  const way = 'M-32-32L32 32M32-32L-32 32';
  return line(way, white, 26) + line(way, tone.berry.base, 15);
});

/** A straw and a piece of fruit for a full glass, whose mouth is at (0, 0). */
export const garnish = (liquid: number, marks: Marks) =>
  drawing(`brainHoleSort garnish ${marks} ${liquid}`, [-80, -80, 160, 160], () => {
    const straw = 'M-4 30L-14-48L-50-66';
    return (
      line(straw, tone.berry.base, 16) +
      line(straw, white, 7, 'stroke-dasharray="8 17"') +
      markOf(liquid, marks, 44, -14, 64)
    );
  });

/** The handle and the hoop of a bucket that is 120 × 140 inside. */
export const bucketIron = /*#__PURE__*/ drawing('brainHoleSort bucket', [-80, -116, 160, 232], () =>
  [
    line('M-66-70Q-62-112 0-112T66-70', material.metalLip, 7),
    rect(-20, -119, 40, 14, 7, material.woodLip),
    rect(-74, -86, 148, 24, 11, material.metalLip),
    rect(-74, -86, 148, 17, 8, material.metal),
    disc(-62, -76, 4, white) + disc(62, -76, 4, white),
  ].join(''),
);

/** The wooden frame of a trough that is 220 × 200 inside. */
export const troughFrame = /*#__PURE__*/ drawing('brainHoleSort trough', [-130, -130, 260, 260], () =>
  [
    oval(0, 126, 128, 10, ink, faded(0.18)),
    ...[-124, 102].map((x) => rect(x, -104, 22, 232, 9, material.woodLip) + rect(x, -104, 16, 224, 8, material.wood)),
    ...[-118, 92].map(
      (y) =>
        rect(-128, y, 256, 28, 11, material.woodLip) +
        rect(-128, y, 256, 21, 10, material.wood) +
        line(`M-112 ${y + 6}H40`, material.woodHi, 4),
    ),
  ].join(''),
);
