import { type Node, Sprite } from '../../engine';
import { type WorldName, worldNames } from './worlds';

const inFront = (children: readonly Node[]) => [...children].reverse().sort((a, b) => b.zIndex - a.zIndex);

/** The background that the player sees: the foremost below this node. */
export function worldInSight(node: Node): WorldName | undefined {
  if (!node.active || !node.opacity) return undefined;
  for (const child of inFront(node.children)) {
    const found = worldInSight(child);
    if (found) return found;
  }
  const [kind, name] = node.get(Sprite)?.picture?.name.split(' ') ?? [];
  return kind === 'world' ? worldNames.find((world) => world === name) : undefined;
}
