import { isOnKey } from './keys';
import type { Point } from './math';
import type { Node } from './node';
import { stage } from './stage';

const scrollers = new WeakMap<Node, (way: number) => void>();

/** The wheel over this node calls `roll` with the way in units; forward is positive. */
export function hearWheel(node: Node, roll: (way: number) => void): void {
  scrollers.set(node, roll);
}

/** What a finger would touch here. What a window covers it does not. */
const under = (point: Point): Node | undefined => stage.touches.ownersAt(point)[0];

export const isKeyAt = (point: Point): boolean => isOnKey(under(point));

export function rollWheel(point: Point, way: number): void {
  let node = under(point);
  while (node && !scrollers.has(node)) node = node.parent;
  if (node) scrollers.get(node)!(way);
}
