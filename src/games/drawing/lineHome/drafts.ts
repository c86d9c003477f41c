import type { Dice } from '../../../kits/makers/Dice';
import { distanceToWay, type Spot } from '../../../kits/makers/ways';
import type { Animal } from './art';
import type { Walker } from './level';
import type { Draft } from './planner';
import { halfSize, type Thing, type ThingKind } from './things';

export type Feature = 'plain' | 'stars' | 'leaves' | 'crate' | 'turtle' | 'wolf' | 'bridge';

interface Places {
  starts: Spot[];
  homes: Spot[];
}
const even = (count: number, low: number, high: number) =>
  Array.from({ length: count }, (_, i) =>
    Math.round(count > 1 ? low + ((high - low) * i) / (count - 1) : (low + high) / 2),
  );

/** Where animals and homes stand: in rows, on two sides, the one among the other, or all over the board. */
const families: Record<string, (count: number, dice: Dice) => Places> = {
  rows(count, dice) {
    const xs = even(count, count > 2 ? -250 : -170, count > 2 ? 250 : 170);
    return {
      homes: dice.mix(xs).map((x) => [x, dice.between(230, 270)]),
      starts: xs.map((x) => [x, dice.between(-420, -360)]),
    };
  },
  sides(count, dice) {
    const ys = even(count, -400, 230);
    const flip = dice.chance(0.5) ? 1 : -1;
    return {
      homes: dice.mix(ys).map((y) => [flip * 250, y]),
      starts: ys.map((y) => [-flip * 270, y + 20]),
    };
  },
  swapped(count, dice) {
    const xs = even(count, -240, 240);
    const turned = dice.mix(xs);
    return {
      homes: xs.map((x, i) => [x, i % 2 ? -430 : 270]),
      starts: turned.map((x, i) => [x, i % 2 ? 150 : -300]),
    };
  },
  scattered(count, dice) {
    const cells = [-240, 0, 240].flatMap((x) => [260, 90, -80, -250, -420].map((y): Spot => [x, y]));
    const mixed = dice.mix(cells);
    return { homes: mixed.slice(0, count), starts: mixed.slice(count, 2 * count) };
  },
  corners(count, dice) {
    const homes = dice.mix<Spot>([
      [-250, 270],
      [250, 270],
      [-250, -430],
      [250, -430],
    ]);
    const starts = dice.mix<Spot>([
      [-120, 40],
      [120, 40],
      [-120, -180],
      [120, -180],
    ]);
    return { homes: homes.slice(0, count), starts: starts.slice(0, count) };
  },
};

/** Everybody has a place of their own. */
function isRoomy({ starts, homes }: Places): boolean {
  const far = (a: Spot, b: Spot, x: number, y: number) => Math.abs(a[0] - b[0]) >= x || Math.abs(a[1] - b[1]) >= y;
  return (
    homes.every((a, i) => homes.slice(i + 1).every((b) => far(a, b, 180, 170))) &&
    starts.every((a, i) => starts.slice(i + 1).every((b) => far(a, b, 110, 140))) &&
    starts.every((a) => homes.every((b) => far(a, [b[0], b[1] + 50], 140, 130)))
  );
}

function isClear(thing: Thing, { walkers, things, stars, strangers }: Draft): boolean {
  const [, x, y] = thing;
  const [rx, ry] = halfSize(thing);
  const apart = (px: number, py: number, w: number, h: number) =>
    Math.abs(px - x) >= rx + w || Math.abs(py - y) >= ry + h;
  return (
    walkers.every(({ at, home }) => apart(at[0], at[1] + 45, 66, 86) && apart(home[0], home[1] + 50, 100, 100)) &&
    things.every((other) => {
      const [ox, oy] = halfSize(other);
      return apart(other[1], other[2], ox + 30, oy + 30);
    }) &&
    stars.every(([sx, sy]) => apart(sx, sy, 50, 50)) &&
    strangers.every(({ way }) => distanceToWay(x, y, way) > Math.max(rx, ry) + 60)
  );
}

const small: readonly ThingKind[] = ['rock', 'tree', 'bush', 'stump'];

/** One thing in the middle, or two that mirror each other. */
function putThings(draft: Draft, count: number, dice: Dice): void {
  for (let tries = 0; tries < 40 && count > 0; tries++) {
    const kind = dice.pick<ThingKind>(['pond', 'wall', 'wall', ...small]);
    const y = dice.between(-380, 340, 20);
    const x = dice.chance(0.4) ? 0 : dice.between(90, 270, 15);
    const isFlat = dice.chance(0.65);
    const size: [number, number] | [] =
      kind === 'pond'
        ? [dice.between(170, 290, 20), dice.between(130, 200, 10)]
        : kind === 'wall'
          ? isFlat
            ? [dice.between(170, 340, 34), 46]
            : [46, dice.between(170, 300, 34)]
          : [];
    const things = (x ? [x, -x] : [0]).map((side): Thing => [kind, side, y, ...size] as unknown as Thing);
    const fits = (thing: Thing) => Math.abs(thing[1]) + halfSize(thing)[0] < 360 && isClear(thing, draft);
    if (!things.every(fits) || (x && halfSize(things[0])[0] + 30 > x)) continue;
    draft.things.push(...things);
    count -= things.length;
  }
}

