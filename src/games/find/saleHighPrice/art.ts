/*
 * Draws the find in its various states, the boulder that buries it, and the room, table, price
 * board and sander around it. The layers of an item share one square box and one standing height,
 * so that they line up when stacked and can be taken off singly. A boulder is cut into wedges from
 * the middle outwards, and neighbouring wedges work out the crack between them from the same
 * numbers.
 */
import { ink, material, type Tones, tone, white } from '../../../art/drawing/palette';
import {
  area,
  at,
  clipped,
  disc,
  drawing,
  faded,
  line,
  oval,
  polygon,
  rays,
  rect,
  star,
} from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { mix, shaded } from '../../../art/figures/build/colour';
import { isBehind } from '../../../art/scenery/worlds';
import { band, type Furniture, pale, shelf, soft, times, wall } from '../common/scenes/furniture';
import { markup } from '../common/scenes/setPieces';
import type { Find } from './finds';

export const across = 440;
/**
 * The origin is in the middle, so a layer is placed by its centre and drawn from -220 to 220 both
 * ways.
 */
const box = [-across / 2, -across / 2, across, across] as const;
/**
 * Size of the clean picture. The films use 332, to cover its edge, and the scratched one 324.
 */
const size = 330;
/** Items stand on the plate. */
const standY = 28;

const layer = (name: string, paint: () => Furniture) =>
  drawing(`saleHighPrice/${name}`, box, () => markup(paint()), 16);

export const gleaming = (name: string, { picture }: Find) =>
  layer(`${name} gleaming`, () => placed(picture, 0, standY, size));

/** Behind an item at its best. */
export const halo = () =>
  layer('halo', () => [
    at(0, 0, area(rays(12, 200, 7), tone.sun.hi, faded(0.45))),
    [176, 150, 124].map((r) => disc(0, 10, r, '#FFF6CF', faded(0.4))),
    [
      [-160, -110],
      [168, -80],
      [-186, 70],
      [176, 100],
    ].map(([x, y]) => at(x, y, area(star(4, 30, 8), white))),
  ]);

/** The item under dirt; `depth` 0 is the film next to it. */
export const filmed = (name: string, { picture }: Find, depth: number) =>
  layer(`${name} film ${depth}`, () =>
    placed(depth ? shaded(picture, '#2F2A2C', '#857A70') : shaded(picture, '#5E4B38', '#D2BFA0'), 0, standY, size + 2),
  );

/**
 * The greys replace the find's own colours, and the cracks and scratches lie at fixed places,
 * whatever the shape of the find.
 */
export const scratched = (name: string, { picture }: Find) =>
  layer(`${name} scratched`, () => [
    placed(shaded(picture, tone.grey.deep, tone.grey.hi), 0, standY, size - 6),
    line('M-10-80l24 44l-30 34l34 40l-16 46M-16-2l-40 12', ink, 7),
    line('M-60-30l40-36M-50-8l30-26M22 30l36-34M30 52l34-30', white, 4),
  ]);

/**
 * The heights come from a remainder and not from chance, so the heap looks the same at every
 * drawing: the first three pieces lie at 176, 147 and 152.
 */
export const crumbs = (name: string, { crust }: Find) =>
  layer(`${name} crumbs`, () => [
    area('M-130 186q70-20 100-70q30-24 60 0q30 50 100 70z', tone.grey.base),
    times(7, (i) =>
      at(-120 + i * 40, 176 - ((i * 29) % 34), area(star(3, 17, 12, i * 40), i % 2 ? crust.paint.base : tone.grey.lip)),
    ),
  ]);

/**
 * With y down the angle runs clockwise from the right: 90 degrees is straight below the middle.
 */
const polar = (degrees: number, r: number) =>
  [r * Math.cos((degrees * Math.PI) / 180), r * Math.sin((degrees * Math.PI) / 180)] as const;
/**
 * The first crack points left and slightly up, at 190 degrees. With 4 lumps the next ones are at
 * 280, 370 and 460; a fractional `i` gives a direction inside a lump.
 */
const startOf = (i: number, count: number) => 190 + (360 * i) / count;

/** The middle of a lump, y down. */
export const lumpMiddle = (i: number, count: number) => polar(startOf(i + 0.5, count), 110);

