/*
 * Draws the pictures of the star-tracing game as vector shapes, with emoji icons imported as raw
 * SVG text. `night` composes the backdrops, and small helpers such as `starOf`, `face`, `eye` and
 * `porthole` are shared by the larger drawings. `constellation` fills the facets between a level's
 * stars and lays the fixed `details` of that shape over them. Shape and night names double as the
 * keys by which a level picks its art.
 */
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import moon from '~icons/fluent-emoji-flat/crescent-moon?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import planet from '~icons/fluent-emoji-flat/ringed-planet?raw';
import telescope from '~icons/fluent-emoji-flat/telescope?raw';
import tent from '~icons/fluent-emoji-flat/tent?raw';
import tulip from '~icons/fluent-emoji-flat/tulip?raw';
import { type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, disc, drawing, faded, line, oval, polygon, rect, star } from '../../../art/drawing/shapes';
import { emoji } from '../../../art/drawing/svg';
import type { Spot } from '../../../kits/replay/solution';
import { hills, place, props, sky, specks } from '../../../kits/screen/layers';

/** One coloured area of a constellation, by its stars. */
export type Facet = readonly [colour: ToneName, ...stars: number[]];

/**
 * The layers go from the sky to the nearest hill, with the two side props listed between the far
 * and the near hill. `above` hangs in the sky and is the moon unless another icon is passed, as
 * the desert does with its planet.
 */
const night = (name: string, colours: string[], [far, near]: string[], left: string, right: string, above = moon) =>
  place(
    `oneStrokeFinish ${name}`,
    sky(...colours),
    specks(3, 0.6),
    props([above, 300, -575, 70]),
    hills(440, far, 380),
    props([left, -280, 465, 150], [right, 285, 470, 130]),
    hills(515, near, 620),
  );

export const nights = {
  camp: night('camp', ['#1B1F63', '#3A47A8', '#7FA3E8'], ['#3F7FA0', '#2F9A78'], tent, fir),
  shore: night('shore', ['#0B2B55', '#0F6088', '#5FD3C8'], ['#1F8FC4', '#E3C28A'], palm, palm),
  forest: night('forest', ['#24164F', '#5A34A5', '#D98AD0'], ['#4B4A9E', '#3A8A80'], fir, mushroom),
  desert: night('desert', ['#17123F', '#4A2A7E', '#F5916E'], ['#B05C6C', '#DE9468'], cactus, tent, planet),
  garden: night('garden', ['#12304F', '#32509E', '#F2A9CE'], ['#5B78B8', '#46A874'], tulip, tulip),
};

const starOf = (fill: string, rim: string, size: number) => {
  // The inner corners lie at 0.54 of the size, so a star of size 35 has them at 18.9.
  const outline = star(5, size, 0.54 * size);
  // The same outline is used three times. The rim reaches 8 units outwards and the thinner line in
  // the fill colour covers 3.5 of them, which leaves a border of 4.5.
  return line(outline, rim, 16) + area(outline, fill) + line(outline, fill, 7);
};
const face = (colour: string) => disc(-9, -2, 3.6, colour) + disc(9, -2, 3.6, colour);

/**
 * The two arcs are closed eyes, running from -14 to -4 and from 4 to 14, so they are centred on -9
 * and 9 like the open eyes of `face`.
 */
export const sleepingStar = () =>
  drawing(
    'oneStrokeFinish star',
    [-56, -56, 112, 112],
    () =>
      disc(0, 0, 52, white, faded(0.14)) +
      starOf('#F2F4FF', tone.navy.hi, 35) +
      line('M-14-1q5 5 10 0M4-1q5 5 10 0', tone.navy.base, 3),
  );

/**
 * Slightly larger than the sleeping star, 38 against 35, so that it covers that star when shown on
 * top of it.
 */
