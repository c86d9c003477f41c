/*
 * Makes draft boards for the level maker in two steps. `layOut` rolls a named layout, may shift
 * it, mirrors it and gives it kinds and numbers of balls. `putInTheWay` then takes such a board
 * with the ways known to lead through it and lays obstacles on them, asking the planner for a new
 * way once all are shut. Both draw every choice from the same `Dice`, and both may fall short: a
 * shift without room is dropped, and obstacles that do not fit give no board.
 */
import { distanceToSegment } from '../../../engine/geometry';
import type { Dice } from '../../../kits/makers/Dice';
import { distanceToWay } from '../../../kits/makers/ways';
import type { Spot } from '../../../kits/replay/solution';
import { planTunnels } from './planner';
import { type BallSeparateLevel, type Cup, type Pocket, type Rock, stray, windTop } from './things';

/** Pockets name their cup by its number, and stand in the order in which they are opened. */
interface Layout {
  /**
   * `cup` is an index into `cups`, not a kind; `layOut` turns it into one.
   */
  pockets: [cup: number, x: number, y: number][];
  cups: number[];
  rocks?: Rock[];
  /**
   * The middle of an ellipse and its two radii.
   */
  caves?: [x: number, y: number, rx: number, ry: number][];
  /** For each cup a tunnel that is there from the start, from its upper end. */
  chutes?: Spot[][];
}

const bar = (ax: number, ay: number, bx: number, by: number): Rock => [
  [ax, ay],
  [bx, by],
];
/**
 * Serves for heights as well as for x; a `by` of 0 keeps the number as it is.
 */
const near = (dice: Dice, x: number, by = 40) => dice.between(x - by, x + by, 20);
const high = (dice: Dice) => dice.pick([320, 360]);

