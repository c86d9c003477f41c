/*
 * Draws goods whose colours, and mostly also a sign or shape, depend on a kind number. `good`
 * turns a name, a height and a painter into a function from kind to picture: it fetches the tones
 * of that kind, puts their `light` markup first and then lets the painter add its shapes. Jewels
 * and blooms carry no sign; tables of outlines and petals tell their kinds apart instead. Shapes
 * are painted from back to front.
 */
import { ink, type Tones, tone, white } from '../../../art/drawing/palette';
import {
  area,
  at,
  clipped,
  disc,
  drawing,
  faded,
  light,
  line,
  lit,
  oval,
  polygon,
  rect,
} from '../../../art/drawing/shapes';
import { mix } from '../../../art/figures/build/colour';
import { kindSign, kindTones } from '../../../art/things/signs';
import type { Picture } from '../../../engine';

// Things that come in the twelve kinds.

const good =
  (name: string, height: number, inner: (t: Tones, kind: number) => string) =>
  (kind: number): Picture => {
    const t = kindTones(kind);
    // The kind is part of the name, so the pictures of two kinds never share one. The box is 100
    // wide and centred on (0, 0), which is why the painters use coordinates on both sides of zero.
    return drawing(`${name} ${kind}`, [-50, -height / 2, 100, height], () => light(t) + inner(t, kind), 6);
  };

const shine = (d: string, width = 6) => line(d, white, width, faded(0.8));
/**
 * The sign sits at x 0 and is slightly see-through, so some of the ground's colour comes through
 * the white.
 */
const marked = (kind: number, size: number, y = 0, fill: string = white) =>
  at(0, y, kindSign(kind, size, fill), 1, 0, faded(0.92));

/**
 * The two ovals come first because the boat has to cover their lower halves; only the mound above
 * its rim stays in view.
 */
export const ingot = good('ingot', 76, (t, kind) => {
  const boat = 'M-49-14Q-30-2-24-6Q0-14 24-6Q30-2 49-14Q44 34 24 34H-24Q-44 34-49-14z';
  return [
    oval(0, -10, 29, 24, t.lip),
    oval(0, -13, 28, 22, t.hi),
    area(boat, t.lip, 'transform="translate(0 4)"'),
    area(boat, lit(t)),
    marked(kind, 26, 13),
    shine('M-40-3Q-37 14-30 22', 5),
    shine('M-14-24Q-6-30 4-30', 5),
  ].join('');
});

/**
 * The fin and tail lie under the body, which hides their roots. The coloured band at the tail end
 * is an oval wider than the body there, so it is clipped to the body's outline.
 */
export const koi = good('koi', 80, (t, kind) => {
  const body = 'M-46 2Q-34-28-4-28Q16-27 26-7Q30 2 26 11Q14 31-4 31Q-34 31-46 2z';
  const tail = 'M18 2Q30-10 36-27Q52-18 42 2Q52 22 36 31Q30 14 18 2z';
  return [
    area('M-14-22Q0-42 20-36Q18-24 10-16z', t.lip),
    area(tail, t.lip, 'transform="translate(0 4)"'),
    area(tail, t.base),
    line('M30-6L38-16M30 10L38 20', t.hi, 4),
    area(body, mix(t.lip, white, 0.3), 'transform="translate(0 5)"'),
    area(body, '#FFFCF6'),
    clipped('koi', area(body, white), oval(22, 2, 13, 34, t.base)),
    // Each kind has a patch of its own.
    at(-6, 0, kindSign(kind, 38, t.base)),
    disc(-33, -4, 5, ink),
    disc(-34.5, -5.8, 1.8, white),
  ].join('');
});

export const dumpling = good('dumpling', 76, (t, kind) => {
  const skin = 'M-48 20Q-50-30 0-32T48 20Q34 34 0 34T-48 20z';
  return [
    area(skin, mix(t.lip, white, 0.15), 'transform="translate(0 4)"'),
    area(skin, mix(t.base, white, 0.32)),
    area('M-40 0Q-34-28 0-29T40 0Q20-12 0-12T-40 0z', mix(t.hi, white, 0.45)),
    line('M-33-12Q-27-2-31 8M33-12Q27-2 31 8', mix(t.lip, white, 0.1), 5, faded(0.7)),
    at(0, -10, kindSign(kind, 32, t.lip)),
    disc(-15, 17, 4, ink),
    disc(15, 17, 4, ink),
    line('M-5 21Q0 26 5 21', ink, 3.5),
  ].join('');
});

/**
 * The bands keep the sun tones for every kind; only the tube and its shadow change colour.
 */