export const litStar = () =>
  drawing(
    'oneStrokeFinish lit star',
    [-66, -66, 132, 132],
    () =>
      disc(0, 0, 64, tone.sun.hi, faded(0.22)) +
      starOf(tone.sun.hi, tone.sun.lip, 38) +
      face(tone.sun.deep) +
      line('M-6 8q6 7 12 0', tone.sun.deep, 3),
  );

/**
 * Radius 64 plus half the stroke is 67.5, which stays inside the box of 70 each way.
 */
export const ring = () =>
  drawing('oneStrokeFinish ring', [-70, -70, 140, 140], () =>
    disc(0, 0, 64, 'none', `stroke="${white}" stroke-width="7"`),
  );

/** The same all along, so that it can be stretched. */
export const beam = () =>
  drawing(
    'oneStrokeFinish beam',
    [0, -20, 40, 40],
    () =>
      rect(0, -20, 40, 40, 0, tone.sun.hi, faded(0.25)) +
      rect(0, -11, 40, 22, 0, tone.sun.base) +
      rect(0, -4, 40, 8, 0, '#FFF6C9'),
    0,
  );

/**
 * A dash and its gap take 36 units. A guide of 460 holds 12 full periods, 432 units, and one more
 * dash in the remaining 28. The length is part of the name, as guides of different lengths are
 * different pictures.
 */
export const guide = (length: number) =>
  drawing(`oneStrokeFinish guide ${length}`, [0, -6, length, 12], () =>
    line(`M0 0H${length}`, white, 10, 'stroke-dasharray="14 22"'),
  );

const eye = (x: number, y: number) => oval(x, y, 20, 26, tone.cocoa.deep) + disc(x - 6, y - 9, 7, white);
/**
 * The inner disc is 9 smaller, which leaves a white rim of that width; `r` must therefore be above
 * 9.
 */
const porthole = (x: number, y: number, r: number, fill: string) => disc(x, y, r, white) + disc(x, y, r - 9, fill);

/** What makes a picture of the facets; y down. */
const details = {
  house:
    rect(-60, 170, 120, 210, 30, tone.cocoa.base) +
    disc(32, 285, 9, tone.sun.hi) +
    [-150, 50].map((x) => rect(x, -30, 100, 110, 18, white) + rect(x + 9, -21, 82, 92, 11, tone.sun.hi)).join('') +
    porthole(0, -210, 44, tone.sky.hi),
  boat: [-120, 0, 120].map((x) => porthole(x, 320, 34, tone.sky.hi)).join(''),
  fox: eye(-135, -75) + eye(135, -75) + oval(0, 300, 40, 28, tone.cocoa.deep),
  rocket: porthole(0, 140, 58, tone.sky.base),
  butterfly: [-1, 1]
    .map(
      (side) =>
        porthole(side * 135, 205, 44, tone.sun.base) +
        porthole(side * 160, -290, 30, tone.sun.base) +
        line(`M0-210q${side * 10}-120 ${side * 55}-160`, white, 7) +
        disc(side * 55, -370, 13, white),
    )
    .join(''),
};
/**
 * Derived from `details`, so a new shape needs an entry there before a level can name it.
 */
export type Shape = keyof typeof details;

/**
 * Stars are given with y up but drawings have y down, so y is negated: the roof star [0, 400] is
 * drawn at [0, -400]. Stars have to stay within 320 sideways and 460 up or down to fit the box.
 * Later facets cover earlier ones, and the details come last.
 */
export const constellation = (shape: Shape, stars: readonly Spot[], facets: readonly Facet[]) =>
  drawing(
    `oneStrokeFinish ${shape}`,
    [-320, -460, 640, 920],
    () =>
      facets
        .map(([colour, ...corners]) =>
          area(polygon(corners.map((i) => [stars[i][0], -stars[i][1]])), tone[colour].base),
        )
        .join('') + details[shape],
  );

export const telescopePicture = () => emoji('oneStrokeFinish telescope', telescope, 130);
