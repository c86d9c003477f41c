import { type Node, type Point, tween } from '../../../../engine';
import type { GridRecord } from './ChaseGrid';

interface Chaser {
  /** It has somebody to go for. */
  isHasEndPos: boolean;
}
interface Prey {
  /** Somebody goes for it. */
  isMark: boolean;
}
interface Pursuit<P> {
  prey: P;
  path: GridRecord[];
  /** Nobody was sent to this prey before. */
  isFirst: boolean;
}

/** Each prey gets the first free chaser who can reach it; chasers who are left over go for the first they can reach. */
export function assignTargets<C extends Chaser, P extends Prey>(
  chasers: readonly C[],
  preys: readonly P[],
  findPath: (chaser: C, prey: P) => GridRecord[],
): Map<C, Pursuit<P>> {
  const pursuits = new Map<C, Pursuit<P>>();
  const send = (chaser: C, prey: P) => {
    const path = chaser.isHasEndPos ? [] : findPath(chaser, prey);
    if (!path.length) return false;
    pursuits.set(chaser, { prey, path, isFirst: !prey.isMark });
    chaser.isHasEndPos = true;
    prey.isMark = true;
    return true;
  };
  for (const prey of preys) chasers.some((chaser) => send(chaser, prey));
  for (const chaser of chasers) preys.some((prey) => send(chaser, prey));
  return pursuits;
}

interface Walk {
  /** Units a second. */
  speed: number;
  /** How far above a cell's middle the walker's node stands. */
  raised?: number;
  onStep(cell: Node): void;
  onEnd(): void;
}

/** From the first cell of a path to its last. */
export function walkPath(walker: Node, [, ...ahead]: readonly GridRecord[], walk: Walk): void {
  if (!ahead.length) {
    walk.onEnd();
    return;
  }
  const cell = ahead[0].gridNode;
  const goal: Point = { x: cell.x, y: cell.y + (walk.raised ?? 0) };
  walk.onStep(cell);
  tween(walker)
    .to(Math.hypot(cell.x - walker.x, cell.y - walker.y) / walk.speed, goal)
    .call(() => walkPath(walker, ahead, walk))
    .start();
}

export const paceSeconds = 2;

/** Who finds no way goes up and down once. */
export function pace(walker: Node): void {
  const leg = paceSeconds / 4;
  tween(walker)
    .by(leg, { x: 20 })
    .set({ scaleX: -1 })
    .by(2 * leg, { x: -40 })
    .set({ scaleX: 1 })
    .by(leg, { x: 20 })
    .start();
}
