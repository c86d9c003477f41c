import { white } from '../../art/palette';
import { disc, drawing } from '../../art/shapes';
import { ease, type Node, type Point, pictureNode, tween } from '../../engine';

const ring = /*#__PURE__*/ drawing(
  'tap ring',
  [-37, -37, 74, 74],
  () => disc(0, 0, 34, 'none', `stroke="${white}" stroke-width="6"`),
  0,
);

/** A ring that grows where a finger touched a cover; it stays when the cover goes. */
export function ringAt(cover: Node, touch: Point): void {
  const { x, y } = cover.parent!.toLocal(touch);
  const seen = pictureNode('ring', ring, { x, y, scale: 0.27, zIndex: 40 });
  cover.parent!.add(seen);
  tween(seen)
    .to(0.25, { scale: 1, opacity: 0 }, ease.quadOut)
    .call(() => seen.destroy())
    .start();
}
