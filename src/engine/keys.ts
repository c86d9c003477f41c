import type { Node } from './node';

const keys = new WeakMap<Node, () => boolean>();

/** A key, while `isKey` holds: a finger on it presses and doesn't rest, and the cursor becomes a hand over it. */
export function markKey(node: Node, isKey: () => boolean = () => true): void {
  keys.set(node, isKey);
}

/** Whether this node is a key or lies in one. */
export const isOnKey = (node?: Node): boolean =>
  node !== undefined && (keys.get(node)?.() === true || isOnKey(node.parent));

const held = new WeakSet<Node>();

/** Something that goes on as long as a finger lies still on it. */
export function markHeld(node: Node): void {
  held.add(node);
}
export const isOnHeld = (node?: Node): boolean => node !== undefined && (held.has(node) || isOnHeld(node.parent));
