import { type Ground, grounds } from '../../../art/scenery/seasons';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { seeded } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { isSteady, tryLevel } from '../../../kits/makers/trial';
import type { Spot } from '../../../kits/replay/solution';
import { Honeycomb } from './honeycomb';
import { soldierWarLevel } from './level';
import { foeNames, type SoldierWarLevel } from './things';

interface Plan {
  idea: string;
  columns: number;
  /** From the far side to the near one: H the hero, o a camp. Every other line lies half a cell aside. */
  field: readonly string[];
  /** The hero's. */
  strength: number;
}

const plans: readonly Plan[] = [
  { idea: 'go round', columns: 3.5, strength: 5, field: ['. o .', '. . .', '. o .', '. . .', '. H .'] },
  { idea: 'the gap', columns: 4, strength: 6, field: ['. . o .', '. . .', 'o o . o', '. . .', '. H . .'] },
  {
    idea: 'a beaten camp is a door',
    columns: 4,
    strength: 7,
    field: ['. o . .', '. . .', 'o o o o', '. . .', '. . H .'],
  },
  { idea: 'equal loses', columns: 4, strength: 8, field: ['o . o .', 'o . .', '. o . o', '. . o', 'H . . .'] },
  {
    idea: 'walled in',
    columns: 5,
    strength: 10,
    field: ['. . o . .', '. . . .', '. . . . .', '. o o .', '. o H o .', '. o o .', 'o . . . o'],
  },
  {
    idea: 'the long way',
    columns: 5,
    strength: 9,
    field: ['. . o . .', '. . . .', 'o o o o .', '. . . .', '. o o o o', '. . . .', '. . H . .'],
  },
  {
    idea: 'equal loses',
    columns: 5,
    strength: 5,
    field: ['. . . . .', '. . o .', 'o . . o o', '. o o .', 'o o H . o', '. o . .', '. . . . .'],
  },
  {
    idea: 'two castles',
    columns: 5,
    strength: 2,
    field: ['. . . . .', '. o o .', 'o o . o o', '. o o .', 'H o . o .', '. o o .', '. . . . .'],
  },
  {
    idea: 'the long way',
    columns: 5,
    strength: 2,
    field: ['. . o o .', '. . . .', '. o o o o', '. . . .', 'o o o o .', 'H . . .', '. o o . .'],
  },
  {
    idea: 'labyrinth',
    columns: 5,
    strength: 2,
    field: ['. . . . .', '. o . o', 'o . o o .', 'o . . o', '. o o . o', 'o . o .', '. . . . H'],
  },
];

/** Each foe can be beaten only after all before him, so the finger has to keep clear of the rest. */
function strengthsOf(hero: number, count: number, hasEquals: boolean, dice: Dice): number[] {
  const strengths = [hero];
  let [before, own] = [Math.ceil(hero / 2), hero];
  while (strengths.length <= count) {
    // Little more than needed: no number may get too long for its badge.
    const next = Math.min(own - 1, before + (hasEquals && dice.chance(0.6) ? 0 : 1));
    strengths.push(next);
    [before, own] = [own, own + next];
  }
  return strengths;
}

/** A finger that has to turn more often between two camps only follows their edges. */
const mostBends = 4;

/** A way without needless bends, from its second place on. */
function straightened(comb: Honeycomb, way: readonly number[], later: readonly number[]): Spot[] {
  const left = way.map((cell) => comb.cells[cell].spot);
  const stroke: Spot[] = [];
  while (left.length > 1) {
    const next = left.findLastIndex((spot, j) => j === 1 || comb.isClear(left[0], spot, later, 30));
    stroke.push(left[next]);
    left.splice(0, next);
  }
  return stroke;
}

