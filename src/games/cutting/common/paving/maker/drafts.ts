import { area, pointInPolygon } from '../../../../../engine/geometry';
import type { Dice } from '../../../../../kits/makers/Dice';
import { cutPolygon } from '../../../../../kits/shapes/cutPolygon';
import type { PavingLevel, Soil } from '../level';
import type { Corner } from '../look';
import { depth, type Pit, pitOf, plugOf, type Shape } from './pits';

export type Cut = readonly [Corner, Corner];

/** Where one goes, what hangs above, and the cuts whose pieces make the way. One comes from the left. */
export interface Draft
  extends Pick<PavingLevel, 'land' | 'soils' | 'pools' | 'lost' | 'from' | 'to' | 'swing' | 'kick' | 'draw'> {
  cuts: readonly Cut[];
}

export interface Wish {
  shapes: readonly Shape[];
  /** How steeply the way climbs over a gap; below 0 it falls. */
  slope: number;
  /** From 0, where the soil shows where to cut, to 1. */
  hardness: number;
  /** The way ends in a hole before a wall. */
  isGolf?: boolean;
}

const edge = 620;
const start = -296;
const goalAt = 276;
const hole = { from: 190, to: 274, deep: 62, wall: 170 };
/** How far a stroke begins and ends beside what it cuts. */
export const beside = 36;

// ── The ground below ──

/** What lies between the two ends of the way, from left to right. */
function lay(way: readonly Corner[], { isGolf }: Pick<Wish, 'isGolf'>): Pick<Draft, 'land' | 'from' | 'to'> {
  const [left, right] = [way[0][1], way.at(-1)![1]];
  const end: Corner[] = isGolf
    ? [
        [hole.from, right],
        [hole.from, right - hole.deep],
        [hole.to, right - hole.deep],
        [hole.to, right + hole.wall],
        [edge, right + hole.wall],
      ]
    : [[edge, right]];
  return {
    land: [[[-edge, depth], [-edge, left], ...way, ...end, [edge, depth]]],
    from: [start, left],
    to: [isGolf ? (hole.from + hole.to) / 2 : goalAt, right],
  };
}

export const layPits = (pits: readonly Pit[], wish: Pick<Wish, 'isGolf'>) => ({
  ...lay(
    pits.flatMap(({ a, floor, b }) => [a, ...floor, b]),
    wish,
  ),
  pools: pits.flatMap(({ water }) => (water ? [water] : [])),
  lost: pits.map(({ a, b }) => [a[0], b[0], Math.min(a[1], b[1]) - 40] as const),
});

// ── What hangs above ──

/** A wall goes on upwards as it comes from below. */
function raised(corner: Corner, below: Corner, height: number): Corner {
  const lean = (corner[0] - below[0]) / (corner[1] - below[1] || 1);
  return [Math.round(corner[0] + lean * height), corner[1] + height];
}

