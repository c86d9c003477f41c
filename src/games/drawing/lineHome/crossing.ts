import type { Point } from '../../../engine';
import { PolygonUtil } from '../../../kits/shapes/PolygonUtil';
import type { RiverWayPoint } from './RiverDef';

export interface Crossing {
  point: Point;
  /** The ends of the two segments that meet. */
  atA: number;
  atB: number;
}

type Box = readonly [left: number, right: number, low: number, high: number];

/** A little larger than the segment, so that it leaves out nothing that touches. */
const boxOf = (a: Point, b: Point): Box => [
  Math.min(a.x, b.x) - 0.01,
  Math.max(a.x, b.x) + 0.01,
  Math.min(a.y, b.y) - 0.01,
  Math.max(a.y, b.y) + 0.01,
];
const meet = (a: Box, b: Box) => a[0] <= b[1] && b[0] <= a[1] && a[2] <= b[3] && b[2] <= a[3];
const boxesOf = (path: readonly RiverWayPoint[]) => path.slice(1).map(({ point }, i) => boxOf(path[i].point, point));

/** The first place along `a` where it crosses or touches `b`. Long routes have 1800 points: boxes sort out most pairs. */
export function findCrossing(a: readonly RiverWayPoint[], b: readonly RiverWayPoint[]): Crossing | undefined {
  const boxesB = boxesOf(b);
  for (const [i, box] of boxesOf(a).entries())
    for (let j = 0; j < boxesB.length; j++) {
      if (!meet(box, boxesB[j])) continue;
      const [, point] = PolygonUtil.lineCrossPoint(a[i].point, a[i + 1].point, b[j].point, b[j + 1].point);
      if (point) return { point: { x: point.x, y: point.y }, atA: i + 1, atB: j + 1 };
    }
  return undefined;
}
