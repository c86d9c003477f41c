/*
 * Composes square icons out of a coloured floor, a thing and, where the look has one, a figure in
 * front of it. A look holds only names. Each name becomes markup either through a function in the
 * table of drawings, which often shrinks and tilts pictures made for other places, or through a
 * ready picture listed under that name. Both kinds come out around (0, 0) and about 64 across, so
 * an icon can place either without knowing which it got. The table holds functions, so a part is
 * drawn when an icon asks for it.
 */
import type { Picture } from '../../engine/picture';
import { cutLetter } from '../drawing/letters';
import { material, numberLook, tint, tone, white } from '../drawing/palette';
import { at, clipped, drawing, line, oval, rect } from '../drawing/shapes';
import { placed } from '../drawing/svg';
import { sheepFace } from '../figures/sheepFace';
import { hexCell, piece, slider } from '../things/boards';
import { fullVessel } from '../things/glass';
import { macaron, snapBand } from '../things/goods';
import { ropeLook, strokes } from '../things/lines';
import { nail, nut, pin, ring, screw, wheel } from '../things/metal';
import { pipe } from '../things/pipes';
import { ball, coinDisc, gem, kindBlock } from '../things/signs';
import { cone } from '../things/vehicles';
import { numberBlock, playingCard } from './cards';
import { iconPictures } from './iconPictures';
import { mahjongTile } from './tiles';

/** A picture of ours as a part of an icon, turned a little. */
const own = (picture: Picture, x: number, y: number, size: number, angle = 0) =>
  at(x, y, placed(picture.svg(), 0, 0, size), 1, angle);

/**
 * `size` is a nominal measure that both layers derive from: the block is placed at 1.2 times it
 * and the digit cut at 0.62 times it. Change the two factors together, or the digit no longer fits
 * its block.
 */
function number(n: number, x: number, y: number, size: number, angle: number): string {
  // The digit sits slightly above the middle of the block. At size 40 it is 24.8 high and raised
  // by 1.6.
  const digit = cutLetter(String(n), 0, -0.04 * size, 0.62 * size, numberLook(n).tone.deep);
  // The digit comes after the block because SVG paints in document order. Both are in one group,
  // so the angle tilts them as one thing.
  return at(x, y, placed(numberBlock(n).svg(), 0, 0, 1.2 * size) + digit, 1, angle);
}

/** Things that the set lacks, around (0, 0) and about 64 across. */
const drawn = {
  '=sheep': () => placed(sheepFace, 0, 0, 64),
  '=numbers': () => number(2, -16, -12, 40, -8) + number(4, 14, 8, 46, 7),
  '=ten': () => own(mahjongTile('digit 4'), -16, -4, 56, -9) + own(mahjongTile('digit 6'), 16, 4, 56, 8),
  '=mahjong': () => own(mahjongTile('red'), -15, -4, 62, -9) + own(mahjongTile('bamboo 5'), 15, 5, 62, 8),
  '=card': () => own(playingCard('spades', 1), -12, -2, 68, -12) + own(playingCard('hearts', 13), 13, 3, 68, 9),
  '=blocks': () => own(kindBlock(0), -18, 12, 44) + own(kindBlock(5), 18, 12, 44) + own(kindBlock(2), 0, -20, 44),
  '=balls': () => own(ball(6), -17, 10, 44) + own(ball(3), 18, 13, 44) + own(ball(1), 2, -18, 44),
  '=coins': () => own(coinDisc(2), -14, -10, 50, -10) + own(coinDisc(2), 13, 11, 54, 8),
  '=tubes': () =>
    own(
      fullVessel('tube', [
        ['sky', 0.35],
        ['sun', 0.3],
      ]),
      -16,
      0,
      80,
      -5,
    ) +
    own(
      fullVessel('tube', [
        ['berry', 0.3],
        ['leaf', 0.4],
      ]),
      16,
      2,
      80,
      6,
    ),
  '=piece': () =>
    own(
      piece(
        [
          [0, 0],
          [0, 1],
          [1, 1],
        ],
        'grape',
        60,
      ),
      0,
      0,
      76,
      -6,
    ),
  '=slider': () =>
    own(slider(1, 2, 'sky'), -17, 0, 76) +
    own(slider(1, 1, 'sun'), 17, 16, 42) +
    own(slider(1, 1, 'berry'), 17, -17, 42),
  '=path': () =>
    own(
      piece(
        [
          [0, 0],
          [1, 0],
          [1, 1],
          [2, 1],
        ],
        'sun',
        60,
        false,
      ),
      0,
      0,
      84,
    ) + [-28, 0, 0, 28].map((x, i) => cutLetter(String(i + 1), x, i < 2 ? -14 : 14, 22, tone.sun.deep)).join(''),
  '=macaron': () => own(macaron(7), -10, -14, 56) + own(macaron(4), 10, 14, 58),
  '=nut': () => own(nut('leaf'), 0, -18, 64) + own(nut('berry'), 0, 2, 64) + own(nut('sky'), 0, 22, 64),
  '=nail': () => own(nail(), 0, 0, 80, 24),
  '=pin': () => own(pin(170), 0, 0, 96, -32),
  '=ring': () => own(ring('sky', 120, 50), -12, -6, 66) + own(ring('orange', 120, 50), 14, 10, 66, 160),
  '=gear': () => own(wheel(9, 120, 'sun'), -10, -8, 68) + own(wheel(8, 90, 'sky'), 24, 20, 46, 14),
  '=screw': () => own(screw('sun'), -14, -10, 48, 12) + own(screw('sky'), 16, 14, 48, 30),
  '=pipe': () =>
    own(pipe('bend', 1), -16, -16, 50) + own(pipe('bend', 1), 16, 16, 50, 180) + own(pipe('bend', 0), -16, 16, 50, 270),
  '=cone': () => own(cone(), 0, 0, 72),
  '=rope': () =>
    own(
      strokes(
        'icon rope',
        [
          [10, 50],
          [40, 12],
          [80, 88],
          [110, 44],
        ],
        ropeLook(),
        120,
        100,
      ),
      0,
      0,
      88,
    ),
  '=knot': () =>
    own(
      strokes(
        'icon knot',
        [
          [2, 60],
          [60, 66],
          [88, 34],
          [60, 14],
          [34, 36],
          [62, 70],
          [118, 56],
        ],
        ropeLook('berry'),
        120,
        90,
      ),
      0,
      0,
      92,
    ),
  /** An island, cut from end to end. */
  '=island': () =>
    oval(0, 3, 40, 30, '#E2C27A') +
    oval(0, 0, 40, 28, '#FBE7A8') +
    oval(0, -3, 32, 20, tone.leaf.base) +
    line('M-34 16L34 -28', white, 6, 'stroke-dasharray="10 8"'),
  /** A board that screws hold. */
  '=board': () =>
    rect(-34, -30, 68, 64, 12, material.woodLip) +
    rect(-34, -32, 68, 60, 12, material.wood) +
    own(screw('sun'), -16, -14, 34, 12) +
    own(screw('sky'), 16, -14, 34, 30) +
    own(screw('berry'), -16, 12, 34, 60),
  '=soil': () =>
    rect(-30, -22, 60, 50, 8, material.soil) +
    rect(-30, -28, 60, 16, 8, tone.leaf.base) +
    line('M-38 8H38', white, 5, 'stroke-dasharray="9 8"'),
  '=fence': () =>
    line('M-34 -8H34M-34 12H34', material.woodLip, 8) + line('M-26 -22V26M0 -22V26M26 -22V26', material.wood, 10),
  '=gems': () => own(gem(5), -17, 12, 48, -8) + own(gem(1), 17, 14, 48, 8) + own(gem(0), 0, -20, 48),
  '=discs': () => [0, 1, 5, 3].map((kind, i) => own(coinDisc(kind), i % 2 ? 18 : -18, i < 2 ? -18 : 18, 42)).join(''),
  '=hexes': () =>
    [
      [0, -22],
      [-19, 11],
      [19, 11],
    ]
      .map(([x, y]) => own(hexCell('marked'), x, y, 44))
      .join(''),
  '=bands': () => own(snapBand(0), 0, -12, 84, 0) + own(snapBand(1), 0, 6, 84, 90) + own(snapBand(5), 0, 20, 84, 0),
} satisfies Record<string, () => string>;

