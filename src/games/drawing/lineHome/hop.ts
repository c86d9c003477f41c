import { ease, type Node, tween } from '../../../engine';

/** A short stretch, as an answer. */
export function hop(node: Node): void {
  const { scale } = node;
  tween(node)
    .to(0.1, { scaleY: 1.12 * scale }, ease.quadOut)
    .to(0.2, { scaleY: scale }, ease.backOut)
    .start();
}
