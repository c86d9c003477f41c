/*
 * Draws the wooden frame with a scene in it, and the felt-lined tray, as strings of markup. Small
 * helpers each return a piece of markup, and what is added later covers what came before, so the
 * order within a sum matters. Coordinates start in the middle and y grows downwards, against the
 * rules' y, which pathOf() turns round. framePicture() cuts the chosen view to the opening that
 * well() describes.
 */
import { ink, material, type ToneName, tone, white } from '../../../../art/drawing/palette';
import {
  area,
  at,
  clipped,
  disc,
  drawing,
  faded,
  fall,
  line,
  oval,
  polygon,
  rect,
  star,
} from '../../../../art/drawing/shapes';
import { asBoard } from '../../../../art/scenery/behind';
import { bushMarkup, cloudMarkup, flowerMarkup } from '../../../../art/things/nature';
import type { Point } from '../../../../engine';
import { frame, tray } from './layout';

/** An outline of the rules, whose y goes up, as a path of a picture. */
export const pathOf = (points: readonly Point[]) => polygon(points.map(({ x, y }) => [x, -y]));

const all = (fill: string) => rect(-360, -350, 720, 700, 0, fill);
/**
 * The fill refers to the gradient by its id, so both names have to change together.
 */
const sky = (top: string, bottom: string) => fall('air', top, bottom) + all('url(#air)');
/**
 * The curve rises on the left by half of `bend`, and T mirrors it into a dip on the right: y 130
 * with bend 70 peaks at 95. A negative bend swaps the two.
 */
const hill = (y: number, bend: number, fill: string) =>
  area(`M-360 ${y}Q-170 ${y - bend} 10 ${y}T360 ${y - 10}V350H-360Z`, fill);
const clouds = at(-235, -235, cloudMarkup, 0.7) + at(250, -170, cloudMarkup, 0.55);
/**
 * Remainders spread the things without chance, so each drawing comes out the same. Number 3 lies
 * at (-171, 161).
 */
