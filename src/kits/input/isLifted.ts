import type { Node, Point, TouchEvent } from '../../engine';
import { LevelOutcome } from '../../flow/rules/LevelOutcome';
import { isTap } from './isTap';

/**
 * For pieces that go off when the finger is lifted: many swipe a piece the way it points. So a finger that has left the
 * piece counts as well if it only rolled over the rim, or went roughly the way that the piece would go, given in this
 * space; one that went another way, was sent away by a window, or outlasted the level, doesn't.
 */
export function isLifted(event: TouchEvent, space: Node, way: Point): boolean {
  const { type, startLocation, location } = event;
  if (type === 'end') return true;
  if (LevelOutcome.isDecided) return false;
  if (isTap(event)) return true;
  const [from, to] = [startLocation, location].map((point) => space.toLocal(point));
  const [x, y] = [to.x - from.x, to.y - from.y];
  return x * way.x + y * way.y > 0.5 * Math.hypot(x, y) * Math.hypot(way.x, way.y);
}
