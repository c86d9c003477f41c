/*
 * Makes the boards of all levels from a list of wishes, along with the drags that solve them. For
 * each wish `makeLevel` deals random yards until one passes: the hanging ropes must not cut it up,
 * the obvious fence must not be enough except in the plainest levels, and `fenceIn` or one of the
 * `answers` must find a solution that uses the level's trick. The searches themselves are in
 * fences.ts. All chance comes from one seeded dice per level, so the order of the dice calls is
 * part of the result.
 */
import { seeded, seedOf } from '../../../engine';
import type { Solved } from '../../../kits/gameBundle';
import { Dice } from '../../../kits/makers/Dice';
import type { Spot } from '../../../kits/replay/solution';
import { cellSpot, cellsOf, cornerSpot, type Ends, innerSides, type Plan } from '../common/stakes/plan';
import { bitsOf, pensOf, refuges, rimOf, type Side, shortestFences, slantedFences } from './fences';
import { cageSpot, type PullRopeLevel, planOf, shown } from './level';
import { FindPos } from './PRRDef';
import { pairOf } from './texts';

/**
 * Changing it deals every board anew.
 */
const seed = 100;

/**
 * With an `answer`, the board is judged by that entry of `answers`, otherwise by `fenceIn`.
 */
type Wish = [
  idea: string,
  columns: number,
  rows: number,
  wolves: number,
  prey: number,
  ropes: number,
  answer?: keyof typeof answers,
];
/**
 * More than labels: `fence` lifts the ban on obvious fences and `pens` asks for more than two
 * pens. `gaps`, `across` and `both` are judged alike.
 */
const [fence, gaps, across, both, pens, caged, rescued, removed, slanted] = [
  'fence one in',
  'use what hangs',
  'a line across',
  'one fence for several',
  'several pens',
  'the cage',
  'carry the prey away',
  'carry the beast away',
  'a rope across a cell',
];
/**
 * The place in the list is the level number, and with it go the seed, the ground, the pair and the
 * key. Moving an entry changes all of these.
 */
const wishes: Wish[] = [
  [fence, 2, 2, 1, 1, 1],
  [fence, 3, 3, 1, 1, 2],
  [gaps, 3, 3, 1, 1, 1],
  [rescued, 3, 3, 1, 1, 1, 'carryPrey'],
  [across, 3, 4, 1, 2, 2],
  [pens, 3, 4, 2, 2, 3],
  [both, 3, 4, 2, 3, 3],
  [removed, 3, 4, 2, 2, 2, 'carryWolf'],
  [slanted, 3, 3, 1, 1, 1, 'slanted'],
  [pens, 4, 4, 2, 3, 4],
  [across, 3, 4, 2, 3, 4],
  [both, 4, 4, 2, 3, 3],
  [rescued, 4, 4, 2, 3, 3, 'carryPrey'],
  // One prey beside two beasts can't be lost: the second finds nobody left to hunt.
  [slanted, 3, 4, 2, 2, 2, 'slanted'],
  [both, 4, 5, 2, 3, 4],
  [removed, 4, 4, 3, 3, 3, 'carryWolf'],
  [pens, 4, 5, 2, 3, 4],
  [slanted, 3, 4, 2, 2, 3, 'slanted'],
  [caged, 3, 3, 1, 2, 2, 'cage'],
  [pens, 4, 5, 3, 3, 5],
  [rescued, 4, 4, 3, 4, 4, 'carryPrey'],
  [pens, 4, 5, 3, 4, 6],
  [both, 4, 5, 4, 4, 6],
  [caged, 3, 3, 1, 4, 3, 'cage'],
  [pens, 4, 5, 4, 4, 7],
];
const grounds = ['meadow', 'beach', 'autumn', 'dusk', 'snow'] as const;

interface Yard {
  size: Pick<PullRopeLevel, 'columns' | 'rows'>;
  plan: Plan;
  cells: number[];
  /** The sides on which no rope hangs. */
  open: Side[];
  wolves: number[];
  prey: number[];
  count: number;
}
/** What a yard needs besides its ropes, and the finger's ways that win it. */
type Answer = Partial<PullRopeLevel> & { ways: Spot[][] };

/**
 * One drag for each rope, from stake to stake, in the level's space.
 */
const layingOf = ({ size, plan }: Yard, fence: readonly { ends: Ends }[]): Spot[][] =>
  fence.map(({ ends }) => ends.map((corner) => shown(size, cornerSpot(plan, corner))));

/**
 * All the shortest fences, so the length of the first is the least number of ropes that will do.
 * Prey is in neither set of bits and thus stays outside.
 */
const fencesOf = ({ cells, open, wolves, prey }: Yard) => {
  const empty = cells.filter((cell) => !wolves.includes(cell) && !prey.includes(cell));
  return shortestFences(bitsOf(wolves), bitsOf(empty), open);
};

/**
 * The first of its own kind is the one to be carried. The board must be lost without carrying,
 * offer one or two cells to carry it to, and then need exactly `count` ropes in the first of them.
 */
