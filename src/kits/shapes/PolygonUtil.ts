import { DataUtil } from '../../core/services/DataUtil';
import { area, pointInPolygon, triangulate } from '../../engine/geometry';
import type { Point } from '../../engine/math';
import { cutPolygon } from './cutPolygon';

/** 0 two lines cross, 1 they touch, −1 they don't meet. */
export type Crossing = [code: -1 | 0 | 1, point: Point | null];

/** A point in the form of the polygon-clipping paths. */
interface ClipperPoint {
  X: number;
  Y: number;
}

/** Polygons and straight lines. A polygon is a list of points in either direction; the last joins the first. */
export class PolygonUtil {
  /** Three corner indices for each triangle. */
  static splitePolygon(polygon: readonly Point[]): number[] {
    return triangulate(polygon);
  }

  /** Texture places: the box of the given size round the origin covers the texture once, v counts down. */
  static computeUv(points: readonly Point[], width: number, height: number): Point[] {
    return points.map(({ x, y }) => ({
      x: DataUtil.clamp(0, 1, (x + width / 2) / width),
      y: DataUtil.clamp(0, 1, 1 - (y + height / 2) / height),
    }));
  }

  /** The pieces that the stroke from p1 to p2 makes of the polygon; none when it does not cut it. */
  static lineCutPolygon(p1: Point, p2: Point, polygon: readonly Point[]): Point[][] {
    return cutPolygon(p1, p2, polygon);
  }

  /** Puts the points where the line meets the outline into the polygon itself, from the last edge to the first. */
  static splitPolygonByLine(p1: Point, p2: Point, polygon: Point[], _flag = false): number[] {
    const indices: number[] = [];
    for (let r = polygon.length - 1; r >= 0; r--) {
      const [, point] = PolygonUtil.lineCrossPoint(polygon[r], polygon.at(r - 1)!, p1, p2);
      if (!point) continue;
      polygon.splice(r, 0, point);
      indices.push(r + 1);
    }
    return indices;
  }

  /** Where the segments ab and cd cross or touch. Touching gives the very end point that touches. */
  static lineCrossPoint(a: Point, b: Point, c: Point, d: Point): Crossing {
    const sides = [
      PolygonUtil.ab_cross_ac(a, b, c),
      PolygonUtil.ab_cross_ac(a, b, d),
      PolygonUtil.ab_cross_ac(c, d, a),
      PolygonUtil.ab_cross_ac(c, d, b),
    ];
    const [ofC, ofD, ofA, ofB] = sides.map((side) => DataUtil.dblcmp(side, 0));
    if (ofC * ofD < 0 && ofA * ofB < 0) {
      const [s1, s2] = sides;
      return [0, { x: (c.x * s2 - d.x * s1) / (s2 - s1), y: (c.y * s2 - d.y * s1) / (s2 - s1) }];
    }
    if (ofC === 0 && PolygonUtil.point_on_line(c, a, b) <= 0) return [1, c];
    if (ofD === 0 && PolygonUtil.point_on_line(d, a, b) <= 0) return [1, d];
    if (ofA === 0 && PolygonUtil.point_on_line(a, c, d) <= 0) return [1, a];
    if (ofB === 0 && PolygonUtil.point_on_line(b, c, d) <= 0) return [1, b];
    return [-1, null];
  }

  /** A quick test before `lineCrossPoint`: the ends of one segment lie on two sides of the other's line. */
  static isLineSegmentCross(a: Point, b: Point, c: Point, d: Point): boolean {
    return (
      PolygonUtil.ab_cross_ac(c, d, a) * PolygonUtil.ab_cross_ac(c, d, b) < 0 ||
      PolygonUtil.ab_cross_ac(a, b, c) * PolygonUtil.ab_cross_ac(a, b, d) < 0
    );
  }

  /** The point where two segments cross. Touching does not count. */
  static isLineSegmentIntersect(a: Point, b: Point, c: Point, d: Point): Point | false {
    const abc = PolygonUtil.ab_cross_ac(c, a, b);
    const abd = PolygonUtil.ab_cross_ac(d, a, b);
    if (abc * abd >= 0) return false;
    const cda = PolygonUtil.ab_cross_ac(a, c, d);
    const cdb = cda + abc - abd;
    if (cda * cdb >= 0) return false;
    const t = cda / (abd - abc);
    return { x: a.x + t * (b.x - a.x), y: a.y + t * (b.y - a.y) };
  }

  /** For p on the line ab: −1 between the ends, 0 at one of them, 1 beyond. */
  static point_on_line(p: Point, a: Point, b: Point): -1 | 0 | 1 {
    return DataUtil.dblcmp(PolygonUtil.dot(a.x - p.x, a.y - p.y, b.x - p.x, b.y - p.y), 0);
  }

  /** A ray from p towards +x against the edge ab: 0 crosses, 1 starts on it, −1 misses. */
  static rayPointToLine(p: Point, a: Point, b: Point): -1 | 0 | 1 {
    if (p.y < Math.min(a.y, b.y) || p.y > Math.max(a.y, b.y) || p.x > Math.max(a.x, b.x)) return -1;
    const x = a.x + ((b.x - a.x) / (b.y - a.y)) * (p.y - a.y);
    if (x > p.x) return 0;
    return x === p.x ? 1 : -1;
  }

  /** 2 on a corner, 1 on an edge, 0 inside, −1 outside. */
  static relationPointToPolygon(p: Point, polygon: readonly Point[]): -1 | 0 | 1 | 2 {
    let crossings = 0;
    for (const [i, a] of polygon.entries()) {
      if (a.x === p.x && a.y === p.y) return 2;
      const b = polygon[(i + 1) % polygon.length];
      const ray = PolygonUtil.rayPointToLine(p, a, b);
      if (ray === 1) return 1;
      // Only an edge's lower end counts, or a ray through a corner would cross twice there.
      if (ray === 0 && a.y > p.y !== b.y > p.y) crossings++;
    }
    return crossings % 2 ? 0 : -1;
  }

  static calaPolygonArea(polygon: readonly Point[]): number {
    return area(polygon);
  }

  static ab_cross_ac(a: Point, b: Point, c: Point): number {
    return PolygonUtil.cross(b.x - a.x, b.y - a.y, c.x - a.x, c.y - a.y);
  }

  static dot(x1: number, y1: number, x2: number, y2: number): number {
    return x1 * x2 + y1 * y2;
  }

  static cross(x1: number, y1: number, x2: number, y2: number): number {
    return x1 * y2 - x2 * y1;
  }

  /** Writes the point of a cubic curve at t into `out`. */
  static bezier3(p0: Point, p1: Point, p2: Point, p3: Point, t: number, out: Point): void {
    const along = (axis: 'x' | 'y') => {
      const mix = (a: number, b: number) => a + (b - a) * t;
      const middle = mix(p1[axis], p2[axis]);
      return mix(mix(mix(p0[axis], p1[axis]), middle), mix(middle, mix(p2[axis], p3[axis])));
    };
    const x = along('x');
    out.y = along('y');
    out.x = x;
  }

  /** Every corner of the first lies inside the second. Edges are not looked at. */
  static polygonInPolygon(inner: readonly Point[], outer: readonly Point[]): boolean {
    return inner.every((point) => pointInPolygon(point, outer));
  }

  static convertVecArrayToClipperPath(points: readonly Point[]): ClipperPoint[] {
    return points.map(({ x, y }) => ({ X: x, Y: y }));
  }

  static convertClipperPathToVecArray(path: readonly ClipperPoint[]): Point[] {
    return path.map(({ X, Y }) => ({ x: X, y: Y }));
  }
}
