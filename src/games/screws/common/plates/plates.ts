/*
 * Turns the short texts of `pictures.ts` into plates with outlines, boxes and marks, and offers
 * the geometry to work with them. `platesOf` splits a picture into its plates, `readPlate` picks a
 * function from `forms` to make the points, then mirrors, rounds and measures them, and the result
 * is kept in `read` for later calls. Points stay in the picture's space, with y up; `onPlate`
 * converts them to the space of a plate's node, which stands at the middle of the plate's box.
 */
import type { ToneName } from '../../../../art/drawing/palette';
import { distanceToSegment, pointInPolygon, signedArea } from '../../../../engine/geometry';
import type { Point } from '../../../../engine/math';
import { type PictureName, pictures } from './pictures';

export interface Plate {
  /** Tells it from all others. */
  name: string;
  tone: ToneName;
  /** In the picture's space, as are all its points. */
  outline: Point[];
  /** The middle of its box, where its node stands. */
  middle: Point;
  size: [width: number, height: number];
  /**
   * The kind must be a key of `marks` in `art.ts`, which draws it, and of `markRadius` in
   * `drafting.ts`, which keeps screws away from it.
   */
  mark?: Point & { kind: string };
}

const radians = Math.PI / 180;
/**
 * Hands the count on to `make` too, so that `oval` can choose it in the call and still divide by
 * it.
 */
const times = <T>(count: number, make: (i: number, count: number) => T): T[] =>
  Array.from({ length: count }, (_, i) => make(i, count));
/**
 * Expects x and y in turn; a lone number at the end is dropped.
 */
const pairs = (numbers: number[]): Point[] =>
  times(numbers.length / 2, (i) => ({ x: numbers[2 * i], y: numbers[2 * i + 1] }));

/**
 * The angle is in degrees and counterclockwise with y up: (10, 0) turned by 90 about the origin is
 * (0, 10).
 */
export function turned({ x, y }: Point, angle: number, about: Point = { x: 0, y: 0 }): Point {
  const [cos, sin] = [Math.cos(angle * radians), Math.sin(angle * radians)];
  const [dx, dy] = [x - about.x, y - about.y];
  return { x: about.x + dx * cos - dy * sin, y: about.y + dx * sin + dy * cos };
}

/**
 * Both ends are included, so 8 steps give 9 points; over a sweep of 180 they are 22.5 degrees
 * apart.
 */
const arc = (x: number, y: number, r: number, from: number, sweep: number, steps: number): Point[] =>
  times(steps + 1, (i) => turned({ x: x + r, y }, from + (sweep * i) / steps, { x, y }));

/**
 * Large ovals get twice the points to stay smooth. Dividing by the count, not by one less, keeps
 * the last point from repeating the first.
 */
const oval = (x: number, y: number, rx: number, ry: number, angle = 0): Point[] =>
  times(Math.max(rx, ry) > 125 ? 56 : 28, (i, count) => {
    const a = (2 * i * Math.PI) / count;
    return turned({ x: x + rx * Math.cos(a), y: y + ry * Math.sin(a) }, angle, { x, y });
  });

/** Cuts every corner round. */
const rounded = (corners: Point[]): Point[] =>
  corners.flatMap((corner, i) => {
    // Vectors from the corner to its two neighbours, wrapping at both ends of the list.
    const [a, b] = [corners.at(i - 1)!, corners[(i + 1) % corners.length]].map(({ x, y }) => {
      // The cut starts 28 from the corner but takes at most 40% of a side, so the cuts at its two
      // ends cannot meet. A side of 100 loses 28 at each end, a side of 50 only 20.
      const share = Math.min(0.4, 28 / Math.hypot(x - corner.x, y - corner.y));
      return { x: (x - corner.x) * share, y: (y - corner.y) * share };
    });
    // Four points on a quadratic curve that has the corner as its control point; t = 0 and t = 1
    // lie on the two sides. A rectangle thus ends up with 16 points.
    return [0, 0.33, 0.67, 1].map((t) => ({
      x: corner.x + a.x * (1 - t) ** 2 + b.x * t * t,
      y: corner.y + a.y * (1 - t) ** 2 + b.y * t * t,
    }));
  });