function carrying(yard: Yard, [one, ...friends]: number[], foes: number[]): Answer | undefined {
  const { size, plan, cells, open, count } = yard;
  if (fencesOf(yard)[0].length <= count) return undefined;
  const found = refuges(one, friends, foes, cells, open, count);
  if (!found.length || found.length > 2 || found[0].fence.length < count) return undefined;
  const way = [one, found[0].cell].map((cell) => shown(size, cellSpot(plan, cell)));
  return { carried: [one], ways: [way, ...layingOf(yard, found[0].fence)] };
}

/** What wins where fences along the cells are not enough. */
const answers = {
  cage(yard: Yard): Answer | undefined {
    const { size, plan, wolves, count } = yard;
    if (fencesOf(yard)[0].length <= count) return undefined;
    // Aims at the first wolf alone, which is enough while the wishes with a cage ask for one wolf.
    return { trick: 'cage', ways: [[cageSpot, cellSpot(plan, wolves[0])].map((spot) => shown(size, spot))] };
  },
  carryPrey: (yard: Yard) => carrying(yard, yard.prey, yard.wolves),
  carryWolf: (yard: Yard) => carrying(yard, yard.wolves, yard.prey),
  slanted(yard: Yard, dice: Dice): Answer | undefined {
    const { plan, open, wolves, prey, count } = yard;
    const all = [...wolves, ...prey];
    const quarters = all.map(() => dice.pick([FindPos.Up, FindPos.Left, FindPos.Down, FindPos.Right]));
    // Quarter 2 of cell 5 becomes place 22, the numbering that `slantedFences` expects.
    const spots = all.map((cell, i) => 4 * cell + quarters[i]);
    const found = slantedFences(plan, open, spots.slice(0, wolves.length), spots.slice(wolves.length), count);
    // There must be a single solution with a rope across a cell in it. Such a rope shuts two pairs
    // of quarters, one along a side just one.
    const isSlanted = found.length === 1 && found[0].some(({ shuts }) => shuts.length > 1);
    return isSlanted ? { quarters, ways: layingOf(yard, found[0]) } : undefined;
  },
};

/**
 * Accepts a yard whose shortest fence takes exactly `count` ropes, with at most `most` fences of
 * that length.
 */
function fenceIn(yard: Yard, idea: string, most: number): Answer | undefined {
  const fences = fencesOf(yard);
  const [fence] = fences;
  if (fence.length !== yard.count || fences.length > most) return undefined;
  const left = yard.open.filter((side) => !fence.includes(side));
  // The comparison comes before the equality: more than two pens for `pens`, and no more than two
  // for the other ideas.
  return pensOf(yard.cells, left) > 2 === (idea === pens) ? { ways: layingOf(yard, fence) } : undefined;
}

function makeLevel(wish: Wish, level: number): PullRopeLevel & Solved {
  const [idea, columns, rows, wolfCount, preyCount, count, answer] = wish;
  const dice = new Dice(seeded(seedOf(seed, 'board', level)));
  const size = { columns, rows };
  const plan = planOf(size);
  const [sides, cells] = [innerSides(plan), cellsOf(plan)];
  // True for the first level with a given trick, such as 4 but not 13 or 21. It then shows the
  // guiding hand.
  const isNew = answer && wishes.findIndex(([one]) => one === idea) === level - 1;
  for (let tries = 0; tries < 200000; tries++) {
    const mixed = dice.mix(cells);
    // Both are cut from the same shuffled list, so no two pieces share a cell.
    const [wolves, prey] = [mixed.splice(0, wolfCount), mixed.splice(0, preyCount)];
    // Level 2 hangs nothing. Elsewhere the share starts at 0.18, which makes 2 ropes of the 12
    // inner sides of a yard of three by three.
    const hung = dice.mix(sides).slice(0, level === 2 ? 0 : Math.round(sides.length * (0.18 + 0.14 * dice.random())));
    const open = sides.filter((side) => !hung.includes(side));
    // What a player tries first: a fence right round every wolf, or round every prey.
    const obvious = Math.min(rimOf(bitsOf(wolves), open).length, rimOf(bitsOf(prey), open).length);
    // The yard must start as one pen. From level 12 on, boards without a trick need an obvious
    // fence at least two ropes too long: with 3 ropes in level 12 it must take 5 or more.
    if (pensOf(cells, open) > 1 || (idea !== fence && obvious <= count + Number(level > 11 && !answer))) continue;
    const yard: Yard = { size, plan, cells, open, wolves, prey, count };
    const found = answer ? answers[answer](yard, dice) : fenceIn(yard, idea, level < 7 ? 3 : 2);
    if (!found) continue;
    // `ways` is kept out of the board; what remains is the trick, the carried cells or the
    // quarters.
    const { ways, ...needs } = found;
    return {
      idea,
      ground: grounds[Math.floor((level - 1) / 2) % grounds.length],
      pair: pairOf(level),
      ...size,
      wolves,
      prey,
      ropes: hung.map(({ ends }) => ends),
      count,
      ...needs,
      // The main line begins with the second.
      guide: isNew || level <= 2 ? ways[0] : undefined,
      solution: ways.map((drag) => ({ drag })),
    };
  }
  throw new Error(`Level ${level}: no board was found.`);
}

/**
 * The keys have to match the range in the level config.
 */
export const make = () => Object.fromEntries(wishes.map((wish, i) => [83001 + i, makeLevel(wish, i + 1)]));
