/*
 * Draws a board of digit tiles, four to a row and three rows deep, and lays a frame over a block
 * of two by two. The shapes are joined into one string in the order of painting, tiles first, so
 * that the frame lies on top.
 */
import { tone, white } from '../../art/drawing/palette';
import { at, drawing, faded, rect } from '../../art/drawing/shapes';
import { placed } from '../../art/drawing/svg';
import { mahjongTile } from '../../art/panels/tiles';

const columns = 4;
const [width, height] = [104, 124];
const numbers = [3, 8, 1, 6, 9, 2, 4, 7, 5, 3, 1, 8];
/** 2, 4, 3 and 1 make ten. */
const framed = { column: 1, row: 1, columns: 2, rows: 2 };

/** Some tiles of the make-ten game, and the frame that catches ten. */
export const makeTenPicture = drawing('make ten', [0, 0, columns * width, 3 * height + 20], () => {
  const tiles = numbers.map((number, i) => {
    // The middle of the tile's cell: tile 5 is in column 1 and row 1, which gives 1.5 * 104 = 156
    // and 1.5 * 124 = 186.
    const [x, y] = [(0.5 + (i % columns)) * width, (0.5 + Math.floor(i / columns)) * height];
    return at(x, y + 6, placed(mahjongTile(`digit ${number}`).svg(), 0, 0, 148));
  });
  const { column, row } = framed;
  const box = [column * width, row * height, framed.columns * width, framed.rows * height, 22] as const;
  return [
    ...tiles,
    rect(...box, tone.sun.hi, faded(0.25)),
    rect(...box, 'none', `stroke="${white}" stroke-width="14"`),
    rect(...box, 'none', `stroke="${tone.sun.base}" stroke-width="8"`),
  ].join('');
});
