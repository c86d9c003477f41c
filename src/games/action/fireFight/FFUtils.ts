import type { Node, Point } from '../../../engine';
import { rectCorners } from '../../../engine/geometry';

const convertToWorldPolygon = (points: readonly Point[], node: Node): Point[] =>
  points.map((point) => node.toWorld(point));

export const FFUtils = {
  convertToWorldPolygon,
  /** Bar, gates and bombs all have the outline of their box. */
  worldOutline(node: Node): Point[] {
    const { width, height } = node;
    return convertToWorldPolygon(rectCorners({ x: -width / 2, y: -height / 2, width, height }), node);
  },
};
