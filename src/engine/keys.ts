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

const pressedInTurn = new WeakSet<Node>();

/**
 * For a key in a lower corner that two thumbs press in turn: it hears every finger but one that comes down together with
 * another. Not where a press costs something, opens a level or starts a video, since some are the ball of a thumb.
 */
export function markPressedInTurn(key: Node): Node {
  pressedInTurn.add(key);
  return key;
}
export const isPressedInTurn = (node?: Node): boolean => node !== undefined && pressedInTurn.has(node);

/** What goes on as long as a finger lies still on it. */
export const heldToPlay = new WeakSet<Node>();