/** A hedge from edge to edge with gaps. */
function hedgeRow(y: number, gaps: readonly { x: number; width: number }[]): Thing[] {
  const ends = [-372, ...gaps.flatMap(({ x, width }) => [x - width / 2, x + width / 2]), 372];
  const walls: Thing[] = [];
  for (let i = 0; i < ends.length; i += 2) {
    const [from, to] = [ends[i], ends[i + 1]];
    if (to - from > 50) walls.push(['wall', (from + to) / 2, y, to - from, 46]);
  }
  return walls;
}

export interface Order {
  animals: readonly Animal[];
  feature: Feature;
  /** How many more things stand about. */
  things: number;
}

/** A board that may or may not have a solution; none where not everybody finds a place. */
export function draftBoard({ animals, feature, things }: Order, dice: Dice): Draft | undefined {
  const count = animals.length;
  const across = feature === 'leaves' || feature === 'crate' || feature === 'bridge';
  const places = families[across ? 'rows' : dice.pick(Object.keys(families))](count, dice);
  if (!isRoomy(places)) return undefined;
  const walkers = animals.map((who, i): Walker => ({ who, at: places.starts[i], home: places.homes[i] }));
  const draft: Draft = { walkers, things: [], stars: [], strangers: [], bridges: [] };
  if (feature === 'bridge') putRiver(draft, dice);
  if (feature === 'leaves' || feature === 'crate') putGate(draft, feature, dice);
  if (feature === 'turtle' && !putTurtle(draft, dice)) return undefined;
  if (feature === 'wolf' && !putWolf(draft, dice)) return undefined;
  if (feature === 'stars') putStars(draft, dice);
  putThings(draft, things, dice);
  return draft;
}

/** A hedge with one open gap for each but one, and one gap that has to be opened first. */
function putGate(draft: Draft, kind: 'leaves' | 'crate', dice: Dice): void {
  const y = dice.between(-110, 70, 20);
  const count = draft.walkers.length;
  const xs = dice.mix(even(count, -230, 230));
  const width = kind === 'crate' ? 92 : 112;
  const gaps = xs.map((x) => ({ x, width })).sort((a, b) => a.x - b.x);
  draft.things.push(...hedgeRow(y, gaps), [kind, xs[0], y]);
}

function putRiver(draft: Draft, dice: Dice): void {
  const [x, y] = [dice.between(-130, 130, 10), dice.between(-70, 50, 10)];
  const [half, height] = [56, 100];
  draft.things.push(
    ['river', (x - half - 520) / 2, y, x - half + 520, height],
    ['river', (x + half + 520) / 2, y, 520 - x - half, height],
  );
  draft.bridges.push([x, y, 2 * half + 8, height + 24]);
}

function putTurtle(draft: Draft, dice: Dice): boolean {
  const who = dice.pick(['turtle', 'hedgehog'] as const);
  const y = dice.between(-220, 120, 20);
  const side = dice.chance(0.5) ? 1 : -1;
  const way: Spot[] = [
    [-side * 320, y],
    [side * dice.between(0, 140, 20), y + dice.between(-60, 60, 20)],
  ];
  draft.strangers.push({ who, way });
  return draft.walkers.every(({ at, home }) =>
    way.every(
      ([x, wy]) =>
        Math.abs(at[0] - x) + Math.abs(at[1] - wy) > 150 && Math.abs(home[0] - x) + Math.abs(home[1] - wy) > 170,
    ),
  );
}

/** It walks to and fro; how long, the longest way of the others says. */
function putWolf(draft: Draft, dice: Dice): boolean {
  const [x, y] = [dice.between(-170, 170, 10), dice.between(-180, 90, 10)];
  const sight = dice.between(120, 160, 10);
  const turn = dice.chance(0.6) ? [60, 0] : [0, 60];
  const way: Spot[] = [
    [x - turn[0], y - turn[1]],
    [x + turn[0], y + turn[1]],
  ];
  draft.strangers.push({ who: 'wolf', way, sight });
  const isFar = ([ax, ay]: Spot) => way.every(([wx, wy]) => Math.hypot(ax - wx, ay - wy) > sight + 60);
  return draft.walkers.every(({ at, home }) => isFar(at) && isFar(home));
}

function putStars(draft: Draft, dice: Dice): void {
  const count = dice.between(1, 2, 1);
  for (let tries = 0; tries < 30 && draft.stars.length < count; tries++) {
    const spot: Spot = [dice.between(-300, 300, 20), dice.between(-400, 380, 20)];
    if (isClear(['rock', ...spot], draft)) draft.stars.push(spot);
  }
}
