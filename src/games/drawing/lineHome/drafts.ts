/*
 * Drafts boards by chance, without asking whether they can be solved. `draftBoard` chooses starts
 * and homes, then lets the `put` functions add water, hedges, strangers, prizes and loose things
 * to one shared `Draft`. They change it in place and look at what is already there, so their order
 * matters. Those that return false may have left something behind in the draft, which is then
 * dropped as a whole. Spots are measured from the middle of the board, with y growing upwards.
 */
import type { Spot } from '../../../engine/geometry';
import type { Dice } from '../../../kits/makers/Dice';
import { distanceToWay } from '../../../kits/makers/ways';
import type { Animal } from './art';
import type { Walker } from './level';
import type { Draft } from './planner';
import { halfSize, type Thing, type ThingKind } from './things';

/**
 * Some features bring along what they rest on: 'ferry' lays the river and its bridge, and 'bait'
 * puts the wolf there, without 'bridge' or 'wolf' being named.
 */
export type Feature =
  | 'plain'
  | 'stars'
  | 'leaves'
  | 'crate'
  | 'turtle'
  | 'wolf'
  | 'bridge'
  | 'hedges'
  | 'raft'
  | 'bait'
  | 'lake'
  | 'den'
  | 'ferry';
/** These part the board into the bank of the animals and that of their homes. */
const across: readonly Feature[] = ['leaves', 'crate', 'bridge', 'hedges', 'den', 'ferry'];

/**
 * Index i in both lists belongs to animal i, so both must be as long as the number of animals.
 * `corners` has room for four, `roundLake` for three.
 */
interface Places {
  starts: Spot[];
  homes: Spot[];
}
/**
 * Spreads whole numbers from `low` to `high`, both included: four between -230 and 230 give -230,
 * -77, 77 and 230. A single one takes the middle, which also avoids dividing by zero.
 */
const even = (count: number, low: number, high: number) =>
  Array.from({ length: count }, (_, i) =>
    Math.round(count > 1 ? low + ((high - low) * i) / (count - 1) : (low + high) / 2),
  );

/** Where animals and homes stand: in rows, on two sides, the one among the other, or all over the board. */
const families: Record<string, (count: number, dice: Dice) => Places> = {
  // Starts lie at the bottom and homes at the top, in mixed columns. Hedges, gates and rivers rely
  // on this, as they part the board in between.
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
  // Neighbours go opposite ways: even ones up from -300 to 270, odd ones down from 150 to -430.
  swapped(count, dice) {
    const xs = even(count, -240, 240);
    const turned = dice.mix(xs);
    return {
      homes: xs.map((x, i) => [x, i % 2 ? -430 : 270]),
      starts: turned.map((x, i) => [x, i % 2 ? 150 : -300]),
    };
  },
  scattered(count, dice) {
    // Fifteen cells, of which the first `count` become homes and the next `count` starts, so no
    // cell is used twice.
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

/**
 * The shores in `roundLake` are fixed spots laid out around this pond; if it moves or grows, they
 * must follow.
 */
const lake: Thing = ['pond', 0, -90, 330, 250];

/** Round a lake, each across from home: who takes the short way meets somebody who does the same. */
function roundLake(count: number, dice: Dice): Places {
  const shores: [start: Spot, homes: Spot[]][] = [
    [
      [-255, -110],
      [
        [240, 270],
        [250, -440],
      ],
    ],
    [
      [255, -110],
      [
        [-240, 270],
        [-250, -440],
      ],
    ],
    [[0, -330], [[0, 280]]],
  ];
  const places = dice.mix(shores).slice(0, count);
  return { starts: places.map(([start]) => start), homes: places.map(([, homes]) => dice.pick(homes)) };
}

/** Everybody has a place of their own. */
function isRoomy({ starts, homes }: Places): boolean {
  // Being far enough apart along one axis is enough.
  const far = (a: Spot, b: Spot, x: number, y: number) => Math.abs(a[0] - b[0]) >= x || Math.abs(a[1] - b[1]) >= y;
  // Starts are compared with a point 50 above the home. In `scattered`, a start in the cell right
  // above a home is 170 higher, but 120 from that point; 130 is asked for, so the board is
  // refused.
  return (
    homes.every((a, i) => homes.slice(i + 1).every((b) => far(a, b, 180, 170))) &&
    starts.every((a, i) => starts.slice(i + 1).every((b) => far(a, b, 110, 140))) &&
    starts.every((a) => homes.every((b) => far(a, [b[0], b[1] + 50], 140, 130)))
  );
}

/**
 * Ask before the thing is pushed: once in `draft.things`, it would be found too close to itself.
 * Walkers, things and prizes are kept off by boxes. From a stranger's way the larger half size
 * counts in all directions, so half sizes of 85 and 23 need more than 145 even on the narrow side.
 */
function isClear(thing: Thing, { walkers, things, stars, rafts, strangers }: Draft): boolean {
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
    [...stars, ...rafts].every(([sx, sy]) => apart(sx, sy, 50, 50)) &&
    strangers.every(({ way }) => distanceToWay(x, y, way) > Math.max(rx, ry) + 60)
  );
}

/**
 * These have no width and height in a `Thing`, so `putThings` leaves their `size` empty.
 */
const small: readonly ThingKind[] = ['rock', 'tree', 'bush', 'stump'];

/** One thing in the middle, or two that mirror each other. */
function putThings(draft: Draft, count: number, dice: Dice): void {
  // Stops after 40 tries, so a full board may get fewer things than asked for. It may also get one
  // more: a pair placed when `count` is 1 takes it to -1.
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
    // `fits` compares with the draft but not the pair with itself. At x 90 and a half width of 85
    // the two would stand 10 apart; 115 > 90 turns them down.
    if (!things.every(fits) || (x && halfSize(things[0])[0] + 30 > x)) continue;
    draft.things.push(...things);
    count -= things.length;
  }
}

