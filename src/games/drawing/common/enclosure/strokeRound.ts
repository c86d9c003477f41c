import { lengthOf } from '../../../../engine/geometry';
import { distanceToWay } from '../../../../kits/makers/ways';
import type { Spot } from '../../../../kits/replay/solution';
import { posts } from './board';

const step = 10;
/** How far the stroke keeps from what it encloses, where there is room. */
const berth = 72;
/** A way between two wanted things keeps this far from the others. */
const clearance = 84;
const gate: Spot = [0, posts[0][1]];
const far = (a: Spot, b: Spot) => Math.hypot(a[0] - b[0], a[1] - b[1]);

/**
 * A stroke from post to post that keeps midway between the wanted things and the others: the shore of the land that
 * is nearer to the free ways among the wanted ones than to anything unwanted. It is not proven.
 */
export function strokeRound(wanted: readonly Spot[], unwanted: readonly Spot[]): Spot[] {
  const ends = [gate, ...wanted];
  const ways = ends
    .flatMap((a, i) => ends.slice(0, i).map((b) => [a, b]))
    .filter((way) => unwanted.every(([x, y]) => distanceToWay(x, y, way) > clearance));
  const isLand = (x: number, y: number) => {
    const reach = Math.min(berth, ...unwanted.map((spot) => far(spot, [x, y])));
    return ways.some((way) => distanceToWay(x, y, way) < reach);
  };
  // From the gate leftwards to the shore, then along it with the land on the right.
  let [x, y] = gate;
  while (isLand(x - step, y)) x -= step;
  let [dx, dy] = [0, step];
  const shore: Spot[] = [posts[0]];
  while (y >= gate[1] && shore.length < 2000) {
    [dx, dy] = [-dy, dx];
    for (let turns = 0; turns < 4 && !isLand(x + dx, y + dy); turns++) [dx, dy] = [dy, -dx];
    x += dx;
    y += dy;
    shore.push([x, y]);
  }
  return evenly(smoothed([...shore, posts[1]]), 48);
}

const smoothed = (way: readonly Spot[]): Spot[] =>
  way.map((_, i) => {
    const reach = Math.min(3, i, way.length - 1 - i);
    const near = way.slice(i - reach, i + reach + 1);
    const mean = (axis: 0 | 1) => near.reduce((sum, spot) => sum + spot[axis], 0) / near.length;
    return [mean(0), mean(1)];
  });

/** Legs of one length, since a replay gives each the same time. */
function evenly(way: readonly Spot[], leg: number): Spot[] {
  const kept = [way[0]];
  let from = 0;
  for (let i = 1; i < way.length - 3; i++) {
    if (lengthOf(way.slice(from, i + 1)) < leg) continue;
    kept.push([Math.round(way[i][0]), Math.round(way[i][1])]);
    from = i;
  }
  return [...kept, way.at(-1)!];
}
