import type { Node, Point, TouchEvent } from '../../engine';
import { LevelOutcome } from '../../flow/rules/LevelOutcome';

/**
 * For pieces that go off when the finger is lifted: many swipe a piece the way it points. So a finger that has left the
 * piece counts as well if it went roughly the way that the piece would go, given in this space; one that went another
 * way, was sent away by a window, or outlasted the level, doesn't.
 */
export function isLifted({ type, startLocation, location }: TouchEvent, space: Node, way: Point): boolean {
  if (type === 'end') return true;
  const [from, to] = [startLocation, location].map((point) => space.toLocal(point));
  const [x, y] = [to.x - from.x, to.y - from.y];
  return !LevelOutcome.isDecided && x * way.x + y * way.y > 0.5 * Math.hypot(x, y) * Math.hypot(way.x, way.y);
}