/** Plugs side by side in the air, joined by the ground above them: one cut along their tops frees them all. */
function hang(plugs: readonly (readonly Corner[])[], lift: number, hardness: number, dice: Dice, juts = true) {
  const up = plugs.map((plug) => plug.map(([x, y]): Corner => [x, y + lift]));
  const [a, b] = [up[0][0], up.at(-1)!.at(-1)!];
  const slope = (b[1] - a[1]) / (b[0] - a[0]);
  const notch = () => Math.round(8 + 60 * hardness * (0.5 + dice.random()));
  /** The outer side may jut out above the plug. */
  const side = (corner: Corner, below: Corner, way: -1 | 1): Corner[] => {
    const height = notch();
    const first = raised(corner, below, height);
    const out = dice.between(25, 70, 5);
    if (!juts || height - Math.abs(slope) * out <= 14 || !dice.chance(0.65))
      return first[0] === corner[0] ? [] : [first];
    return [first, [first[0] + way * out, first[1] + (dice.chance(0.4) ? 16 : 0)]];
  };
  const leftSide = side(a, up[0][1], -1);
  const rightSide = side(b, up.at(-1)!.at(-2)!, 1);
  const bar = 10 + notch();
  const under = up.flatMap((plug, i): Corner[] => [
    ...(i ? [raised(plug[0], plug[1], bar)] : []),
    ...plug.slice(1, -1),
    ...(i < up.length - 1 ? [raised(plug.at(-1)!, plug.at(-2)!, bar)] : []),
  ]);
  const heights = [...leftSide, ...rightSide, ...under, a, b].map(([, y]) => y);
  const roof = Math.max(...heights) + dice.between(plugs.length > 1 ? 50 : 60, 110, 5);
  const [leftX, rightX] = [(leftSide.at(-1) ?? a)[0], (rightSide.at(-1) ?? b)[0]];
  const tops: Corner[] = [[leftX, roof]];
  if (dice.chance(0.45)) {
    const x = Math.round(leftX + (rightX - leftX) * (0.35 + 0.3 * dice.random()));
    const shift = dice.pick([-26, 26, 34]);
    tops.push([x, roof], [x, roof + shift], [rightX, roof + shift]);
  } else tops.push([rightX, roof]);
  const outline = [...leftSide, ...tops, ...rightSide.reverse(), ...under.reverse()];
  const reach = (x: number): Corner => [x, Math.round(a[1] + slope * (x - a[0]))];
  const xs = outline.map(([x]) => x);
  return { soil: { outline }, cut: [reach(Math.min(...xs) - beside), reach(Math.max(...xs) + beside)] as Cut };
}

export const xy = ([x, y]: Corner) => ({ x, y });
const sizeOf = (outline: readonly Corner[]) => area(outline.map(xy));

/** Whether each cut frees exactly some of the plugs, and none of them ends within the ground. */
function frees({ soils, cuts }: Draft, plugs: readonly (readonly Corner[])[]): boolean {
  const wanted = plugs.map(sizeOf);
  const isWanted = (size: number) => wanted.some((one) => Math.abs(size - one) < 0.03 * one + 60);
  return cuts.every(([from, to]) => {
    if (soils.some(({ outline }) => [from, to].some((end) => pointInPolygon(xy(end), outline.map(xy))))) return false;
    const parts = soils.flatMap(({ outline }) => cutPolygon(xy(from), xy(to), outline.map(xy)));
    return parts.filter((part) => isWanted(area(part))).length > 0;
  });
}

/** Everything is on the screen, and no key lies over it. */
function fits({ soils, cuts }: Draft): boolean {
  const spots = [...soils.flatMap(({ outline }) => outline), ...cuts.flat()];
  return spots.every(([x, y]) => Math.abs(x) < 366 && y < 420);
}

export const checked = (draft: Draft, plugs: readonly (readonly Corner[])[]): Draft | undefined =>
  frees(draft, plugs) && fits(draft) ? draft : undefined;

/** High enough that nobody below is hit by what still hangs. */
const liftOver = (pits: readonly Pit[], dice: Dice) =>
  Math.max(...pits.flatMap(({ a, b }) => [a[1], b[1]])) -
  Math.min(...pits.flatMap(({ under }) => under.map(([, y]) => y))) +
  dice.between(180, 215, 5);

export const groundAt = (rise: number, dice: Dice) => dice.between(-290, -250, 10) - Math.round(rise / 2);

// ── Ideas ──

/** One gap, one plug, one cut. With `swing` the ground above goes to and fro. */
export function oneGap(wish: Wish, dice: Dice, swing?: number): Draft | undefined {
  const width = dice.between(swing ? 150 : 180, swing ? 200 : 270, 10);
  const middle = dice.between(-60, wish.isGolf ? -40 : 10, 10);
  const rise = Math.round(wish.slope * width);
  const left = groundAt(rise, dice);
  const pit = pitOf(wish.shapes[0], [middle - width / 2, left], [middle + width / 2, left + rise], dice);
  const plug = plugOf(pit, swing ? 10 : undefined);
  const { soil, cut } = hang([plug], liftOver([pit], dice), wish.hardness, dice);
  const draft: Draft = { ...layPits([pit], wish), soils: [soil], cuts: [cut] };
  return checked(swing ? { ...draft, swing: [-dice.between(70, 110, 10), swing] } : draft, [plug]);
}