export const firecracker = good('firecracker', 78, (t, kind) =>
  [
    rect(-38, -33, 76, 72, 13, t.lip),
    rect(-38, -37, 76, 70, 13, lit(t)),
    rect(-38, -28, 76, 10, 2, tone.sun.base),
    rect(-38, 13, 76, 10, 2, tone.sun.base),
    rect(-38, -28, 76, 3, 1, tone.sun.hi),
    rect(-38, 13, 76, 3, 1, tone.sun.hi),
    marked(kind, 28, -2),
    shine('M-29-10V8'),
  ].join(''),
);

/**
 * The pages lie between the two covers. The front cover ends at y 17 and the pages at y 27, so a
 * strip of 10 units shows. The sign stands at the middle of the label: -20 + 54 / 2 = 7 and -24 +
 * 34 / 2 = -7.
 */
export const copybook = good('copybook', 66, (t, kind) =>
  [
    rect(-47, -24, 94, 56, 10, t.lip),
    rect(-43, -22, 88, 49, 6, white),
    line('M-40 16H42M-40 22H42', '#D9CBE8', 3),
    rect(-47, -31, 94, 48, 10, lit(t)),
    rect(-47, -31, 15, 48, 7, t.lip, faded(0.55)),
    rect(-20, -24, 54, 34, 7, '#FFFDF6'),
    at(7, -7, kindSign(kind, 25, t.base)),
  ].join(''),
);

/**
 * The cocoa is the same for every kind and only the glaze takes the kind's colour. The darker
 * glaze hangs a few units lower, so it edges the drips.
 */
export const chocolate = good('chocolate', 78, (t, kind) => {
  const { hi, base, lip } = tone.cocoa;
  return [
    rect(-46, -28, 92, 66, 18, tone.cocoa.deep),
    rect(-46, -34, 92, 65, 18, lip),
    rect(-46, -34, 92, 12, 8, base),
    area('M-41-18Q-41-32-26-32H26Q41-32 41-18V8Q34 18 27 9T13 12T-1 9T-15 14T-29 9T-41 8z', t.lip),
    area('M-41-20Q-41-34-26-34H26Q41-34 41-20V4Q34 14 27 5T13 8T-1 5T-15 10T-29 5T-41 4z', lit(t)),
    marked(kind, 26, -13),
    shine('M-33-14Q-33-26-22-27', 5),
    line('M-30 23H-12', hi, 4, faded(0.5)),
  ].join('');
});

/**
 * Three rectangles with the same left edge, 78, 62 and 21 wide, leave upright bands of shade, base
 * and light. They must be painted from wide to narrow. The part fills its box from -33 to 33, so
 * parts set 66 apart meet without a gap.
 */
export const pencilPart = good('pencil part', 66, (t, kind) =>
  [
    rect(-39, -33, 78, 66, 5, t.lip),
    rect(-39, -33, 62, 65, 5, t.base),
    rect(-39, -33, 21, 65, 5, t.hi),
    line('M-39-31H39', white, 4, faded(0.6)),
    marked(kind, 30, 0),
  ].join(''),
);

export const bangle = good('bangle', 56, (t, kind) =>
  [
    rect(-47, -18, 94, 44, 21, t.lip),
    rect(-47, -24, 94, 43, 21, lit(t)),
    disc(0, -2, 17, t.lip),
    disc(0, -4, 16, white),
    at(0, -4, kindSign(kind, 20, t.base)),
    shine('M-37-6Q-34-15-24-16', 5),
  ].join(''),
);

type Corner = readonly [x: number, y: number];
/**
 * Corners go clockwise from the top, since y grows downwards. `turn` counts in steps, not degrees:
 * `around(6, 44, 0.5)` starts at 30 degrees with about (22, -38) and ends at (-22, -38), which
 * gives a flat top edge instead of a point.
 */
const around = (corners: number, radius: number, turn = 0): Corner[] =>
  Array.from({ length: corners }, (_, i) => {
    const angle = (2 * Math.PI * (i + turn)) / corners;
    return [radius * Math.sin(angle), -radius * Math.cos(angle)];
  });
/** The right half of an outline from the top down, and its reflection. */
const evenSided = (...right: Corner[]): Corner[] => [
  ...right,
  ...right
    .filter(([x]) => x)
    .toReversed()
    .map(([x, y]): Corner => [-x, y]),
];

