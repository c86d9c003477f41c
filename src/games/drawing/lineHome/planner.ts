import { lengthOf, polygonMeetsCircle, type Spot } from '../../../engine/geometry';
import type { Random } from '../../../engine/random';
import { ordersOf } from '../../../kits/makers/ordersOf';
import { distanceToWay, Ways } from '../../../kits/makers/ways';
import type { Stranger, Walker } from './level';
import { boxes, meadow, outlineOf, sizeFor, type Thing } from './things';

/** A board without its solution. */
export interface Draft {
  walkers: Walker[];
  things: Thing[];
  stars: Spot[];
  /** Stars that have to be pulled to where somebody passes. */
  rafts: Spot[];
  strangers: Stranger[];
  bridges: [number, number, number, number][];
}
export type Way = readonly Spot[];

/** How far lines keep from things, from other lines, and from a hunter's sight. */
const room = { thing: 24, way: 66, sight: 34 };

const inset = 22;
const ways = new Ways({
  x: meadow.x + inset,
  y: meadow.y + inset,
  width: meadow.width - 2 * inset,
  height: meadow.height - 2 * inset,
});

/** The place at the door where a line ends, and the one on the belly where it begins. */
export const doorOf = ({ home: [x, y] }: Walker): Spot => [x, y - 12];
export const bellyOf = ({ at: [x, y] }: Walker): Spot => [x, y + 14];

type Test = (x: number, y: number) => boolean;

/** What a stranger keeps to himself. One who goes home or over a bridge leaves most of his way to others in the end. */
function isTaken({ way, sight, den }: Stranger, crosses: boolean, x: number, y: number): boolean {
  if (crosses) return Math.hypot(x - way[1][0], y - way[1][1]) < 80;
  if (den) return distanceToWay(x, y, way) < 56;
  return distanceToWay(x, y, way) < (sight ? sight + room.sight : room.way);
}

/** Things, homes and strangers, tested once for every small square. */
function ground(draft: Draft): Test {
  const outlines = draft.things.map((thing) => {
    const [, tx, ty] = thing;
    return outlineOf(thing).map(({ x, y }) => ({ x: x + tx, y: y + ty }));
  });
  const size = sizeFor(draft.walkers.length);
  const known = new Map<number, boolean>();
  const test = (x: number, y: number) =>
    outlines.some((outline) => polygonMeetsCircle(outline, { x, y }, room.thing)) ||
    draft.walkers.some(({ home: [hx, hy] }) => Math.abs(x - hx) < 98 * size && y > hy + 6 && y < hy + 160 * size) ||
    draft.strangers.some((stranger) => isTaken(stranger, draft.bridges.length > 0, x, y));
  return (x, y) => {
    const key = Math.round(x / 6) * 1000 + Math.round(y / 6);
    let blocked = known.get(key);
    if (blocked === undefined) {
      blocked = test(Math.round(x / 6) * 6, Math.round(y / 6) * 6);
      known.set(key, blocked);
    }
    return blocked;
  };
}

const stands = ({ at: [ax, ay] }: Walker): Test => {
  const { x, y, width, height } = boxes.walker;
  const near = 42;
  return (px, py) =>
    px > ax + x - near && px < ax + x + width + near && py > ay + y - near && py < ay + y + height + near;
};

/** The way from place to place that each would take alone. */
export function plainWays(draft: Draft): Way[] | undefined {
  const isShut = ground(draft);
  const found = draft.walkers.map((walker) => ways.find(bellyOf(walker), doorOf(walker), isShut));
  return found.every((way) => way !== undefined) ? (found as Way[]) : undefined;
}

/** Ways that never come near each other and fetch all stars; the shortest of all orders of drawing. */
export function solve(draft: Draft, random: Random): Way[] | undefined {
  const { walkers, stars } = draft;
  const isShut = ground(draft);
  let best: Way[] | undefined;
  let shortest = Number.POSITIVE_INFINITY;
  for (const order of ordersOf(walkers.length)) {
    // Who fetches which star: the luck of the draw, a few times.
    for (let round = 0; round < (stars.length ? 3 : 1); round++) {
      const fetched = stars.map(() => Math.floor(random() * walkers.length));
      const drawn: Way[] = [];
      let total = 0;
      for (const i of order) {
        const others = walkers.filter((_, other) => other !== i).map(stands);
        const blocked: Test = (x, y) =>
          isShut(x, y) ||
          others.some((test) => test(x, y)) ||
          drawn.some((way) => way && distanceToWay(x, y, way) < room.way);
        const stops = [bellyOf(walkers[i]), ...stars.filter((_, star) => fetched[star] === i), doorOf(walkers[i])];
        const legs = stops.slice(1).map((stop, leg) => ways.find(stops[leg], stop, blocked));
        if (legs.some((leg) => !leg)) break;
        drawn[i] = legs.flatMap((leg, at) => (at ? leg!.slice(1) : leg!));
        total += lengthOf(drawn[i]);
        if (total >= shortest) break;
      }
      if (drawn.filter(Boolean).length < walkers.length || total >= shortest) continue;
      shortest = total;
      best = drawn;
    }
  }
  return best;
}

/**
 * Several animals over one bridge: their ways may cross on it, but only one after the other. So some take their time, by
 * a way over other places of their bank: their `stops`.
 */
export function solveBridge(draft: Draft, stops: readonly (readonly Spot[])[]): Way[] | undefined {
  const isShut = ground(draft);
  const [[x, y, , height]] = draft.bridges;
  const bank = height / 2 + 26;
  const { walkers } = draft;
  /** Who comes from the left keeps to the left, within 18 of the middle. */
  const lane = (of: (walker: Walker) => Spot, walker: Walker) => {
    const before = walkers.filter((other) => of(other)[0] < of(walker)[0]).length;
    return walkers.length > 1 ? (36 * before) / (walkers.length - 1) - 18 : 0;
  };
  const found = walkers.map((walker, i) => {
    const entry: Spot = [x + lane(({ at }) => at, walker), y - bank];
    const exit: Spot = [x + lane(({ home }) => home, walker), y + bank];
    const places = [bellyOf(walker), ...stops[i], entry];
    const there = places.slice(1).map((stop, leg) => ways.find(places[leg], stop, isShut));
    const on = ways.find(exit, doorOf(walker), isShut);
    if (!on || there.some((leg) => !leg)) return undefined;
    return [...there.flatMap((leg, at) => (at ? leg!.slice(1) : leg!)), ...on];
  });
  return found.every((way) => way !== undefined) ? (found as Way[]) : undefined;
}

/** Do two ways run into each other? */
function meet(a: Way, b: Way): boolean {
  const parts = Math.ceil(lengthOf(a) / 16);
  for (let leg = 0; leg < a.length - 1; leg++) {
    const [[ax, ay], [bx, by]] = [a[leg], a[leg + 1]];
    for (let i = 0; i <= parts; i++)
      if (distanceToWay(ax + ((bx - ax) * i) / parts, ay + ((by - ay) * i) / parts, b) < 20) return true;
  }
  return false;
}

/** The more of the obvious ways are wrong and the longer the right ones, the harder. */
export function hardness(plain: readonly Way[], solved: readonly Way[]): number {
  const pairs = plain.flatMap((a, i) => plain.slice(i + 1).map((b) => meet(a, b)));
  const total = (list: readonly Way[]) => list.reduce((sum, way) => sum + lengthOf(way), 0);
  const bends = solved.reduce((sum, way) => sum + way.length - 2, 0);
  return 2 * pairs.filter(Boolean).length + 5 * (total(solved) / total(plain) - 1) + 0.3 * bends;
}
