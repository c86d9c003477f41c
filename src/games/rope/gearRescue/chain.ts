import type { Point } from '../../../engine';
import { far } from '../common/ropes/settle';
import type { GRConnetNode } from './GRConnetNode';
import type { GRRopeNode } from './GRRopeNode';
import { connectorScale } from './things';

/** From a hook's middle up to its rope, and from rope to rope on a ring; both always stand upright. */
const [hookHeight, ringHeight] = [60 * connectorScale, 150 * connectorScale];

/** The ends of all ropes that hang together with this one; `count` ropes of that `length` lie between. */
export function chainOf({ node: first }: GRConnetNode, ropes: readonly GRRopeNode[]) {
  const ways = new Map([[first, { count: 0, length: 0 }]]);
  for (const [node, way] of ways)
    for (const { ends, length } of ropes)
      if (ends.includes(node))
        for (const end of ends)
          if (!ways.has(end)) ways.set(end, { count: way.count + 1, length: way.length + length });
  return ropes
    .flatMap((rope) => [rope.startNode_1, rope.startNode_2])
    .flatMap((end) => (ways.has(end.node) ? { end, ...ways.get(end.node)! } : []));
}

/** The rope between a nut and its stone, and the place up to which hook and rings stand on that. */
export function loadOf(nut: GRConnetNode, ropes: readonly GRRopeNode[]): { length: number; top: Point } | undefined {
  const hold = chainOf(nut, ropes).find(({ end }) => end.isConnectStone);
  if (!hold) return undefined;
  const { x, y } = hold.end.node;
  return { length: hold.length, top: { x, y: y + hookHeight + (hold.count - 1) * ringHeight } };
}

/** Where a nut comes to rest: a quick finger may have gone on where the rope ends. */
export function restOf(nut: GRConnetNode, ropes: readonly GRRopeNode[]): Point {
  const { goal } = nut;
  const load = loadOf(nut, ropes);
  if (!load) return goal;
  const { x, y } = load.top;
  const share = load.length / far(load.top, goal);
  return share < 1 ? { x: x + (goal.x - x) * share, y: y + (goal.y - y) * share } : goal;
}
