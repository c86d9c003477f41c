import type { Point } from '../../../engine';

export interface CircleLevel {
  /** Cells of a grid, y up. */
  cells: [x: number, y: number][];
  /** Degrees by which the whole grid is turned. */
  tilt: number;
  /** The colour of each circle. */
  colours: number[];
  /** The colour of each petal, in the order of `layOut()`; −1 is a gap. */
  petals: number[];
  /** "2:-1" turns circle 2 a quarter clockwise. */
  solution: string[];
  /** A hand shows the first turn. */
  teaches?: boolean;
}

export const radius = 200;
/** At this distance two circles share exactly one petal. */
export const pitch = radius * Math.SQRT2;

export const colourNames = [
  ['berry', '红'],
  ['sky', '蓝'],
  ['sun', '黄'],
  ['leaf', '绿'],
  ['grape', '紫'],
  ['orange', '橙'],
] as const;

export const readTurn = (word: string) => word.split(':').map(Number);

export function turned({ x, y }: Point, degrees: number): Point {
  const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  return { x: x * cos - y * sin, y: x * sin + y * cos };
}

/** The places of all petals on the grid, and the four of each circle, anticlockwise. */
export function layOut(cells: CircleLevel['cells']) {
  const places: (Point & { angle: number })[] = [];
  const circles = cells.map(([cx, cy]) =>
    [0, 90, 180, 270].map((angle) => {
      const step = turned({ x: 1, y: 0 }, angle);
      const [x, y] = [cx + Math.round(step.x) / 2, cy + Math.round(step.y) / 2];
      const known = places.findIndex((place) => place.x === x && place.y === y);
      return known < 0 ? places.push({ x, y, angle }) - 1 : known;
    }),
  );
  return { places, circles };
}

export function turn(petals: readonly number[], circle: readonly number[], quarters: number): number[] {
  const next = [...petals];
  for (const [i, place] of circle.entries()) next[circle[(i + quarters + 4) % 4]] = petals[place];
  return next;
}

/** How far the lens between two circles reaches to either side, at a height `y`. */
const lensHalf = (y: number) => Math.sqrt(radius * radius - y * y) - pitch / 2;
const heights = Array.from({ length: 16 }, (_, i) => pitch * (i / 16 - 0.5));
const flank = heights.map((y) => ({ x: lensHalf(y), y }));

export const petalOutline: Point[] = [...flank, ...flank.map((point) => turned(point, 180))];
/** Where a finger turns a circle: also where a petal is missing. */
export const discOutline: Point[] = Array.from({ length: 32 }, (_, i) => turned({ x: radius, y: 0 }, (360 / 32) * i));
/** What is left of a circle without its four petals. */
export const hubOutline: Point[] = [0, 90, 180, 270].flatMap((angle) =>
  flank.map(({ x, y }) => turned({ x: pitch / 2 - x, y }, angle)),
);