// biome-ignore format: one layout a line
const layouts = {
  shaft: () => ({ pockets: [[0, 0, 320]], cups: [0] }),
  slope: (d) => ({ pockets: [[0, near(d, -200), high(d)]], cups: [near(d, 160)] }),
  roof: (d) => ({ pockets: [[0, near(d, 0), 360]], cups: [near(d, 0)], rocks: [bar(-360, near(d, 80), near(d, 80), 80)] }),
  pair: (d) => ({ pockets: [[0, near(d, -140, 20), high(d)], [1, near(d, 140, 20), high(d)]], cups: [near(d, -200), near(d, 200)] }),
  gather: (d) => ({ pockets: [[0, near(d, -220), near(d, 280, 0)], [0, near(d, 220), 360]], cups: [near(d, 0, 120)] }),
  zigzag: (d) => ({ pockets: [[0, near(d, -160), 360]], cups: [near(d, -160)], rocks: [bar(-360, 260, near(d, -20), 160), bar(360, 20, near(d, 20), -80)] }),
  // Both pockets share one x, so the lower one, at about 80, is opened before the one at 360 can
  // pass.
  stacked: (d) => { const x = near(d, -40); return { pockets: [[0, x, dice40(d, 80)], [1, x, 360]], cups: [near(d, -180), near(d, 200)] }; },
  crossing: (d) => { const x = near(d, 0, 60); return { pockets: [[0, near(d, -220), high(d)], [1, x + 20, 360]], cups: [near(d, 220, 20), x - 60] }; },
  // The two bars leave a gap 200 wide round `x`, while pocket and cup lie near `-x`. With `x` at
  // 160 the gap runs from 60 to 260 and the balls start and end near -160, so the way goes over
  // and back.
  gate: (d) => { const x = near(d, 0, 160); return { pockets: [[0, near(d, -x, 80), 360]], cups: [near(d, -x)], rocks: [bar(-380, 60, x - 100, 60), bar(x + 100, 60, 380, 60)] }; },
  // Three bars in one line leave two gaps 180 wide, round `a` and `b`.
  gates: (d) => { const [a, b] = [near(d, -100, 20), near(d, 120, 20)]; return { pockets: [[0, near(d, -230, 20), 320], [1, near(d, 60), 360]], cups: [near(d, 220, 20), near(d, -20)], rocks: [bar(-380, 70, a - 90, 70), bar(a + 90, 70, b - 90, 70), bar(b + 90, 70, 380, 70)] }; },
  wall: (d) => ({ pockets: [[0, -240, high(d)], [1, near(d, 0, 20), 360]], cups: [near(d, -140), near(d, 200)], rocks: [bar(near(d, -20), 20, 0, -220), bar(-360, near(d, 100), -220, 80)] }),
  three: (d) => ({ pockets: [[0, -240, dice40(d, 280)], [1, near(d, 0, 20), dice40(d, 320)], [2, 240, dice40(d, 280)]], cups: [-240, 0, 240] }),
  between: (d) => ({ pockets: [[1, near(d, 0, 20), dice40(d, 120)], [0, -220, high(d)], [0, near(d, 60), 360]], cups: [near(d, -200), near(d, 180)] }),
  // Three pockets in one column, lowest first; their cups lie in the middle, on the left and on
  // the right.
  tower: (d) => { const x = near(d, 0, 20); return { pockets: [[1, x, -40], [0, x, 160], [2, x, 360]], cups: [-240, 0, 240] }; },
  // Pocket 0 starts to the left of pocket 1 but ends to the right of it, so their ways cross.
  braid: (d) => ({ pockets: [[2, 240, dice40(d, -40)], [0, -260, 360], [1, near(d, -80, 0), 360]], cups: [20, -220, 250] }),
  stairs: (d) => ({ pockets: [[0, near(d, -220, 20), 360]], cups: [near(d, 60)], rocks: [bar(-360, 230, -120, 190), bar(-60, 70, 150, 70), bar(250, -60, 360, -60)] }),
  pillars: (d) => ({ pockets: [[1, near(d, 20, 20), 360], [0, -230, dice40(d, 320)]], cups: [0, 240], rocks: [bar(-120, -220, -120, near(d, 100)), bar(120, -220, 120, near(d, 60))] }),
  umbrellas: (d) => ({ pockets: [[0, near(d, -170, 20), 360], [1, near(d, 170, 20), dice40(d, 320)]], cups: [-180, 180], rocks: [bar(-240, near(d, -20), -130, -20), bar(130, near(d, 40), 240, 40)] }),
  funnel: (d) => ({ pockets: [[0, -220, dice40(d, 320)], [0, 220, 360]], cups: [near(d, 200, 20)], rocks: [bar(-360, 180, -90, 0), bar(360, 180, 90, 0)] }),
  tent: (d) => ({ pockets: [[0, near(d, 0), 360]], cups: [near(d, 0, 20)], rocks: [bar(0, 160, -190, near(d, -20)), bar(0, 160, 190, near(d, -20))] }),
  dam: (d) => ({ pockets: [[0, near(d, -220, 20), 360]], cups: [near(d, -160)], rocks: [bar(-360, 240, near(d, 20), 80)] }),
  chimney: (d) => { const x = near(d, 120); return { pockets: [[0, near(d, -160), 360]], cups: [x], rocks: [bar(x - 90, -230, x - 90, near(d, 80)), bar(x + 90, -230, x + 90, 160)] }; },
  // The cave lies between pocket and cup, and `layOut` sets thorns on its floor, so a straight
  // drop ends there.
  island: (d) => { const x = near(d, 0); return { pockets: [[0, x, 360]], cups: [x], caves: [[x, near(d, 60), 130, 84]] }; },
  pegs: (d) => ({ pockets: [[0, near(d, -60), 360]], cups: [near(d, 40)], rocks: [[-220, 180], [0, 180], [220, 180], [-110, 20], [110, 20], [-220, -130], [0, -130], [220, -130]].map(([x, y]) => bar(x - 12, y, x + 12, y)) }),
  // Gaps 200 wide at heights 190 and -70, on different sides, make the way swing across.
  maze: (d) => { const [a, b] = [near(d, -90, 20), near(d, 90, 20)]; return { pockets: [[0, near(d, 100), 360]], cups: [near(d, -60)], rocks: [bar(-380, 190, a - 100, 190), bar(a + 100, 190, 380, 190), bar(-380, -70, b - 100, -70), bar(b + 100, -70, 380, -70)] }; },
  // The ready tunnel begins on the right and leads to the cup on the left, so the balls need only
  // reach its upper end.
  pipe: (d) => { const [x, to] = [near(d, 210, 20), near(d, -180, 20)]; return { pockets: [[0, near(d, -20, 20), 360]], cups: [to], chutes: [[[x, 80], [to, near(d, -120, 20)], [to, -300]]], rocks: [bar(-360, 190, -60, 190)] }; },
  pipes: (d) => { const y = near(d, 80, 20); return { pockets: [[1, near(d, -60, 20), dice40(d, 280)], [0, -240, 360]], cups: [-40, 240], chutes: [[[-250, y], [-40, -110], [-40, -300]], [[20, y + 40], [240, -80], [240, -300]]] }; },
  // A post parts the two pockets, and its arms lead outwards to either side.
  fork: (d) => ({ pockets: [[0, near(d, -120, 20), 360], [1, near(d, 120, 20), 360]], cups: [-200, 200], rocks: [bar(0, near(d, 240, 20), 0, 60), bar(0, 60, -110, near(d, -60, 20)), bar(0, 60, 110, near(d, -60, 20))] }),
  // Three pockets for one cup; `layOut` gives each of them two balls.
  family: (d) => ({ pockets: [[0, near(d, 220, 20), dice40(d, 160)], [0, near(d, 0, 20), 320], [0, -240, dice40(d, 280)]], cups: [near(d, 0, 140)] }),
} satisfies Record<string, (dice: Dice) => Layout>;

