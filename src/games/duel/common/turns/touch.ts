import type { Node } from '../../../../engine';
import { LevelRoot } from '../../../../flow/LevelRoot';
import type { Solution, Spot } from '../../../../kits/replay/solution';

/** Where a node is, as solutions name places. */
export function spotOf(target: Node): Spot {
  const { x, y } = LevelRoot.inst.levelNode!.toLocal(target.worldPlace);
  return [x, y];
}

export const tapOn = (target: Node): Solution => [{ tap: spotOf(target) }];