/** A hedge from edge to edge with gaps. */
function hedgeRow(y: number, gaps: readonly { x: number; width: number }[]): Thing[] {
  // Ends are read in pairs, from wall start to wall end, so gaps must come sorted from left to
  // right. One gap of 112 at 0 gives -372, -56, 56, 372: two walls of 316.
  const ends = [-372, ...gaps.flatMap(({ x, width }) => [x - width / 2, x + width / 2]), 372];
  const walls: Thing[] = [];
  for (let i = 0; i < ends.length; i += 2) {
    const [from, to] = [ends[i], ends[i + 1]];
    // Pieces of 50 or less are left out, and so are negative ones from overlapping gaps. Gaps of
    // 112 at -146 and 0 leave 34 between them, so they become one opening from -202 to 56.
    if (to - from > 50) walls.push(['wall', (from + to) / 2, y, to - from, 46]);
  }
  return walls;
}

export interface Order {
  animals: readonly Animal[];
  features: readonly Feature[];
  /** How many more things stand about. */
  things: number;
  /** Where everybody stands while hedges close the lanes along the edges, by which one could go round them all. */
  fenced?: keyof typeof families;
}

/** A board that may or may not have a solution; none where not everybody finds a place. */
export function draftBoard({ animals, features, things, fenced }: Order, dice: Dice): Draft | undefined {
  const count = animals.length;
  const has = (...some: Feature[]) => some.some((feature) => features.includes(feature));
  // The lake decides first, then `fenced`; otherwise features that part the board need rows, and
  // the rest may stand in any family.
  const places = has('lake')
    ? roundLake(count, dice)
    : families[fenced ?? (has(...across) ? 'rows' : dice.pick(Object.keys(families)))](count, dice);
  if (!isRoomy(places)) return undefined;
  const walkers = animals.map((who, i): Walker => ({ who, at: places.starts[i], home: places.homes[i] }));
  const draft: Draft = { walkers, things: [], stars: [], rafts: [], strangers: [], bridges: [] };
  const gates = (['leaves', 'crate'] as const).filter((kind) => has(kind));
  if (has('lake')) draft.things.push(lake);
  if (has('bridge', 'ferry')) putRiver(draft, dice);
  // With hedges the gates go into their middle row, so `putGate` is for boards without them.
  if (has('hedges')) putHedges(draft, gates, dice);
  else if (gates.length) putGate(draft, gates, dice);
  if (has('den') && !putDen(draft, dice)) return undefined;
  if (has('ferry') && !putFerry(draft, dice)) return undefined;
  if (has('turtle') && !putTurtle(draft, dice)) return undefined;
  if (has('wolf', 'bait') && !putWolf(draft, dice)) return undefined;
  // Must follow `putWolf` directly: `putBait` takes the last stranger for the hunter.
  if (has('bait') && !putBait(draft, dice)) return undefined;
  if (has('raft') && !putRaft(draft, dice)) return undefined;
  if (fenced && !putFences(draft, dice)) return undefined;
  if (has('stars') && !putStars(draft, dice)) return undefined;
  // Loose things come last, so that they keep clear of all the rest; a lack of room for them
  // doesn't spoil the draft.
  putThings(draft, things, dice);
  return draft;
}

