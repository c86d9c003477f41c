/*
 * Draws what the level builder puts on the board: the faces of the pieces, the trodden cell, the
 * sheep's tears and the fenced lawn. A piece's look follows from the letter and number of its
 * cell, while the lawn is painted for a given count of columns and lines. The lawn is measured in
 * pitch, the side of a cell, by which the builder also places the pieces; the trodden square of
 * 138 is a fixed size and does not follow it.
 */
import cowFace from '~icons/fluent-emoji-flat/cow-face?raw';
import crown from '~icons/fluent-emoji-flat/crown?raw';
import fallenLeaf from '~icons/fluent-emoji-flat/fallen-leaf?raw';
import clover from '~icons/fluent-emoji-flat/four-leaf-clover?raw';
import herb from '~icons/fluent-emoji-flat/herb?raw';
import seedling from '~icons/fluent-emoji-flat/seedling?raw';
import wolfFace from '~icons/fluent-emoji-flat/wolf?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import { emoji, placed } from '../../../art/drawing/svg';
import { sheepFace } from '../../../art/figures/sheepFace';
import type { Picture } from '../../../engine';

export const pitch = 150;
const faceSize = 88;

interface BlockLook {
  name: string;
  colour: ToneName;
  face: Picture;
}

const look = (name: string, colour: ToneName, id: string, raw: string): BlockLook => ({
  name,
  colour,
  face: emoji(`digitalMerger ${id}`, raw, faceSize),
});

/**
 * The box is as large as faceSize, so the king fills the same place as a plain wolf; a change of
 * one needs the other.
 */
const king = drawing(
  'digitalMerger king',
  [-44, -44, 88, 88],
  () => placed(wolfFace, 0, 4, 84) + placed(crown, 0, -31, 44),
);

/** The strongest wolf of a pack wears a crown. */
export function lookOf(letter: string, hp: number, isKing: boolean): BlockLook {
  if (letter === 'S') return look('羊', 'sky', 'sheep', sheepFace);
  if (letter === 'c') return look('牛', 'orange', 'cow', cowFace);
  if (letter === 'w')
    return isKing ? { name: '狼', colour: 'grape', face: king } : look('狼', 'berry', 'wolf', wolfFace);
  // S, c and w have returned by now, so this is grass: g0 is withered, g1 to g3 seedling, g4 to g9
  // herb, and clover from g10.
  if (!hp) return look('枯', 'off', 'withered', fallenLeaf);
  if (hp > 9) return look('草', 'lime', 'clover', clover);
  return hp > 3 ? look('草', 'paper', 'herb', herb) : look('草', 'paper', 'seedling', seedling);
}

const hoof = area('M-3 12Q-18 12-15-2Q-12-14-3-16zM3 12Q18 12 15-2Q12-14 3-16z', material.soilLip, faded(0.7));

/** Trodden earth. */
export const trodden = drawing('digitalMerger trodden', [-69, -69, 138, 138], () =>
  [
    rect(-69, -69, 138, 138, 26, material.soilLow),
    rect(-69, -61, 138, 130, 26, material.soil),
    at(-24, 24, hoof, 1.1, -10),
    at(24, -18, hoof, 1.1, 10),
  ].join(''),
);

export const tears = drawing('digitalMerger tears', [-44, -24, 88, 48], () =>
  [-1, 1]
    .map((side) =>
      at(
        side * 24,
        4,
        area('M0-18Q13 2 11 9A11 11 0 0 1-11 9Q-13 2 0-18z', tone.sky.hi, `stroke="${white}" stroke-width="3"`),
        1,
        -side * 30,
      ),
    )
    .join(''),
);

/** A chequered lawn in a wooden fence; its box is that of the cells. */
export function paddock(columns: number, lines: number): Picture {
  const [w, h] = [columns * pitch, lines * pitch];
  const post = (x: number, y: number) =>
    rect(x - 14, y - 16, 28, 38, 10, material.woodLip) + oval(x, y - 8, 14, 11, material.woodHi);
  // The path runs 16 outside the cells and dy shifts all of it, so a darker rail 6 lower shows as
  // the edge of the lighter one.
  const rail = (dy: number, colour: string) => line(`M-16 ${dy - 16}H${w + 16}V${h + 16 + dy}H-16z`, colour, 15);
  const upTo = (count: number) => Array.from({ length: count }, (_, i) => i);
  // Later shapes cover earlier ones, so the posts come last. The side posts leave out the corners,
  // which the top and bottom rows already set.
  const paint = () => [
    rect(-28, -14, w + 56, h + 56, 24, ink, faded(0.16)),
    rect(-16, -16, w + 32, h + 32, 8, '#3FA558'),
    ...upTo(columns * lines).map((i) => {
      const [x, y] = [i % columns, Math.floor(i / columns)];
      // Tiles are 144 wide in cells of 150, which leaves 6 between them. In four columns, tile 5
      // has x 1 and y 1; the sum is even, so it takes the second green.
      return rect(x * pitch + 3, y * pitch + 3, pitch - 6, pitch - 6, 24, (x + y) % 2 ? '#63C66E' : '#72D179');
    }),
    rail(6, material.woodLip),
    rail(0, material.wood),
    ...upTo(columns + 1).flatMap((i) => [-16, h + 16].map((y) => post(-16 + (i * (w + 32)) / columns, y))),
    ...upTo(lines - 1).flatMap((i) => [-16, w + 16].map((x) => post(x, (i + 1) * pitch))),
  ];
  return drawing(`digitalMerger paddock ${columns}×${lines}`, [0, 0, w, h], () => paint().join(''), 46);
}