/** One wedge of a boulder, broken off along jagged cracks. */
export const lump = (name: string, { crust, lumps }: Find, i: number) =>
  layer(`${name} lump ${i}`, () => {
    // The crack bends 11 degrees one way and 7 the other in turn. It depends on `k` alone, so the
    // end of one lump is exactly the start of the next, and the last lump closes on the first
    // after a full 360 degrees.
    const crack = (k: number) => [60, 115, 170, 300].map((r, n) => polar(startOf(k, lumps) + (n % 2 ? -7 : 11), r));
    // At 400 these points lie beyond the corners of the box, which are 311 from the middle, so the
    // rock's own outline forms the outer edge.
    const far = [0.25, 0.5, 0.75].map((share) => polar(startOf(i + share, lumps), 400));
    // Out along one crack, round the far points and back along the other. The second crack must be
    // reversed, or the polygon would cross itself.
    const wedge = polygon([[0, 0], ...crack(i), ...far, ...crack(i + 1).reverse()]);
    const { outline, surface } = crust;
    const dull = (colour: string) => mix(colour, '#8C7B6B', 0.3);
    const paint = {
      ...crust.paint,
      hi: dull(crust.paint.hi),
      base: dull(crust.paint.base),
      lip: dull(crust.paint.lip),
    };
    // The marks may run over the rock's edge, as both clips below cut them. The clips also halve
    // the strokes: of the 20 wide outline 10 remain, of the 6 wide crack 3.
    const rock = [area(outline, paint.base), surface(paint), line(outline, paint.lip, 20), line(wedge, paint.lip, 6)];
    return clipped(
      `wedge-${name}-${i}`,
      area(wedge, white),
      clipped(`rock-${name}-${i}`, area(outline, white), markup(rock)),
    );
  });

export const parlour = (paint: Tones): Furniture => [
  wall(paint, 600, 'dots'),
  shelf(-300, 160, 1350),
  times(11, (i) => {
    // The index steps through four colours while plates and vases alternate, so vases come in sky
    // and teal, plates in berry and sun.
    const [x, { base, lip }] = [-175 + i * 110, soft([tone.sky, tone.berry, tone.teal, tone.sun][i % 4])];
    if (isBehind(x, 112, 80, 100)) return '';
    return i % 2
      ? disc(x, 118, 40, white) +
          disc(x, 118, 28, 'none', `stroke="${base}" stroke-width="8"`) +
          rect(x - 26, 150, 52, 10, 4, material.woodLip)
      : area(`M${x - 18} 62h36q-12 22 8 42q22 26-6 56h-40q-28-30-6-56q20-20 8-42z`, base) +
          line(`M${x - 28} 124h56`, lip, 8);
  }),
];

/** The table with its cloth and stand, down to the edge of any screen. */
export const bench = (paint: Tones) =>
  drawing(
    `saleHighPrice/bench ${paint.base}`,
    [-250, 540, 1250, 1060],
    () =>
      markup([
        band(540, 1600, material.wood) + band(540, 556, material.woodHi),
        line(times(9, (i) => `M-250 ${640 + i * 110}H1000`).join(''), material.woodGrain, 4),
        rect(40, 580, 670, 470, 40, ink, faded(0.15)),
        rect(40, 572, 670, 468, 40, paint.deep),
        clipped(
          'cloth',
          rect(40, 572, 670, 468, 40, white),
          at(375, 790, area(rays(14, 460, 6), paint.lip, faded(0.5))),
        ),
        rect(56, 588, 638, 436, 28, 'none', `stroke="${tone.sun.base}" stroke-width="4"`),
        oval(375, 984, 226, 34, tone.sun.lip) +
          oval(375, 972, 226, 32, tone.sun.hi) +
          oval(375, 972, 200, 23, pale(paint.hi, 0.3)),
        band(1200, 1224, material.woodLip) + band(1224, 1600, material.woodGrain),
        times(
          5,
          (i) =>
            rect(-235 + i * 250, 1250, 220, 130, 14, material.wood) + disc(-125 + i * 250, 1300, 14, tone.sun.base),
        ),
      ]),
    0,
  );

/**
 * The posts are drawn first and begin at 150, so that the board, which reaches down to 164, covers
 * their tops.
 */
export const priceBoard = () =>
  drawing('saleHighPrice/price board', [0, 0, 400, 190], () =>
    markup([
      [60, 320].map((x) => rect(x, 150, 20, 44, 6, material.woodLip)),
      rect(0, 0, 400, 164, 24, material.woodLip) + rect(10, 10, 380, 144, 16, tone.paper.base),
      rect(20, 20, 124, 124, 14, tone.navy.lip),
    ]),
  );

/**
 * The grit lies in three rows, at 88, 94 and 100, clear of the block above, which ends at 78.
 */
export const sander = () =>
  drawing('saleHighPrice/sander', [0, 0, 170, 110], () =>
    markup([
      rect(0, 62, 170, 48, 12, tone.orange.lip),
      times(16, (i) => disc(12 + i * 10, 88 + (i % 3) * 6, 2.5, tone.sun.hi)),
      rect(6, 40, 158, 38, 12, tone.sky.base) + line('M44 44q0-34 41-34t41 34', tone.sky.lip, 18),
    ]),
  );
