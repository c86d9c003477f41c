import { DataUtil } from '../../core/services/DataUtil';
import type { Node, Point } from '../../engine';
import { BodyPolygon, type BodyShape, type Contact, RigidBody } from '../../engine/physics';

export class PhysicsUtil {
  /** Gives the node a body with the outline of a thick line; its corners have no mitre. */
  static drawPhysicsBox(points: readonly Point[], node: Node, width: number): RigidBody {
    const body = node.get(RigidBody) ?? node.addComponent(RigidBody);
    const shape = node.get(BodyPolygon) ?? node.addComponent(BodyPolygon);
    const half = width / 2;
    const last = points.length - 1;
    /** The point, moved aside by the normal of the way from `from` to the next point. */
    const beside = ({ x, y }: Point, from: number, side: number): Point => {
      const [a, b] = [points[from], points[from + 1]];
      const share = (side * half) / (Math.hypot(b.x - a.x, b.y - a.y) || 1);
      return { x: x - (b.y - a.y) * share, y: y + (b.x - a.x) * share };
    };
    if (last > 0)
      shape.points = [
        beside(points[0], 0, 1),
        ...points.map((point, i) => beside(point, Math.min(i, last - 1), -1)),
        ...points
          .slice(1)
          .map((point, i) => beside(point, i, 1))
          .reverse(),
      ];
    return body;
  }

  /** Throws the body off what it touched, in a direction drawn by lot. */
  static onBeginContact(
    contact: Contact,
    _self: BodyShape,
    _other: BodyShape,
    body: RigidBody,
    strength: number,
    damping: number,
  ): void {
    const turn = DataUtil.angleToRad(DataUtil.randomMinToMax(-180, 180));
    const x = -strength * contact.normal.x;
    const y = -strength * contact.normal.y;
    body.damping = damping;
    body.impulse({ x: x * Math.cos(turn) - y * Math.sin(turn), y: x * Math.sin(turn) + y * Math.cos(turn) });
  }
}
