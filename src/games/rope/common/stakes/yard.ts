/*
 * Builds the surroundings of the stakes: the landscape, the chequered floor with its fence, the
 * boxes that are hit at corners and the heads that are seen there. Positions come from the plan,
 * whose y grows upward; drawings have y downward, so the floor and fence negate it.
 */
import { ink, material, white } from '../../../../art/drawing/palette';
import { area, drawing, faded, line, polygon, rect } from '../../../../art/drawing/shapes';
import { groundPicture } from '../../../../art/scenery/beyond';
import type { Ground } from '../../../../art/scenery/seasons';
import { stake } from '../../../../art/things/wood';
import { type Node, node, pictureNode } from '../../../../engine';
import { backdrop } from '../../../../kits/screen/Backdrop';
import { cellSpot, cornerSpot, outlineOf, type Plan } from './plan';

/**
 * The first colour fills the whole yard, the second is laid over every other cell.
 */
const floors: Record<Ground, readonly [string, string]> = {
  meadow: ['#FFF0C4', '#F9E2A8'],
  beach: ['#C9F0A5', '#B4E68C'],
  autumn: ['#FFF6DC', '#FBE9C0'],
  snow: ['#C4E6FA', '#B0DCF6'],
  dusk: ['#E6DCFA', '#D7CAF4'],
};

/** The landscape; nothing grows where the yard lies. */
export const landscape = (ground: Ground, seed: number): Node =>
  backdrop(groundPicture(ground, seed % 7, { name: 'stakes', cover: (_, y) => y > 190 && y < 1190 }));

/** The chequered floor in its fence, round (0, 0). */
export function yardNode(plan: Plan, ground: Ground): Node {
  const { columns, rows, pitch, gaps = [] } = plan;
  const [w, h] = [columns * pitch, rows * pitch];
  // The name carries all that the picture depends on, so yards that differ don't share one.
  const picture = drawing(
    `stakes yard ${columns} ${rows} ${pitch} ${gaps} ${ground}`,
    [-w / 2, -h / 2, w, h],
    () => {
      // The yard's outline with y turned over; a larger `drop` puts it lower on the screen.
      const fence = (drop: number) => polygon(outlineOf(plan).map(([x, y]) => [x, drop - y]));
      // Column plus row decides, not the cell's number, which would give stripes with an even
      // number of columns. With 4 columns, cell 5 (1 + 1) gets a tile and cell 4 (0 + 1) stays
      // plain, as do cells left out.
      const tiles = Array.from({ length: columns * rows }, (_, cell) => {
        const [x, y] = cellSpot(plan, cell);
        if (gaps.includes(cell) || ((cell % columns) + Math.floor(cell / columns)) % 2) return '';
        return rect(x - pitch / 2, -y - pitch / 2, pitch, pitch, 0, floors[ground][1]);
      });
      // Painted from the bottom up: floor, tiles, then the fence as shadow, lower edge, face and a
      // light streak. The fence follows the tiles and so covers their outer edges.
      return [
        area(fence(0), floors[ground][0]),
        ...tiles,
        line(fence(16), ink, 30, faded(0.15)),
        line(fence(7), material.metalLip, 28),
        line(fence(0), material.metal, 28),
        line(fence(-3), white, 9, faded(0.7)),
      ].join('');
    },
    36,
  );
  return pictureNode('yard', picture);
}

/** What a finger can hit at a corner. */
export function stakeNode(plan: Plan, corner: number): Node {
  // The node has a size but no picture; `stakeHeads` draws the heads apart, so that ropes can run
  // between the two.
  const [x, y] = cornerSpot(plan, corner);
  return node(`zhuang${corner}`, { x, y, size: [100, 100] });
}

/** The stakes as they are seen, above the ropes. */
export const stakeHeads = (stakes: readonly Node[]): Node =>
  node('heads', {}, [stakes.map(({ x, y }) => pictureNode('head', stake(66), { x, y }))]);