/** From the left, the right and the lower edge inwards. */
function putFences(draft: Draft, dice: Dice): boolean {
  const length = dice.between(130, 170, 10);
  // Side fences start at the edge: with length 150 the right one has its middle at 297 and reaches
  // from 222 to 372. The lower one runs from -480 up to -330.
  const fences: Thing[] = [
    ...[-1, 1].map((side): Thing => ['wall', side * (372 - length / 2), dice.between(-240, 120, 20), length, 46]),
    ['wall', dice.between(-160, 160, 20), length / 2 - 480, 46, length],
  ];
  const fits = fences.every((fence) => isClear(fence, draft));
  draft.things.push(...fences);
  return fits;
}

const gapOf = { crate: 92, leaves: 112 } as const;

/** A hedge with a gap for each animal, of which one or two have to be opened first. */
function putGate(draft: Draft, kinds: readonly ('leaves' | 'crate')[], dice: Dice): void {
  // Kind i stops the gap at xs[i], so there must be at least as many animals as kinds. Sorting
  // touches the new list of gaps and leaves `xs` in its mixed order, which keeps stoppers and
  // widths together.
  const y = dice.between(-110, 70, 20);
  const xs = dice.mix(even(draft.walkers.length, -230, 230));
  const gaps = xs.map((x, i) => ({ x, width: gapOf[kinds[i] ?? kinds[0]] })).sort((a, b) => a.x - b.x);
  draft.things.push(...hedgeRow(y, gaps), ...kinds.map((kind, i): Thing => [kind, xs[i], y]));
}

/** Three hedges with gaps, and short ones that close some of the lanes between them; some gaps may be stopped up. */
function putHedges(draft: Draft, stops: readonly ('leaves' | 'crate')[], dice: Dice): void {
  const [columns, height] = [[-292, -146, 0, 146, 292], 150];
  for (const [row, y] of [-210, -60, 90].entries()) {
    // As many gaps as animals, or one more, chosen from five columns 146 apart.
    const open = dice.mix(columns).slice(0, draft.walkers.length + dice.between(0, 1, 1));
    const stopped = row === 1 ? stops : [];
    const gaps = open.map((x, i) => ({ x, width: gapOf[stopped[i] ?? 'leaves'] })).sort((a, b) => a.x - b.x);
    draft.things.push(...hedgeRow(y, gaps), ...stopped.map((kind, i): Thing => [kind, open[i], y]));
    // The lowest row has nothing beneath it to divide. The short walls stand halfway between
    // columns and span the 150 down to the row below, so they part lanes without standing in a
    // gap.
    if (row)
      for (const x of [-219, -73, 73, 219])
        if (dice.chance(0.35)) draft.things.push(['wall', x, y - height / 2, 46, height]);
  }
}

/** A hunter before one of the gaps, who leaves for its den. */
function putDen(draft: Draft, dice: Dice): boolean {
  const y = dice.between(-90, 10, 20);
  const xs = even(draft.walkers.length, -230, 230);
  draft.things.push(
    ...hedgeRow(
      y,
      xs.map((x) => ({ x, width: 112 })),
    ),
  );
  const side = dice.pick([-1, 1]);
  const [x, wolfY] = [side * 120, y + dice.pick([-95, 100])];
  draft.strangers.push({
    who: 'wolf',
    way: [
      [x, wolfY],
      [x - side * dice.between(170, 230, 20), wolfY],
    ],
    sight: dice.between(130, 150, 10),
    den: true,
  });
  // The widest sight is 150, so nobody starts within 60 of being seen where the wolf first stands.
  return draft.walkers.every(({ at }) => Math.hypot(at[0] - x, at[1] - wolfY) > 210);
}

