import { type Node, type Point, stage } from '../../engine';
import type { Spot } from './solution';

/** A point of a node in the level's space, in which solutions touch. */
export function spotOf(piece: Node, point: Point = { x: 0, y: 0 }): Spot {
  const { x, y } = piece.toWorld(point);
  return [x - stage.middle.x, y - stage.middle.y];
}
