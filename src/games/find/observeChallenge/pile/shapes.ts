/*
 * Describes the edge of a lying object as a list of points that depends on half its length, so
 * that ends and heads keep their size while the shaft stretches. Symmetric shapes give one half
 * and have the other mirrored; lopsided ones go all the way round. `outlineOf` picks the function
 * by shape and turns its pairs into engine points.
 */
import type { ToneName } from '../../../../art/drawing/palette';
import type { Point } from '../../../../engine';
import type { Lying } from '../../../../kits/pens/layout';

type Corners = (readonly [x: number, y: number])[];

/** An outline from its upper half, left to right. */
const mirrored = (half: Corners): Corners => [...half, ...half.map(([x, y]) => [x, -y] as const).reverse()];
/**
 * Nine points with both ends included, angles in degrees. From 155 to 8 the step is -18.375, so a
 * falling range runs left to right over the top.
 */
const arc = (x: number, y: number, rx: number, ry: number, from: number, to: number): Corners =>
  Array.from({ length: 9 }, (_, i) => {
    const angle = ((from + ((to - from) * i) / 8) * Math.PI) / 180;
    return [x + rx * Math.cos(angle), y + ry * Math.sin(angle)] as const;
  });
/**
 * The left end with its corner cut: for r = 100 and half = 24 it gives (-100, 12), (-96, 20) and
 * (-88, 24).
 */
const butt = (r: number, half: number): Corners => [
  [-r, half - 12],
  [4 - r, half - 4],
  [12 - r, half],
];
const bar = (half: number) => (r: number) =>
  mirrored([...butt(r, half), [r - 12, half], [r - 4, half - 4], [r, half - 12]]);

/** Outlines by half their length. All lie along x, and (0, 0) is inside each. */
const outlines = {
  stick: bar(24),
  bamboo: bar(26),
  plank: bar(36),
  ruler: bar(38),
  // Mirroring the three points of `butt` gives six, and `slice(3)` keeps the lower three, already
  // ordered to close the outline.
  branch: (r) => [
    ...butt(r, 25),
    [r - 190, 25],
    [r - 110, 100],
    [r - 80, 72],
    [r - 128, 23],
    [r, 20],
    [r, -20],
    [150 - r, -25],
    [95 - r, -80],
    [68 - r, -56],
    [95 - r, -25],
    ...mirrored(butt(r, 25)).slice(3),
  ],
  spoon: (r) => mirrored([...butt(r, 27), [r - 170, 19], ...arc(r - 80, 0, 80, 60, 155, 8)]),
  fork: (r) =>
    mirrored([...butt(r, 27), [r - 180, 19], [r - 130, 52], [r, 48], [r, 30], [r - 85, 28], [r - 85, 11], [r, 9]]),
  spatula: (r) => mirrored([...butt(r, 25), [r - 170, 20], [r - 140, 56], [r - 10, 64], [r, 54]]),
  wrench: (r) =>
    mirrored([...butt(r, 27), [r - 135, 24], [r - 100, 58], [r - 45, 62], [r, 40], [r, 24], [r - 55, 24], [r - 70, 2]]),
  hammer: (r) => mirrored([...butt(r, 25), [r - 84, 22], [r - 84, 78], [r - 74, 88], [r - 10, 88], [r, 78]]),
  square: (r) => [
    [-r, -30],
    [r, -30],
    [r, 190],
    [r - 60, 190],
    [r - 60, 30],
    [-r, 30],
  ],
  // At 164 degrees the head is about 21.5 high, which meets the stick's half width of 21.
  lollipop: (r) => mirrored([...butt(r, 21), ...arc(r - 78, 0, 78, 78, 164, 8)]),
  // The inner arc starts at y = 66 - 42 = 24 and the outer one ends at 66 - 90 = -24, flush with
  // both edges of the shaft.
  cane: (r) => [
    ...butt(r, 24),
    ...arc(r - 90, 66, 42, 42, -90, 90),
    [r - 130, 108],
    [r - 130, 156],
    ...arc(r - 90, 66, 90, 90, 90, -90),
    ...mirrored(butt(r, 24)).slice(3),
  ],
} satisfies Record<string, (r: number) => Corners>;

export type Shape = keyof typeof outlines;

export interface Piled extends Lying {
  shape: Shape;
  length: number;
  tone: ToneName;
}

export const outlineOf = ({ shape, length }: Piled): Point[] => outlines[shape](length / 2).map(([x, y]) => ({ x, y }));

/** Somebody under the pile: where the feet are, and which objects hold them. */
export interface Trapped extends Point {
  under: number[];
}
export const trappedScale = 1.45;
