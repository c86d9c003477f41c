import type { Point } from '../../../../engine';
import { seeded, seedOf } from '../../../../engine/random';
import { Dice } from '../../../../kits/makers/Dice';
import type { Paint } from '../painting/paints';
import type { Ware } from '../painting/wares';
import {
  type DyeBoard,
  differences,
  endsOf,
  grain,
  hems,
  lastOn,
  type Patch,
  patchesOf,
  placeOn,
  pointsOf,
  type Stroke,
  spanOf,
} from './strokes';

type Lane = Omit<Stroke, 'paint'>;

/** `count` lanes side by side around the middle. */
const abreast = (count: number, angle: number, gap: number, width: number, shift = 0): Lane[] =>
  Array.from({ length: count }, (_, i) => ({ angle, offset: shift + gap * (i - (count - 1) / 2), width }));

function woven(count: number, dice: Dice, first: number, second: number): Lane[] {
  const across = dice.pick([Math.floor(count / 2), Math.ceil(count / 2)]);
  const side = (n: number, angle: number) => {
    const width = dice.between(n > 2 ? 80 : 100, [180, 130, 100, 80][n - 1] ?? 80);
    return abreast(n, angle, width + dice.between(30, 60), width, dice.between(-30, 30));
  };
  return [...side(across, first), ...side(count - across, second)];
}

/** The patterns, each with what it asks of the player. */
const patterns = {
  check: {
    idea: 'what lies on top came last',
    lanes: (count: number, dice: Dice) => woven(count, dice, 0, 90),
  },
  lattice: {
    idea: 'follow a slanted band over and under',
    lanes(count: number, dice: Dice) {
      const slant = dice.between(35, 60, 5);
      return woven(count, dice, slant, 180 - slant);
    },
  },
  wreath: {
    idea: 'all bands cross each other',
    lanes(count: number, dice: Dice) {
      const [turn, offset] = [dice.between(0, 345, 15), dice.between(50, 120)];
      const width = dice.between(70, count > 4 ? 90 : 130);
      // An even number would make parallel pairs.
      const step = 360 / (count | 1);
      return Array.from({ length: count }, (_, i) => ({ angle: Math.round(turn + step * i), offset, width }));
    },
  },
  ground: {
    idea: 'a broad coat is not always the first',
    lanes(count: number, dice: Dice) {
      const angle = dice.pick([0, 90]);
      const slant = dice.pick([35, 45, 55]);
      const broad = { angle, offset: dice.between(-60, 60), width: dice.between(220, 280) };
      return [broad, ...woven(count - 1, dice, angle + slant, angle - slant)];
    },
  },
  sash: {
    idea: 'a sash covers crossings of the check',
    lanes: (count: number, dice: Dice) => [
      ...woven(count - 1, dice, 0, 90),
      { angle: dice.pick([40, 50, 130, 140]), offset: dice.between(-60, 60), width: dice.between(90, 120) },
    ],
  },
  fan: {
    idea: 'broad bands overlap like a fan: read their edges',
    lanes(count: number, dice: Dice) {
      const [turn, spread] = [dice.between(0, 345, 15), dice.between(26, 44, 2)];
      const [offset, width] = [dice.between(60, 130), dice.between(120, count > 4 ? 140 : 190)];
      return Array.from({ length: count }, (_, i) => ({
        angle: turn + spread * i,
        offset: i % 2 ? -offset / 2 : offset,
        width,
      }));
    },
  },
};
export type Pattern = keyof typeof patterns;

const twists = {
  spare: 'one painter is not needed',
  spares: 'two painters are not needed',
  twins: 'two of one colour lie at different depths',
  double: 'of two painters of one colour only one is needed',
  decoys: 'two painters are not needed, and one of them has the colour of another one',
  hidden: 'one band ends up under the others, and is needed all the same',
  hiddenTwin: 'of two bands of one colour only one is seen in the end, and both are needed',
};
export type Twist = keyof typeof twists;

