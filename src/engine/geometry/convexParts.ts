import type { Point } from '../math';
import { area } from './polygons';
import { turn } from './segments';
import { triangulate } from './triangulate';

/** What the physics library takes at most. */
const mostCorners = 12;
const sliver = 1;

/** How the outline turns at `b`: 1 left, −1 right, 0 where the three points lie in a line. */
function bend(a: Point, b: Point, c: Point): number {
  const cross = turn(a, b, c);
  const flat = 1e-9 * Math.hypot(b.x - a.x, b.y - a.y) * Math.hypot(c.x - b.x, c.y - b.y);
  return Math.abs(cross) <= flat ? 0 : Math.sign(cross);
}

/**
 * Splits a simple outline, concave ones too, into convex parts of at most 12 points that run anticlockwise.
 * Parts under one square unit are dropped: a physics library makes nonsense of them.
 */
export function convexParts(outline: readonly Point[]): Point[][] {
  const triangles = triangulate(outline);
  const parts: (number[] | undefined)[] = [];
  const bends = (ring: number[]) =>
    ring.map((corner, i) => bend(outline[ring.at(i - 1)!], outline[corner], outline[ring[(i + 1) % ring.length]]));
  for (let i = 0; i < triangles.length; i += 3) {
    const [a, b, c] = triangles.slice(i, i + 3);
    const side = bend(outline[a], outline[b], outline[c]);
    if (side) parts.push(side > 0 ? [a, b, c] : [a, c, b]);
  }

  // Take away one inner edge after the other, as long as the two parts beside it make a convex one.
  const edges = new Map<string, number>();
  parts.forEach((ring, part) => {
    ring!.forEach((corner, i) => edges.set(`${corner} ${ring![(i + 1) % 3]}`, part));
  });
  const joinedTo = parts.map((_, part) => part);
  const now = (part: number): number => (joinedTo[part] === part ? part : now(joinedTo[part]));
  for (const [edge, first] of edges) {
    const [from, to] = edge.split(' ').map(Number);
    const second = edges.get(`${to} ${from}`);
    if (second === undefined || now(first) === now(second)) continue;
    const joined = join(parts[now(first)]!, parts[now(second)]!, from, to);
    const sides = joined && bends(joined);
    if (!sides || sides.includes(-1) || sides.filter(Boolean).length > mostCorners) continue;
    parts[now(first)] = joined;
    parts[now(second)] = undefined;
    joinedTo[now(second)] = now(first);
  }

  return parts.flatMap((ring) => {
    if (!ring) return [];
    const sides = bends(ring);
    const part = ring.filter((_, i) => sides[i]).map((corner) => ({ x: outline[corner].x, y: outline[corner].y }));
    return part.length > 2 && area(part) >= sliver ? [part] : [];
  });
}

/** One ring from two that share the edge from → to (the second runs it backwards). */
function join(first: number[], second: number[], from: number, to: number): number[] | undefined {
  const after = first.indexOf(to);
  const before = second.indexOf(from);
  const ring = [
    ...first.slice(after),
    ...first.slice(0, after),
    ...[...second.slice(before), ...second.slice(0, before)].slice(1, -1),
  ];
  // Rings that touch elsewhere too would visit a point twice.
  return new Set(ring).size === ring.length ? ring : undefined;
}
