/*
 * Draws an animal from above out of computed SVG text, as long as the number of cells asked for.
 * `longAnimal` fixes the band's ends, then lists its pieces in absolute places; `assemble` turns
 * these into offsets from the parent, and `castFigure` gets them together with the poses from
 * `moves`. The poses find parts by name, so a piece and the pose that moves it must use the same
 * one. The shadow has no parent, so it stays put when `root` turns.
 */
import type { Motion } from '../../../engine/figureData';
import { ink, type Tones } from '../../drawing/palette';
import { picture, placed } from '../../drawing/svg';
import * as mark from '../marks';
import { circling, squash, wave } from '../moves';
import { accessoryPiece } from './accessory';
import { type CastFigure, castFigure, type Outfit } from './castFigure';
import { tint } from './colour';
import { assemble, drawn, joint, marks, type Piece } from './parts';

type Coat = Pick<Tones, 'hi' | 'base' | 'lip'>;

/** Seen from above: the tail wags, the head looks about, paws run along the sides. */
const moves = (cell: number, headX: number): Record<string, Motion> => {
  const rest: Motion = {
    seconds: 1.6,
    pose(t, part) {
      part('tail').angle += 14 * wave(t * 2);
      part('head').angle += 4 * wave(t);
      squash(part('body'), 0.015 * wave(t, 0.2));
    },
  };
  const trot: Motion = {
    seconds: 0.5,
    pose(t, part) {
      part('tail').angle += 22 * wave(t * 2);
      part('head').x += 0.03 * cell * wave(t * 2);
      part('root').angle += 0.6 * wave(t);
      // Diagonal feet share a phase: `footL` goes with `pawR`, and `footR` with `pawL`. The swing
      // of 0.1 cell is 10 units at the default size.
      for (const [name, late] of Object.entries({ footL: 0, footR: 0.5, pawL: 0.5, pawR: 0 }))
        part(name).x += 0.1 * cell * wave(t, late);
    },
  };
  const dazed: Motion = {
    seconds: 1.2,
    pose(t, part) {
      part('head').angle += 9 * wave(t);
      circling(part, t, mark.star, headX, 0);
    },
  };
  return { daiji: rest, yidong: trot, move: trot, siwang: dazed, siwang2: dazed, shibai: dazed, zhuang: dazed };
};

/**
 * An animal seen from above that fills a row of cells and looks right, its middle at (0, 0): a band with round ends,
 * four feet peeping out, a tail, and the head of a toy in front. Games turn it by its node.
 */
export function longAnimal(
  name: string,
  face: string,
  coat: Coat,
  cells = 2,
  cell = 100,
  more: Outfit = {},
): CastFigure {
  const { base, lip, hi } = more.colour ?? coat;
  const length = cells * cell;
  const thick = cell * 0.66;
  // With 2 cells of 100, the band runs from -84 to 88 within a length of 200, which leaves room
  // for the tail behind and the head in front.
  const [back, front] = [-length / 2 + cell * 0.16, length / 2 - cell * 0.12];
  const look = `${name}${cells}x${cell}${base}`;
  // One picture serves all four feet and can serve other animals too: its name holds the edge
  // colour and the cell size, the only things the drawing depends on.
  const paw = picture(`paw-${lip}${cell}`, cell * 0.24, cell * 0.24, () => {
    return `<circle cx="${cell * 0.12}" cy="${cell * 0.12}" r="${cell * 0.115}" fill="${lip}"/>`;
  });
  const pawAt = (name: string, x: number, y: number): Piece => ({
    name,
    picture: paw,
    left: x - cell * 0.12,
    bottom: y - cell * 0.12,
    at: [x, y],
    parent: 'root',
  });
  // Both bands start at the same upper edge, but the second is thinner by 0.06 cell, so a rim of
  // `lip` stays visible below: 66 against 60 at cell 100.
  const trunk = () => {
    const r = thick / 2;
    const width = front - back;
    return `<rect x="${back}" y="${-r}" width="${width}" height="${thick}" rx="${r}" fill="${lip}"/><rect x="${back}" y="${-r}" width="${width}" height="${thick - cell * 0.06}" rx="${r - cell * 0.03}" fill="${base}"/><path d="M${back + r}${-r * 0.52}H${front - cell * 0.62}" stroke="${hi}" stroke-width="${cell * 0.09}" stroke-linecap="round" opacity=".8"/>`;
  };
  const tail = () =>
    `<path d="M${back + 6} 0q${-cell * 0.16} ${cell * 0.02} ${-cell * 0.13} ${-cell * 0.2}" fill="none" stroke="${lip}" stroke-width="${cell * 0.08}" stroke-linecap="round"/>`;
  const size = cell * 0.84;
  // At 2 cells of 100 the head is 84 wide with its middle at 52.72, so it reaches 94.72: past the
  // band's end at 88, but inside the row's end at 100.
  const headX = front - size * 0.42;
  const recoloured = more.colour ? tint(face, more.colour) : face;
  const head = picture(`${name}-above@${size}${more.colour?.base ?? ''}`, size, size, () =>
    placed(recoloured, size / 2, size / 2, size),
  );
  const foot = thick / 2 - cell * 0.02;
  const pieces: Piece[] = [
    drawn('shadow', `shadow-${look}`, [-length / 2, -cell / 2, length, cell], [0, 0], () => {
      return `<rect x="${back}" y="${-thick / 2 + cell * 0.08}" width="${front - back}" height="${thick}" rx="${thick / 2}" fill="${ink}" opacity=".18"/>`;
    }),
    joint('root', [0, 0]),
    drawn(
      'tail',
      `tail-${look}`,
      [-length / 2 - cell * 0.04, -cell * 0.1, cell * 0.36, cell * 0.4],
      [back + 4, 0],
      tail,
      'root',
    ),
    pawAt('footL', back + thick * 0.5, foot),
    pawAt('footR', back + thick * 0.5, -foot),
    pawAt('pawL', front - cell * 0.62, foot),
    pawAt('pawR', front - cell * 0.62, -foot),
    drawn('body', `long-${look}`, [-length / 2, -cell / 2, length, cell], [0, 0], trunk, 'root'),
    {
      name: 'head',
      picture: head,
      left: headX - size / 2,
      bottom: -size / 2,
      at: [headX - size * 0.3, 0],
      parent: 'root',
    },
    ...(more.wears ?? []).map((thing) => accessoryPiece({ ...thing, x: headX, y: size * 0.42 }, 'head')),
    ...marks(thick / 2),
  ];
  return castFigure({
    name: look,
    width: length,
    height: cell,
    parts: assemble(pieces),
    build: moves(cell, headX),
    own: more.motions,
    // Builds afresh from the first coat. A key in the new outfit replaces the old value whole, so
    // new `wears` are not added to earlier ones.
    again: (outfit) => longAnimal(name, face, coat, cells, cell, { ...more, ...outfit }),
  });
}
