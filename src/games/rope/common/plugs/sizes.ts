import type { Point } from '../../../../engine';

export type Spot = readonly [x: number, y: number];

/** From one socket point to the next. */
export const pitch = 104;
/** The side of the box in which a plug snaps. */
export const snapSide = 52;
/** By this much two boxes may overlap sideways; plugs are drawn that much narrower than their nodes. */
export const give = 20;

/** As they are drawn. Two big ones are too much for neighbouring points; a long one covers its two neighbours. */
export const plugSizes = {
  small: [72, 72],
  big: [134, 134],
  wide: [200, 72],
  tall: [72, 200],
} as const;
export type PlugShape = keyof typeof plugSizes;

export const plugBox = (shape: PlugShape): Spot => [plugSizes[shape][0] + give, plugSizes[shape][1]];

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
