import type { Point, Rect } from '../../../engine';
import type { Spot } from '../../../engine/geometry';

/** What stands in the way: its kind, the place of its middle, and the size of those that come in any. */
export type Thing = readonly [kind: ThingKind, x: number, y: number, width?: number, height?: number];

/** Half the width and height. Rules and the level maker know things by these numbers, never by their pictures. */
const shapes = {
  pond: undefined,
  wall: undefined,
  river: undefined,
  rock: [44, 36],
  tree: [46, 54],
  bush: [58, 34],
  stump: [40, 34],
  /** Can be pushed aside. */
  crate: [46, 46],
  /** Can be rubbed away. */
  leaves: [62, 44],
} as const;
export type ThingKind = keyof typeof shapes;

const angular: readonly ThingKind[] = ['wall', 'river', 'crate'];

export function halfSize([kind, , , width = 100, height = 100]: Thing): Spot {
  return shapes[kind] ?? [width / 2, height / 2];
}

/** Round the thing's middle. */
export function outlineOf(thing: Thing): Point[] {
  const [rx, ry] = halfSize(thing);
  const corners = [-135, -45, 45, 135].map((angle) => [angle, Math.SQRT2]);
  const round = Array.from({ length: 12 }, (_, i) => [30 * i, 1]);
  return (angular.includes(thing[0]) ? corners : round).map(([angle, far]) => ({
    x: Math.round(far * rx * Math.cos((angle * Math.PI) / 180)),
    y: Math.round(far * ry * Math.sin((angle * Math.PI) / 180)),
  }));
}

/** The fewer there are, the larger they and their homes can be. */
export const sizeFor = (walkers: number): number => [1.05, 1.05, 1.05, 0.92][walkers] ?? 0.84;

/** The ground between the hedges: no line leaves it. */
export const meadow: Rect = { x: -366, y: -474, width: 732, height: 922 };

/** The boxes of the rules, round a walker's feet, a house or whoever waits in its place. */
export const boxes = {
  walker: { x: -26, y: -10, width: 52, height: 44 },
  touch: { x: -62, y: -34, width: 124, height: 170 },
  /** Over the ridge of the roof: who aims ends on the face that looks out of it. */
  house: { x: -66, y: -26, width: 132, height: 206 },
  friend: { x: -66, y: -26, width: 132, height: 130 },
  star: { x: -30, y: -30, width: 60, height: 60 },
} as const satisfies Record<string, Rect>;
