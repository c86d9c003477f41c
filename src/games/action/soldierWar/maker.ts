import { type Ground, grounds } from '../../../art/scenery/seasons';
import { seeded } from '../../../engine';
import { segmentsMeet } from '../../../engine/geometry';
import { GameTypeDef } from '../../../flow/catalogue/GameTypeDef';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Spot } from '../../../kits/replay/solution';
import { soldierWarLevel } from './level';
import { foeNames, type SoldierWarLevel } from './things';

interface Plan {
  idea: string;
  /** The cells of each row, from the hero's up. */
  rows: readonly number[];
  strength: number;
  /** About so likely wins who goes on to anybody whom he can beat. */
  luck: number;
  /** Above this row lies the other half of the field, to which one road leads. */
  bridge?: number;
  /** The hero meets his equal on the way. */
  equal?: boolean;
  /** Who always beats the weakest gets through. */
  isLesson?: boolean;
}

const plans: readonly Plan[] = [
  { idea: 'grow', rows: [1, 2], strength: 5, luck: 0.5, isLesson: true },
  { idea: 'weakest first', rows: [1, 2, 1], strength: 6, luck: 0.3, isLesson: true },
  { idea: 'no way back', rows: [1, 2, 2], strength: 8, luck: 0.3 },
  { idea: 'equal loses', rows: [2, 2, 2], strength: 10, luck: 0.15, equal: true },
  { idea: 'one bridge', rows: [2, 2, 2, 1], strength: 9, luck: 0.1, bridge: 1 },
  { idea: 'the weakest leads astray', rows: [2, 3, 2], strength: 12, luck: 0.07 },
  { idea: 'equal loses', rows: [1, 2, 3, 2], strength: 14, luck: 0.045, equal: true },
  { idea: 'one bridge', rows: [3, 2, 2, 2], strength: 11, luck: 0.03, bridge: 1 },
  { idea: 'the weakest leads astray', rows: [2, 3, 2, 2], strength: 16, luck: 0.018 },
  { idea: 'the weakest leads astray', rows: [3, 2, 3, 2], strength: 7, luck: 0.008, equal: true },
];

const point = ([x, y]: Spot) => ({ x, y });

type Road = readonly [number, number];
interface Field {
  roads: Road[];
  /** The hero's first, in the order of the cells. */
  strengths: number[];
}

const [foot, head] = [-392, 342];
/** Between cells of a row; a narrow field lies wider. */
const apartIn = (rows: readonly number[]) => (Math.max(...rows) < 3 ? 360 : 250);

function placesOf({ rows }: Plan): { places: Spot[]; rowOf: number[] } {
  const rowOf = rows.flatMap((count, row) => Array(count).fill(row) as number[]);
  const step = Math.min(300, (head - foot) / (rows.length - 1));
  const apart = apartIn(rows);
  const yOf = (row: number) => Math.round((foot + head) / 2 + step * (row - (rows.length - 1) / 2));
  const places = rows.flatMap((count, row) =>
    Array.from({ length: count }, (_, i): Spot => [apart * (i - (count - 1) / 2), yOf(row)]),
  );
  return { places, rowOf };
}

const neighboursIn = (roads: readonly Road[], count: number) =>
  Array.from({ length: count }, (_, i) => roads.flatMap(([a, b]) => (a === i ? b : b === i ? a : [])));

/** How likely somebody wins who goes on to any foe whom he can beat. */
function luckOf({ roads, strengths }: Field): number {
  const near = neighboursIn(roads, strengths.length);
  const known = new Map<number, number>();
  const from = (cell: number, visited: number, own: number): number => {
    if (visited === (1 << strengths.length) - 1) return 1;
    const key = visited * 16 + cell;
    const before = known.get(key);
    if (before !== undefined) return before;
    const open = near[cell].filter((next) => !(visited & (1 << next)) && strengths[next] < own);
    const luck = open.reduce((sum, next) => sum + from(next, visited | (1 << next), own + strengths[next]), 0);
    known.set(key, open.length ? luck / open.length : 0);
    return known.get(key)!;
  };
  return from(0, 1, strengths[0]);
}

/** Whether somebody wins who always beats the one that he likes best. */
function isWonBy(likes: (a: number, b: number) => number, { roads, strengths }: Field): boolean {
  const near = neighboursIn(roads, strengths.length);
  const way = [0];
  let own = strengths[0];
  for (;;) {
    const open = near[way[way.length - 1]].filter((next) => !way.includes(next) && strengths[next] < own);
    if (!open.length) return way.length === strengths.length;
    const [next] = open.sort((a, b) => likes(strengths[a], strengths[b]));
    own += strengths[next];
    way.push(next);
  }
}

