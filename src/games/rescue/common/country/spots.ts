import type { Node, Point } from '../../../../engine';
import { LevelRoot } from '../../../../flow/LevelRoot';
import type { Spot } from '../../../../kits/replay/solution';

/** Where a point of a node lies in the running level: boards grow with the screen, so their moves ask here. */
export function spotIn(node: Node, point: Point = { x: 0, y: 0 }): Spot {
  const { x, y } = LevelRoot.inst.levelNode!.toLocal(node.toWorld(point));
  return [x, y];
}
