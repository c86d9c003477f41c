/*
 * Reads outline and place in world space from the node at each call, so they follow its movement;
 * without a collider the outline is built from no points.
 */
import { type Point, PolygonCollider } from '../../../engine';
import { MoveBase } from '../../../kits/moving/MoveBase';
import { worldPolygon } from '../../../kits/shapes/outline';

/** What gates, members and enemies share. */
export abstract class DigitalDrawingTargetBase extends MoveBase {
  get worldPolygon(): Point[] {
    return worldPolygon(this.node, this.node.get(PolygonCollider)?.points ?? []);
  }
  get worldPos(): Point {
    return this.node.worldPlace;
  }
}
