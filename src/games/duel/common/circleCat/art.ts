/*
 * Draws the circling board and its obstacles in the colours of the level's ground. The board is
 * one picture with bed, cells and holes, while an obstacle is a picture of its own that can be
 * laid over a cell. Both build on the same tile, scaled by the pitch, so an obstacle covers its
 * cell exactly.
 */
import cactus from '~icons/fluent-emoji-flat/cactus?raw';
import tree from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import pumpkin from '~icons/fluent-emoji-flat/jack-o-lantern?raw';
import mushroom from '~icons/fluent-emoji-flat/mushroom?raw';
import rock from '~icons/fluent-emoji-flat/rock?raw';
import { ink, night, white } from '../../../../art/drawing/palette';
import { area, at, drawing, faded, oval, star } from '../../../../art/drawing/shapes';
import { placed } from '../../../../art/drawing/svg';
import type { Ground } from '../../../../art/scenery/seasons';
import type { Point } from '../../../../engine';

type Faces = readonly [face: string, lip: string];

/** A board's colours on each ground: its bed, its cells, those that are taken, and what stands on them. */
const looks: Readonly<Record<Ground, { bed: Faces; cell: Faces; taken: Faces; thing: string }>> = {
  meadow: { bed: ['#A56A48', '#754428'], cell: ['#D9F7B8', '#8FCF72'], taken: ['#4E5A78', '#363F58'], thing: rock },
  beach: { bed: ['#2A9FDB', '#0F6FB6'], cell: ['#D8F6FF', '#8CD3F2'], taken: ['#8A5A3C', '#5F3A22'], thing: cactus },
  autumn: { bed: ['#8A5A3C', '#5F3A22'], cell: ['#FFF7E6', '#E6CB9C'], taken: ['#2E8F56', '#1B653A'], thing: mushroom },
  snow: { bed: ['#5B6CCB', '#3A489C'], cell: ['#FFFFFF', '#B5D6F0'], taken: ['#B8EBC4', '#5FB583'], thing: tree },
  dusk: { bed: ['#4A3096', '#2E1A66'], cell: ['#EDE4FF', '#B49CEB'], taken: ['#4FBF62', '#2B8440'], thing: pumpkin },
};
const exitFaces: Faces = ['#FFB9A8', '#E8776A'];

/**
 * A three-pointed star with equal radii is a regular hexagon. The stroke rounds the corners and
 * adds 0.11 r, so the shape reaches 0.99 r in all.
 */
const hexagon = (r: number, colour: string) =>
  area(star(3, 0.88 * r, 0.88 * r), colour, `stroke="${colour}" stroke-width="${0.22 * r}" stroke-linejoin="round"`);
/** Of a cell whose neighbours' middles are `pitch` away. */
const tile = (pitch: number, [face, lip]: Faces) =>
  at(0, 3, hexagon(0.52 * pitch, lip)) + at(0, -2, hexagon(0.52 * pitch, face));

export const obstaclePicture = (ground: Ground, pitch: number) =>
  drawing(
    `circleCat obstacle ${ground} ${pitch}`,
    [-pitch / 2, -pitch / 2, pitch, pitch],
    () => tile(pitch, looks[ground].taken) + placed(looks[ground].thing, 0, -0.08 * pitch, 0.82 * pitch),
  );

export interface BoardPlan {
  name: string;
  ground: Ground;
  pitch: number;
  /** Around the middle of the picture, y up. */
  cells: readonly (Point & { kind: 'plain' | 'exit' | 'hole' })[];
}

/** The whole board. Where the runner gets away the cells are red, and holes are holes. */
export function boardPicture({ name, ground, pitch, cells }: BoardPlan) {
  // The picture is as deep below the middle as above it, so the rows must lie evenly about y = 0.
  // With nine rows and a pitch of 72 the top row is at about 249 and `high` about 321. `cells`
  // must not be empty, as the maximum of nothing is -Infinity.
  const [wide, high] = [375, Math.max(...cells.map(({ y }) => y)) + pitch];
  return drawing(`circleCat board ${name}`, [-wide, -high, 2 * wide, 2 * high], () => {
    const { bed, cell } = looks[ground];
    // Repeats one shape under every cell. At 0.72 of the pitch the shapes overlap and merge into
    // one bed. All the lips go down before any face, so the lip shows only along the bed's lower
    // rims.
    const all = (drop: number, markup: string) => cells.map(({ x, y }) => at(x, drop - y, markup)).join('');
    const r = 0.44 * pitch;
    const faces = {
      plain: tile(pitch, cell),
      exit: tile(pitch, exitFaces),
      hole:
        oval(0, 0, r + 8, r + 6, exitFaces[1]) +
        oval(0, 0, r, r - 2, night) +
        oval(0, 0.3 * r, 0.74 * r, 0.56 * r, ink) +
        area(`M${-0.3 * r} 0h${0.6 * r}l${-0.3 * r} ${0.4 * r}z`, white, faded(0.7)),
    };
    return [
      all(12, hexagon(0.72 * pitch, bed[1])),
      all(0, hexagon(0.72 * pitch, bed[0])),
      ...cells.map(({ x, y, kind }) => at(x, -y, faces[kind])),
    ].join('');
  });
}
