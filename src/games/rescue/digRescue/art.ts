/*
 * Draws the scenery of the digging levels as SVG. Most pictures take a place, whose ground picks
 * the colours, and carry that ground in their name; rocks are named by their points instead.
 * Drawing coordinates run downwards while level coordinates run upwards, which matters for the
 * rock, whose box is worked out from level points.
 */
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import house from '~icons/fluent-emoji-flat/hut?raw';
import { ink, material, tone, white } from '../../../art/drawing/palette';
import { area, at, chance, disc, drawing, faded, fall, line, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { grounds, pebble } from '../../../art/things/ground';
import type { Spot } from '../../../kits/replay/solution';
import { pathOf } from '../common/water/solid';
import { earth, rockThickness } from './things';

/**
 * The level picks one by its place number modulo three, so numbers 3 and 4 come back to the first
 * two.
 */
export const places = [
  { ground: 'soil', hollow: '#5E3524', world: 'park', land: 1 },
  { ground: 'sand', hollow: '#8A5A32', world: 'canyon', land: 0 },
  { ground: 'soil', hollow: '#47284A', world: 'night', land: 2 },
] as const;
export type Place = (typeof places)[number];

/**
 * A row of arcs along y, bulging by turns to one side and the other, since each t mirrors the
 * control point before it. A curve reaches half of rise: 34 gives waves 17 deep. With a step of
 * 180 there are 1 + 720 / 180 = 5 arcs, one more than the width needs. Keep step a divisor of the
 * width, as repeat drops fractions.
 */
const wave = (y: number, rise: number, step: number) =>
  `M0 ${y}q${step / 2} ${rise} ${step} 0${`t${step} 0`.repeat(earth.width / step)}`;

export function soil({ ground }: Place) {
  // 380 - (-240) = 620, so the picture is as high as the diggable earth.
  const height = earth.top - earth.bottom;
  const look = grounds[ground];
  // Grounds without top colours of their own get a white edge and turf in their highlight colour.
  const [edge, turf] = 'top' in look ? look.top : [white, look.hi];
  return drawing(`digRescue soil ${ground}`, [0, 0, earth.width, height], () => {
    const random = chance(9);
    return [
      rect(0, 0, earth.width, height, 0, look.base),
      ...[200, 360, 510].map((y) => area(`${wave(y, 34, 180)}V${height}H0z`, look.low, faded(0.35))),
      ...Array.from({ length: 20 }, (_, i) =>
        pebble(
          180 * (i % 4) + 30 + 120 * random(),
          80 + 105 * Math.floor(i / 4) + 60 * random(),
          6 + 8 * random(),
          look,
        ),
      ),
      ...[90, 300, 470, 650].map((x) => at(x, 24, line('M0 0q-8 26 4 50M-2 22l-18 16M0 32l16 10', look.hi, 4))),
      area(`${wave(height - 12, -12, 60)}V${height}H0z`, look.lip, faded(0.6)),
      area(`${wave(24, 18, 40)}V0H0z`, turf),
      rect(0, 0, earth.width, 7, 0, edge),
    ].join('');
  });
}

/** What stands on the earth, across from the pump. */
export const grove = ({ ground }: Place) =>
  drawing(`digRescue grove ${ground}`, [-150, -170, 300, 170], () =>
    [placed(ground === 'sand' ? cactus : tree, 80, -72, 170), placed(house, -60, -54, 130)].join(''),
  );

/** The animal's den under the earth. */
export const den = ({ ground }: Place) =>
  drawing(`digRescue den ${ground}`, [0, 0, earth.width, 240], () =>
    [
      fall('den', '#F3C68F', '#FFF0CF'),
      rect(0, 0, earth.width, 240, 0, 'url(#den)'),
      area(`${wave(170, -60, 120)}V240H0z`, '#F7D9A8'),
      area(`${wave(18, 44, 60)}V0H0z`, grounds[ground].lip, faded(0.25)),
    ].join(''),
  );

/** The rock face on either side; what runs into it is gone. */
export const cliff = () =>
  drawing('digRescue cliff', [0, 0, 200, 864], () =>
    Array.from({ length: 12 }, (_, i) => {
      // Blocks 192 wide in a box of 200 leave 8 to shift every other row by. Rows are 72 apart but
      // blocks 78 high, so each row covers the last 6 of the one above.
      const x = i % 2 ? 0 : 8;
      return rect(x, 72 * i, 192, 78, 16, grounds.stone.lip) + rect(x + 3, 72 * i + 2, 186, 64, 14, grounds.stone.base);
    }).join(''),
  );

/** Its box is the box of its points. */
export function rock(way: readonly Spot[]) {
  // Assumes at least one point; with none, the minima and maxima would be infinite.
  const [xs, ys] = [way.map(([x]) => x), way.map(([, y]) => y)];
  const [left, top] = [Math.min(...xs) - 26, Math.max(...ys) + 26];
  // The top edge is negated because level points count upwards. For the points (-100, 0) and (300,
  // 0) left is -126 and top is 26, which gives the box -126, -26, 452, 52.
  const box = [left, -top, Math.max(...xs) + 26 - left, top - Math.min(...ys) + 26] as const;
  const d = pathOf(way);
  // The points are part of the name, since rocks of different shapes need different pictures.
  const picture = drawing(`digRescue rock ${way}`, box, () =>
    [
      at(0, 5, line(d, '#454C69', rockThickness + 6)),
      line(d, '#5B6380', rockThickness + 6),
      line(d, '#98A1BA', rockThickness - 6, 'stroke-dasharray="34 38"'),
      at(-3, -8, line(d, '#C9CFE0', 6, 'stroke-dasharray="28 44"')),
    ].join(''),
  );
  // The upper left corner in level coordinates; whoever places the picture must anchor it there to
  // make it cover its solid bars.
  return { picture, x: left, y: top };
}

/** A standpipe whose mouth is at (0, 0); it stands to the right of that. */
export const pump = () =>
  drawing('digRescue pump', [-130, -80, 260, 160], () => {
    // Stroked twice along the same path, 42 and then 34 wide, which leaves a darker rim of 4 on
    // either side.
    const d = 'M96 46V-12Q96-42 66-42H26Q0-42 0-14';
    return [
      line(d, tone.berry.deep, 42),
      line(d, tone.berry.base, 34),
      line('M88 30V-10M62-50H28', tone.berry.hi, 7),
      rect(-26, -10, 52, 20, 7, material.metalLip),
      rect(-26, -10, 52, 13, 6, material.metal),
      rect(64, 40, 64, 28, 8, material.metalLip),
      rect(64, 40, 64, 18, 8, material.metal),
      disc(96, -4, 20, white, `stroke="${tone.sun.lip}" stroke-width="7"`),
      line('M96-4l8-9', ink, 4),
    ].join('');
  });
