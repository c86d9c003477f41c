import { area, pointInPolygon } from '../../engine/geometry';
import type { Random } from '../../engine/random';
import { cutPolygon } from '../cutPolygon';
import type { PavingLevel, Soil } from '../paving/level';
import type { Corner } from '../paving/look';

/** Land with a gap, the ground above it, and the cuts whose pieces fill the gap. The walker comes from the left. */
export interface Draft extends Pick<PavingLevel, 'land' | 'soils' | 'water' | 'lost'> {
  cuts: readonly (readonly [Corner, Corner])[];
  /** The heights at which one sets out and arrives. */
  left: number;
  right: number;
}

export const shapes = ['box', 'ledge', 'uneven', 'vee', 'steps', 'tooth', 'tilt', 'stairs'] as const;
export type Shape = (typeof shapes)[number];

export interface Wish {
  shape: Shape;
  /** How much higher the far side is. */
  rise: number;
  /** From 0, where the soil shows where to cut, to 1. */
  hardness: number;
}

/** Far below every screen. */
const depth = -900;
const edge = 620;
/** Between a plug and the walls of its gap. */
const slack = 2.5;

export class Dice {
  constructor(readonly random: Random) {}
  between(from: number, to: number, step = 5): number {
    return from + step * Math.floor(this.random() * (Math.floor((to - from) / step) + 1));
  }
  pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.random() * list.length)];
  }
  chance(share: number): boolean {
    return this.random() < share;
  }
}

/** A gap between two rims: what lies below it, and the underside of what fits into it, both from left to right. */
interface Gap {
  a: Corner;
  b: Corner;
  floor: readonly Corner[];
  under: readonly Corner[];
  water?: PavingLevel['water'];
}

function gapOf(shape: Shape, a: Corner, b: Corner, dice: Dice): Gap {
  const [x0, yL] = a;
  const [x1, yR] = b;
  const width = x1 - x0;
  const low = Math.min(yL, yR);
  const solid = (floor: readonly Corner[]): Gap => ({ a, b, floor, under: floor });
  /** Two ledges above deep water. */
  const shaft = (lowL: number, lowR: number): Gap => {
    const [eL, eR] = [dice.between(26, 40, 2), dice.between(26, 40, 2)];
    const [left, right] = [x0 + eL, x1 - eR];
    const middle = Math.round((left + right) / 2);
    const step: Corner[] =
      lowL === lowR
        ? []
        : [
            [middle, lowL],
            [middle, lowR],
          ];
    return {
      a,
      b,
      floor: [
        [x0, lowL],
        [left, lowL],
        [left, depth],
        [right, depth],
        [right, lowR],
        [x1, lowR],
      ],
      under: [[x0, lowL], ...step, [x1, lowR]],
      water: [left, right, Math.min(lowL, lowR) - dice.between(70, 100, 10)],
    };
  };
  switch (shape) {
    case 'box': {
      const y = low - dice.between(80, 140);
      return solid([
        [x0, y],
        [x1, y],
      ]);
    }
    case 'ledge': {
      const y = low - dice.between(60, 110);
      return shaft(y, y);
    }
    case 'uneven': {
      const y = low - dice.between(50, 70);
      const deeper = y - dice.between(30, 50);
      return dice.chance(0.5) ? shaft(y, deeper) : shaft(deeper, y);
    }
    case 'vee': {
      const y = low - dice.between(100, 140);
      const [sL, sR] = [dice.between(20, 50), dice.between(20, 50)];
      return solid([
        [x0 + sL, y],
        [x1 - sR, y],
      ]);
    }
    case 'steps': {
      const middle = Math.round(x0 + width * (0.35 + 0.3 * dice.random()));
      const [y, deeper] = [low - dice.between(50, 70), low - dice.between(105, 140)];
      const [l, r] = dice.chance(0.5) ? [y, deeper] : [deeper, y];
      return solid([
        [x0, l],
        [middle, l],
        [middle, r],
        [x1, r],
      ]);
    }
    case 'tooth': {
      const [y, deeper] = [low - dice.between(40, 60), low - dice.between(110, 150)];
      const [eL, eR] = [dice.between(40, 0.3 * width), dice.between(40, 0.3 * width)];
      return solid([
        [x0, y],
        [x0 + eL, y],
        [x0 + eL, deeper],
        [x1 - eR, deeper],
        [x1 - eR, y],
        [x1, y],
      ]);
    }
    case 'tilt': {
      const [y, deeper] = [low - dice.between(40, 60), low - dice.between(110, 140)];
      const [l, r] = dice.chance(0.5) ? [y, deeper] : [deeper, y];
      return solid([
        [x0, l],
        [x1, r],
      ]);
    }
    case 'stairs': {
      const count = width > 200 ? 3 : 2;
      const floor: Corner[] = [[x0, yL - 24]];
      for (let i = 1; i <= count; i++) {
        const x = Math.round(x0 + (width * i) / (count + 1));
        const before = floor.at(-1)![1];
        const next = Math.round(yL + ((yR - yL) * i) / (count + 1)) - 26;
        floor.push([x, before], [x, next]);
      }
      return solid([...floor, [x1, floor.at(-1)![1]]]);
    }
  }
}

