/*
 * Draws the pictures for three kinds of level from the raw icons and settings in subjects, and
 * files them by level number. Every picture is laid out around (0, 0), so a moving part and its
 * target match when their middles do. Drawing coordinates grow downwards while the places from
 * gapOf() grow upwards, hence the opposite signs wherever a gap is used. The order in which an
 * exported function lists a level's pictures decides their names, and the scenes ask for them by
 * those names.
 */
import { ink, material, tone, white, world as worlds } from '../../art/drawing/palette';
import { area, at, clipped, disc, drawing, faded, oval, rays, rect, star } from '../../art/drawing/shapes';
import { placed } from '../../art/drawing/svg';
import type { Picture } from '../../engine';
import { cellSize, gapOf, type Place } from './cells';
import { type Card, cards, halved, type PieceForm, shapes } from './subjects';

/** Pictures that slide, and their targets: wide enough for a perfect stop at every speed. */
const slideSize = 480;
/** What is seen on them; half of it still hides behind the board's rim where it turns up again. */
const thing = 350;

const cardSize = 3 * cellSize;

/** The same outline in one colour, `rim` wider on all sides. */
function plain(raw: string, colour: string, rim: number, x = 0, y = 0): string {
  // Without their own fills the shapes inherit the colour of the group around them.
  const bare = raw.replace(/ fill="[^"]*"/g, '');
  // Half of a stroke falls outside the outline, hence twice the rim. 32 / thing turns it into the
  // icon's own units, as the stroke is enlarged along with the icon: a rim of 10 gives 2 * 10 * 32
  // / 350 = 1.83.
  const pen = (2 * rim * 32) / thing;
  return `<g fill="${colour}" stroke="${colour}" stroke-width="${pen.toFixed(2)}" stroke-linejoin="round">${placed(bare, x, y, thing)}</g>`;
}

/** A thing with a white rim, as if cut out of paper. */
const sticker = (raw: string) => plain(raw, white, 10) + placed(raw, 0, 0, thing);

const middle = (size: number) => [-size / 2, -size / 2, size, size] as const;
const slide = (name: string, inner: () => string) => drawing(`stop ${name}`, middle(slideSize), inner, 0);

const puzzlePiece = (raw: string, level: number) =>
  slide(`shape ${level}`, () => at(0, 10, plain(raw, ink, 10), 1, 0, faded(0.2)) + sticker(raw));

/** A hole in wood, in which that piece fits. */
const hole = (raw: string, level: number) =>
  slide(`hole ${level}`, () => plain(raw, material.woodHi, 14, 0, 7) + plain(raw, material.woodLip, 14));

type Part = 'whole' | 'upper' | 'lower';

const half = (raw: string, cut: number, level: number, part: Part) =>
  slide(`half ${level} ${part}`, () => {
    if (part === 'whole') return sticker(raw);
    // A cut of 0.47 lies at 350 * (0.47 - 0.5) = -10.5: the upper strip runs from -240 to -10.5,
    // the lower one from there to 240. Both halves keep the full picture size, so they join when
    // their middles meet.
    const edge = thing * (cut - 0.5);
    const [from, to] = part === 'upper' ? [-slideSize / 2, edge] : [edge, slideSize / 2];
    return clipped('half', rect(-slideSize / 2, from, slideSize, to - from, 0, white), sticker(raw));
  });

const heart =
  'M0 62C-30 40-70 14-70-20C-70-46-50-62-32-62C-17-62-6-54 0-42C6-54 17-62 32-62C50-62 70-46 70-20C70 14 30 40 0 62z';

/** The outline of a missing piece around (0, 0), `rim` wider than it is. */
function form(kind: PieceForm, fill: string, rim = 0): string {
  const more = rim ? `stroke="${fill}" stroke-width="${2 * rim}" stroke-linejoin="round"` : '';
  const half = cellSize / 2;
  switch (kind) {
    case 'disc':
      return disc(0, 0, half, fill, more);
    case 'heart':
      return area(heart, fill, more);
    case 'star':
      return area(star(5, 80, 46), fill, more);
    default:
      return rect(-half, -half, cellSize, cellSize, 28, fill, more);
  }
}

const scenery = ({ raw, floor }: Card) =>
  clipped(
    'card',
    rect(-cardSize / 2, -cardSize / 2, cardSize, cardSize, 28, white),
    [
      rect(-cardSize / 2, -cardSize / 2, cardSize, cardSize, 0, floor),
      area(rays(12, 320, 7.5, 15), white, faded(0.45)),
      oval(0, 182, 150, 18, ink, faded(0.12)),
      placed(raw, 0, 0, 392),
    ].join(''),
  );

const frame = () =>
  rect(-cardSize / 2 - 10, -cardSize / 2 - 2, cardSize + 20, cardSize + 24, 38, tone.paper.lip) +
  rect(-cardSize / 2 - 10, -cardSize / 2 - 10, cardSize + 20, cardSize + 20, 38, white);

const card = (look: Card, level: number, gap?: Place) =>
  drawing(
    `stop card ${level} ${gap ? 'open' : 'whole'}`,
    middle(cardSize),
    () => {
      if (!gap) return frame() + scenery(look);
      // The well is the same form 9 lower, clipped to the hole, so a strip of the first colour
      // stays visible along its upper edge.
      const inner =
        form(look.form, worlds.tableWellTop) +
        clipped('well', form(look.form, white), at(0, 9, form(look.form, worlds.tableWell)));
      return frame() + scenery(look) + at(gap[0], -gap[1], inner);
    },
    24,
  );

const missing = (look: Card, level: number, [x, y]: Place) =>
  drawing(
    `stop piece ${level}`,
    middle(cellSize),
    () => {
      const kind = look.form;
      // The scenery moves against the gap, so that the part cut out of the card comes to lie at
      // (0, 0). With a gap at (100, 50) the hole is drawn at (100, -50), and a shift by (-100, 50)
      // brings that point to the middle.
      return [
        at(0, 9, form(kind, ink, 6), 1, 0, faded(0.3)),
        form(kind, white, 6),
        clipped('piece', form(kind, white), at(-x, y, scenery(look))),
      ].join('');
    },
    24,
  );

/** By name: level 3 has "3", "3.1" and perhaps "3.2". */
const named = (levels: readonly (readonly Picture[])[]): Record<string, Picture> =>
  Object.fromEntries(
    levels.flatMap((pictures, i) => pictures.map((picture, n) => [n ? `${i + 1}.${n}` : `${i + 1}`, picture] as const)),
  );

export const shapePictures = () => named(shapes.map((raw, i) => [puzzlePiece(raw, i + 1), hole(raw, i + 1)]));

export const cardPictures = () =>
  named(
    cards.map((look, i) => {
      const gap = gapOf(i + 1);
      return [card(look, i + 1, gap), missing(look, i + 1, gap), card(look, i + 1)];
    }),
  );

/**
 * For level 3 the lower half becomes "3", the upper "3.1" and the whole "3.2".
 */
export const halfPictures = () =>
  named(
    halved.map(([raw, cut], i) => (['lower', 'upper', 'whole'] as const).map((part) => half(raw, cut, i + 1, part))),
  );
