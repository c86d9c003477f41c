/*
 * Draws the objects of a pile from their outlines. `piledPicture` fills the outline with the base
 * tone, lays the details of the shape over it, clipped to the outline, and closes with the
 * contour. The details are written for a piece lying along x with its middle at 0, `r` being half
 * its length, so one recipe serves every length.
 */
import { ink, material, type Tones, tone, white } from '../../../../art/drawing/palette';
import { area, clipped, disc, drawing, faded, line, oval, polygon, rect } from '../../../../art/drawing/shapes';
import type { Picture } from '../../../../engine';
import { outlineOf, type Piled, type Shape } from './shapes';

/** Something at every step along a piece of half length `r`. */
const along = (r: number, step: number, make: (x: number, i: number) => string) =>
  Array.from({ length: Math.floor((2 * r - 30) / step) + 1 }, (_, i) => make(24 - r + i * step, i)).join('');
/**
 * Far taller than the piece; the clipping cuts it to the outline.
 */
const band = (from: number, to: number, fill: string) => rect(from, -200, to - from, 400, 0, fill);
const gleam = (from: number, to: number, t: Tones) => line(`M${from} -9H${to}`, t.hi, 8);
/**
 * A handle on the left and a metal head over the last `from` units. With r 240 and from 170, metal
 * starts at 70, a dark collar covers 60 to 70, and the hole sits at -212.
 */
const steel = (r: number, from: number, t: Tones) =>
  band(r - from, r + 5, material.metal) +
  band(r - from - 10, r - from, t.deep) +
  gleam(56 - r, r - from - 30, t) +
  disc(28 - r, 0, 8, t.deep);
/**
 * A mark every 20 units, and each fifth one, starting with the first, is twice as long.
 */
const ticks = (r: number, y: number, t: Tones) =>
  line(
    along(r, 20, (x, i) => `M${x} ${y}v${i % 5 ? 16 : 32}`),
    t.deep,
    3,
  );

/** What is painted inside an outline; y points down here. */
const details: Record<Shape, (r: number, t: Tones) => string> = {
  // Two white rings near either end, mirrored: for r 240 they start at -200, -176, 164 and 188,
  // each 12 wide.
  stick: (r, t) =>
    gleam(24 - r, r - 24, t) + [40 - r, 64 - r, r - 76, r - 52].map((x) => band(x, x + 12, white)).join(''),
  bamboo: (r, t) =>
    gleam(20 - r, r - 20, t) + along(r, 112, (x) => band(x + 20, x + 27, t.deep) + band(x + 27, x + 34, t.hi)),
  plank: (r, t) =>
    line(`M${60 - r} -16H${r / 4}M${-r / 3} 4H${r - 70}`, t.hi, 6) +
    line(`M${90 - r} 19h110`, t.lip, 4) +
    disc(28 - r, 0, 8, t.deep) +
    disc(r - 28, 0, 8, t.deep),
  ruler: (r, t) => rect(-r, -38, 2 * r, 38, 0, t.hi) + ticks(r, -38, t) + disc(r - 30, 16, 8, white),
  square: (r, t) =>
    rect(-r, 0, 2 * r, 30, 0, t.hi) +
    ticks(r - 30, -30, t) +
    band(r - 60, r, t.lip) +
    disc(r - 30, -150, 9, white) +
    disc(r - 30, 0, 9, white),
  branch: (r, t) =>
    along(r, 90, (x, i) => line(`M${x} ${i % 2 ? 8 : -9}h44`, i % 2 ? t.lip : t.hi, 6)) +
    oval(-r + 4, 0, 15, 25, material.woodHi),
  spoon: (r, t) =>
    steel(r, 190, t) + oval(r - 78, 0, 58, 41, material.metalHi) + line(`M${r - 110} 18q34 18 68-4`, material.metal, 7),
  fork: (r, t) => steel(r, 200, t) + line(`M${r - 160} -8l36-28H${r - 14}`, material.metalHi, 7),
  spatula: (r, t) =>
    steel(r, 190, t) + line([-30, 0, 30].map((y) => `M${r - 110} ${y}h80`).join(''), material.metalLip, 11),
  wrench: (r, t) => steel(r, 170, t) + line(`M${r - 124} -12l30-32h44`, material.metalHi, 8),
  hammer: (r, t) =>
    steel(r, 84, t) +
    line(`M${r - 62} -56V56`, material.metalHi, 10) +
    line(`M${r - 84} -66h84M${r - 84} 66h84`, material.metalLip, 4),
  // The spiral is made of half circles with radii 9, 22, 35 and 48 and ends in a quarter circle of
  // 58.
  lollipop: (r, t) =>
    band(-r, r - 153, '#FFF7E6') +
    gleam(20 - r, r - 180, t) +
    line(`M${r - 78} 0a9 9 0 0 1 18 0a22 22 0 0 1-44 0a35 35 0 0 1 70 0a48 48 0 0 1-96 0a58 58 0 0 1 58-58`, white, 11),
  // The stripes lean 130 to the right as they rise, so they start 150 before the left end;
  // otherwise that end would stay bare.
  cane: (r) =>
    line(
      along(r + 150, 58, (x) => `M${x} 40l130-220`),
      white,
      20,
    ),
};

/**
 * Outlines count y upwards and drawings count it downwards, hence the sign.
 */
const pathOf = (piece: Piled) => polygon(outlineOf(piece).map(({ x, y }) => [x, -y]));

/** How far a piece reaches from its middle line. */
const breadthOf = (piece: Piled) => Math.ceil(Math.max(...outlineOf(piece).map(({ y }) => Math.abs(y))));

/** Contour and halo tell which of two lies on top. */
export function piledPicture(piece: Piled): Picture {
  const { shape, length } = piece;
  // Has to hold everything the drawing depends on, as it names both the picture and the clipping.
  // Position and angle are left out, so equal pieces share a name.
  const name = `${shape}-${piece.tone}-${length}`;
  const half = breadthOf(piece);
  return drawing(`observeChallenge/${name}`, [-length / 2, -half, length, 2 * half], () => {
    const t = tone[piece.tone];
    const d = pathOf(piece);
    // The order matters: the halo lies under the fill, and the contour comes last to cover the cut
    // edges of the details.
    return (
      line(d, ink, 18, faded(0.15)) +
      area(d, t.base) +
      clipped(name, area(d, white), details[shape](length / 2, t)) +
      line(d, t.deep, 4.5)
    );
  });
}
