import { lengthOf, pointInPolygon, rectCorners, type Spot } from '../../../engine/geometry';
import { findCrossing } from './crossing';
import type { Draft, Way } from './planner';
import { boxes } from './things';

/** Who comes nearer than this to another may touch him after an inexact stroke. */
const spare = 12;

function placeAfter(way: Way, length: number): Spot {
  let left = length;
  for (let i = 1; i < way.length; i++) {
    const [[ax, ay], [bx, by]] = [way[i - 1], way[i]];
    const leg = Math.hypot(bx - ax, by - ay);
    if (left <= leg) return leg ? [ax + ((bx - ax) * left) / leg, ay + ((by - ay) * left) / leg] : way[i];
    left -= leg;
  }
  return way.at(-1)!;
}

/** Where ways cross off the bridge, both get there at the same moment. Only the first crossing is looked at. */
function meetsByRule(routes: readonly Way[], { bridges }: Draft): boolean {
  const paths = routes.map((way) => way.map(([x, y]) => ({ point: { x, y }, time: 0 })));
  for (const [i, a] of paths.entries())
    for (const b of paths.slice(i + 1)) {
      const crossing = findCrossing(a, b);
      if (!crossing) continue;
      return !bridges.some(([x, y, width, height]) =>
        pointInPolygon(
          crossing.point,
          rectCorners({ x: x - width / 2, y: y - height / 2 - 50, width, height: height + 100 }),
        ),
      );
    }
  return false;
}

/** Whether all who walk these ways at the same time keep clear of each other, and of hunters that are still awake. */
export function isTimely(draft: Draft, ways: readonly Way[]): boolean {
  const { walkers, strangers } = draft;
  const routes = [...ways.map((way, i) => [walkers[i].at, ...way]), ...strangers.map(({ way }) => way)];
  if (meetsByRule(routes, draft)) return false;
  const [wide, high] = [boxes.walker.width + spare, boxes.walker.height + spare];
  for (let gone = 0; gone <= Math.max(...routes.map(lengthOf)); gone += 10) {
    const places = routes.map((way) => placeAfter(way, gone));
    const touch = places.some(([ax, ay], i) =>
      places.slice(i + 1).some(([bx, by]) => Math.abs(ax - bx) < wide && Math.abs(ay - by) < high),
    );
    const isSeen = strangers.some(({ way, sight = 0 }, i) => {
      const [x, y] = places[ways.length + i];
      return (
        sight &&
        gone < lengthOf(way) + 20 &&
        places.slice(0, ways.length).some((place) => Math.hypot(place[0] - x, place[1] - y) < sight + spare)
      );
    });
    if (touch || isSeen) return false;
  }
  return true;
}
