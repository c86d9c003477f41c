/*
 * Draws what the game shows: the scenes, the board with its shelf, the roads, and the small
 * pictures for cells, tiles, starts and houses. The measures hang together, since board, roads and
 * cell pictures all assume cells of 136 units. Drawings count y downwards and nodes count it
 * upwards, so the road, which is made from node positions, turns the sign on the way in and again
 * for the place it returns.
 */
import books from '~icons/fluent-emoji-flat/books?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import globe from '~icons/fluent-emoji-flat/globe-showing-asia-australia?raw';
import palm from '~icons/fluent-emoji-flat/palm-tree?raw';
import plant from '~icons/fluent-emoji-flat/potted-plant?raw';
import gift from '~icons/fluent-emoji-flat/wrapped-gift?raw';
import { ink, material, type ToneName, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, line, oval, rect } from '../../../art/drawing/shapes';
import type { Point } from '../../../engine';
import * as layers from '../../../kits/screen/layers';

/**
 * The side of a cell. The cell box below has the same measure written out as 136, so the two have
 * to change together.
 */
export const pitch = 136;
/**
 * The wooden edge around the cells; four columns give a board of 4 x 136 + 2 x 18 = 580.
 */
const rim = 18;
/**
 * Taken by a line's index, so a level can have at most four lines. Green isn't among them, as it
 * marks a house that has its number.
 */
export const lineColours: readonly ToneName[] = ['berry', 'sky', 'orange', 'grape'];
/** By `CalculateType`. */
export const tileColours: readonly ToneName[] = ['grey', 'teal', 'pink', 'sun', 'navy'];

const { place, sky, hills, props, clouds, bunting } = layers;
/**
 * One thing on each side of the middle. Its y plus half its size is 560 whatever the size: 130
 * gives 495 and 160 gives 480.
 */
const beside = (left: string, right: string, size = 130) =>
  props([left, -270, 560 - size / 2, size], [right, 270, 560 - size / 2, size]);

/** Where the board stands, and the colour of its lawn. */
export const scenes = {
  school: {
    lawn: '#C9F0B0',
    place: place(
      'numLines school',
      sky('#FFE9B8', '#FFD996'),
      layers.stripes(white, 0.25),
      bunting,
      layers.planks,
      beside(plant, books),
    ),
  },
  park: {
    lawn: '#FFF3D2',
    place: place(
      'numLines park',
      sky('#6CCBFA', '#DDF6FF'),
      clouds,
      hills(380, '#A5E3C4'),
      layers.fence(500),
      layers.floor('#6FD07F', '#98EA93', 490),
      beside(tree, tree, 160),
    ),
  },
  library: {
    lawn: '#D3F5E8',
    place: place(
      'numLines library',
      sky('#C9B4FA', '#E9DEFF'),
      layers.bricks(0.2),
      layers.chequers('#D9CBF7'),
      beside(books, globe, 110),
    ),
  },
  beach: {
    lawn: '#E4F7C0',
    place: place(
      'numLines beach',
      sky('#FFAE8F', '#FFF0C9'),
      clouds,
      layers.floor('#55C8F5', '#B9ECFF', 330),
      hills(470, '#FFE3A3', 600),
      beside(palm, palm, 160),
    ),
  },
  winter: {
    lawn: '#EAF4FF',
    place: place(
      'numLines winter',
      sky('#32409E', '#9DB5F5'),
      layers.specks(6, 0.7),
      layers.lanterns,
      hills(440, '#F1F6FF'),
      beside(fir, gift),
    ),
  },
};
/**
 * The level data names its scene by these keys; maker.ts has its own list of them to choose from.
 */
export type Scene = keyof typeof scenes;

/** The lawn, and below it the wooden shelf for so many lines of tiles. */
export const boardPicture = (scene: Scene, lines: number, columns: number, shelves: number) => {
  // The lines here include the shelves.
  const [w, h] = [columns * pitch + 2 * rim, lines * pitch + 2 * rim];
  return drawing(
    `numLines board ${scene} ${lines} ${columns} ${shelves}`,
    [0, 0, w, h],
    () => {
      // The y at which the lawn ends. With 4 lines, one of them a shelf, it is 3 x 136 + 18 = 426.
      const lawn = (lines - shelves) * pitch + rim;
      const plots = Array.from({ length: lines * columns }, (_, i) => {
        // Each plot is 12 units smaller than its cell on every side.
        const [x, y] = [rim + (i % columns) * pitch + 12, rim + Math.floor(i / columns) * pitch + 12];
        const size = pitch - 24;
        // In the example above the third line of plots starts at 302 and is pale, the fourth at
        // 438 and is wooden.
        return y > lawn
          ? rect(x, y + 4, size, size, 24, material.woodGrain)
          : rect(x, y, size, size, 24, white, faded(0.4));
      });
      return [
        rect(0, 20, w, h, 40, ink, faded(0.18)),
        rect(0, 12, w, h, 40, material.woodLip),
        rect(0, 0, w, h, 40, material.woodHi),
        rect(0, 5, w, h - 5, 40, material.wood),
        rect(12, 12, w - 24, lawn - 10, 30, material.woodLip),
        rect(12, 17, w - 24, lawn - 15, 30, scenes[scene].lawn),
        ...plots,
      ].join('');
    },
    24,
  );
};