/** How the stones of the twelve kinds are cut. */
const cuts: readonly (readonly Corner[])[] = [
  evenSided([0, -24], [14, -39], [32, -39], [44, -23], [40, -3], [22, 22], [0, 43]),
  around(12, 42, 0.5),
  around(10, 1).map(([x, y], i): Corner => [(i % 2 ? 28 : 47) * x, (i % 2 ? 28 : 47) * y]),
  evenSided([24, -42], [36, -30], [36, 30], [24, 42]),
  evenSided([0, -46], [16, -18], [32, 6], [30, 26], [16, 40], [0, 43]),
  evenSided([24, -34], [46, -10], [0, 43]),
  evenSided([0, -46], [20, -24], [29, 0], [20, 24], [0, 46]),
  around(6, 44, 0.5),
  evenSided([37, -37], [37, 37]),
  around(8, 43, 0.5),
  evenSided([0, -40], [42, -34], [30, 4], [0, 42]),
  evenSided([0, -42], [44, 34]),
];

/** A cut stone; light falls on it from the upper left. */
export const jewel = good('jewel', 96, (t, kind) => {
  // Kinds past the end of the table start over, so kind 12 is cut like kind 0. A kind must be a
  // whole number from 0 up.
  const cut = cuts[kind % cuts.length];
  // The flat top is the outline at 0.52 of its size, raised by 2. It keeps the number and order of
  // the corners, and the facets rely on that to pair them by index.
  const table = cut.map(([x, y]): Corner => [0.52 * x, 0.52 * y - 2]);
  const facets = cut.map((corner, i) => {
    // The last corner is joined to the first, which closes the ring of facets.
    const next = (i + 1) % cut.length;
    const [x, y] = [corner[0] + cut[next][0], corner[1] + cut[next][1]];
    // The sum of a side's two corners points from the centre to the middle of that side, and its
    // length cancels out. For the square cut the right side gives 0.25, the bottom 0.07, the left
    // 0.75 and the top 0.93. A side whose middle is the centre itself would divide by zero.
    const lightness = 0.5 - (0.25 * x + 0.43 * y) / Math.hypot(x, y);
    // Both halves of the scale meet in the base colour at 0.5. The right side of the square, at
    // 0.25, is halfway from lip to base; the left, at 0.75, halfway from base to hi.
    const fill = lightness > 0.5 ? mix(t.base, t.hi, 2 * lightness - 1) : mix(t.lip, t.base, 2 * lightness);
    // The corners run along the outer side and back along the inner one; any other order would
    // make the facet cross itself.
    return area(polygon([corner, cut[next], table[next], table[i]]), fill);
  });
  // A stroke lies half on either side of its path, so this border adds 3.5 units outside the
  // outline, and the facets painted later cover its inner half.
  const edge = `stroke="${t.lip}" stroke-width="7" stroke-linejoin="round"`;
  return [
    area(polygon(cut), t.lip, edge),
    ...facets,
    area(polygon(table), mix(t.hi, white, 0.35)),
    line('M-11 3L3-13', white, 6, faded(0.9)),
  ].join('');
});

/** Petals of the twelve kinds: how many, how long and wide, and how large the middle is. */
const petals: readonly (readonly [count: number, length: number, width: number, middle: number])[] = [
  [5, 25, 17, 12],
  [8, 26, 8, 14],
  [14, 18, 6, 25],
  [4, 26, 20, 9],
  [6, 26, 8, 9],
  [3, 26, 19, 11],
  [7, 21, 13, 9],
  [10, 26, 6, 9],
  [12, 24, 9, 19],
  [6, 26, 15, 12],
  [5, 27, 9, 10],
  [9, 23, 10, 16],
];

/** A flower with the petals of its kind. */
export const bloom = good('bloom', 98, (t, kind) => {
  const [count, length, width, middle] = petals[kind % petals.length];
  // An oval with the half-height `long` centred at `long - 47` always has its tip at -47, so rings
  // of different lengths end on the same circle. For kind 0 the long petals run from -47 to 3 and
  // the inner ones, 15.5 in half-height, from -47 to -16.
  const ring = (long: number, wide: number, fill: string, dy = 0) =>
    Array.from({ length: count }, (_, i) => at(0, dy, oval(0, long - 47, wide, long, fill), 1, (360 * i) / count)).join(
      '',
    );
  const heart = kind === 2 ? tone.cocoa : tone.sun;
  return [
    ring(length, width + 1, t.lip, 4),
    ring(length, width, t.base),
    ring(0.62 * length, 0.5 * width, t.hi),
    disc(0, 2, middle, heart.lip),
    disc(0, -1, middle - 1, heart.base),
    disc(-0.3 * middle, -0.35 * middle, 0.3 * middle, heart.hi),
  ].join('');
});
