/*
 * Tells whether a world point lies on a node, by the shape of the collider picked up on load. A
 * node without a collider is not hit.
 */
import { BoxCollider, CircleCollider, Collider, Component, type Point, PolygonCollider } from '../../../engine';
import { pointInPolygon } from '../../../engine/geometry';

/** A piece whose collider says where a finger meets it. */
export class Touchable extends Component {
  collider?: Collider;

  override onLoad(): void {
    this.collider = this.node.get(Collider);
  }

  hitTest(world: Point): boolean {
    const { collider } = this;
    if (!collider) return false;
    const local = this.node.toLocal(world);
    // Shapes are measured from the collider's offset, not the node's origin. With a radius of 74,
    // (70, 20) is a hit at 72.8 and (70, 30) a miss at 76.2.
    const [x, y] = [local.x - collider.offset.x, local.y - collider.offset.y];
    if (collider instanceof PolygonCollider) return pointInPolygon({ x, y }, collider.points);
    if (collider instanceof CircleCollider) return Math.hypot(x, y) <= collider.radius;
    return (
      collider instanceof BoxCollider &&
      Math.abs(x) <= collider.size.width / 2 &&
      Math.abs(y) <= collider.size.height / 2
    );
  }
}
