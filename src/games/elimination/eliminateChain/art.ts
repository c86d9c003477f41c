/*
 * Draws the pieces of the board as vector pictures around a middle at 0, 0, with y running down.
 * Links, head, chest and exit share one square the size of a cell, while the joint has a smaller
 * frame of its own. Each drawing is a name, a frame and a function that returns its shapes, later
 * shapes lying over earlier ones.
 */
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, light, line, lit, rect } from '../../../art/drawing/shapes';
import { kindSign, kindTones } from '../../../art/things/signs';
import type { ShopLook } from '../common/shop/shop';
import type { EliminateChainColor } from './model';

/**
 * The side of a cell; the level's layout and the link nodes use it too, so pictures and grid stay
 * in step.
 */
export const pitch = 96;
/**
 * Runs from -48 to 48 both ways.
 */
const box = [-pitch / 2, -pitch / 2, pitch, pitch] as const;

/** Which of the shared kinds, with their signs, each colour is. */
const kindOf = [7, 10, 3, 5, 6, 0, 2];

/** A ring around its sign; one without a way out lies small and in the shade. */
export function linkPicture(color: EliminateChainColor, clickable: boolean) {
  // Colours count from 0: colour 0 takes kind 7 and colour 6 takes kind 2.
  const kind = kindOf[color];
  const t = kindTones(kind);
  // Drawn at 6 and then at 0, the upper ring leaves a rim 6 high showing below it.
  const ring = (y: number, fill: string, more = '') => rect(-37, y - 39, 74, 74, 29, fill, more);
  // The name carries colour and state, as both change the picture.
  return drawing(`eliminateChain link ${color} ${clickable}`, box, () =>
    at(
      0,
      0,
      [
        light(t),
        clickable ? rect(-43, -45, 86, 92, 35, white) : rect(-40, -42, 80, 86, 32, t.hi, faded(0.55)),
        ring(6, t.lip),
        ring(0, lit(t)),
        rect(-22, -24, 44, 44, 17, t.deep, faded(0.65)),
        at(0, -2, kindSign(kind, 30)),
        line('M-29-12Q-28-29-12-31', white, 5, faded(0.8)),
        clickable ? '' : rect(-37, -39, 74, 80, 29, ink, faded(0.2)),
      ].join(''),
      clickable ? 1 : 0.94,
    ),
  );
}

/** The steel loop between two pieces, lying to the right. */
export const jointPicture = () =>
  drawing(
    'eliminateChain joint',
    [-30, -12, 60, 24],
    () =>
      rect(-29, -11, 58, 22, 11, tone.grey.deep) +
      rect(-26, -8, 52, 16, 8, material.metal) +
      line('M-18-3H18', white, 5),
  );

/** The iron plate that a chain is anchored to. */
export const headPicture = () =>
  drawing('eliminateChain head', box, () =>
    [
      light(tone.grey),
      disc(0, 5, 41, tone.grey.deep),
      disc(0, -1, 41, lit(tone.grey)),
      disc(0, -21, 6, 'none', `stroke="${tone.grey.deep}" stroke-width="5"`),
      line('M0-14V24M-11-6H11M-22 8Q-18 24 0 24T22 8', tone.grey.deep, 6),
    ].join(''),
  );

/**
 * The pale disc in the middle is the ground for the number that Fittings puts on the box.
 */
export const chestPicture = () =>
  drawing('eliminateChain chest', box, () =>
    [
      rect(-44, -42, 88, 88, 14, tone.cocoa.deep),
      rect(-44, -44, 88, 82, 14, tone.cocoa.base),
      area('M-44-14v-16q0-14 14-14h60q14 0 14 14v16z', tone.cocoa.hi),
      line('M-31-41V35M31-41V35', tone.sun.base, 9),
      line('M-42-14H42', tone.cocoa.deep, 4),
      disc(0, 4, 25, tone.sun.lip),
      disc(0, 2, 23, tone.paper.base),
    ].join(''),
  );

/** A way out, its arrows pointing down. */
export const exitPicture = () =>
  drawing(
    'eliminateChain exit',
    box,
    () =>
      rect(-45, -45, 90, 90, 16, tone.leaf.base) +
      rect(-45, -38, 90, 83, 16, tone.leaf.hi) +
      line('M-20-18L0-2L20-18M-20 8L0 24L20 8', white, 10),
  );

/**
 * Three sets of the same fields, which chainRoot hands to the shop root as one list.
 */
export const looks: ShopLook[] = [
  { wall: '#CDEBFF', trim: 'bunting', accent: 'berry', top: ['#4FC3E8', '#2A8FD0'], pattern: 'stars' },
  { wall: '#FFE9B8', trim: 'awning', accent: 'teal', top: ['#EDBB86', '#D49660'], pattern: 'planks' },
  { wall: '#E0D2FF', trim: 'lanterns', accent: 'orange', top: ['#FFB0A0', '#F0788C'], pattern: 'stars' },
];