/** A way over all cells first; then strengths that let the hero go it, and roads that lead him astray. */
function draft({ rows, strength, bridge, equal }: Plan, places: readonly Spot[], rowOf: readonly number[], dice: Dice) {
  // Longer roads would pass a third camp.
  const farthest = apartIn(rows) + 150;
  const pairs = places.flatMap((a, i) =>
    places.flatMap((b, j): Road[] =>
      i < j && Math.abs(rowOf[i] - rowOf[j]) < 2 && Math.hypot(a[0] - b[0], a[1] - b[1]) < farthest ? [[i, j]] : [],
    ),
  );
  const isUp = ([a, b]: Road) => bridge !== undefined && rowOf[a] <= bridge !== rowOf[b] <= bridge;
  const theBridge = dice.pick(pairs.filter(isUp));
  const possible: Road[] = [];
  const meet = ([a, b]: Road, [c, d]: Road) =>
    new Set([a, b, c, d]).size === 4 &&
    segmentsMeet(point(places[a]), point(places[b]), point(places[c]), point(places[d]));
  for (const road of dice.mix(pairs))
    if ((!isUp(road) || road === theBridge) && !possible.some((other) => meet(road, other))) possible.push(road);
  const near = neighboursIn(possible, places.length);
  const way = [0];
  while (way.length < places.length) {
    const open = near[way[way.length - 1]].filter((next) => !way.includes(next));
    if (!open.length) return undefined;
    way.push(dice.pick(open));
  }
  const strengths = [strength];
  let own = strength;
  let hasEqual = false;
  for (const [i, cell] of way.slice(1).entries()) {
    const isLast = i === places.length - 2;
    const share = isLast ? dice.between(80, 97, 1) : dice.between(12, 96, 1);
    strengths[cell] = Math.max(1, Math.min(own - 1, Math.round((own * share) / 100)));
    own += strengths[cell];
  }
  // An equal on a road that is open when the hero gets there.
  own = strength;
  for (const [i, cell] of way.slice(0, -1).entries()) {
    if (i) own += strengths[cell];
    hasEqual ||= near[cell].some((next) => !way.slice(0, i + 2).includes(next) && strengths[next] === own);
  }
  if (equal && !hasEqual) return undefined;
  const isOnWay = ([a, b]: Road) => Math.abs(way.indexOf(a) - way.indexOf(b)) === 1;
  const roads = possible.filter((road) => isOnWay(road) || dice.chance(0.75));
  return { way, field: { roads, strengths } };
}

/** Of many drafts the one whose luck is nearest to the plan's. */
function bestDraft(plan: Plan, places: readonly Spot[], rowOf: readonly number[], dice: Dice) {
  let best: NonNullable<ReturnType<typeof draft>> | undefined;
  let least = Number.POSITIVE_INFINITY;
  for (let tries = 0; tries < 80_000; tries++) {
    const drafted = draft(plan, places, rowOf, dice);
    if (!drafted) continue;
    const { field } = drafted;
    // The equal of a foe may only be the one that the hero must not meet too early.
    if (new Set(field.strengths).size < places.length - (plan.equal ? 1 : 0)) continue;
    if (isWonBy((a, b) => a - b, field) !== !!plan.isLesson) continue;
    if (!plan.isLesson && isWonBy((a, b) => b - a, field)) continue;
    const off = Math.abs(Math.log(luckOf(field) / plan.luck));
    if (off < least) [best, least] = [drafted, off];
  }
  return best;
}

function makeLevel(index: number) {
  const plan = plans[index];
  const { places, rowOf } = placesOf(plan);
  const dice = new Dice(seeded(index + 1));
  const seasons = Object.keys(grounds) as Ground[];
  const drafted = bestDraft(plan, places, rowOf, dice);
  if (!drafted) throw new Error(`No field for level ${index + 1}.`);
  const { way, field } = drafted;
  const { strengths, roads } = field;
  const faces = dice.mix(foeNames.slice(0, -1));
  const boss = Math.max(...strengths);
  // Far ones first: those nearer stand before them.
  const order = [...places.keys()].sort((a, b) => (a && b ? places[b][1] - places[a][1] : a - b));
  const foes = order.slice(1).map((cell, i) => {
    const who = index > 2 && strengths[cell] === boss ? 'dragon' : faces[i % faces.length];
    return [...places[cell], strengths[cell], who] as const;
  });
  const stroke = way.map((cell) => places[cell]);
  const level: SoldierWarLevel = {
    idea: plan.idea,
    ground: seasons[index % seasons.length],
    hero: [...places[0], strengths[0]],
    foes,
    roads: roads.map(([a, b]) => [order.indexOf(a), order.indexOf(b)]),
    ...(index === 0 && { guide: stroke }),
  };
  const solution = [{ drag: stroke, for: Math.round(3.5 * stroke.length) / 10 }];
  const trial = {
    kind: GameTypeDef.SoldierWar,
    folder: 'soldierWar',
    level: () => soldierWarLevel(level, 1),
    solution,
  };
  if (!tryLevel(trial).win || !isSteady(trial)) throw new Error(`Level ${index + 1} is not won by its solution.`);
  return { ...level, solution };
}

export const make = () => Object.fromEntries(plans.map((_, i) => [52001 + i, makeLevel(i)]));
