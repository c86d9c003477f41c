/*
 * Builds the middle line and the normals of half a loop from three pieces: an arc round `end`, a
 * quadratic curve along the side and an arc round `start`. The vectors come from a shared pool and
 * go back through the returned `clear`, which the caller runs once, after its last use of both
 * lists.
 */
import type { Point } from '../../../../engine';
import { assign } from '../../../../engine';
import { BezierUtil } from '../../../../kits/shapes/BezierUtil';

type Vec2 = { x: number; y: number };

/** Shapes the halves of loops. They are rebuilt in every frame of a slide, so their vectors are used again. */
export class URRRopePathUtil {
  private static readonly pool: Vec2[] = [];

  static getVec2(source?: Point): Vec2 {
    return assign(URRRopePathUtil.pool.pop() ?? { x: 0, y: 0 }, source);
  }
  static recoverVec2(list: readonly Vec2[]): void {
    URRRopePathUtil.pool.push(...list);
  }

  /** From beyond `end`, along the left side, to behind `start`. A positive `bow` pushes the middle outwards. */
  static getRopePathPoint(
    start: Point,
    end: Point,
    steps: number,
    radius: number,
    offset: number,
    bow: number,
    samples: number,
  ) {
    const { getVec2, recoverVec2 } = URRRopePathUtil;
    const heading = Math.atan2(end.y - start.y, end.x - start.x);
    // Ten steps give the angles 0 to 81 degrees, just short of the quarter turn. An offset of -2
    // makes twelve points, up to 99 degrees; at least one point is kept.
    const arc = (from: number, way: number) =>
      Array.from({ length: Math.max(1, steps - offset) }, (_, i) => {
        const angle = from + (way * i * Math.PI) / 2 / steps;
        return getVec2({ x: Math.cos(angle), y: Math.sin(angle) });
      });
    const round = ({ x, y }: Point, normals: Vec2[]) =>
      normals.map((normal) => getVec2({ x: x + normal.x * radius, y: y + normal.y * radius }));
    const [atEnd, atStart] = [arc(heading, 1), arc(heading + Math.PI, -1).reverse()];
    const [path, tail] = [round(end, atEnd), round(start, atStart)];
    // The same array, not a copy: it grows along with `path`, so each point has its normal at the
    // same index.
    const normals = atEnd;

    const [p1, p2] = [path.at(-1)!, tail[0]];
    const push = bow / (Math.hypot(p2.x - p1.x, p2.y - p1.y) || 1);
    const control = [(p1.x + p2.x) / 2 + (p2.y - p1.y) * push, (p1.y + p2.y) / 2 - (p2.x - p1.x) * push];
    const curve = [p1.x, p1.y, ...control, p2.x, p2.y];
    const vec = ([x, y]: readonly number[]) => getVec2({ x, y });
    for (let i = 0; i < samples; i++) {
      // With 50 samples t runs from 0 by 0.02 to 0.96 and then to 1, so the curve meets the second
      // arc.
      const t = i === samples - 1 ? 1 : i / samples;
      path.push(vec(BezierUtil.getQuadraticBezierPoint(curve, t)));
      normals.push(vec(BezierUtil.getQuadraticBezierNormal(curve, t)));
    }
    path.push(...tail);
    normals.push(...atStart);
    return { path, normals, clear: () => recoverVec2([...path, ...normals]) };
  }
}
