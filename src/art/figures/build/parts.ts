import type { FigurePart } from '../../../engine/figureData';
import type { Picture } from '../../../engine/picture';
import { ink } from '../../drawing/palette';
import { picture } from '../../drawing/svg';
import { puff, star } from '../marks';

/** A part as it lies in the figure at rest: feet at y = 0, x = 0 in the middle, y up. */
export interface Piece {
  name: string;
  picture: Picture;
  /** The picture's lower left corner. */
  left: number;
  bottom: number;
  /** What it turns and grows about. */
  at: readonly [x: number, y: number];
  parent?: string;
  hidden?: boolean;
}

/** Pieces are written where they are seen; the player wants each relative to its parent. */
export function assemble(pieces: readonly Piece[]): FigurePart[] {
  const pivots = new Map(pieces.map(({ name, at }) => [name, at]));
  return pieces.map(({ name, picture, left, bottom, at, parent, hidden }) => {
    const [px, py] = (parent && pivots.get(parent)) || [0, 0];
    const pivotX = (at[0] - left) / picture.width;
    const pivotY = (at[1] - bottom) / picture.height;
    return { name, picture, x: at[0] - px, y: at[1] - py, pivotX, pivotY, parent, hidden };
  });
}

const nothing = /*#__PURE__*/ picture('nothing', 1, 1, () => '');

/** A joint without a picture: moves what hangs on it. */
export const joint = (name: string, at: Piece['at'], parent?: string): Piece => ({
  name,
  picture: nothing,
  left: at[0],
  bottom: at[1],
  at,
  parent,
});

/** A piece drawn in the figure's own places, but y down as in all drawings; the box says what of it is kept. */
export function drawn(
  name: string,
  look: string,
  box: readonly [left: number, bottom: number, width: number, height: number],
  at: Piece['at'],
  inner: () => string,
  parent?: string,
): Piece {
  const [left, bottom, width, height] = box;
  const svg = () => `<g transform="translate(${-left} ${bottom + height})">${inner()}</g>`;
  return { name, picture: picture(look, width, height, svg), left, bottom, at, parent };
}

export const shadow = (width = 84): Piece =>
  drawn('shadow', `shadow@${width}`, [-width / 2, -9, width, 18], [0, 0], () => {
    return `<ellipse rx="${width / 2}" ry="9" fill="${ink}" opacity=".2"/>`;
  });

/** Marks beside the head and puffs at the feet: hidden until a motion gives them a picture and a place. */
export function marks(top: number): Piece[] {
  const hidden = (name: string, picture: Picture, y: number): Piece => ({
    name,
    picture,
    left: -picture.width / 2,
    bottom: y - picture.height / 2,
    at: [0, y],
    hidden: true,
  });
  return [
    hidden('puff1', puff, 0),
    hidden('puff2', puff, 0),
    hidden('mark1', star, top),
    hidden('mark2', star, top),
    hidden('mark3', star, top),
  ];
}
