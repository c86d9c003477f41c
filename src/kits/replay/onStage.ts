import type { Node, Type } from '../../engine';
import { LevelRoot } from '../../flow/levels/LevelRoot';
import type { Move, Spot } from './solution';

/** The rules of the stage on screen. */
export const runningStage = <L>(logic: Type<L>): L | undefined => LevelRoot.inst.levelNode?.first(logic);

/** A tap on a node, wherever the screen has put it. */
export function tapOn(target: Node): Move {
  const { x, y } = LevelRoot.inst.levelNode!.toLocal(target.worldPlace);
  return { tap: [x, y] };
}

/** A drag at an even pace through points of a node's own space, wherever the screen has put it. */
export function dragThrough(space: Node, way: readonly Spot[]): Move {
  const spots = way.flatMap(([x, y], i): Spot[] => {
    const [ax, ay] = way[i - 1] ?? [x, y];
    const legs = Math.max(1, Math.round(Math.hypot(x - ax, y - ay) / 40));
    return Array.from({ length: legs }, (_, k) => [ax + ((x - ax) * (k + 1)) / legs, ay + ((y - ay) * (k + 1)) / legs]);
  });
  const inLevel = spots.map(([x, y]) => LevelRoot.inst.levelNode!.toLocal(space.toWorld({ x, y })));
  return { drag: inLevel.map(({ x, y }) => [x, y]) };
}