/** The plug is a little narrower than its gap between upright walls; slanted ones take it in as it is. */
function plugOf({ a, b, under }: Gap, narrower: number): Corner[] {
  const outline = [a, ...under, b];
  return outline.map(([x, y], i): Corner => {
    for (const [from, to] of [
      [i - 1, i],
      [i, i + 1],
    ]) {
      const [p, q] = [outline[from], outline[to]];
      if (!p || !q || p[0] !== q[0]) continue;
      // Going down on the way to the right, a wall has the plug on its right.
      return [x + (q[1] < p[1] ? narrower : -narrower), y];
    }
    return [x, y];
  });
}

/** Hangs a plug in the air, with more ground above it. */
function hang(
  plug: readonly Corner[],
  lift: number,
  hardness: number,
  dice: Dice,
): { soil: Soil; cut: [Corner, Corner] } {
  const up = ([x, y]: Corner): Corner => [x, y + lift];
  const [a, ...rest] = plug.map(up);
  const b = rest.pop()!;
  const slope = (b[1] - a[1]) / (b[0] - a[0]);
  const top = Math.max(a[1], b[1]);
  const notch = () => Math.round(8 + 60 * hardness * (0.5 + dice.random()));
  /** The side goes on upwards as it comes from below, then may jut out. */
  const side = (corner: Corner, below: Corner, way: -1 | 1): Corner[] => {
    const height = notch();
    const lean = (corner[0] - below[0]) / (corner[1] - below[1] || 1);
    const raised: Corner = [Math.round(corner[0] + lean * height), corner[1] + height];
    const rim = Math.abs(lean) < 0.01 ? [] : [raised];
    const out = dice.between(25, 70);
    const clear = height - Math.abs(slope) * out > 14;
    if (!clear || !dice.chance(0.65)) return rim;
    return [raised, [raised[0] + way * out, raised[1] + (dice.chance(0.4) ? 16 : 0)]];
  };
  const leftSide = side(a, rest[0], -1);
  const rightSide = side(b, rest.at(-1)!, 1);
  const sides = [...leftSide, ...rightSide, a, b];
  const roof = Math.max(top, ...sides.map(([, y]) => y)) + dice.between(46, 90);
  const [leftX, rightX] = [(leftSide.at(-1) ?? a)[0], (rightSide.at(-1) ?? b)[0]];
  const tops: Corner[] = [[leftX, roof]];
  if (dice.chance(0.45)) {
    const x = Math.round(leftX + (rightX - leftX) * (0.35 + 0.3 * dice.random()));
    const shift = dice.pick([-26, 26, 34]);
    tops.push([x, roof], [x, roof + shift], [rightX, roof + shift]);
  } else tops.push([rightX, roof]);
  const outline = [...leftSide, ...tops, ...rightSide.reverse(), ...rest.reverse()];
  const reach = (x: number): Corner => [x, Math.round(a[1] + slope * (x - a[0]))];
  const xs = outline.map(([x]) => x);
  return { soil: { outline }, cut: [reach(Math.min(...xs) - 36), reach(Math.max(...xs) + 36)] };
}

const land = (rims: readonly Corner[]): Corner[][] => [
  [[-edge, depth], [-edge, rims[0][1]], ...rims, [edge, rims.at(-1)![1]], [edge, depth]],
];

const xy = ([x, y]: Corner) => ({ x, y });

/** Whether the cuts free exactly the plugs: one part of each cut ground has the area of one. */
export function frees({ soils, cuts }: Draft, plugs: readonly (readonly Corner[])[]): boolean {
  const wanted = plugs.map((plug) => area(plug.map(xy)));
  return cuts.every(([from, to]) =>
    soils.some(({ outline }) => {
      const parts = cutPolygon(xy(from), xy(to), outline.map(xy));
      const ends = [from, to].some((end) => pointInPolygon(xy(end), outline.map(xy)));
      return !ends && parts.some((part) => wanted.some((size) => Math.abs(area(part) - size) < 0.03 * size + 60));
    }),
  );
}

const liftOver = (gap: Gap, dice: Dice) => {
  const lowest = Math.min(...gap.under.map(([, y]) => y));
  return Math.max(gap.a[1], gap.b[1]) + 190 - lowest + dice.between(0, 30);
};

/** One gap, one plug, one cut. */
export function oneGap({ shape, rise, hardness }: Wish, dice: Dice, isNarrow = false): Draft | undefined {
  const width = dice.between(150, 250, 10);
  const middle = dice.between(-40, 10, 10);
  const left = dice.between(-250, -190, 10) - Math.max(0, rise / 2);
  const a: Corner = [middle - width / 2, left];
  const b: Corner = [middle + width / 2, left + rise];
  const gap = gapOf(shape, a, b, dice);
  const plug = plugOf(gap, isNarrow ? 10 : slack);
  const { soil, cut } = hang(plug, liftOver(gap, dice), hardness, dice);
  const draft: Draft = {
    land: land([a, ...gap.floor, b]),
    soils: [soil],
    water: gap.water,
    lost: [a[0], b[0], Math.min(a[1], b[1]) - 40],
    cuts: [cut],
    left,
    right: left + rise,
  };
  return frees(draft, [plug]) ? draft : undefined;
}
