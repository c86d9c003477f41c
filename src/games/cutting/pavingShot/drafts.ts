/*
 * Rolls boards on which a ball's way has gaps to be filled with cut earth. For most of them
 * `print` splits a figure along a sloping line, makes the lower part the gap, and hangs the whole
 * figure above with that same line as the cut. One figure, a swinging one, a true one beside a
 * decoy, and two in a row are variations on this, and `draftOf` gathers their prints into a draft.
 * `jump` builds its own seat, wedge and water instead. A roll that does not fit gives undefined,
 * which callers must expect.
 */
import { type OutlineName, outlines } from '../../../art/things/outlines';
import type { Dice } from '../../../kits/makers/Dice';
import { cutPolygon } from '../../../kits/shapes/cutPolygon';
import type { Soil } from '../common/paving/level';
import type { Corner } from '../common/paving/look';
import { beside, type Cut, checked, type Draft, groundAt, layPits, type Wish, xy } from '../common/paving/maker/drafts';
import { box, step } from '../common/paving/maker/layers';
import { depth, type Pit } from '../common/paving/maker/pits';

const figures: readonly OutlineName[] = ['heart', 'diamond', 'round', 'hexagon', 'pentagon', 'burst', 'drop', 'house'];

const shifted = (corners: readonly Corner[], dx: number, dy: number) =>
  corners.map(([x, y]): Corner => [Math.round(x + dx), Math.round(y + dy)]);
const lowest = (corners: readonly Corner[]) => Math.min(...corners.map(([, y]) => y));
const highest = (corners: readonly Corner[]) => Math.max(...corners.map(([, y]) => y));

/** A figure of earth, turned a little; round ones have fewer corners than their pictures elsewhere. */
function figure(name: OutlineName, radius: number, dice: Dice): Corner[] {
  // Up to 30 degrees either way, in steps of 5. The mapping below also flips y, and dividing by
  // 100 scales the outline to `radius`.
  const turn = (dice.between(-30, 30, 5) * Math.PI) / 180;
  const [cos, sin] = [(Math.cos(turn) * radius) / 100, (Math.sin(turn) * radius) / 100];
  const corners: readonly Corner[] = outlines[name];
  return corners
    .filter((_, i) => corners.length < 36 || i % 2 === 0)
    .map(([x, y]): Corner => [Math.round(x * cos + y * sin), Math.round(x * sin - y * cos)]);
}

/**
 * What one figure yields: the gap, the piece as it lies in that gap, the uncut earth above, and
 * the stroke that frees the piece.
 */
interface Print {
  pit: Pit;
  plug: Corner[];
  soil: Soil;
  cut: Cut;
}

