import { type Node, node, type Pieces } from '../../engine';
import { angleOf } from '../../engine/geometry';
import type { Spot } from '../replay/solution';

/** A node that reaches from one place to another, its x along the way; `look` gets its length. */
export function wayNode([ax, ay]: Spot, [bx, by]: Spot, width: number, look: (length: number) => Pieces): Node {
  const way = { x: bx - ax, y: by - ay };
  const length = Math.hypot(way.x, way.y);
  return node('way', { x: (ax + bx) / 2, y: (ay + by) / 2, angle: angleOf(way), size: [length, width] }, look(length));
}
