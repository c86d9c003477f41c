import type { Node, Point } from '../../../../engine';
import { distanceToSegment, segmentsMeet } from '../../../../engine/geometry';
import type { Move, Spot } from '../../../../kits/replay/solution';
import { PhysicsRope } from './PhysicsRope';

const reach = 44;

function gap(a: Point, b: Point, line: readonly Point[]): number {
  const gaps = line.slice(1).map((d, i) => {
    const c = line[i];
    if (segmentsMeet(a, b, c, d)) return 0;
    return Math.min(distanceToSegment(a, c, d), distanceToSegment(b, c, d), distanceToSegment(c, a, b));
  });
  return Math.min(...gaps);
}

/** A line across a rope, and how far it stays from other ropes and from what hangs there. */
export interface Aim {
  move: Move;
  room: number;
}

/** For makers and tests: that rope as it hangs now. */
export function aimAt(level: Node, index: number): Aim {
  const ropes = level.all(PhysicsRope);
  const others = ropes.filter((rope, i) => i !== index && !rope.isRopeBroken).map((rope) => rope.linePoint);
  const bodies = ropes.flatMap(({ connectNode_2 }) => (connectNode_2.active ? [connectNode_2] : []));
  return aimAcross(ropes[index].linePoint, others, bodies);
}

/** `shifts`: how far beside the rope the middle of the line may lie. */
export function aimAcross(
  points: readonly Point[],
  others: readonly (readonly Point[])[],
  bodies: readonly Point[],
  shifts: readonly number[] = [0],
): Aim {
  let best = { score: -Infinity, room: 0, drag: [] as Spot[] };
  for (let i = 0; i + 2 < points.length; i++) {
    const [p, q] = [points[i], points[i + 1]];
    const length = Math.hypot(q.x - p.x, q.y - p.y) || 1;
    for (const shift of shifts) {
      const [a, b] = [shift - reach, shift + reach].map((way) => ({
        x: (p.x + q.x) / 2 + (way * (p.y - q.y)) / length,
        y: (p.y + q.y) / 2 + (way * (q.x - p.x)) / length,
      }));
      const room = Math.min(
        50,
        ...others.map((line) => gap(a, b, line)),
        ...bodies.map((body) => distanceToSegment(body, a, b) - 45),
      );
      // Near its upper end a rope swings least; at the very end a finger may slip past it.
      const score = room - (i ? i : 20);
      if (score > best.score) best = { score, room, drag: [a, b].map(({ x, y }) => [Math.round(x), Math.round(y)]) };
    }
  }
  return { move: { drag: best.drag, for: 0.1 }, room: best.room };
}
