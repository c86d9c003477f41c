import type { Point } from '../../../../engine';
import type { Spot } from '../../../../engine/geometry';

/** From one socket point to the next. */
export const pitch = 104;
/** The side of the box in which a plug snaps. */
export const snapSide = 48;
/** By this much two boxes may overlap sideways. */
const give = 20;

/** As they are drawn. Two big ones are too much for neighbouring points; a long one covers its two neighbours. */
export const plugSizes = {
  small: [72, 72],
  big: [134, 134],
  wide: [200, 72],
  tall: [72, 200],
} as const;
export type PlugShape = keyof typeof plugSizes;

/**
 * As they are in each other's way. What must not fit is kept out of the whole snap box; what fits between two big ones
 * leaves the finger 12 units to either side.
 */
const bulks: Record<PlugShape, Spot> = { small: [54, 54], big: [130, 130], wide: [204, 54], tall: [54, 204] };

export const plugBox = (shape: PlugShape): Spot => [bulks[shape][0] + give, bulks[shape][1]];

interface Sized {
  width: number;
  height: number;
}

/** Whether a plug held at `finger` would lie on the box. */
export const wouldCover = (plug: Sized, finger: Point, box: Point & Sized): boolean =>
  Math.abs(finger.x - box.x) < (box.width + plug.width) / 2 - give &&
  Math.abs(finger.y - box.y) < (box.height + plug.height) / 2;

/** The socket points of a block of `columns` × `rows` round its middle, row by row. */
export const pointsOf = (columns: number, rows: number): Spot[] =>
  Array.from({ length: columns * rows }, (_, i) => [
    ((i % columns) - (columns - 1) / 2) * pitch,
    ((rows - 1) / 2 - Math.floor(i / columns)) * pitch,
  ]);