/** A road through the middles of its cells, with an arrow between each two. */
export const roadPicture = (way: readonly Point[], colour: ToneName, width: number, shift: number) => {
  // The points are node positions, so y changes its sign for the path.
  const d = `M${way.map(({ x, y }) => `${x} ${-y}`).join('L')}`;
  const [xs, ys] = [way.map(({ x }) => x), way.map(({ y }) => -y)];
  // A whole road width is added on each side, which leaves room for the ends, the corners and the
  // lower edge that is drawn 5 units further down.
  const [left, top] = [Math.min(...xs) - width, Math.min(...ys) - width];
  const [w, h] = [Math.max(...xs) + width - left, Math.max(...ys) + width - top];
  const picture = drawing(`numLines road ${colour} ${width} ${d}`, [left, top, w, h], () => {
    const arrows = way.slice(1).map(({ x, y }, i) => {
      const from = way[i];
      // The arrow is drawn pointing right and then turned. A step down the board gives atan2(136,
      // 0), which is 90 degrees, clockwise in a drawing.
      const angle = (Math.atan2(from.y - y, x - from.x) * 180) / Math.PI;
      // The road is shifted both ways, but an arrow has to stay in the gap between its cells.
      const [backX, backY] = x === from.x ? [0, shift] : [shift, 0];
      // Moves the arrow back along the road only. Between cells at x 0 and 136, shifted to -21 and
      // 115, the middle is 47; adding 21 gives 68, the border of the two cells.
      return at((x + from.x) / 2 + backX, backY - (y + from.y) / 2, line('M-5-11L6 0L-5 11', white, 7), 1, angle);
    });
    return at(0, 5, line(d, tone[colour].lip, width)) + line(d, tone[colour].base, width) + arrows.join('');
  });
  // The middle of the box in node coordinates. A road of width 58 from (0, 0) to (136, 0) has its
  // box from -58 to 194 and so its place at (68, 0).
  return { picture, x: left + w / 2, y: -top - h / 2 };
};

/**
 * One cell with its middle at the origin, so a picture in this box needs no offset when it is put
 * on a cell.
 */
const cellBox = [-68, -68, 136, 136] as const;

/**
 * Marks a cell that takes a tile. The question mark's dot is a stroke only 0.1 long.
 */
export const slotPicture = () =>
  drawing(
    'numLines slot',
    cellBox,
    () =>
      rect(-52, -52, 104, 104, 24, white) +
      rect(-45, -45, 90, 90, 18, '#C9C2DD') +
      rect(-45, -37, 90, 82, 18, '#EAE6F5') +
      line('M-13-8c0-18 27-18 27-1c0 11-14 9-14 21M0 27v.1', '#B5ACCF', 8),
  );

/**
 * Has no fill, so the slot below stays visible. The stroke reaches 6 units beyond the 120 wide
 * shape, to 66, and so stays within the box's 68.
 */
export const glowPicture = () =>
  drawing('numLines glow', cellBox, () =>
    rect(-60, -60, 120, 120, 30, 'none', `stroke="${tone.sun.hi}" stroke-width="12"`),
  );

export const heldRim = () =>
  drawing('numLines held', cellBox, () => rect(-55, -57, 110, 114, 24, 'none', `stroke="${white}" stroke-width="8"`));

/**
 * The white disc leaves a ring 12 units wide in the line's colour; the number goes on the white.
 */
export const startPicture = (colour: ToneName) =>
  drawing(
    `numLines start ${colour}`,
    cellBox,
    () => disc(0, 6, 54, tone[colour].lip) + disc(0, 0, 54, tone[colour].base) + disc(0, 0, 42, white),
  );

/**
 * The chimney is drawn before the roof, which covers its foot. The roof's outline is drawn as a
 * thick line and then filled, so that it reaches beyond the walls.
 */
export const housePicture = (colour: ToneName) =>
  drawing(`numLines house ${colour}`, cellBox, () => {
    const { hi, base, lip } = tone[colour];
    const roof = 'M-58-22L0-62L58-22z';
    return [
      oval(0, 56, 60, 9, ink, faded(0.15)),
      rect(-52, -26, 104, 82, 14, lip),
      rect(-46, -26, 92, 75, 10, tone.paper.base),
      rect(26, -64, 16, 30, 4, lip),
      line(roof, base, 12),
      area(roof, base),
      line('M-40-33L0-60', hi, 5),
    ].join('');
  });

/** The tag under a house, for what arrives there. */
export const tagPicture = (colour: string) =>
  drawing(
    `numLines tag ${colour}`,
    [-44, -21, 88, 42],
    () => rect(-44, -21, 88, 42, 21, white) + rect(-41, -18, 82, 36, 18, colour),
  );

export const tickPicture = () => drawing('numLines tick', [-16, -12, 32, 24], () => line('M-11 0L-3 8L12-8', white, 7));
