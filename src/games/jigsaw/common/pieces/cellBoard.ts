/*
 * Turns lists of cell coordinates into the part of a board that jigsawBoard() takes: loose pieces,
 * the drawn bed, and one node with a collider for each map cell. The map has no list of its own
 * but is put together from the pieces' cells. Outlines, pictures and colliders all start from
 * cellShape(), so a change there reaches what is seen as well as what is touched.
 */
import { ink, type Tones, tone, white } from '../../../../art/drawing/palette';
import { area, at, clipped, drawing, faded, line } from '../../../../art/drawing/shapes';
import { component, node, type Point, PolygonCollider, pictureNode } from '../../../../engine';
import { grown } from '../../../../engine/geometry/growing';
import { pathOf } from '../table/art';
import { boundsOf, plus, pointsOf, seenFrom } from '../table/layout';
import { shapePicture } from './art';
import type { Joint, Loose } from './board';
import type { Change } from './JigsawPuzzleDef';
import { JigsawPuzzleMapPrefabLogic } from './JigsawPuzzleMapPrefabLogic';
import { PuzzleNodeMoveLogic2 } from './PuzzleNodeMoveLogic2';

/** From a cell's centre to its neighbour's. */
export const pitch = 80;

/** The pieces of a map; together they cover it. */
export interface CellPieces {
  pieces: readonly { cells: readonly number[]; change?: Change }[];
  joints?: readonly Joint[];
}

/** A square cell, or one of a honeycomb, `inset` smaller on every side. */
function cellShape(sides: 4 | 6, inset = 0): Point[] {
  // The distance to a side is pitch / 2 - inset, and dividing by the cosine gives the distance to
  // a corner. A square without inset gets 56.6, which puts its corners at (±40, ±40).
  const radius = (pitch / 2 - inset) / Math.cos(Math.PI / sides);
  return Array.from({ length: sides }, (_, i) => {
    // Squares start at 45 degrees, so their sides are upright; honeycomb cells start at 0, with a
    // corner to the right and flat tops.
    const angle = ((2 * i + (sides === 4 ? 1 : 0)) * Math.PI) / sides;
    return { x: radius * Math.cos(angle), y: radius * Math.sin(angle) };
  });
}

const shapesAt = (cells: readonly Point[], shape: Point[]) =>
  cells.map((cell) => shape.map((point) => plus(point, cell)));
const paths = (rings: Point[][]) => rings.map(pathOf).join('');
/** Cells as one body with round corners, `wider` than they are. */
const bodyOf = (cells: readonly Point[], sides: 4 | 6, wider: number) =>
  paths(grown(grown(grown(shapesAt(cells, cellShape(sides)), 2), -12), 10 + wider));

interface CellLook {
  /** Begins the names of the pictures. */
  name: string;
  sides: 4 | 6;
  rim: Tones;
  hollow: readonly [edge: string, floor: string];
  colourOf: (piece: number) => Tones;
  /** A picture over the whole map, of which each piece shows its part; `ghost` shows it faintly on the map too. */
  print?: () => string;
  /**
   * Has no effect without `print`.
   */
  ghost?: boolean;
}

/** The map and its pieces, for `jigsawBoard()`. */
export function cellBoard(
  { pieces, joints }: CellPieces,
  { name, sides, rim, hollow, colourOf, print, ghost }: CellLook,
) {
  const map = pieces.flatMap(({ cells }) => pointsOf(cells));
  // The shape is 7 too small and the stroke of 14 adds 7 outside, which rounds the corners and
  // ends at `inset`: 17 draws a shape inset by 24.
  const rounded = (cells: readonly Point[], inset: number, colour: string, more = '') =>
    area(
      paths(shapesAt(cells, cellShape(sides, inset + 7))),
      colour,
      `stroke="${colour}" stroke-width="14" stroke-linejoin="round" ${more}`,
    );

  const loose = pieces.map(({ cells: flat, change }, i): Loose => {
    // The middle of the cells becomes the piece's origin and its goal. Cells at (0, 0) and (80, 0)
    // turn into (-40, 0) and (40, 0), with the goal (40, 0).
    const { x, y } = boundsOf(pointsOf(flat));
    const cells = seenFrom({ x, y }, pointsOf(flat));
    const outline = shapesAt(cells, cellShape(sides)).flat();
    const picture = shapePicture(`${name} piece ${i}`, outline, () => {
      const { hi, base, lip } = colourOf(i);
      const body = bodyOf(cells, sides, -2);
      // The print is moved so that the piece's goal comes to its origin. Pictures count y
      // downwards, hence -x but +y.
      const face = print
        ? area(body, hi) + at(-x, y, print()) + line(body, white, 9, faded(0.6))
        : area(body, base) + rounded(cells, 17, hi, faded(0.7)) + line(body, hi, 12);
      // Clipping cuts off the outer half of the strokes in `face`; the lip is drawn after it and
      // keeps its full width.
      return clipped('body', area(body, white), face) + line(body, lip, 4);
    });
    // A joined pair takes its number from what follows the "p", so the name has to stay a letter
    // and a number.
    return { name: `p${i}`, picture, outline, cells, goal: { x, y }, change };
  });

  const bed = drawing(`${name} map`, [-340, -330, 680, 660], () => {
    const body = bodyOf(map, sides, 13);
    return [
      at(0, 16, area(body, ink, faded(0.18))),
      at(0, 8, area(body, rim.lip)),
      area(body, rim === tone.paper ? rim.base : rim.hi),
      rounded(map, 3, hollow[0]),
      at(0, 2, rounded(map, 6, hollow[1])),
      ghost && print ? clipped('map', area(body, white), `<g ${faded(0.25)}>${print()}</g>`) : '',
    ].join('');
  });
  // On a square map this leaves a gap of 8 between neighbours, just wider than the 7.8 of a piece
  // cell's collider.
  const points = cellShape(sides, 4);
  const tips = map.map((place) =>
    node('cell', place, [component(PolygonCollider, { points }), component(JigsawPuzzleMapPrefabLogic)]),
  );
  return { kind: PuzzleNodeMoveLogic2, pieces: loose, joints, bed: [pictureNode('map', bed)], tips };
}
