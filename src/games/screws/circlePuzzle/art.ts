/*
 * Draws the circles' hubs, petals, rims and wooden beds. Hubs and petals are painted from the
 * outlines in `model`, which also serve as their shapes for touches or follow from the same radius
 * and pitch. A colour's number picks both its tones and its sign, so the two lists must keep the
 * same order.
 */
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, polygon, star } from '../../../art/drawing/shapes';
import type { Point } from '../../../engine';
import { colourNames, hubOutline, petalOutline, radius } from './model';

/**
 * Scales about the piece's own origin; petals drawn below 1 leave a thin seam to the hub.
 */
const path = (outline: readonly Point[], scale = 1) => polygon(outline.map(({ x, y }) => [scale * x, scale * y]));
const tonesOf = (colour: number) => tone[colourNames[colour][0]];
const square = (half: number) => [-half, -half, 2 * half, 2 * half] as const;

/** Each colour also has its own sign. */
const signs = [
  'M0 20C-36-4-16-30 0-12C16-30 36-4 0 20Z',
  'M0-24C26 6 16 22 0 22C-16 22-26 6 0-24Z',
  star(5, 25, 12),
  'M-18 18Q-24-20 18-18Q22 22-18 18Z',
  star(4, 25, 15),
  star(12, 20, 20),
];

/**
 * The lens reaches 200 − 141.4 ≈ 58.6 to either side and 141.4 up and down, so the box of 124 by
 * 288 also has room for the white line.
 */
export const petal = (colour: number) =>
  drawing(`circlePuzzle petal ${colour}`, [-62, -144, 124, 288], () => {
    const t = tonesOf(colour);
    return [
      area(path(petalOutline, 0.96), t.lip),
      line(path(petalOutline, 0.97), white, 6),
      area(path(petalOutline, 0.86), t.base),
      line('M0-100V-44M0 44V100M0-58l-17-20M0-58l17-20M0 58l-17 20M0 58l17 20', t.hi, 6),
      area(signs[colour], white),
    ].join('');
  });

export const hub = (colour: number) =>
  drawing(`circlePuzzle hub ${colour}`, square(144), () => {
    const t = tonesOf(colour);
    // The signs sit in the hub's four corners, since petals take up its sides.
    const marks = [-1, 1].flatMap((x) => [-1, 1].map((y) => at(76 * x, 76 * y, area(signs[colour], white), 0.5)));
    return area(path(hubOutline), t.base) + disc(0, 0, 76, t.hi) + disc(0, 0, 66, white, faded(0.6)) + marks.join('');
  });

/**
 * The stroke ends at 202 + 5 = 207, just inside the box's 208.
 */
export const rim = () =>
  drawing('circlePuzzle rim', square(radius + 8), () =>
    disc(0, 0, radius + 2, 'none', `stroke="${white}" stroke-width="10"`),
  );

/** The wooden bed of a circle in its layers, so that those of neighbours merge. */
export const bedLayers = [
  () => disc(0, 16, radius + 20, material.woodLip),
  () => disc(0, 0, radius + 20, material.woodHi) + disc(0, 3, radius + 16, material.wood),
  () => disc(0, 0, radius + 4, ink),
].map((paint, i) => drawing(`circlePuzzle bed ${i}`, square(radius + 30), paint));
/** What is seen through gaps between petals. */
export const soil = drawing('circlePuzzle soil', square(radius + 30), () => disc(0, 0, radius, material.soilLip));