/**
 * `satisfies` on the table keeps its literal keys, so a misspelt part name fails to compile.
 * Annotating the table as a plain record would widen this type to any string.
 */
type IconPart = keyof typeof iconPictures | keyof typeof drawn;
/**
 * Taken from the palette's tints, so a tint added there also demands a strip colour in `floors`
 * before this compiles.
 */
type Floor = keyof typeof tint;

/** The darker strip on which the figure of an icon stands. */
const floors: Record<Floor, string> = {
  sky: '#93D6F8',
  leaf: '#98DDA0',
  sun: '#FAD273',
  berry: '#F9AEBA',
  grape: '#C4ADF7',
  peach: '#F8BC8B',
  mint: '#8FDCC8',
};

/**
 * The table of drawings is asked first, so a name present in both sources would get the drawing.
 * The casts are needed because `in` doesn't narrow the type of the key on its left. Ready pictures
 * are placed at 64 to match the size of the drawn things.
 */
const markup = (part: IconPart): string =>
  part in drawn
    ? drawn[part as keyof typeof drawn]()
    : placed(iconPictures[part as keyof typeof iconPictures], 0, 0, 64);

/** What an icon shows: its floor's tone, a thing, and a figure before it. A name with "=" is a thing drawn here. */
export type IconLook = readonly [floor: Floor, thing: IconPart, figure?: IconPart];

/** All things and figures that icons can show. */
export const iconParts = [...Object.keys(drawn), ...Object.keys(iconPictures)] as readonly IconPart[];

/** The rounded tile that stands for a game. */
export function gameIcon(look: IconLook, size = 104): Picture {
  // The figure may be absent, and the layout below depends on that.
  const [floor, thing, figure] = look;
  // The name spells out all that changes the result: ['sky', '=nut'] at 104 gives "icon sky =nut
  // 104". An option added to icons belongs in it too, or two different pictures would share a
  // name.
  return drawing(
    `icon ${look.join(' ')} ${size}`,
    [0, 0, size, size],
    () => {
      // All positions are on a fixed grid of 104, whatever the final size. With a figure, the
      // thing moves to the upper left at about 63 across and the figure to the lower right at
      // about 58, painted later and so overlapping it. Alone, the thing is centred and grows to 64
      // × 1.3, about 83. The floor strip fills the lowest 22 units, from 82 to 104.
      const inner = [
        rect(0, 0, 104, 104, 0, tint[floor]),
        rect(0, 82, 104, 22, 0, floors[floor]),
        figure ? at(40, 38, markup(thing), 0.98) + at(69, 68, markup(figure), 0.9) : at(52, 52, markup(thing), 1.3),
      ];
      // Clipping happens on the grid and scaling outside it, so the corners shrink along with the
      // rest and the clip shape is the same for every size. At size 52 the scale is 0.5 and the
      // corner radius 26 appears as 13.
      return at(0, 0, clipped('icon', rect(0, 0, 104, 104, 26, white), inner.join('')), size / 104);
    },
    0,
  );
}
