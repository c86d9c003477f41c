import { segmentsMeet } from '../../../../engine/geometry';
import type { Dice } from '../../../../kits/makers/Dice';
import type { Spot } from '../../../../kits/replay/solution';
import { allCells, columns, pointOf, spotOf } from './lattice';

export const stepsBetween = (a: number, b: number) =>
  Math.abs((a % columns) - (b % columns)) + Math.abs(Math.floor(a / columns) - Math.floor(b / columns));
const neighbours = allCells.map((cell) => allCells.filter((other) => stepsBetween(cell, other) === 1));

/** The shortest way to every cell that can be reached over free ones. */
function routesFrom(start: number, isFree: (cell: number) => boolean): Map<number, number[]> {
  const found = new Map([[start, [start]]]);
  // The map grows while it is read.
  for (const [cell, route] of found)
    for (const next of neighbours[cell]) if (!found.has(next) && isFree(next)) found.set(next, [...route, next]);
  return found;
}

/** A finger's way along cells: it rounds the corners off. */
export function wayAlong(route: readonly number[]): Spot[] {
  const spots = route.map(spotOf);
  return spots.map((spot, i) => {
    if (i === 0 || i === spots.length - 1) return spot;
    const eased = (axis: number) => Math.round(0.64 * spot[axis] + 0.18 * (spots[i - 1][axis] + spots[i + 1][axis]));
    return [eased(0), eased(1)];
  });
}

export const endsOf = (route: readonly number[]): [Spot, Spot] => [spotOf(route[0]), spotOf(route.at(-1)!)];
const detourOf = (routes: readonly number[][]) =>
  routes.reduce((sum, route) => sum + route.length - 1 - stepsBetween(route[0], route.at(-1)!), 0);

/** How often straight lines between the ends of the routes would cross. */
export function crossingsOf(routes: readonly number[][]): number {
  const lines = routes.map((route) => endsOf(route).map(pointOf));
  const meet = (i: number, j: number) =>
    routes[j].at(-1) !== routes[i][0] && segmentsMeet(lines[i][0], lines[i][1], lines[j][0], lines[j][1]);
  return lines.reduce((sum, _, i) => sum + lines.filter((_, j) => j < i && meet(i, j)).length, 0);
}

/** Routes that never meet, each the shortest that those before it leave; chained ones begin where the last ended. */
function layRoutes(dice: Dice, cells: readonly number[], count: number, chained = false) {
  const free = new Set(cells);
  const routes: number[][] = [];
  const share = cells.length / count;
  while (routes.length < count) {
    const start = (chained ? routes.at(-1)?.at(-1) : undefined) ?? dice.pick([...free]);
    if (start === undefined) return undefined;
    const open = [...routesFrom(start, (cell) => free.has(cell)).values()].filter(
      (route) => stepsBetween(start, route.at(-1)!) > 1 && route.length <= 1.7 * share + 1,
    );
    if (!open.length) return undefined;
    const [route] = [dice.pick(open), dice.pick(open)].sort((a, b) => detourOf([b]) - detourOf([a]));
    for (const cell of route) free.delete(cell);
    routes.push(route);
  }
  return routes;
}

/** Drafts, the most tangled first; `tangle` from 0 to 1 says how far up that ranking the list begins. */
export function tangledRoutes(dice: Dice, cells: readonly number[], count: number, tangle: number, chained = false) {
  const drafts: { routes: number[][]; score: number }[] = [];
  for (let tries = 0; tries < 30000 && drafts.length < 4000; tries++) {
    const routes = layRoutes(dice, cells, count, chained);
    if (!routes) continue;
    // Pairs that stand side by side ask for no thought.
    const idle = chained ? 0 : routes.filter((route) => route.length < 4).length;
    const ends = routes.flatMap(endsOf);
    const reach = (axis: number) =>
      Math.max(...ends.map((end) => end[axis])) - Math.min(...ends.map((end) => end[axis]));
    if (reach(0) > 400 && reach(1) > 650)
      drafts.push({ routes, score: detourOf(routes) + 3 * crossingsOf(routes) - 3 * idle });
  }
  drafts.sort((a, b) => b.score - a.score);
  return drafts.slice(Math.floor(0.6 * drafts.length * (1 - tangle) ** 3)).map(({ routes }) => routes);
}