/** Gaps in a row under one long ground: one cut has to suit them all. */
export function gapRow(wish: Wish, dice: Dice, count: 2 | 3): Draft | undefined {
  const wide = count === 2 ? [130, 170] : [95, 115];
  const widths = Array.from({ length: count }, () => dice.between(wide[0], wide[1], 5));
  const island = dice.between(50, count === 2 ? 90 : 60, 10);
  const first = dice.between(-235, -215, 5);
  const whole = widths.reduce((sum, width) => sum + width, island * (count - 1));
  if (first + whole > (wish.isGolf ? 170 : 205)) return undefined;
  const slope = Math.max(-0.34, Math.min(0.34, wish.slope));
  const left = groundAt(slope * whole, dice);
  const at = (x: number): Corner => [x, Math.round(left + slope * (x - first))];
  let x = first - island;
  const pits = widths.map((width, i) => {
    x += island + width;
    return pitOf(wish.shapes[i % wish.shapes.length], at(x - width), at(x), dice);
  });
  const plugs = pits.map((pit) => plugOf(pit));
  const { soil, cut } = hang(plugs, liftOver(pits, dice), wish.hardness, dice);
  return checked({ ...layPits(pits, wish), soils: [soil], cuts: [cut] }, plugs);
}

/** A gap with ledges, and a slab that is screwed on beside it: the right length has to come off. */
export function slab(wish: Wish, dice: Dice): Draft | undefined {
  const [thick, width] = [dice.between(60, 96, 4), dice.between(200, 250, 10)];
  const left = groundAt(0, dice);
  const lean = wish.hardness < 0.05 ? 0 : dice.pick([20, 36, 50]);
  const x0 = dice.between(-150, -90, 10);
  const x1 = x0 + width;
  const ledge = dice.between(48, 60, 4);
  const low = left - thick;
  const water = [x0 + lean + ledge, x1 - ledge, low - dice.between(60, 110, 10)] as const;
  const pit: Pit = {
    a: [x0, left],
    b: [x1, left],
    floor: [
      [x0 + lean, low],
      [water[0], low],
      [water[0], depth],
      [water[1], depth],
      [water[1], low],
      [x1, low],
    ],
    under: [
      [x0 + lean, low],
      [x1, low],
    ],
    water,
  };
  // A cut may be off to both sides.
  const room = 14;
  const plug: Corner[] = [
    [x0 + room, left],
    [x0 + lean + room, low],
    [x1 - room, low],
    [x1 - room, left],
  ];
  const lift = thick + dice.between(190, 260, 10);
  const more = Math.min(x0 + room + 350, dice.between(80, 170, 10));
  const up = ([x, y]: Corner): Corner => [x, y + lift];
  const outer = x0 + room - more;
  const roof = up([0, left])[1];
  const bump = wish.hardness > 0.4 && dice.chance(0.6) ? dice.between(20, 40, 10) : 0;
  const outline: Corner[] = [
    [outer, roof - thick],
    [outer, roof + bump],
    ...(bump
      ? ([
          [x0 - 20, roof + bump],
          [x0 - 20, roof],
        ] as Corner[])
      : []),
    [x1 - room, roof],
    [x1 - room, roof - thick],
  ];
  const slope = lean / thick;
  const cut: Cut = [
    [Math.round(x0 + room - slope * (beside + bump)), roof + beside + bump],
    [Math.round(x0 + room + lean + slope * beside), roof - thick - beside],
  ];
  const soil: Soil = { outline, bolt: [outer + Math.min(40, more / 2), roof - thick / 2] };
  return checked({ ...layPits([pit], wish), soils: [soil], cuts: [cut] }, [plug]);
}

