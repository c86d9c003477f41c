/*
 * Builds cut-out shapes as lists of [x, y] corners, computed once when the module loads. `arc`
 * samples an ellipse, and the round, joined, regular and wavy shapes are made from its points;
 * stars and the heart work out their own, and the other straight-sided ones are written by hand.
 * The keys of `outlines` then supply both the type and the list of names, so a new entry there
 * extends both.
 */
import { num } from '../drawing/shapes';

type Corner = readonly [x: number, y: number];

/** Points on an ellipse between two angles in degrees; y down, so angles run clockwise. */
function arc(rx: number, ry = rx, from = 0, to = 360, x = 0, y = 0, step = 9): Corner[] {
  const steps = Math.max(2, Math.round(Math.abs(to - from) / step));
  // A full turn ends where it began, so its last point is left out: `arc(100)` takes 40 steps and
  // gives 40 corners, while a half circle takes 20 steps and gives 21.
  const last = Math.abs(to - from) === 360 ? steps - 1 : steps;
  return Array.from({ length: last + 1 }, (_, i) => {
    // If `to` is below `from`, the points run the other way round. The moon uses this for its
    // outer rim and then reverses the whole list to be clockwise again.
    const a = ((from + ((to - from) * i) / steps) * Math.PI) / 180;
    return [num(x + rx * Math.cos(a)), num(y + ry * Math.sin(a))];
  });
}

/**
 * One step per corner: six corners step by 60 degrees, the first at the top. The octagon starts at
 * -67.5 instead, so that an edge lies on top.
 */
const regular = (corners: number, turn = -90) => arc(100, 100, turn, turn + 360, 0, 0, 360 / corners);

const pointed = (corners: number, inner: number): Corner[] =>
  Array.from({ length: 2 * corners }, (_, i) => {
    const a = ((-90 + (180 * i) / corners) * Math.PI) / 180;
    // Even points are tips at 100, odd ones notches at `inner`; five corners give ten points, 36
    // degrees apart.
    const r = i % 2 ? inner : 100;
    return [num(r * Math.cos(a)), num(r * Math.sin(a))];
  });

/** A rim that swings in and out, as flowers and clouds have it. */
const wavy = (bumps: number, depth: number): Corner[] =>
  arc(1, 1, -90, 270, 0, 0, 4).map(([x, y]) => {
    const a = Math.atan2(y, x);
    // The radius swings between 100 - 2 * depth and 100, so a depth of 17 gives 66 to 100, with a
    // bump at the top. `bumps` has to be whole, or the rim breaks where `atan2` jumps from 180 to
    // -180 degrees.
    const r = 100 - depth + depth * Math.cos(bumps * (a + Math.PI / 2));
    return [num(r * Math.cos(a)), num(r * Math.sin(a))];
  });

const heart = (): Corner[] =>
  Array.from({ length: 48 }, (_, i) => {
    const t = (2 * Math.PI * i) / 48;
    const y = 13 * Math.cos(t) - 5 * Math.cos(2 * t) - 2 * Math.cos(3 * t) - Math.cos(4 * t);
    // The curve has y up, so it is negated here. The factor 6.2 makes it 99.2 wide to each side,
    // and the shift of 14 centres it: the notch lands at y -45, the lower tip at about 91.
    return [num(6.2 * 16 * Math.sin(t) ** 3), num(-6.2 * y - 14)];
  });

/**
 * Thirty outlines to cut, lay and compare: clockwise corners (y down) within ±100 around the middle. What is cut
 * changes its shape in play, so these are numbers; colours come from the palette.
 */
export const outlines = {
  round: arc(100),
  oval: arc(100, 66),
  half: arc(100, 100, 180, 360, 0, 50),
  quarter: [[-80, 80], ...arc(160, 160, 270, 360, -80, 80)],
  moon: [...arc(100, 100, -60, -300, 0, 0), ...arc(78, 78, -262, -98, 50, 0)].reverse(),
  drop: [[0, -100], ...arc(64, 64, -30, 210, 0, 34)],
  leaf: [...arc(140, 140, -45, 45, -99, 0), ...arc(140, 140, 135, 225, 99, 0)],
  heart: heart(),
  star: pointed(5, 44),
  burst: pointed(8, 66),
  flower: wavy(5, 17),
  cloud: wavy(8, 9),
  triangle: [
    [0, -90],
    [100, 84],
    [-100, 84],
  ],
  corner: [
    [-90, -90],
    [90, 90],
    [-90, 90],
  ],
  square: [
    [-88, -88],
    [88, -88],
    [88, 88],
    [-88, 88],
  ],
  bar: [
    [-100, -44],
    [100, -44],
    [100, 44],
    [-100, 44],
  ],
  diamond: [
    [0, -100],
    [76, 0],
    [0, 100],
    [-76, 0],
  ],
  slanted: [
    [-50, -60],
    [100, -60],
    [50, 60],
    [-100, 60],
  ],
  trapeze: [
    [-52, -64],
    [52, -64],
    [100, 64],
    [-100, 64],
  ],
  pentagon: regular(5),
  hexagon: regular(6),
  octagon: regular(8, -67.5),
  cross: [
    [-34, -100],
    [34, -100],
    [34, -34],
    [100, -34],
    [100, 34],
    [34, 34],
    [34, 100],
    [-34, 100],
    [-34, 34],
    [-100, 34],
    [-100, -34],
    [-34, -34],
  ],
  arrow: [
    [-100, -34],
    [10, -34],
    [10, -84],
    [100, 0],
    [10, 84],
    [10, 34],
    [-100, 34],
  ],
  angle: [
    [-84, -100],
    [-16, -100],
    [-16, 32],
    [84, 32],
    [84, 100],
    [-84, 100],
  ],
  tee: [
    [-100, -90],
    [100, -90],
    [100, -26],
    [34, -26],
    [34, 90],
    [-34, 90],
    [-34, -26],
    [-100, -26],
  ],
  bowl: [
    [-100, -80],
    [-40, -80],
    [-40, 20],
    [40, 20],
    [40, -80],
    [100, -80],
    [100, 80],
    [-100, 80],
  ],
  steps: [
    [-100, -90],
    [-33, -90],
    [-33, -30],
    [33, -30],
    [33, 30],
    [100, 30],
    [100, 90],
    [-100, 90],
  ],
  house: [
    [0, -100],
    [100, -20],
    [72, -20],
    [72, 90],
    [-72, 90],
    [-72, -20],
    [-100, -20],
  ],
  crown: [
    [-100, -60],
    [-50, -4],
    [0, -84],
    [50, -4],
    [100, -60],
    [80, 76],
    [-80, 76],
  ],
} satisfies Record<string, readonly Corner[]>;

export type OutlineName = keyof typeof outlines;
export const outlineNames = Object.keys(outlines) as OutlineName[];
