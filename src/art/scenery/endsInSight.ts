import { inDrawingOrder, type Node, Sprite, stage } from '../../engine';
import { grounds } from './seasons';
import { worldEnds } from './worlds';

type Ends = (typeof worldEnds)[keyof typeof worldEnds];

const endsOfWorlds = new Map<string, Ends>(Object.entries(worldEnds));
/** The meadow in another season ends in that season's hedges. */
const endsOfGrounds = new Map<string, Ends>(
  Object.entries(grounds).map(([name, { hedge }]) => [name, { top: hedge, bottom: hedge }]),
);

/** The background that the player sees, the foremost below this node, and the colours in which it ends if they are known. */
export function groundInSight(node: Node): { ground: Node; ends?: Ends } | undefined {
  if (!node.active || !node.opacity) return undefined;
  for (const child of inDrawingOrder(node.children).reverse()) {
    const found = groundInSight(child);
    if (found) return found;
  }
  const { picture } = node.get(Sprite) ?? {};
  const [kind, name, ...others] = picture?.name.split(' ') ?? [];
  const isWorld = kind === 'world';
  // Windows show small pictures of levels.
  if (!picture || (!isWorld && node.name !== 'backdrop') || node.worldBox().width < stage.width - 1) return undefined;
  if (!isWorld) return { ground: node };
  // A game's own sky names its ends: "world #9BE8F7 #2F92CB reef".
  const own = `${name} ${others[0]}`;
  if (name.startsWith('#') && !endsOfWorlds.has(own)) endsOfWorlds.set(own, { top: name, bottom: others[0] });
  const ends = endsOfWorlds.get(own) ?? endsOfGrounds.get(others.at(-1) ?? '') ?? endsOfWorlds.get(name);
  return ends && { ground: node, ends };
}

export const endsInSight = (node: Node): Ends | undefined => groundInSight(node)?.ends;
