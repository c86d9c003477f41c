import { type Node, type Point, PolygonCollider } from '../../../../engine';
import { distance, pointInPolygon } from '../../../../engine/geometry';
import { BodyPolygon } from '../../../../engine/physics';

/** A board's own hole this near to one in the wall lies on it. */
export const holeCanWeldDistance = 7;
const edgeMargin = 25;

export const outlineOf = (board: Node) => (board.get(BodyPolygon) ?? board.get(PolygonCollider))?.points;

/** Whether p lies beside the segment from a to b, nearer than the limit. */
export function isNearToPoint(p: Point, a: Point, b: Point, limit: number): boolean {
  const [x, y] = [b.x - a.x, b.y - a.y];
  const t = ((p.x - a.x) * x + (p.y - a.y) * y) / (x * x + y * y);
  return t >= 0 && t <= 1 && Math.hypot(a.x + t * x - p.x, a.y + t * y - p.y) < limit;
}

export const hasHoleAt = (board: Node, hole: Node, reach = holeCanWeldDistance): boolean =>
  board.children.some((marker) => distance(marker.worldPlace, hole.worldPlace) <= reach);

export function blocks(board: Node, hole: Node): boolean {
  const outline = outlineOf(board);
  if (!outline || hasHoleAt(board, hole)) return false;
  const p = board.toLocal(hole.worldPlace);
  return pointInPolygon(p, outline) || outline.some((b, i) => isNearToPoint(p, outline.at(i - 1)!, b, edgeMargin));
}
