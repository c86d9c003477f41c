import { drawing } from '../../../../art/drawing/shapes';
import { picture } from '../../../../art/drawing/svg';
import { component, Figure, type FigureData, type Node, node, type Pieces, pictureNode } from '../../../../engine';
import { backdrop } from '../../../../kits/screen/Backdrop';
import type { Furniture } from './furniture';
import { thingPicture } from './pictures';

// For scenes that are set by hand. Places are those of the furniture: a screen of 750 × 1334, y down.

export const spot = (x: number, y: number) => ({ x: x - 375, y: 667 - y });

export const markup = (parts: Furniture): string =>
  typeof parts === 'string' ? parts : 'kind' in parts ? '' : parts.map(markup).join('');

/** A background of furniture that keeps its place round the middle of any screen. */
export const furnished = (name: string, furnish: () => Furniture): Node =>
  backdrop((width, height) =>
    picture(
      `${name} ${width}×${height}`,
      width,
      height,
      () => `<g transform="translate(${width / 2 - 375} ${height / 2 - 667})">${markup(furnish())}</g>`,
    ),
  );

/** A drawing in a box of its own; (0, 0) is its upper left corner. */
export interface Drawn {
  name: string;
  size: readonly [width: number, height: number];
  paint(): Furniture;
}

export const pictureOf = ({ name, size, paint }: Drawn) => drawing(name, [0, 0, ...size], () => markup(paint()), 24);

/** Stands with the middle of its lower edge at (x, bottom). */
export const standing = (name: string, drawn: Drawn, x: number, bottom: number, pieces: Pieces = []): Node =>
  pictureNode(name, pictureOf(drawn), spot(x, bottom - drawn.size[1] / 2), pieces);

/** One of the common things, standing likewise. */
export function prop(id: string, x: number, bottom: number, scale = 1, name = id): Node {
  const shown = thingPicture(id, 'top');
  return pictureNode(name, shown, { ...spot(x, bottom - (shown.height * scale) / 2), scale });
}

export const person = (name: string, data: FigureData, x: number, bottom: number, auto = 'daiji', scale = 2.1): Node =>
  node(name, { ...spot(x, bottom), scale, size: [data.width, data.height], anchor: [0.5, 0] }, [
    component(Figure, { data, auto }),
  ]);