/**
 * One of three heights, such as 40, 80 or 120 for 80. It stands below the layouts that use it,
 * which works because they run only when `layOut` calls them.
 */
const dice40 = (dice: Dice, y: number) => dice.between(y - 40, y + 40, 40);

export type LayoutName = keyof typeof layouts;
export type Extra = 'rock' | 'thorn' | 'stray' | 'cave' | 'wind' | 'mud';

/** Sets of kinds that are easily told apart. */
// biome-ignore format: a table
const palettes = [[0, 5, 2], [3, 7, 5], [6, 2, 4], [5, 1, 3], [4, 0, 6]];

/** Places every 20 units along a tunnel. */
export const spotsAlong = (way: readonly Spot[]): Spot[] =>
  way.slice(1).flatMap(([bx, by], i) => {
    // `slice(1)` shifts the index, so `way[i]` is the point before the current one.
    const [ax, ay] = way[i];
    // Rounded up, so that steps are never longer than 20. From 0 to 50 there are three, at 0, 17
    // and 33. The end is left out, as the next piece begins with it; thus the last point of the
    // whole way is missing.
    const count = Math.ceil(Math.hypot(bx - ax, by - ay) / 20);
    return Array.from(
      { length: count },
      (_, j): Spot => [Math.round(ax + ((bx - ax) * j) / count), Math.round(ay + ((by - ay) * j) / count)],
    );
  });

