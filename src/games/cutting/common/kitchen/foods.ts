/*
 * Defines the shapes of the foods and fits them into a level. Outlines are built once, when the
 * module loads, from shared outlines, from number strings read by `corners`, or with helpers that
 * soften corners and thicken a path. Each entry of `foods` pairs such an outline with a finish.
 * `outlineOf` then scales, turns and flips one to y up, and `placedOutline` moves it to where the
 * food lies.
 */
import type { ToneName } from '../../../../art/drawing/palette';
import { outlines } from '../../../../art/things/outlines';
import type { Point } from '../../../../engine';

export type Corner = readonly [x: number, y: number];

/** How a food looks inside its outline; a tone is a biscuit with icing of that colour. */
export type Finish =
  | 'pizza'
  | 'melon'
  | 'cheese'
  | 'chocolate'
  | 'waffle'
  | 'citrus'
  | 'kiwi'
  | 'cake'
  | 'salmon'
  | 'ham'
  | 'mooncake'
  | 'gold'
  | 'jade'
  | ToneName;

/** "x y x y …" */
const corners = (numbers: string): Corner[] =>
  numbers
    .split(' ')
    .map(Number)
    .flatMap((x, i, all): Corner[] => (i % 2 ? [] : [[x, all[i + 1]]]));

/** Cuts every corner off, twice. */
function rounded(outline: readonly Corner[], share = 0.2, times = 2): readonly Corner[] {
  if (!times) return outline;
  // Each edge gives two points, so a pass doubles the count and the old corners vanish. An edge
  // from 0 to 100 keeps 20 and 80 at share 0.2; the next pass splits that stretch at 35 and 65.
  const cut = outline.flatMap(([x, y], i) => {
    const [nx, ny] = outline[(i + 1) % outline.length];
    return [share, 1 - share].map((t): Corner => [x + t * (nx - x), y + t * (ny - y)]);
  });
  // Later passes use a quarter, whatever share the first one had.
  return rounded(cut, 0.25, times - 1);
}

/** A band `width` wide along a way whose place at 0…1 is given. */
function band(place: (t: number) => Corner, width: number, steps: number): Corner[] {
  const side = (way: number) =>
    Array.from({ length: steps + 1 }, (_, i): Corner => {
      // The direction comes from a second place 0.001 further on. `place` must therefore work
      // slightly beyond 1 and must not stand still, or the length divided by below is 0.
      const [[x, y], [nx, ny]] = [place(i / steps), place(i / steps + 0.001)];
      const share = (way * width) / 2 / Math.hypot(nx - x, ny - y);
      return [x + share * (ny - y), y - share * (nx - x)];
    });
  // Out along one side and back along the other, so the corners follow each other round the band.
  // There are 2 × (steps + 1) of them, 50 for the doughnut.
  return [...side(1), ...side(-1).reverse()];
}
const onCircle = (radius: number, angle: number): Corner => [radius * Math.cos(angle), radius * Math.sin(angle)];

/**
 * Corners may start beyond ±100 where rounding pulls them in: the one at -108 moves to -98.4 in
 * the first pass, by 0.2 of the 48 to its neighbour.
 */
const fish = rounded(corners('-108 0 -60 -56 10 -52 56 -12 104 -56 88 0 104 56 56 12 10 52 -60 56'));
const manSide = corners('24 -98 32 -70 18 -48 92 -44 92 -10 36 -8 40 24 72 84 38 100');
/**
 * The right side runs downwards, then comes the point between the legs, then the mirrored side in
 * reverse, which keeps the walk clockwise.
 */
const man = rounded([...manSide, [0, 48], ...manSide.map(([x, y]): Corner => [-x, y]).reverse()], 0.25);
const comb = corners('-96 -80 -54 -80 -54 34 -21 34 -21 -80 21 -80 21 34 54 34 54 -80 96 -80 96 80 -96 80');
const fir = corners(
  '0 -100 48 -44 24 -44 72 12 40 12 92 70 18 70 18 98 -18 98 -18 70 -92 70 -40 12 -72 12 -24 -44 -48 -44',
);