const scattered = (count: number, draw: (x: number, y: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(((i * 263) % 640) - 320, ((i * 157) % 610) - 310, i)).join('');
const weed = (x: number, colour: string) =>
  line(`M${x} 330q-26-40 0-76t0-76M${x + 34} 330q20-30 0-56t4-50`, colour, 15);

/** What is seen in the frame behind the pieces. */
const views = {
  sky: () => sky('#7FD0FF', '#E2F6FF') + clouds + at(-230, 300, cloudMarkup, 1.3) + at(220, 310, cloudMarkup, 1.5),
  meadow: () =>
    sky('#9BDDFF', '#EFFBFF') +
    clouds +
    hill(130, 70, '#A5E3C4') +
    hill(215, -40, '#7BD592') +
    at(290, 262, bushMarkup, 0.7) +
    [-200, -90, 60, 190].map((x, i) => at(x, 292 + 14 * (i % 2), flowerMarkup(white))).join(''),
  sea: () =>
    sky('#8FE6F7', '#3FA9E8') +
    scattered(14, (x, y, i) => disc(x, y, 7 + 4 * (i % 4), white, faded(0.3))) +
    hill(280, 36, '#FBE3AE') +
    weed(270, tone.teal.base) +
    weed(-300, tone.pink.base),
  // Whatever their height, the houses end at y 230, so the pavement and road drawn after them hide
  // their rounded feet.
  street: () =>
    sky('#A9E0FF', '#FFF3D9') +
    clouds +
    [150, 250, 110, 200, 280, 140].map((h, i) => rect(-345 + 117 * i, 210 - h, 104, h + 20, 14, '#C3D7F5')).join('') +
    rect(-360, 200, 720, 26, 0, '#EEF3FB') +
    rect(-360, 226, 720, 130, 0, '#9AA1C2') +
    line('M-330 285H340', white, 8, 'stroke-dasharray="50 44"'),
  // Columns and rows of the cloth are both see-through, so their crossings look darker: two layers
  // of 0.55 cover about 0.8.
  kitchen: () =>
    all('#FFE9B8') +
    [-300, -180, -60, 60, 180, 300].map((x) => rect(x - 28, -350, 56, 600, 0, '#FFF3D2')).join('') +
    rect(-360, 200, 720, 150, 0, white) +
    [-330, -210, -90, 30, 150, 270].map((x) => rect(x, 200, 60, 150, 0, tone.berry.hi, faded(0.55))).join('') +
    [200, 290].map((y) => rect(-360, y, 720, 45, 0, tone.berry.hi, faded(0.55))).join(''),
  nursery: () =>
    all('#E0D2FF') +
    scattered(18, (x, y) => at(x, y, area(star(5, 17, 9), white, faded(0.5)))) +
    rect(-360, 210, 720, 16, 0, white) +
    rect(-360, 226, 720, 130, 0, material.woodHi) +
    oval(0, 280, 270, 40, tone.pink.hi),
  dusk: () =>
    sky('#FFB98E', '#FFF0C9') + disc(240, -220, 62, '#FFF8DD') + hill(150, 80, '#F7BFA6') + hill(240, -36, '#F6D28B'),
  night: () =>
    sky('#3A3494', '#9A6BD6') + scattered(26, (x, y, i) => at(x, y, area(star(4, 7 + 3 * (i % 3), 3.5), '#FFF3B8'))),
  garden: () =>
    sky('#FFF3C2', '#D5F3B5') +
    disc(-260, -250, 70, white, faded(0.6)) +
    hill(270, 30, '#8FDB8A') +
    at(-290, 300, bushMarkup, 0.9) +
    at(280, 300, bushMarkup) +
    [-180, -60, 70, 170].map((x, i) => at(x, 300, flowerMarkup(i % 2 ? white : tone.pink.hi), 1.4)).join(''),
};
/**
 * Follows the keys of `views`, so a new scene needs only its entry there.
 */
export type View = keyof typeof views;

const rim = (width: number, height: number) => {
  // `y` moves the slab down from the middle, and `less` shortens it from below.
  const slab = (y: number, fill: string, more = '', less = 0) =>
    rect(-width / 2, y - height / 2, width, height - less, 40, fill, more);
  // The last slab starts 5 lower and is 5 shorter, so it ends level with the light one and leaves
  // a bright strip along the top.
  return (
    slab(20, ink, faded(0.18)) + slab(11, material.woodLip) + slab(0, material.woodHi) + slab(5, material.wood, '', 5)
  );
};
/**
 * `lower` brings down the upper edge alone; the lower edge stays 16 inside the rim.
 */
const well = (width: number, height: number, fill: string, lower = 0) =>
  rect(16 - width / 2, 16 - height / 2 + lower, width - 32, height - 32 - lower, 26, fill);

/** The wooden frame with its view; `scenery` is drawn into it, and needs a `name`. */
export function framePicture(view: View, name = '', scenery = () => '') {
  const { width, height } = frame;
  // The dark strip is 23 high but the opening starts at 16, so 7 of it show as the frame's shadow.
  const draw = () =>
    rim(width, height) +
    clipped(
      'view',
      well(width, height, white),
      views[view]() + scenery() + rect(-360, -height / 2, 720, 23, 0, ink, faded(0.16)),
    );
  return asBoard(drawing(`jigsaw frame ${view} ${name}`, [-width / 2, -height / 2, width, height], draw, 22));
}

/** A wooden tray lined with felt, dark enough for pale pieces. */
export function trayPicture(felt: ToneName) {
  const { width, height } = tray;
  const { lip, deep, hi } = tone[felt];
  const stitches = `stroke="${hi}" stroke-width="3" stroke-dasharray="12 12" ${faded(0.35)}`;
  // The second lining starts 8 lower and leaves a band of `deep` at the top. The stitches run 12
  // inside the lining at the sides and below, and 10 under its upper edge.
  const draw = () =>
    rim(width, height) +
    well(width, height, deep) +
    well(width, height, lip, 8) +
    rect(28 - width / 2, 34 - height / 2, width - 56, height - 62, 18, 'none', stitches);
  return asBoard(drawing(`jigsaw tray ${felt}`, [-width / 2, -height / 2, width, height], draw, 22));
}