/** A slab over two gaps that a screw holds in the middle: both ends have to come off. */
export function wings(wish: Wish, dice: Dice): Draft | undefined {
  const thick = dice.between(60, 92, 4);
  const left = groundAt(0, dice);
  const low = left - thick;
  const [ledge, room] = [44, 14];
  const island = dice.between(70, 100, 10);
  const widths = [dice.between(130, 155, 5), dice.between(130, 155, 5)];
  const first = -Math.round((widths[0] + island + widths[1]) / 2);
  const starts = [first, first + widths[0] + island];
  const pits = starts.map((x0, i): Pit => {
    const x1 = x0 + widths[i];
    const water = [x0 + ledge, x1 - ledge, low - dice.between(60, 110, 10)] as const;
    const floor: Corner[] = [
      [x0, low],
      [water[0], low],
      [water[0], depth],
      [water[1], depth],
      [water[1], low],
      [x1, low],
    ];
    return { a: [x0, left], b: [x1, left], floor, under: [floor[0], floor[5]], water };
  });
  const plugs = pits.map(({ a, b, under }): Corner[] => [
    [a[0] + room, a[1]],
    [a[0] + room, under[0][1]],
    [b[0] - room, under[1][1]],
    [b[0] - room, b[1]],
  ]);
  const lift = thick + dice.between(190, 260, 10);
  const [under, roof] = [low + lift, left + lift];
  const [x0, x1] = [plugs[0][0][0], plugs[1][3][0]];
  const outline: Corner[] = [
    [x0, under],
    [x0, roof],
    [x1, roof],
    [x1, under],
  ];
  const upright = (x: number): Cut => [
    [x, roof + beside],
    [x, under - beside],
  ];
  const bolt: Corner = [starts[1] - island / 2, (roof + under) / 2];
  const cuts = [upright(plugs[0][3][0]), upright(plugs[1][0][0])];
  return checked({ ...layPits(pits, wish), soils: [{ outline, bolt }], cuts }, plugs);
}

/** Ground of which a slanting cut makes a ramp up to a wall at x = `wall`. */
function rampTo(
  wall: number,
  low: number,
  high: number,
  dice: Dice,
  long = Math.round(high * (1.7 + 0.5 * dice.random())),
) {
  const more = dice.between(40, 110, 10);
  const [x0, x1, y] = [wall - long, wall - 4, low + high + dice.between(170, 210, 10)];
  const outline: Corner[] = [
    [x0, y],
    [x0, y + high + more],
    [x1, y + high + more],
    [x1, y],
  ];
  const at = (x: number): Corner => [Math.round(x), Math.round(y + (high / long) * (x - x0) - 4)];
  return {
    soil: { outline },
    cut: [at(x0 - beside), at(x1 + beside)] as Cut,
    plug: [at(x0), [x0, y], [x1, y], at(x1)] as Corner[],
  };
}

/** A step too high to climb: what is cut slantwise makes a ramp. */
export function ramp(wish: Wish, dice: Dice): Draft | undefined {
  const [high, wall] = [dice.between(110, 160, 5), dice.between(70, 140, 10)];
  const left = groundAt(high, dice);
  const { soil, cut, plug } = rampTo(wall, left, high, dice);
  const way: Corner[] = [
    [wall, left],
    [wall, left + high],
  ];
  return checked({ ...lay(way, wish), soils: [soil], cuts: [cut] }, [plug]);
}

/**
 * What lies in the way: a gap whose far side is higher or lower, a step, and two hollows whose ground is screwed on
 * from below, so that it is their floor that has to be cut: a `wedge` begins without a wall, a `lid` has two.
 */
export type Hurdle = 'up' | 'down' | 'step' | 'wedge' | 'lid';

