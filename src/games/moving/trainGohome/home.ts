import { type Node, type Point, PolygonCollider } from '../../../engine';

/** How deep the ground before a shed's door is. */
const forecourt = 40;

/** Where a train is at home, in the world: in its shed, and on the ground before the door. For others only the shed counts. */
export const homeOf = (shed: Node): Point[] =>
  shed.get(PolygonCollider)!.points.map(({ x, y }) => shed.toWorld({ x, y: y < 0 ? y - forecourt : y }));