/** The gap that a figure has pressed into the way, from `a` on, and the figure `above` the higher rim. */
function print(outline: Corner[], a: Corner, slope: number, above: number, dice: Dice): Print | undefined {
  // The line crosses x = 0 at 30 to 55 percent of the figure's height, measured from its lowest
  // corner.
  const height = lowest(outline) + (highest(outline) - lowest(outline)) * (0.3 + 0.25 * dice.random());
  const on = (x: number): Corner => [x, height + slope * x];
  const parts = cutPolygon(xy(on(-400)), xy(on(400)), outline.map(xy));
  // A hollow figure may fall into more than two parts, and then it is given up. The part wanted is
  // the one that holds the lowest corner.
  const under = parts.find((part) => part.some(({ y }) => y === lowest(outline)));
  if (parts.length !== 2 || !under) return undefined;
  // Sorted from left to right, the corners trace the underside from one end of the cut to the
  // other. This holds only if the outermost corners are the ends of the cut, which is tested next.
  const byX = [...under].sort((p, q) => p.x - q.x).map(({ x, y }): Corner => [x, y]);
  const [first, last] = [byX[0], byX.at(-1)!];
  // What overhangs could not drop in.
  if ([first, last].some(([x, y]) => Math.abs(on(x)[1] - y) > 0.1)) return undefined;
  // Less than 50 below the lower end of the cut would make too shallow a gap.
  if (Math.min(first[1], last[1]) - lowest(byX) < 50) return undefined;
  // Moves the piece so that its left end lies `step` below the rim `a`. The right rim in turn lies
  // `step` below the piece's right end, so the way steps down at both joints from left to right.
  const [dx, dy] = [a[0] - first[0], a[1] - step - first[1]];
  const plug = shifted(byX, dx, dy);
  const rim = plug.at(-1)![1] - step;
  // Keeps the corners up to the last one below the right rim; what comes after would stand out
  // above the ground there.
  const floor = plug.slice(0, plug.findLastIndex(([, y]) => y < rim) + 1);
  const [[px, py], [qx, qy]] = plug.slice(floor.length - 1);
  // Where the piece's edge crosses the height of the rim. From (100, −400) to (140, −300) with the
  // rim at −310 this gives 100 + 40 · 90 / 100 = 136.
  const b: Corner = [Math.round(px + ((qx - px) * (rim - py)) / (qy - py)), rim];
  // Raises the figure's lowest corner from the bottom of the gap to `above` over the highest
  // corner of the piece.
  const lift = highest(plug) - lowest(plug) + above;
  const xs = outline.map(([x]) => x);
  // The stroke is shifted exactly as the figure is, so it frees the very piece that shaped the
  // gap, and it starts and ends `beside` outside the figure.
  const [from, to] = shifted([on(Math.min(...xs) - beside), on(Math.max(...xs) + beside)], dx, dy + lift);
  return {
    pit: { a, b, floor, under: floor },
    plug,
    soil: { outline: shifted(outline, dx, dy + lift) },
    cut: [from, to],
  };
}

/**
 * `more` is spread last, so its soils replace those of the prints, as `choice` needs for its
 * decoy.
 */
const draftOf = (prints: readonly Print[], wish: Wish, more: Partial<Draft> = {}) =>
  checked(
    {
      ...layPits(
        prints.map(({ pit }) => pit),
        wish,
      ),
      soils: prints.map(({ soil }) => soil),
      cuts: prints.map(({ cut }) => cut),
      ...more,
    },
    prints.map(({ plug }) => plug),
  );

/** A figure hangs over its own print: nothing on it shows how much of it fits in. */
export function imprint(wish: Wish, dice: Dice, names = figures): Draft | undefined {
  const outline = figure(dice.pick(names), dice.between(135, 170, 5), dice);
  const a: Corner = [dice.between(-170, -130), groundAt(wish.slope * 240, dice)];
  const one = print(outline, a, wish.slope, dice.between(160, 200), dice);
  // A gap that ends at 150 or further right is refused.
  return one && one.pit.b[0] < 150 ? draftOf([one], wish) : undefined;
}

/** The same while the figure goes to and fro. */
export function swingingImprint(wish: Wish, dice: Dice, names = figures): Draft | undefined {
  const draft = imprint(wish, dice, names);
  // Added to a finished draft, so the gap and the cut remain those of the figure at rest.
  return draft && { ...draft, swing: [-dice.between(80, 110), dice.between(50, 80)] };
}

/** Two figures hang above each other, and only one of them has made the print. */
export function choice(wish: Wish, dice: Dice): Draft | undefined {
  // The first two of the shuffled figures, hence two different ones.
  const [name, other] = dice.mix(figures);
  const isUpper = dice.chance(0.6);
  const radius = dice.between(105, 140, 5);
  const decoy = figure(other, radius, dice);
  const a: Corner = [dice.between(-130, -90), -310 - Math.round(wish.slope * 100)];
  const one = print(
    figure(name, radius, dice),
    a,
    wish.slope,
    isUpper ? 165 + highest(decoy) - lowest(decoy) : 125,
    dice,
  );
  if (!one) return undefined;
  // Leaves 40 between the figures either way. A decoy 220 high under the true figure fills 125 to
  // 345 above the piece in its gap, and the true one begins at 165 + 220 = 385.
  const bottom = isUpper ? highest(one.plug) + 125 : highest(one.soil.outline) + 40;
  // Centred over the gap like something that belongs there, so its place does not give the decoy
  // away.
  const second = { outline: shifted(decoy, (a[0] + one.pit.b[0]) / 2, bottom - lowest(decoy)) };
  return draftOf([one], wish, { soils: [one.soil, second], draw: isUpper ? 2 : 1 });
}

