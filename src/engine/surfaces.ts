import type { Node } from './node';

/** Windows, the level, the pages of a panel: each comes and goes as a whole. */
const surfaces = new WeakSet<Node>();

export function setApart<N extends Node>(node: N, on = true): N {
  if (on) surfaces.add(node);
  else surfaces.delete(node);
  return node;
}

export function surfaceOf(node?: Node): Node | undefined {
  for (let up = node; up; up = up.parent) if (surfaces.has(up)) return up;
  return undefined;
}
