import { type Node, stage } from '../../../../engine';
import { LevelRoot } from '../../../../flow/LevelRoot';
import type { Spot } from '../../../../kits/replay/solution';

/** A bot's tap on the middle of a node. */
export function tapOn(target: Node): void {
  const { x, y } = target.worldPlace;
  stage.finger().down(x, y).up();
}

/** Where a node is, as solutions name places. */
export function spotOf(target: Node): Spot {
  const { x, y } = LevelRoot.inst.levelNode!.toLocal(target.worldPlace);
  return [x, y];
}
