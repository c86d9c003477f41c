import type { Node, Type } from '../../engine';
import { LevelRoot } from '../../flow/LevelRoot';
import type { Move } from './solution';

/** The rules of the stage on screen. */
export const runningStage = <L>(logic: Type<L>): L | undefined => LevelRoot.inst.levelNode?.first(logic);

/** A tap on a node, wherever the screen has put it. */
export function tapOn(target: Node): Move {
  const { x, y } = LevelRoot.inst.levelNode!.toLocal(target.worldPlace);
  return { tap: [x, y] };
}