interface Laid {
  pit: Pit;
  soil: Soil;
  cut: Cut;
  plug: readonly Corner[];
}

/** Ground whose upper part fills a hollow with a slanting floor. */
function hollow([x0, y]: Corner, width: number, isWedge: boolean, dice: Dice): Laid {
  const x1 = x0 + width;
  const shallow = isWedge ? 0 : dice.between(44, 60, 4);
  const deep = shallow + Math.round(Math.min(isWedge ? 150 : 100, width * (0.4 + 0.35 * dice.random())));
  const [near, far] = isWedge || dice.chance(0.5) ? [shallow, deep] : [deep, shallow];
  const floor: Corner[] = [
    [x0, y - near],
    [x1, y - far],
  ];
  const pit: Pit = { a: [x0, y], b: [x1, y], floor: floor.slice(isWedge ? 1 : 0), under: floor };
  const bottom = y + dice.between(160, 180, 5);
  const roof = bottom + deep + dice.between(30, 60, 5);
  const [left, right] = [isWedge ? x0 - dice.between(20, 50, 10) : x0 + 3, x1 - 3];
  // A little thin, since one steps down more easily than up.
  const at = (x: number): Corner => [Math.round(x), Math.round(roof + 3 - near - ((far - near) * (x - x0)) / width)];
  const tip = isWedge ? x0 + (3 * width) / far : left;
  const outline: Corner[] = [
    [left, bottom],
    [left, roof],
    [right, roof],
    [right, bottom],
  ];
  return {
    pit,
    soil: { outline, bolt: [near < far ? left + 34 : right - 34, bottom + 34] },
    cut: [at(left - beside), at(right + beside)],
    plug: [at(tip), [tip, roof], [right, roof], at(right)],
  };
}

function hurdleAt(hurdle: Hurdle, [x, y]: Corner, width: number, wish: Wish, dice: Dice): Laid {
  if (hurdle === 'wedge' || hurdle === 'lid') return hollow([x, y], width, hurdle === 'wedge', dice);
  if (hurdle === 'step') {
    const high = Math.round(width * (0.5 + 0.12 * dice.random()));
    const foot: Corner[] = [[x + width, y]];
    const pit: Pit = { a: [x, y], b: [x + width, y + high], floor: foot, under: foot };
    return { pit, ...rampTo(x + width, y, high, dice, width) };
  }
  const rise = Math.round((hurdle === 'up' ? 1 : -1) * width * Math.abs(wish.slope) * (0.9 + 0.3 * dice.random()));
  const shapes = width < 140 ? (['box', 'tilt', 'vee', 'steps'] as const) : wish.shapes;
  const pit = pitOf(dice.pick(shapes), [x, y], [x + width, y + rise], dice);
  const plug = plugOf(pit);
  return { pit, plug, ...hang([plug], liftOver([pit], dice) - 24, wish.hardness / 2, dice, false) };
}

const moved = ({ pit, soil, cut, plug }: Laid, by: number): Laid => {
  const up = ([x, y]: Corner): Corner => [x, y + by];
  return {
    pit,
    plug,
    soil: { outline: soil.outline.map(up), ...(soil.bolt && { bolt: up(soil.bolt) }) },
    cut: [up(cut[0]), up(cut[1])],
  };
};

/** Whether a stroke, with what a finger adds to it, stays off the other's ground. */
function keepsOff({ cut: [a, b] }: Laid, { soil }: Laid): boolean {
  const [xs, ys] = [soil.outline.map(([x]) => x), soil.outline.map(([, y]) => y)];
  const isNear = ([x, y]: Corner) =>
    x > Math.min(...xs) - 14 && x < Math.max(...xs) + 14 && y > Math.min(...ys) - 14 && y < Math.max(...ys) + 14;
  return !isNear(a) && !isNear(b);
}

/** A way that climbs less is nearly level. */
const gentle = 0.1;

