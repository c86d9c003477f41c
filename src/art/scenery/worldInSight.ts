/*
 * Searches a tree of nodes from front to back, children before their parent, for a sprite whose
 * picture name starts with "world" and a known name, as world() writes it.
 */
import { inDrawingOrder, type Node, Sprite } from '../../engine';
import { type WorldName, worldNames } from './worlds';

/** The background that the player sees: the foremost below this node. */
export function worldInSight(node: Node): WorldName | undefined {
  // An inactive or fully transparent node hides its whole subtree as well.
  if (!node.active || !node.opacity) return undefined;
  for (const child of inDrawingOrder(node.children).reverse()) {
    const found = worldInSight(child);
    if (found) return found;
  }
  const [kind, name] = node.get(Sprite)?.picture?.name.split(' ') ?? [];
  return kind === 'world' ? worldNames.find((world) => world === name) : undefined;
}
