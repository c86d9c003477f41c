import type { Point } from '../../../engine';
import { area } from '../../../engine/geometry';
import { grown } from '../../../engine/geometry/growing';

/** The two parts of a limb, in degrees above the line that leads away from the body. */
export const arms = {
  down: [-52, -68],
  out: [0, 0],
  up: [32, 50],
  flex: [-8, 75],
  hip: [-18, -122],
  droop: [6, -78],
} as const;
export const legs = {
  stand: [-84, -88],
  wide: [-52, -52],
  squat: [-14, -88],
  kick: [-16, -12],
  tuck: [-32, -146],
} as const;

export type Arm = keyof typeof arms;
export type Leg = keyof typeof legs;
/** Left and right as the player sees them, and how far the whole figure is turned. */
export type Pose = readonly [left: Arm, right: Arm, left: Leg, right: Leg, angle: number];

/** Round the middle of the trunk, y up. */
export const build = { limb: 22, head: { y: 70, size: 100 }, trunk: { half: 28, top: 30, bottom: -46 } };

function limb(side: number, x: number, y: number, angles: readonly number[]): Point[] {
  const joints = [{ x, y }];
  for (const angle of angles) {
    const from = joints.at(-1)!;
    joints.push({
      x: from.x + 40 * Math.cos((angle * Math.PI) / 180),
      y: from.y + 40 * Math.sin((angle * Math.PI) / 180),
    });
  }
  return joints.map((joint) => ({ x: side * joint.x, y: joint.y }));
}

/** The joints of both arms and both legs, before the figure is turned. */
export const limbsOf = ([armL, armR, legL, legR]: Pose): Point[][] => [
  limb(-1, 20, 14, arms[armL]),
  limb(1, 20, 14, arms[armR]),
  limb(-1, 15, -32, legs[legL]),
  limb(1, 15, -32, legs[legR]),
];

export const circle = (radius: number, y = 0): Point[] =>
  Array.from({ length: 12 }, (_, i) => ({
    x: radius * Math.cos((i * Math.PI) / 6),
    y: y + radius * Math.sin((i * Math.PI) / 6),
  }));

function bone(a: Point, b: Point): Point[] {
  const [dx, dy] = [(b.y - a.y) / 40, (a.x - b.x) / 40];
  return [
    { x: a.x + dx, y: a.y + dy },
    { x: b.x + dx, y: b.y + dy },
    { x: b.x - dx, y: b.y - dy },
    { x: a.x - dx, y: a.y - dy },
  ];
}

/** The outer edge of shapes that are joined and made wider. */
export const around = (shapes: readonly (readonly Point[])[], by: number): Point[] =>
  grown(shapes, by).sort((a, b) => area(b) - area(a))[0];

const outlines = new Map<string, Point[]>();

export function outlineOf(pose: Pose): Point[] {
  const known = outlines.get(`${pose}`);
  if (known) return known;
  const bones = limbsOf(pose).flatMap(([a, b, c]) => [bone(a, b), bone(b, c)]);
  const [cos, sin] = [Math.cos((pose[4] * Math.PI) / 180), Math.sin((pose[4] * Math.PI) / 180)];
  const outline = around([circle(34, build.head.y), circle(18, 14), circle(18, -6), circle(18, -28), ...bones], 14).map(
    ({ x, y }) => ({
      x: x * cos - y * sin,
      y: x * sin + y * cos,
    }),
  );
  outlines.set(`${pose}`, outline);
  return outline;
}

/** How much wider a silhouette is than its figure. */
export const slack = 13;
/** Between the figures of a silhouette a larger gap is seen, and hides nobody. */
const visibleGap = 300;

/** The edge of a silhouette, which also runs round the gaps in it, there and back along one line each. */
export function silhouetteOf(figures: readonly (readonly Point[])[]): Point[] {
  const [edge, ...gaps] = grown(figures, slack).sort((a, b) => area(b) - area(a));
  return [edge, ...gaps.filter((gap) => area(gap) > visibleGap)].flatMap((ring) => [...ring, ring[0], edge[0]]);
}

export const moved = (points: readonly Point[], by: Point): Point[] =>
  points.map(({ x, y }) => ({ x: x + by.x, y: y + by.y }));