/** Hurdles one after the other, each with a ground and a cut of its own. */
export function course(hurdles: readonly Hurdle[], wish: Wish, dice: Dice): Draft | undefined {
  const [least, most, island] = [
    [190, 260, 0],
    [140, 180, dice.between(70, 100, 10)],
    [105, 115, 52],
  ][hurdles.length - 1];
  const widths = hurdles.map(() => dice.between(least, most, 5));
  const spare = (wish.isGolf ? 170 : 210) + 240 - widths.reduce((sum, width) => sum + width + island, -island);
  if (spare < 0) return undefined;
  const climbs = hurdles.map((one, i) => widths[i] * ({ up: 0.35, down: -0.35, step: 0.55 }[one as string] ?? 0));
  let at: Corner = [
    -240 + Math.round(spare / 2),
    groundAt(
      climbs.reduce((sum, one) => sum + one),
      dice,
    ),
  ];
  const laid = hurdles.map((hurdle, i) => {
    const one = hurdleAt(hurdle, at, widths[i], wish, dice);
    at = [one.pit.b[0] + island, one.pit.b[1]];
    return one;
  });
  // Grounds that are in the way of each other's strokes hang at different heights.
  const isClear = () => laid.every((one) => laid.every((other) => one === other || keepsOff(one, other)));
  for (let i = 0; i < 14 && !isClear(); i++) laid[1] = moved(laid[1], 20);
  // Cuts that hardly slant need heights of their own, or one stroke would do for both.
  if (Math.abs(wish.slope) < gentle) {
    const heights = laid.map(({ cut: [a, b] }) => a[1] + b[1]);
    const upper = heights.indexOf(Math.max(...heights));
    laid[upper] = moved(laid[upper], 60);
  }
  if (!isClear()) return undefined;
  const below = layPits(
    laid.map(({ pit }) => pit),
    wish,
  );
  const draft = { ...below, soils: laid.map(({ soil }) => soil), cuts: laid.map(({ cut }) => cut) };
  return checked(
    draft,
    laid.map(({ plug }) => plug),
  );
}

/** More ground hangs beside: a stroke that runs on blocks the way with it. */
export function crowd(draft: Draft, dice: Dice): Draft | undefined {
  const xs = draft.soils.flatMap(({ outline }) => outline.map(([x]) => x));
  const level = (draft.cuts[0][0][1] + draft.cuts[0][1][1]) / 2;
  const neighbours = [-1, 1].flatMap((way): Soil[] => {
    const near = way < 0 ? Math.min(...xs) - 2 * beside - 4 : Math.max(...xs) + 2 * beside + 4;
    const width = Math.min(dice.between(80, 120, 10), 362 - way * near);
    if (width < 64) return [];
    const [low, high] = [level - dice.between(40, 70, 5), level + dice.between(44, 80, 5)];
    const [x0, x1] = [Math.min(near, near + way * width), Math.max(near, near + way * width)];
    const outline: Corner[] = [
      [x0, low],
      [x0, high],
      [x1, high],
      [x1, low],
    ];
    return [{ outline }];
  });
  return neighbours.length ? { ...draft, soils: [...draft.soils, ...neighbours] } : undefined;
}

/** The same from right to left. */
export function mirrored(draft: Draft): Draft {
  const flip = ([x, y]: Corner): Corner => [-x, y];
  const turn = (outline: readonly Corner[]) => outline.map(flip).reverse();
  return {
    ...draft,
    land: draft.land.map(turn),
    soils: draft.soils.map(({ outline, bolt }) => ({ outline: turn(outline), ...(bolt && { bolt: flip(bolt) }) })),
    pools: draft.pools?.map(([left, right, surface]) => [-right, -left, surface]),
    lost: draft.lost?.map(([left, right, top]) => [-right, -left, top]),
    from: flip(draft.from),
    to: flip(draft.to),
    cuts: draft.cuts.map(([a, b]) => [flip(a), flip(b)]),
  };
}
