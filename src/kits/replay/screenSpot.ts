import { type Node, type Point, stage } from '../../engine';
import type { Spot } from './solution';

/** A point of a node as solutions have it: from the middle of the screen. */
export function spotOf(of: Node, point: Point = { x: 0, y: 0 }): Spot {
  const { x, y } = of.toWorld(point);
  return [x - stage.width / 2, y - stage.height / 2];
}