/** Outlines lie within ±100, clockwise, y down. */
export const foods = {
  pizza: [outlines.round, 'pizza'],
  pizzaSlice: [corners('-78 -72 -40 -88 0 -94 40 -88 78 -72 0 98'), 'pizza'],
  melon: [outlines.round, 'melon'],
  melonHalf: [outlines.half.map(([x, y]): Corner => [-x, -y]), 'melon'],
  orange: [outlines.round, 'citrus'],
  kiwi: [outlines.round.map(([x, y]): Corner => [x, 0.84 * y]), 'kiwi'],
  cheese: [rounded(outlines.triangle, 0.05), 'cheese'],
  cheeseMoon: [outlines.moon, 'cheese'],
  cheeseBlock: [rounded(outlines.square, 0.08), 'cheese'],
  chocolate: [outlines.square, 'chocolate'],
  chocolateSteps: [outlines.steps, 'chocolate'],
  chocolateAngle: [outlines.angle, 'chocolate'],
  waffle: [rounded(outlines.hexagon, 0.1), 'waffle'],
  waffleCross: [rounded(outlines.cross, 0.14, 1), 'waffle'],
  waffleComb: [rounded(comb, 0.06, 1), 'waffle'],
  heartCake: [outlines.heart, 'cake'],
  cake: [outlines.cloud, 'cake'],
  salmon: [fish, 'salmon'],
  ham: [rounded(corners('-104 -20 -50 -84 60 -76 106 -10 84 70 10 50 -70 74'), 0.25), 'ham'],
  sausage: [rounded(corners('-92 -92 -40 -92 -40 40 40 40 40 -92 92 -92 92 92 -92 92'), 0.22), 'ham'],
  mooncake: [outlines.cloud, 'mooncake'],
  goldBar: [outlines.trapeze, 'gold'],
  goldCrown: [outlines.crown, 'gold'],
  jade: [outlines.drop, 'jade'],
  star: [outlines.star, 'sun'],
  sunBiscuit: [outlines.burst, 'orange'],
  flower: [outlines.flower, 'pink'],
  house: [outlines.house, 'berry'],
  fir: [fir, 'leaf'],
  gingerMan: [man, 'cocoa'],
  doughnut: [band((t) => onCircle(72, 0.1 + 5.2 * t), 52, 24), 'pink'],
  zigzag: [
    corners('-100 -70 -62 -70 -42 14 -16 -70 16 -70 42 14 62 -70 100 -70 60 76 26 76 0 -6 -26 76 -60 76'),
    'teal',
  ],
  snail: [band((t) => onCircle(22 + 62 * t, 9.6 * t), 27, 44), 'grape'],
} as const satisfies Record<string, readonly [readonly Corner[], Finish]>;
export type FoodName = keyof typeof foods;

/** A food as it lies in a level. */
export interface Served {
  food: FoodName;
  /**
   * What 100 units of the outline measure in the level.
   */
  radius: number;
  at: Corner;
  /** Degrees, clockwise. */
  turn?: number;
}

/** Round its own middle, y up, clockwise. */
export function outlineOf({ food, radius, turn = 0 }: Served): Point[] {
  // The circle's radius is the scale, so both factors already carry it and one step turns and
  // resizes.
  const [cos, sin] = onCircle(radius / 100, (turn * Math.PI) / 180);
  const shape: readonly Corner[] = foods[food][0];
  // The minus makes y point up. With radius 150 and turn 90, [100, 0] becomes x 0, y -150: the
  // right tip now points down, clockwise as seen on screen.
  return shape.map(([x, y]) => ({ x: x * cos - y * sin, y: -(x * sin + y * cos) }));
}

/** In the level's space. */
export const placedOutline = (served: Served): Point[] =>
  outlineOf(served).map(({ x, y }) => ({ x: x + served.at[0], y: y + served.at[1] }));