/** Angles arrive multiplied by ten like all numbers. */
const forms: Record<string, (...numbers: number[]) => Point[]> = {
  /** A bar between two points. */
  b(x1, y1, x2, y2, width) {
    // Two half circles, one round each end, make up the whole outline; the straight sides arise
    // where one joins the next. For a level bar drawn rightwards the first cap runs from -90 to 90
    // degrees and the second from 90 to 270.
    const angle = Math.atan2(y2 - y1, x2 - x1) / radians;
    return [...arc(x2, y2, width / 2, angle - 90, 180, 8), ...arc(x1, y1, width / 2, angle + 90, 180, 8)];
  },
  d: (x, y, r) => oval(x, y, r, r),
  o: (x, y, rx, ry, angle) => oval(x, y, rx, ry, angle / 10),
  // `x` and `y` are the middle of the rectangle, not a corner.
  r: (x, y, w, h) =>
    rounded(pairs([x - w / 2, y - h / 2, x + w / 2, y - h / 2, x + w / 2, y + h / 2, x - w / 2, y + h / 2])),
  p: (...numbers) => rounded(pairs(numbers)),
  /** Half a disc. */
  h: (x, y, r, angle) => arc(x, y, r, angle / 10, 180, 32),
  /** A banana, bent round a point. */
  c: (x, y, r, angle) => [
    ...arc(x, y, r, angle / 10 - 75, 150, 12),
    ...times(9, (i) =>
      turned({ x: x + r - 84 * Math.sin(((i + 1) * Math.PI) / 10) ** 0.6, y }, angle / 10 + 60 - 15 * i, { x, y }),
    ),
  ],
  /** A bell. */
  l: (x, y, r) => [
    ...arc(x, y + 0.5 * r, 0.68 * r, 0, 180, 10),
    ...pairs([-0.74, -0.6, -1, -0.95, -0.95, -1.2, 0.95, -1.2, 1, -0.95, 0.74, -0.6]).map((p) => ({
      x: x + p.x * r,
      y: y + p.y * r,
    })),
  ],
};

/**
 * Callers share these plates, so changing one would change it for everybody who asks for the
 * picture later.
 */
const read = new Map<PictureName, Plate[]>();

/** The plates of a picture, hindmost first. */
export function platesOf(picture: PictureName): readonly Plate[] {
  if (!read.has(picture))
    read.set(
      picture,
      pictures[picture].split(';').flatMap((text, i) => readPlate(text, `${picture} ${i}`)),
    );
  return read.get(picture)!;
}

function readPlate(text: string, name: string): Plate[] {
  // Without a `+` there is no second part, and `mark` is undefined.
  const [[tone, form, ...numbers], mark] = text.split('+').map((part) => part.trim().split(' '));
  // The last letter names the form, so `2o` finds `o`. A letter that `forms` lacks throws here.
  const points = forms[form.at(-1)!](...numbers.map((n) => 10 * Number(n)));
  return (form.length > 1 ? [1, -1] : [1]).map((side) => {
    // Side -1 mirrors across x = 0. Rounding to tenths removes the long fractions that the sines
    // leave.
    const outline = points.map(({ x, y }) => ({ x: Math.round(10 * side * x) / 10, y: Math.round(10 * y) / 10 }));
    // Mirroring turns the winding round, and a polygon may be written either way; this brings all
    // outlines to one direction. The array is fresh for each side, so reversing it leaves `points`
    // alone.
    if (signedArea(outline) < 0) outline.reverse();
    const [xs, ys] = [outline.map(({ x }) => x), outline.map(({ y }) => y)];
    // The box, not the centre of mass, sets the middle. `berry h 0 -2 29 0` spans x -290 to 290
    // and y -20 to 270, so its middle is (0, 125) and its size 580 by 290.
    const [left, right, low, high] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
    return {
      name: `${name} ${side}`,
      tone: tone as ToneName,
      outline,
      middle: { x: (left + right) / 2, y: (low + high) / 2 },
      size: [right - left, high - low],
      mark: mark && { kind: mark[0], x: side * 10 * Number(mark[1]), y: 10 * Number(mark[2]) },
    };
  });
}

/** How far a point lies inside an outline; negative outside. */
export function depthIn(outline: readonly Point[], point: Point): number {
  // The distance to the nearest edge; `at(i - 1)` adds the closing edge from the last point to the
  // first.
  let least = Infinity;
  for (let i = 0; i < outline.length; i++)
    least = Math.min(least, distanceToSegment(point, outline.at(i - 1)!, outline[i]));
  // In a square of side 100 the centre gives 50, and a point 10 beyond the right side gives -10.
  return pointInPolygon(point, outline) ? least : -least;
}

/** A point of the picture in the space of the plate's node. */
export const onPlate = ({ middle }: Plate, { x, y }: Point): Point => ({ x: x - middle.x, y: y - middle.y });

export const pointOf = ([x, y]: readonly number[]): Point => ({ x, y });