/** The ways from camp to camp in their order, and how hard they are to find; nothing where there is none. */
function measure(comb: Honeycomb, order: readonly number[]) {
  const ways: number[][] = [];
  let worth = 0;
  for (const [i, to] of order.slice(1).entries()) {
    const from = order[i];
    const later = new Set(order.slice(i + 2));
    const isFree = (cell: number) => !later.has(cell);
    const way = comb.way(from, to, (cell) => isFree(cell) && !comb.cells[cell].isOuter);
    const shortest = comb.way(from, to, isFree);
    if (!way || way.length > shortest!.length) return undefined;
    ways.push(way);
    const bends = way.length > mostBends + 2 ? straightened(comb, way, [...later]).length - 1 : 0;
    worth -= 3 * Math.max(0, bends - mostBends);
    worth += 0.7 * way.slice(1).filter((cell, j) => comb.isGap(way[j], cell, (beside) => later.has(beside))).length;
    // Many detours are worth more than a single long one.
    worth += Math.sqrt(way.length - comb.way(from, to, () => true)!.length);
    const beaten = new Set(order.slice(0, i));
    if (!comb.way(from, to, (cell) => isFree(cell) && !beaten.has(cell))) worth += 0.7;
  }
  const [start, first] = order.map((cell) => comb.cells[cell].spot);
  if (comb.isClear(start, first, order.slice(2))) worth -= 3;
  return { ways, worth };
}

/** Who stands where: the order of the camps that makes the finger's ways hardest to find. */
function orderOf({ field }: Plan, comb: Honeycomb, dice: Dice): number[] {
  const inner = [...comb.cells.keys()].filter((cell) => !comb.cells[cell].isOuter);
  // The honeycomb counts from the near side.
  const signs = [...field].reverse().flatMap((line) => line.split(' '));
  const hero = inner[signs.indexOf('H')];
  const camps = inner.filter((_, i) => signs[i] === 'o');
  const worthOf = (order: readonly number[]) => measure(comb, order)?.worth ?? Number.NEGATIVE_INFINITY;
  let best: number[] = [];
  let most = Number.NEGATIVE_INFINITY;
  for (let start = 0; start < 20; start++) {
    let order = [hero, ...dice.mix(camps)];
    let worth = worthOf(order);
    for (let tries = 0; tries < 800; tries++) {
      const next = [...order];
      const [a, b] = [dice.between(1, camps.length, 1), dice.between(1, camps.length, 1)];
      [next[a], next[b]] = [next[b], next[a]];
      const its = worthOf(next);
      if (its >= worth) [order, worth] = [next, its];
      if (worth > most) [best, most] = [order, worth];
    }
  }
  return best;
}

/** The finger's way over all camps. */
const strokeOf = (comb: Honeycomb, order: readonly number[]): Spot[] => [
  comb.cells[order[0]].spot,
  ...measure(comb, order)!.ways.flatMap((way, i) => straightened(comb, way, order.slice(i + 2))),
];

function makeLevel(index: number) {
  const plan = plans[index];
  const dice = new Dice(seeded(index + 1));
  const comb = new Honeycomb(plan.columns, plan.field.length);
  const order = orderOf(plan, comb, dice);
  const strengths = strengthsOf(plan.strength, order.length - 1, index > 2, dice);
  const stroke = strokeOf(comb, order);
  const faces = dice.mix(foeNames.slice(0, -1));
  const foes = order.slice(1).map((cell, i) => {
    const isBoss = index > 2 && i === order.length - 2;
    return [...comb.cells[cell].spot, strengths[i + 1], isBoss ? 'dragon' : faces[i % faces.length]] as const;
  });
  const level: SoldierWarLevel = {
    idea: plan.idea,
    ground: (Object.keys(grounds) as Ground[])[index % 5],
    reach: Math.round(comb.reach),
    hero: [...comb.cells[order[0]].spot, strengths[0]],
    // Far ones first: those nearer stand before them.
    foes: foes.sort((a, b) => b[1] - a[1]),
    ...(index === 0 && { guide: stroke }),
  };
  const solution = [{ drag: stroke, for: Math.round(3.5 * stroke.length) / 10 }];
  const trial = {
    kind: GameTypeDef.SoldierWar,
    folder: 'soldierWar',
    level: () => soldierWarLevel(level, 1),
    solution,
  };
  if (!tryLevel(trial).win || !isSteady(trial, 20)) throw new Error(`Level ${index + 1} is not won by its solution.`);
  return { ...level, solution };
}

export const make = () => Object.fromEntries(plans.map((_, i) => [52001 + i, makeLevel(i)]));