export interface Plan {
  ware: Ware;
  pattern: Pattern;
  /** Of the painters who are needed. */
  paints: readonly Paint[];
  twist?: Twist;
  /** Of those who are not. */
  sparePaints: readonly Paint[];
}

const cells = (area: number) => area / grain ** 2;
/** A wrong picture differs by a patch that the small sample shows too, and every needed paint is seen. */
const [leastFlaw, leastSeen] = [cells(46 * 46), cells(100 * 100)];
const elbowRoom = 112;
/** In cells. A sliver is missed on the small sample, however long it is. */
const leastBreadth = 4;
const sizeOf = (patches: readonly Patch[]) => patches.reduce((sum, { points }) => sum + points.length, 0);

function* ordersOf(ids: readonly number[], length: number): Generator<number[]> {
  if (!length) yield [];
  else
    for (const id of ids)
      for (const rest of ordersOf(
        ids.filter((one) => one !== id),
        length - 1,
      ))
        yield [id, ...rest];
}

interface Draft {
  strokes: Stroke[];
  goal: number[];
  /** The painter whose paint is not seen in the end, if there is one. */
  hidden: number;
}

/** Of strokes in the order in which they are painted, one is broadened and an earlier one led along below it. */
function hideOne(strokes: Stroke[], dice: Dice, isTwin: boolean): Stroke {
  // Something still lies on the broad one, so that it is not just the last.
  const over = dice.between(1, strokes.length - 2);
  const under = dice.between(0, over - 1);
  const cover = { ...strokes[over], width: dice.between(220, 300, 10) };
  const turn = dice.pick([-1, 1]) * dice.between(14, 26, 2);
  // They cross in the middle, and one comes from where the other goes.
  const offset = -cover.offset * Math.cos((turn * Math.PI) / 180);
  strokes[over] = cover;
  const { paint } = isTwin ? dice.pick(strokes.filter((_, i) => i !== over && i !== under)) : strokes[under];
  strokes[under] = { paint, angle: (cover.angle + 180 + turn + 360) % 360, offset: Math.round(offset), width: 70 };
  return strokes[under];
}

function draft({ pattern, paints, twist, sparePaints }: Plan, dice: Dice): Draft {
  const needed = dice.mix(paints);
  if (twist === 'twins') needed[0] = needed.at(-1)!;
  const twins = twist === 'double' || twist === 'decoys' ? [dice.pick(needed)] : [];
  const strangers = { spare: 1, spares: 2, decoys: 1 } as Partial<Record<Twist, number>>;
  const idle = [...twins, ...sparePaints.slice(0, (twist && strangers[twist]) ?? 0)];
  const all = [...needed, ...idle];
  const strokes = dice.mix(patterns[pattern].lanes(all.length, dice)).map(({ angle, offset, width }, i) => {
    const isTurned = dice.chance(0.5);
    return { paint: all[i], angle: (angle + (isTurned ? 540 : 360)) % 360, offset: isTurned ? -offset : offset, width };
  });
  const hidden = twist?.startsWith('hidden') && hideOne(strokes, dice, twist === 'hiddenTwin');
  // The painters' numbers don't tell the order.
  const mixed = dice.mix(strokes);
  const numberOf = (one: Stroke) => mixed.indexOf(one) + 1;
  return { strokes: mixed, goal: strokes.slice(0, needed.length).map(numberOf), hidden: hidden ? numberOf(hidden) : 0 };
}

function hasRoom(strokes: readonly Stroke[]): boolean {
  const ends = strokes.flatMap(endsOf);
  return ends.every((a, i) => ends.slice(0, i).every((b) => Math.hypot(a.x - b.x, a.y - b.y) >= elbowRoom));
}

/** Whether no edge of the hidden band peeps out, however the bands are hemmed. */
function isWellHidden(points: readonly Point[], { strokes, goal, hidden }: Draft): boolean {
  const worst = strokes.map((one, i) => ({ ...one, width: one.width + (i + 1 === hidden ? 14 : -14) }));
  return patchesOf(points, worst).every((patch) => lastOn(patch, goal) !== hidden);
}

