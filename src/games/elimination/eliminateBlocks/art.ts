/*
 * Draws the pieces of the game as named SVG pictures: jellies, edges, frame, well, easel and the
 * bits of a burst. Blocks and edges take their colour and sign from the same id, so a player can
 * match them by either. The two side lengths tie the pieces together, and `level.ts` places them
 * by the same numbers.
 */
import { material, tone, white } from '../../../art/drawing/palette';
import { area, at, disc, drawing, faded, glint, light, line, lit, oval, rect, star } from '../../../art/drawing/shapes';
import { kindSign, kindTones } from '../../../art/things/signs';

/** The side of the grid, and of the frame round it. */
export const gridSide = 570;
/**
 * Leaves (702 - 570) / 2 = 66 on each side of the grid, in which the edges of height 58 fit.
 */
export const frameSide = 702;
/** By a block's id: red, yellow, green, blue. */
const kindOfId = [0, 2, 3, 5];
/**
 * Takes ids 0 to 3 only; id 2, for example, is kind 3.
 */
export const tonesOf = (id: number) => kindTones(kindOfId[id]);

/** A jelly with a face, and its edge's sign on its brow. */
export const jelly = (id: number, size: number) =>
  drawing(`eliminateBlocks jelly ${id} ${size}`, [0, 0, size, size], () => {
    const t = tonesOf(id);
    const eye = (x: number) => oval(x, 62, 4.5, 6, t.deep) + disc(x + 1.4, 59.5, 1.8, white);
    const parts = [
      light(t),
      rect(3, 3, 94, 94, 22, t.lip),
      rect(3, 3, 94, 86, 22, lit(t)),
      glint(22, 4, 4, 4),
      at(50, 31, kindSign(kindOfId[id], 38)),
      eye(30),
      eye(70),
      line('M42 68Q50 77 58 68', t.deep, 3.5),
      oval(19, 72, 7, 4, white, faded(0.35)),
      oval(81, 72, 7, 4, white, faded(0.35)),
    ];
    // The parts are laid out in a square of 100 and scaled as one: on a board of 3 by 3 a cell is
    // 190, so the factor is 1.9.
    return at(0, 0, parts.join(''), size / 100);
  });

/** The upper edge: a gate in its colour, with arrows that lead out. */
export const edgePicture = (id: number) =>
  drawing(`eliminateBlocks edge ${id}`, [-gridSide / 2, -29, gridSide, 58], () => {
    // The box has its origin in the middle, so the frame can turn one picture into any of its four
    // edges.
    const t = tonesOf(id);
    return [
      light(t),
      rect(-gridSide / 2, -29, gridSide, 58, 20, t.lip),
      rect(-gridSide / 2, -29, gridSide, 50, 20, lit(t)),
      ...[-200, 0, 200].map((x) => at(x, -4, kindSign(kindOfId[id], 38))),
      ...[-100, 100].map((x) => line(`M${x - 16} 4l16-15 16 15`, white, 7, faded(0.65))),
    ].join('');
  });

export const framePicture = () =>
  drawing('eliminateBlocks frame', [-frameSide / 2, -frameSide / 2, frameSide, frameSide], () => {
    // Half is 351, so the studs sit at 314 from the middle on both axes, out in the corners beyond
    // the ends of the edges.
    const half = frameSide / 2;
    const stud = (x: number, y: number) => disc(x, y, 19, material.woodLip) + disc(x, y, 14, tone.paper.base);
    return [
      rect(-half - 5, -half - 5, frameSide + 10, frameSide + 10, 54, material.woodLip),
      rect(-half, -half, frameSide, frameSide, 50, material.woodHi),
      ...[-1, 1].flatMap((x) => [-1, 1].map((y) => stud(x * (half - 37), y * (half - 37)))),
    ].join('');
  });

export const wellPicture = (cells: number) =>
  drawing(`eliminateBlocks well ${cells}`, [0, 0, gridSide, gridSide], () => {
    // With 3 cells a side this is 190, and a dent is 180 wide with 5 free all round. Cells count
    // row by row: number 5 is the last of the second row, at 385, 195.
    const size = gridSide / cells;
    const dent = (i: number) =>
      rect((i % cells) * size + 5, Math.floor(i / cells) * size + 5, size - 10, size - 10, size / 5, '#4A3A7C');
    const dents = Array.from({ length: cells * cells }, (_, i) => dent(i));
    return rect(-3, -3, gridSide + 6, gridSide + 6, 22, '#382A66') + dents.join('');
  });

/** The legs on which the frame stands. */
export const easel = () =>
  drawing('eliminateBlocks easel', [-300, 0, 600, 150], () =>
    [
      oval(0, 138, 300, 18, '#3B2B5C', faded(0.16)),
      ...[-1, 1].map((side) => line(`M${side * 170} 10L${side * 220} 122`, material.woodLip, 44)),
      ...[-1, 1].map((side) => line(`M${side * 170} 8L${side * 220} 116`, material.wood, 34)),
      line('M-195 84H195', material.wood, 24),
    ].join(''),
  );

/**
 * White, because `EBBlockEffect` sets the colour of most bits when a burst starts.
 */
export const bitPicture = () =>
  drawing('eliminateBlocks bit', [-20, -20, 40, 40], () => area(star(4, 20, 10), white), 0);
