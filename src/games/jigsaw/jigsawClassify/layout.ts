import type { Point } from '../../../engine';
import { type Cell, cellsIn, centreOf, marksIn, movedBy, shapeOf, sizeOf } from '../common/grid/shapes';
import { plus } from '../common/table/layout';

export const pitch = 84;

/** A board, and the cell of it under a piece's anchor. */
export type Seat = readonly [board: number, column: number, row: number];

export interface JigsawClassifyLevel {
  /** For each colour its full box; the cells of a piece bear one letter. There is one more box, and all have one shape. */
  boxes: readonly (readonly string[])[];
  /** Where the pieces lie at the start, in the order of colours and letters. */
  seats: readonly Seat[];
  /** The box in which the solution gathers each colour. */
  homes: readonly number[];
  /** The first move: the piece, and its new seat. */
  guide?: readonly [number, Seat];
}

/** Each piece with its colour, counted from 0, and its cells in the full box. */
export const piecesOf = (boxes: JigsawClassifyLevel['boxes']) =>
  boxes.flatMap((rows, colour) =>
    marksIn(rows).map((mark) => ({ colour, inBox: cellsIn(rows, mark), cells: shapeOf(cellsIn(rows, mark)) })),
  );

/** Boxes stand two by two on shelves; the shopkeeper takes the last free place, or stands before the counter. */
export function layoutOf(boxes: JigsawClassifyLevel['boxes']) {
  const box = cellsIn(boxes[0]);
  const [columns, rows] = sizeOf(box);
  const count = boxes.length + 1;
  const shelves = Math.ceil(count / 2);
  const [stepX, stepY] = [columns * pitch + 76, rows * pitch + 112];
  const size: [number, number] = [2 * stepX, shelves * stepY];
  const top = size[1] / 2;
  const placeOf = (i: number): Point => ({ x: ((i % 2) - 0.5) * stepX, y: top - stepY * ((i >> 1) + 0.5) + 12 });
  const shelfYs = Array.from({ length: shelves }, (_, i) => top - stepY * (shelves - i) + 34);
  const inBox = (cells: readonly Cell[], [, column, row]: Seat) => centreOf(movedBy(cells, [column, row]), box, pitch);
  return {
    box,
    size,
    shelfYs,
    places: Array.from({ length: count }, (_, i) => placeOf(i)),
    keeper: count % 2 ? { x: stepX / 2, y: shelfYs[0], scale: 1.7 } : { x: 0, y: -top - 250, scale: 1.8 },
    inBox,
    onTable: (cells: readonly Cell[], seat: Seat) => plus(placeOf(seat[0]), inBox(cells, seat)),
  };
}
