import type { Point } from './math';
import type { Node } from './node';

/** Where a screen point lies for a node that a level camera shows. */
export type Seen = (node: Node, point: Point) => Point;

/** The nodes that would own a touch at this point, topmost first. */
export function ownersAt(root: Node, point: Point, seen: Seen): Node[] {
  const owners: Node[] = [];
  search(root, point, seen, owners);
  return owners;
}

export function isHit(node: Node, point: Point, seen: Seen): boolean {
  const own = seen(node, point);
  return node.hitTest ? node.hitTest(own) : node.holds(own);
}

/** From the topmost down. Answers whether the search is over. */
function search(node: Node, point: Point, seen: Seen, owners: Node[]): boolean {
  if (node.clip && !node.clip(seen(node, point))) return false;
  const { children } = node;
  const ordered = children.some((child) => child.zIndex) ? inDrawingOrder(children) : children;
  for (let i = ordered.length - 1; i >= 0; i--)
    if (ordered[i].active && search(ordered[i], point, seen, owners)) return true;
  if (!node.listeners?.length || !isHit(node, point, seen)) return false;
  // An ancestor of an owner hears the touch anyway.
  if (owners.some((owner) => isAbove(node, owner))) return !node.passTouches;
  owners.push(node);
  return !node.passTouches;
}

/** Hindmost first: by `zIndex`, equal ones in child order. */
export function inDrawingOrder(children: readonly Node[]): Node[] {
  return [...children].sort((a, b) => a.zIndex - b.zIndex);
}

/** Whether it is drawn after the other one. */
export function liesOver(node: Node, other: Node): boolean {
  const [ours, others] = [node, other].map(wayTo);
  const fork = others.findIndex((one, i) => one !== ours[i]);
  if (fork < 0) return true;
  const order = inDrawingOrder(others[fork].parent?.children ?? []);
  return order.indexOf(ours[fork]) > order.indexOf(others[fork]);
}

/** From the root down. */
function wayTo(node: Node): Node[] {
  return node.parent ? [...wayTo(node.parent), node] : [node];
}

export function isAbove(node: Node, other: Node): boolean {
  for (let up = other.parent; up; up = up.parent) if (up === node) return true;
  return false;
}
