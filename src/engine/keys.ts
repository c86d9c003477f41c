import type { Node } from './node';

const keys = new WeakMap<Node, () => boolean>();

/** A key, while `isKey` holds: a finger on it presses and doesn't rest, and the cursor becomes a hand over it. */
export function markKey(node: Node, isKey: () => boolean = () => true): void {
  keys.set(node, isKey);
}

/** Whether this node is a key or lies in one. */
export function isOnKey(node?: Node): boolean {
  for (let up = node; up; up = up.parent) if (keys.get(up)?.()) return true;
  return false;
}

/** What goes on as long as a finger lies still on it. */
export const heldToPlay = new WeakSet<Node>();
