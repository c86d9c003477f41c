import type { Point } from '../../../engine';
import { far } from '../common/ropes/settle';
import type { GRConnetNode } from './GRConnetNode';
import type { GRRopeNode } from './GRRopeNode';
import { connectorScale } from './things';

/** From a hook's middle up to its rope, and on a ring from rope to rope; both always stand upright. */
const [hookHeight, ringHeight] = [60 * connectorScale, 150 * connectorScale];

/** The ends of all ropes that hang together with one; for each how much rope and how many rings lie between. */
export function chainOf({ node: first }: GRConnetNode, ropes: readonly GRRopeNode[]) {
  const chain = new Map([[first, { rope: 0, rings: -1 }]]);
  for (const [node, { rope, rings }] of chain)
    for (const { ends, length } of ropes)
      if (ends.includes(node))
        for (const other of ends) if (!chain.has(other)) chain.set(other, { rope: rope + length, rings: rings + 1 });
  return ropes
    .flatMap((rope) => [rope.startNode_1, rope.startNode_2])
    .flatMap((end) => (chain.has(end.node) ? { end, ...chain.get(end.node)! } : []));
}

/** The stone that hangs on a nut: how much rope there is to it, and from which place on. */
export function loadOf(nut: GRConnetNode, ropes: readonly GRRopeNode[]): { rope: number; from: Point } | undefined {
  const hold = chainOf(nut, ropes).find(({ end }) => end.isConnectStone);
  if (!hold) return undefined;
  const { x, y } = hold.end.node;
  return { rope: hold.rope, from: { x, y: y + hookHeight + hold.rings * ringHeight } };
}

/** Where a nut comes to rest: a quick finger may have gone on where its rope ends. */
export function restOf(nut: GRConnetNode, ropes: readonly GRRopeNode[]): Point {
  const { goal } = nut;
  const load = loadOf(nut, ropes);
  const share = load ? load.rope / far(load.from, goal) : 1;
  if (!load || share >= 1) return goal;
  const { x, y } = load.from;
  return { x: x + (goal.x - x) * share, y: y + (goal.y - y) * share };
}