/** The side of the largest square that fits into a patch, in cells. */
function breadthOf({ points }: Patch): number {
  const sides = new Map<number, number>();
  // The points come row by row.
  for (const { x, y } of points) {
    const sideAt = (left: number, up: number) => sides.get((y - up * grain) * 1000 + x - left * grain) ?? 0;
    sides.set(y * 1000 + x, 1 + Math.min(sideAt(1, 0), sideAt(0, 1), sideAt(1, 1)));
  }
  return Math.max(...sides.values());
}

/** All orders that give the goal's picture; none if the board would be unfair. */
function rightOrders(points: readonly Point[], drafted: Draft): number[][] | undefined {
  const { strokes, goal, hidden } = drafted;
  if (hidden && !isWellHidden(points, drafted)) return;
  const patches = patchesOf(points, strokes);
  const ids = strokes.map((_, i) => i + 1);
  const under = (id: number) => patches.filter((patch) => patch.under & (1 << id));
  const seen = (id: number) => sizeOf(patches.filter((patch) => lastOn(patch, goal) === id));
  if (goal.some((id) => id !== hidden && seen(id) < leastSeen)) return;
  for (const [i, stroke] of strokes.entries()) {
    const [from, to] = spanOf(stroke);
    const isWalked = (point: Point) => placeOn(stroke, point).along > from && placeOn(stroke, point).along < to;
    if (!under(i + 1).every((patch) => patch.points.every(isWalked))) return;
    // Where two of one colour met, nobody could tell which lies on top; a hidden one lies below in any case.
    const twin = strokes.findIndex(({ paint }) => paint === stroke.paint);
    if (twin !== i && ![twin + 1, i + 1].includes(hidden) && under(i + 1).some((patch) => patch.under & (2 << twin)))
      return;
  }
  const clear = new Set(patches.filter((p) => p.points.length >= leastFlaw && breadthOf(p) >= leastBreadth));
  const orders = [goal];
  for (const order of ordersOf(ids, goal.length)) {
    const wrong = differences(patches, goal, order);
    if (wrong.length && !wrong.some((patch) => clear.has(patch))) return;
    if (!wrong.length && order.join() !== goal.join()) orders.push(order);
  }
  return orders;
}

/** Of several fair boards the one with the fewest right orders, and then with the most paint. */
export function makeBoard(game: string, number: number, plan: Plan): DyeBoard {
  const dice = new Dice(seeded(seedOf(game, number)));
  const points = pointsOf(plan.ware);
  const found: { strokes: Stroke[]; orders: number[][]; cost: number }[] = [];
  for (let tries = 0; found.length < 6 && tries < 6000; tries++) {
    const drafted = draft(plan, dice);
    const { strokes, goal } = drafted;
    const orders = hasRoom(strokes) && rightOrders(points, drafted);
    if (!orders || orders.length > Math.max(1, goal.length - 2)) continue;
    const blank = sizeOf(patchesOf(points, strokes).filter((patch) => !lastOn(patch, goal)));
    found.push({ strokes, orders, cost: orders.length + blank / points.length });
  }
  if (!found.length) {
    // Not every pattern fits on every thing.
    const names = Object.keys(patterns) as Pattern[];
    const next = names[names.indexOf(plan.pattern) - 1];
    if (!next) throw new Error(`No board ${number} of ${game}: ${JSON.stringify(plan)}`);
    return makeBoard(game, number, { ...plan, pattern: next });
  }
  const [{ strokes, orders }] = found.sort((a, b) => a.cost - b.cost);
  const idea = [patterns[plan.pattern].idea, plan.twist && twists[plan.twist]].filter(Boolean).join('; ');
  return { idea, ware: plan.ware, hem: hems[number % hems.length], strokes, orders, solution: orders[0].map(String) };
}