/** Two prints in a row, each under its own figure; the way bends between them. */
export function twins(wish: Wish, dice: Dice): Draft | undefined {
  const [left, right] = dice.mix(figures).map((name) => figure(name, dice.between(100, 115, 5), dice));
  // Never positive: the first stretch falls or is level, whatever the sign of the wish.
  const slope = -0.7 * Math.abs(wish.slope);
  const isHigh = dice.chance(0.5);
  // One figure hangs high and the other low, 300 against 150 or 120 against 380, so that
  // neighbours do not hang side by side.
  const first = print(left, [-200, -280], slope, isHigh ? 300 : 120, dice);
  if (!first) return undefined;
  const [x, y] = first.pit.b;
  // Begins 40 to 60 right of the first gap and at the height of its right rim, which leaves a
  // level bridge between the two.
  const second = print(right, [x + dice.between(40, 60), y], dice.pick([0, -slope]), isHigh ? 150 : 380, dice);
  return second && second.pit.b[0] < (wish.isGolf ? 170 : 235) ? draftOf([first, second], wish) : undefined;
}

/** Water too wide to fill: a wedge in the seat before it throws the ball across, onto a bank so much `higher`. */
export function jump(wish: Wish, dice: Dice, higher: number, hasPost = false): Draft | undefined {
  const [x0, width, deep] = [-180, dice.between(100, 130), dice.between(44, 124, 8)];
  const [x1, left] = [x0 + width, groundAt(higher, dice)];
  const slope = 0.35 + 0.3 * dice.random();
  // A strip 26 wide parts the seat from the water. A lower far bank allows wider water, as the
  // ball falls further.
  const [near, far] = [x1 + 26, dice.between(higher < 0 ? 190 : 140, higher < 0 ? 220 : 190)];
  const floor: Corner[] = [
    [x0, left - deep],
    [x1, left - deep],
  ];
  const [post, top] = [Math.round((near + far) / 2), left + dice.between(30, 50)];
  // The water stands 90 below the lower of the two banks.
  const surface = Math.min(left, left + higher) - 90;
  const pillar = hasPost ? box(post - 22, depth, post + 22, top) : [];
  // The post is part of the bed's outline, so the water has to be given as two pools, one on each
  // side of it.
  const bed: Corner[] = [[near, depth], ...pillar, [far, depth]];
  const below = layPits(
    [
      { a: [x0, left], b: [x1, left], floor, under: floor },
      { a: [near, left], b: [far, left + higher], floor: bed, under: [] },
    ],
    wish,
  );
  const lift = deep + dice.between(200, 250);
  // Once the wedge has dropped by `lift`, its left end lies 8 below the bank and it rises to the
  // right. With a slope of 0.5 over a width of 120 the far end stands 60 − 8 = 52 above the bank.
  const on = (x: number): Corner => [x, Math.round(left + lift - 8 + slope * (x - x0))];
  const bottom = left - deep + lift;
  const pools: Draft['pools'] = hasPost
    ? [
        [near, post - 22, surface],
        [post + 22, far, surface],
      ]
    : [[near, far, surface]];
  // The earth is 3 narrower than the seat on each side, so that it can drop in without catching on
  // the walls.
  const draft: Draft = {
    ...below,
    pools,
    soils: [{ outline: box(x0 + 3, bottom, x1 - 3, on(x1)[1] + dice.between(50, 150)) }],
    cuts: [[on(x0 - 70), on(x1 + 70)]],
    kick: dice.between(140, 165, 5) / 100,
  };
  return checked(draft, [[[x0 + 3, bottom], on(x0 + 3), on(x1 - 3), [x1 - 3, bottom]]]);
}
