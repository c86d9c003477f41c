import { type Ground, groundPicture } from '../../../../art/seasons';
import { type Node, node } from '../../../../engine';
import { backdrop } from '../../../../kits/Backdrop';
import type { Spot } from '../../../../kits/replay/solution';

/** A rope needs room all round the board, so the hedges lie farther out than on other meadows. */
const scale = 1.28;
const y = -24;

/** The ground of a rope level; nothing grows where something stands. */
export function field(ground: Ground, number: number, taken: readonly Spot[]): Node {
  const cover = (left: number, top: number) =>
    Math.abs(left - 375) > 280 ||
    top > 980 ||
    taken.some(([tx, ty]) => Math.hypot((left - 375) * scale - tx, (667 - top) * scale + y - ty) < 100);
  return node('field', { y, scale }, [backdrop(groundPicture(ground, number % 7, { name: `rope ${number}`, cover }))]);
}
