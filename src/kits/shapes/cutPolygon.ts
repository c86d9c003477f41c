import { area } from '../../engine/geometry';
import type { Point } from '../../engine/math';

/** A corner of the outline, or a place where the stroke crosses it. */
interface Corner {
  point: Point;
  /** Where along the stroke a crossing lies. */
  along?: number;
}

/** Pieces smaller than this are not worth a cut: one square unit, less for tiny outlines. */
const sliverOf = (polygon: readonly Point[]) => Math.min(1, area(polygon) / 10);

/**
 * Cuts a simple polygon with the stroke from `from` to `to`. Only stretches that enter and leave the polygon
 * within the stroke cut. The given polygon stays as it is.
 */
export function cutPolygon(from: Point, to: Point, polygon: readonly Point[]): Point[][] {
  const length = Math.hypot(to.x - from.x, to.y - from.y);
  if (!length || polygon.length < 3) return [];
  const x = (to.x - from.x) / length;
  const y = (to.y - from.y) / length;
  const ring = withCrossings(
    polygon,
    awayFromCorners(polygon.map((p) => (p.y - from.y) * x - (p.x - from.x) * y)),
    (p) => {
      return (p.x - from.x) * x + (p.y - from.y) * y;
    },
  );
  const crossings = ring.filter(({ along }) => along !== undefined).sort((a, b) => a.along! - b.along!);

  let pieces = [ring];
  const kept = new Set<Corner>();
  const sliver = sliverOf(polygon);
  // Along a line, a polygon is entered and left in turn: every second stretch lies inside.
  for (let i = 0; i + 1 < crossings.length; i += 2) {
    const [enter, leave] = [crossings[i], crossings[i + 1]];
    if (enter.along! < 0 || leave.along! > length) continue;
    const piece = pieces.find((corners) => corners.includes(enter) && corners.includes(leave))!;
    const parts = split(piece, enter, leave);
    if (parts.some((part) => area(part.map(({ point }) => point)) < sliver)) continue;
    kept.add(enter).add(leave);
    pieces = pieces.flatMap((other) => (other === piece ? parts : [other]));
  }
  if (pieces.length < 2) return [];
  // Crossings that cut nothing would only leave points in a line.
  return pieces.map((piece) =>
    piece.filter((corner) => corner.along === undefined || kept.has(corner)).map(({ point }) => ({ ...point })),
  );
}

/** Moves the line aside by hairs until no corner lies on it, so that every crossing is a clean one. */
function awayFromCorners(distances: number[]): number[] {
  for (let step = 0; ; step++) {
    const shift = 0.002 * (step % 2 ? (step + 1) / 2 : -step / 2);
    const moved = distances.map((distance) => distance - shift);
    if (!moved.some((distance) => Math.abs(distance) < 0.0005)) return moved;
  }
}

/** The outline with a corner more wherever the line passes it. `distances` tell how far each corner lies left of it. */
function withCrossings(polygon: readonly Point[], distances: number[], along: (point: Point) => number): Corner[] {
  return polygon.flatMap((a, i): Corner[] => {
    const next = (i + 1) % polygon.length;
    const b = polygon[next];
    if (distances[i] > 0 === distances[next] > 0) return [{ point: a }];
    const share = distances[i] / (distances[i] - distances[next]);
    const point = { x: a.x + share * (b.x - a.x), y: a.y + share * (b.y - a.y) };
    return [{ point: a }, { point, along: along(point) }];
  });
}

function split(ring: Corner[], enter: Corner, leave: Corner): Corner[][] {
  const [first, last] = [ring.indexOf(enter), ring.indexOf(leave)].sort((a, b) => a - b);
  return [[...ring.slice(0, first + 1), ...ring.slice(last)], ring.slice(first, last + 1)];
}