/** Somebody who crosses the bridge on his own, and stays behind it. */
function putFerry(draft: Draft, dice: Dice): boolean {
  // Needs `putRiver` to have run, as it reads the first bridge. That bridge reaches 62 above its
  // middle, so the way ends 122 beyond it.
  const [[x, y]] = draft.bridges;
  const end: Spot = [x, y + 184];
  const way: Spot[] = [[x, y - dice.between(130, 210, 20)], end];
  draft.strangers.push({ who: dice.pick(['turtle', 'hedgehog'] as const), way });
  return draft.walkers.every(
    ({ at, home }) =>
      Math.hypot(home[0] - x, home[1] - end[1]) > 140 && Math.hypot(at[0] - x, at[1] + 40 - way[0][1]) > 130,
  );
}

/** A star where no line leads: out on the water. */
function putRaft(draft: Draft, dice: Dice): boolean {
  // The lake, if there is one, is used as it is and not pushed again; otherwise a new pond must
  // find a clear place within 30 tries.
  const known = draft.things.find(([kind]) => kind === 'pond');
  for (let tries = 0; tries < 30; tries++) {
    const pond: Thing = known ?? [
      'pond',
      dice.between(-230, 230, 10),
      dice.between(-340, 300, 10),
      dice.between(200, 240, 10),
      150,
    ];
    if (!known && (Math.abs(pond[1]) + 120 > 350 || !isClear(pond, draft))) continue;
    if (!known) draft.things.push(pond);
    draft.rafts.push([pond[1], pond[2]]);
    return true;
  }
  return false;
}

/** A star under the hunter's nose, but beside its way. */
function putBait({ strangers, rafts }: Draft, dice: Dice): boolean {
  const others = strangers.slice(0, -1);
  const [[ax, ay], [bx, by]] = strangers.at(-1)!.way;
  const [x, y] = [(ax + bx) / 2, (ay + by) / 2];
  const side = dice.pick([-1, 1]);
  // Set off at a right angle to the way, which runs along one axis. The wolf sees at least 120
  // far, so a star 88 from the middle of its way lies within sight.
  const bait: Spot = ay === by ? [x, y + side * 88] : [x + side * 88, y];
  rafts.push(bait);
  return others.every(({ way }) => distanceToWay(...bait, way) > 120);
}

function putRiver(draft: Draft, dice: Dice): void {
  const [x, y] = [dice.between(-130, 130, 10), dice.between(-70, 50, 10)];
  const [half, height] = [56, 100];
  // Water runs from -520 to 520 with 112 left open for the bridge. With x at 30 the left part ends
  // at -26 and the right one begins at 86; the bridge, 120 wide, overlaps both by 4.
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
  // Measures to both ends of the way, adding the distances along x and y.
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
  // Checking the ends covers the middle too: with a sight of 120, being 180 from both ends still
  // leaves about 170 to the middle of the way.
  const isFar = ([ax, ay]: Spot) => way.every(([wx, wy]) => Math.hypot(ax - wx, ay - wy) > sight + 60);
  return draft.walkers.every(({ at, home }) => isFar(at) && isFar(home));
}

function putStars(draft: Draft, dice: Dice): boolean {
  const count = dice.between(1, 2, 1);
  for (let tries = 0; tries < 30 && draft.stars.length < count; tries++) {
    const spot: Spot = [dice.between(-300, 300, 20), dice.between(-400, 380, 20)];
    // On the way to a bridge: who fetches it comes later.
    if (draft.bridges.some(([, y]) => spot[1] > y)) continue;
    // Tested as if it were a rock, which also keeps a second star off the first. One star is
    // enough for the draft to pass, even where two were wanted.
    if (isClear(['rock', ...spot], draft)) draft.stars.push(spot);
  }
  return draft.stars.length > 0;
}
