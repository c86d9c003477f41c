import type { Point } from './math';
import type { Node } from './node';
import { stage } from './stage';

const keys = new WeakMap<Node, () => boolean>();
const scrollers = new WeakMap<Node, (way: number) => void>();

/** The cursor becomes a hand over this node, while `isKey` holds. */
export function markKey(node: Node, isKey: () => boolean = () => true): void {
  keys.set(node, isKey);
}

/** The wheel over this node calls `roll` with the way in units; forward is positive. */
export function hearWheel(node: Node, roll: (way: number) => void): void {
  scrollers.set(node, roll);
}

/** What a finger would touch here, and all that holds it. What a window covers is not among them. */
function under(point: Point): Node[] {
  const nodes: Node[] = [];
  for (let node: Node | undefined = stage.touches.ownersAt(point)[0]; node; node = node.parent) nodes.push(node);
  return nodes;
}

export const isKeyAt = (point: Point): boolean => under(point).some((node) => keys.get(node)?.());

export function rollWheel(point: Point, way: number): void {
  const node = under(point).find((one) => scrollers.has(one));
  if (node) scrollers.get(node)!(way);
}
