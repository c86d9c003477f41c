/*
 * Draws the town from above and the vans in it as SVG text. The town is laid out on the same grid
 * of junctions by which the cars drive, with pointOf turning grid places into points, so that
 * streets and routes match. Points have y upwards and SVG has it downwards, hence the minus before
 * each y taken from a point.
 */
import store from '~icons/fluent-emoji-flat/convenience-store?raw';
import tree from '~icons/fluent-emoji-flat/deciduous-tree?raw';
import fir from '~icons/fluent-emoji-flat/evergreen-tree?raw';
import fountain from '~icons/fluent-emoji-flat/fountain?raw';
import house from '~icons/fluent-emoji-flat/house?raw';
import garden from '~icons/fluent-emoji-flat/house-with-garden?raw';
import school from '~icons/fluent-emoji-flat/school?raw';
import { ink, tone, white, world } from '../../../art/drawing/palette';
import { at, disc, drawing, faded, light, line, lit, rect } from '../../../art/drawing/shapes';
import { placed } from '../../../art/drawing/svg';
import { place, sky } from '../../../kits/screen/layers';
import { columns, type Junction, pitch, pointOf, rows } from './streets';

/** The two blocks on which no house stands: the warden's, and that of the count. */
export const wardenBlock: Junction = [1.5, 2.5];
/**
 * Halves lie between junctions: this block has junctions 1 and 2 on either side, both ways.
 */
export const countBlock: Junction = [1.5, 1.5];

const sights = [house, tree, store, garden, fir, school, fountain];
const streetWidth = 84;

/** Blocks between streets; beyond the last junctions they are woods. */
export const town = place('reasonableDrive town', sky(world.streetRoad, world.streetRoad), ({ h }) => {
  let all = '';
  for (let column = -1; column < columns; column++)
    for (let row = -1; row < rows; row++) {
      // Blocks are told apart by their text, such as '1.5,1.5', because two arrays with equal
      // contents are still not equal by ===.
      const block: Junction = [column + 0.5, row + 0.5];
      const { x, y } = pointOf(block);
      const half = (pitch - streetWidth) / 2;
      // The outermost blocks grow outwards by 300 at the sides, and by h above and below, so that
      // no edge of the town shows. Row −1 is the lowest on the screen, so it is the one that grows
      // downwards.
      const [left, right] = [x - half - (column < 0 ? 300 : 0), x + half + (column === columns - 1 ? 300 : 0)];
      const [top, low] = [-y - half - (row === rows - 1 ? h : 0), -y + half + (row < 0 ? h : 0)];
      all += rect(left, top + 5, right - left, low - top, 22, ink, faded(0.2));
      all += rect(left, top, right - left, low - top, 22, world.streetWalk);
      all += rect(left + 8, top + 8, right - left - 16, low - top - 16, 16, world.parkMidHi);
      // The garden stands nearest to the streets, and three trees follow outwards, 104 apart.
      // Adding 1 to the column keeps the index from going below 0 for column −1, here and for the
      // sights.
      if (row < 0 || row === rows - 1)
        for (let i = 0; i < 4; i++)
          all += placed(i ? [tree, fir][(i + column + 1) % 2] : garden, x, -y + (row < 0 ? 104 : -104) * i, 84);
      else if (`${block}` === `${countBlock}`) all += disc(x, -y, 42, tone.berry.base) + disc(x, -y, 33, white);
      else if (`${block}` !== `${wardenBlock}`)
        all += placed(sights[(3 * row + column + 1) % sights.length], x, -y - 2, 76);
      // The junction at the block's upper right. A block draws the middle lines of the street to
      // its right and the one above it, so no stretch is drawn twice; the last column and row have
      // no street there.
      const corner = pointOf([column + 1, row + 1]);
      if (column < columns - 1)
        all += line(`M${corner.x} ${top + 14}V${low - 14}`, white, 4, 'stroke-dasharray="18 15" opacity=".6"');
      if (row < rows - 1)
        all += line(`M${left + 14} ${-corner.y}H${right - 14}`, white, 4, 'stroke-dasharray="18 15" opacity=".6"');
    }
  return all;
});

/** A van with a large arrow on its roof; each way to go has its own colour, also when the turn lies behind it. */
export function vanPicture(turn: number, hasTurned = false) {
  // Turns −1, 0 and 1 become the indices 0, 1 and 2.
  const t = [tone.sky, tone.sun, tone.berry][turn + 1];
  return drawing(`reasonableDrive van ${turn} ${hasTurned}`, [-60, -39, 120, 78], () => {
    // Multiplying by turn mirrors the bend: with 1 the arrow runs from y = 12 up to −21, to the
    // left of a van that heads right; with −1 it runs down.
    const arrow =
      turn && !hasTurned
        ? `M-42 ${12 * turn}H-8q12 0 12 ${-12 * turn}V${-20 * turn}M-9 ${-8 * turn}L4 ${-21 * turn}L17 ${-8 * turn}`
        : 'M-42 0H16M1-15L17 0L1 15';
    return [
      light(t),
      rect(-58, -30, 120, 72, 22, ink, faded(0.22)),
      ...[-44, 20].map((x) => rect(x, -39, 24, 78, 7, '#2F2B45')),
      rect(-60, -35, 120, 70, 20, t.lip),
      rect(-57, -32, 114, 64, 18, lit(t)),
      rect(29, -25, 15, 50, 7, '#DFF5FF'),
      ...[-26, 12].map((y) => rect(51, y, 8, 14, 4, white)),
      at(0, 0, line(arrow, t.deep, 15) + line(arrow, white, 9)),
    ].join('');
  });
}
