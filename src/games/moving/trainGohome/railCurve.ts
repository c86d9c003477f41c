/*
 * Turns the raw track of a finger into a smooth rail. keptPoints first drops points that crowd
 * together; shape then bends quadratic curves along the rest and fills points and normals side by
 * side, so an index means the same place in both. Vectors wander between these lists and a spare
 * pool, so a point taken from a curve may change once shape runs again.
 */
import type { Point } from '../../../engine';
import { distance } from '../../../engine/geometry';

/** Thins a finger's points out; the first and the last stay. */
export function keptPoints(raw: readonly Point[], minDis: number): Point[] {
  const last = raw.length - 1;
  const kept = [raw[0]];
  for (let reference = 0; reference < last; reference++)
    for (let other = reference + 1; other < last; other++)
      if (distance(raw[reference], raw[other]) >= minDis) {
        kept.push(raw[other]);
        // Distances now count from the point just kept: 0, 5, 25, 30, 50, 52 with a minimum of 20
        // keep 0, 25 and 50, and the end 52 joins whatever its distance.
        reference = other;
      }
  return last > 0 ? [...kept, raw[last]] : kept;
}

/** A smooth line along kept points, with a unit normal at each of its own. It uses its vectors again for each new shape. */
export class RailCurve {
  readonly points: Point[] = [];
  readonly normals: Point[] = [];
  private readonly spare: Point[] = [];

  shape(kept: readonly Point[], precision: number): void {
    for (const list of [this.points, this.normals]) while (list.length) this.putVec2(list.pop()!);
    if (kept.length < 2) return;
    const end = kept.at(-1)!;
    let from = kept[0];
    if (kept.length === 2) this.add(from.x, from.y, end.x - from.x, end.y - from.y);
    for (let k = 1; k < kept.length - 1; k++) {
      const handle = kept[k];
      const to = { x: (handle.x + kept[k + 1].x) / 2, y: (handle.y + kept[k + 1].y) / 2 };
      // Steps of 1/50 add up to slightly more than 1, so a piece gives 50 samples and the next one
      // brings the joint.
      for (let t = 0; t <= 1; t += 1 / precision) {
        const [ax, ay] = [from.x + (handle.x - from.x) * t, from.y + (handle.y - from.y) * t];
        const [dx, dy] = [handle.x + (to.x - handle.x) * t - ax, handle.y + (to.y - handle.y) * t - ay];
        this.add(ax + dx * t, ay + dy * t, dx, dy);
      }
      from = to;
    }
    this.add(end.x, end.y, end.x - from.x, end.y - from.y);
  }

  private add(x: number, y: number, dx: number, dy: number): void {
    this.points.push(this.getVec2(x, y));
    this.normals.push(this.vectorNormal(dx, dy));
  }
  private vectorNormal(x: number, y: number): Point {
    // A zero direction gives a zero normal instead of NaN.
    const length = Math.hypot(x, y) || 1;
    return this.getVec2(-y / length, x / length);
  }
  private getVec2(x: number, y: number): Point {
    const vector = this.spare.pop() ?? { x, y };
    vector.x = x;
    vector.y = y;
    return vector;
  }
  private putVec2(vector: Point): void {
    this.spare.push(vector);
  }
}