/** The layout with its pockets and cups elsewhere, so that ways which led through it end in the water. */
function moved(dice: Dice, { pockets, cups, rocks = [], caves = [], chutes }: Layout): Layout | undefined {
  // Up to 160 to either side, but held within 240 of the middle: 200 may become 40 or at most 240.
  const elsewhere = (x: number) => Math.max(-240, Math.min(240, dice.between(x - 160, x + 160, 20)));
  // Only x changes. With chutes the cups stay, because the chutes end above them.
  const next: Layout = {
    pockets: pockets.map(([cup, x, y]) => [cup, elsewhere(x), y]),
    cups: chutes ? cups : cups.map(elsewhere),
    rocks,
    caves,
    chutes,
  };
  // Cups need 200 between them, and pockets must keep clear of rocks, caves, chutes and each
  // other. Around caves and pockets the room is an ellipse: two pockets 100 apart across and 120
  // in height give about 1.02, just enough.
  const isRoomy =
    next.cups.every((x, i) => next.cups.every((other, j) => i === j || Math.abs(x - other) >= 200)) &&
    next.pockets.every(
      ([, x, y], i) =>
        rocks.every(([a, b]) => distanceToSegment({ x, y }, { x: a[0], y: a[1] }, { x: b[0], y: b[1] }) > 115) &&
        caves.every(([cx, cy, rx, ry]) => Math.hypot((x - cx) / (rx + 90), (y - cy) / (ry + 70)) > 1) &&
        (chutes ?? []).every((way) => distanceToWay(x, y, way) > 140) &&
        next.pockets.every(([, px, py], j) => i === j || Math.hypot((x - px) / 180, (y - py) / 140) > 1),
    );
  // One try only; the caller falls back to the layout as it was.
  return isRoomy ? next : undefined;
}

/** A board of the layout without what is to lie on the ways. */
export function layOut(dice: Dice, name: LayoutName, extras: readonly Extra[], isMoved = false): BallSeparateLevel {
  const plain: Layout = layouts[name](dice);
  const layout = (isMoved && moved(dice, plain)) || plain;
  // Mirrors the board at random. Every x below takes this factor, or the parts would no longer fit
  // together.
  const side = dice.pick([1, -1]);
  // Three kinds are enough, since no layout has more than three cups.
  const kinds = dice.pick(palettes);
  // Kinds differ in number, so that no swap of cups can win.
  const counts = layout.cups.length === 1 ? [5] : dice.mix([3, 4, 5]);
  const hasMud = extras.includes('mud');
  // What the mud hides: the cups stand in another order.
  const cupOf = hasMud ? dice.mix([...layout.cups.keys()]) : [...layout.cups.keys()];
  // `own` stays the layout's number, and `cupOf` says which kind it gets. With `cupOf` as 2, 0, 1,
  // the balls of pocket 0 belong to the cup that stands at place 2.
  const pockets = layout.pockets.map(([own, x, y]): Pocket => {
    const parts = layout.pockets.filter(([other]) => other === own).length;
    const cup = cupOf[own];
    // A shared cup takes 3 balls from each of two pockets or 2 from each of three. Either way that
    // is 6, which no cup with a single pocket has, so the numbers still differ.
    return [kinds[cup], parts > 1 ? 5 - parts : counts[cup], side * x, y];
  });
  // The third entry marks a cup covered with mud.
  const cups = layout.cups.map((x, i): Cup => (hasMud ? [kinds[i], side * x, 1] : [kinds[i], side * x]));
  const rocks = (layout.rocks ?? []).map(([[ax, ay], [bx, by]]) => bar(side * ax, ay, side * bx, by));
  const caves = (layout.caves ?? []).map(([x, y, rx, ry]): [number, number, number, number] => [side * x, y, rx, ry]);
  // Two thorns 36 above the lowest point of each cave: at height 60 with a radius of 84 they lie
  // at 12.
  const thorns = caves.flatMap(([x, y, , ry]): Spot[] => [
    [x - 50, y - ry + 36],
    [x + 50, y - ry + 36],
  ]);
  const chutes = layout.chutes?.map((way) => way.map(([x, y]): Spot => [side * x, y]));
  const wind = extras.includes('wind') ? dice.pick([1, -1]) : undefined;
  // Pockets are mixed only after their kinds are set, so this changes their order and nothing
  // else.
  return { pockets: hasMud ? dice.mix(pockets) : pockets, cups, rocks, thorns, caves, chutes, wind };
}

/** How near to the middle of a tunnel a thing shuts it for sure. */
const reach = { thorn: 25, rock: 20, cave: 40, stray: 70 };

/**
 * Puts the extras onto the ways that are known to lead through the board, each onto as many of them as it can, and once
 * all are shut, onto the one that one would dig next. Gives nothing if there is no room, or a known way stays open.
 */
export function putInTheWay(
  dice: Dice,
  board: BallSeparateLevel,
  extras: readonly Extra[],
  known: readonly (readonly Spot[])[],
): BallSeparateLevel | undefined {
  const { chutes = [], wind } = board;
  // Copies, so that the given board stays as it was.
  const [pockets, rocks, thorns, caves] = [
    [...board.pockets],
    [...(board.rocks ?? [])],
    [...(board.thorns ?? [])],
    [...(board.caves ?? [])],
  ];
  // Holds the same arrays that are added to below, so the planner sees each obstacle already
  // placed.
  const level = { ...board, pockets, rocks, thorns, caves };
  // Middles that new things must keep 140 away from; each placed thing joins them.
  const taken = [...pockets.map(([, , x, y]): Spot => [x, y]), ...caves.map(([x, y]): Spot => [x, y])];
  // Whether a thing fits here: within the board's bounds, above the wind zone if there is one, and
  // clear of what is taken, of chutes and of rocks.
  const isFree = ([x, y]: Spot) =>
    Math.abs(x) <= 270 &&
    y >= (wind ? windTop + 100 : -140) &&
    y <= 270 &&
    taken.every(([tx, ty]) => Math.hypot(x - tx, y - ty) > 140) &&
    chutes.every((way) => distanceToWay(x, y, way) > 110) &&
    rocks.every(([[ax, ay], [bx, by]]) => distanceToSegment({ x, y }, { x: ax, y: ay }, { x: bx, y: by }) > 72);
  let open = known;
  for (const extra of extras) {
    // `layOut` has already dealt with these two.
    if (extra === 'wind' || extra === 'mud') continue;
    const isShut = (way: readonly Spot[], [x, y]: Spot) =>
      way.some(([wx, wy]) => Math.hypot(x - wx, y - wy) < reach[extra]);
    // While known ways are open, the places come from them. After that they come from a way
    // planned through the board as it now stands; if the planner finds none, the list is empty and
    // the draft is given up.
    const ways = open.length ? open : (planTunnels(level) ?? []).map((way) => spotsAlong(way));
    // The shift of up to 40 keeps things from always sitting in the middle, but may also put one
    // where it no longer shuts its way.
    const free = ways
      .flat()
      .map(([x, y]): Spot => [x + dice.between(-40, 40), y])
      .filter(isFree);
    if (!free.length) return undefined;
    const shutBy = (spot: Spot) => open.filter((way) => isShut(way, spot)).length;
    // Of four random places the one that shuts the most open ways wins. With none open all score
    // 0, and the first one picked stays in front.
    const [[x, y]] = [1, 2, 3, 4].map(() => dice.pick(free)).sort((a, b) => shutBy(b) - shutBy(a));
    open = open.filter((way) => !isShut(way, [x, y]));
    taken.push([x, y]);
    // Half the rock's extent, so it is 80 to 140 wide and slants a little.
    const [dx, dy] = [dice.between(40, 70), dice.between(-20, 20)];
    if (extra === 'rock') rocks.push(bar(x - dx, y - dy, x + dx, y + dy));
    else if (extra === 'thorn') thorns.push([x, y]);
    else if (extra === 'stray') pockets.push([stray, 3, x, y]);
    else {
      // A small cave with one thorn, 36 above its lowest point as in the larger ones: 60 - 24.
      caves.push([x, y, 72, 60]);
      thorns.push([x, y - 24]);
    }
  }
  // A known way that is still open would pass by the extras, so the draft is refused.
  return open.length ? undefined : level;
}
