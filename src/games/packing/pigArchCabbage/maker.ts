import { seeded, seedOf } from '../../../engine/random';
import { Dice } from '../../../kits/makers/Dice';
import { forwards, type Garden, type PigPlan } from './PigArchCabbageDef';

/** `stops` is how often a pig has to be sent only part of its way; `chance` that of a player who taps at random. */
type Plan = [idea: string, rows: number, cols: number, types: number, stops: number, chance: number, rocks: number];

const plans: Plan[] = [
  ['each eats its own colour', 5, 4, 2, 0, 1, 0],
  ['send a pig part of its way', 7, 6, 3, 1, 0.18, 1],
  ['a pig that stops halfway blocks others', 6, 5, 3, 1, 0.22, 1],
  ['eat a way free for another', 8, 6, 4, 2, 0.08, 2],
  ['two stops in the right order', 7, 6, 3, 3, 0.08, 1],
  ['a knot of stops', 9, 7, 5, 4, 0.02, 2],
];

/** By cell: 0 free, a cabbage's type, or −1 for a pig. Pigs that have left are missing. */
interface State {
  grid: Int8Array;
  pigs: (PigPlan | undefined)[];
}

/** The cells from so many steps ahead of a pig's head to the edge. */
function cellsFrom({ rows, cols }: Garden, [row, col, dir]: PigPlan, first: number): number[] {
  const { x, y } = forwards[dir];
  const cells = [];
  for (let [r, c] = [row + first * y, col + first * x]; r >= 0 && c >= 0 && r < rows && c < cols; r += y, c += x)
    cells.push(r * cols + c);
  return cells;
}
const bodyOf = (garden: Garden, pig: PigPlan) => cellsFrom(garden, pig, 1 - pig[3]).slice(0, pig[3]);

/** Nothing, if things overlap or stick out, a pig looks over the edge, or no pig will come by a cabbage. */
function startOf(garden: Garden): State | undefined {
  const grid = new Int8Array(garden.rows * garden.cols);
  for (const pig of garden.pigs) {
    const body = bodyOf(garden, pig);
    if (body.length < pig[3] || body.some((cell) => grid[cell]) || !cellsFrom(garden, pig, 1).length) return undefined;
    for (const cell of body) grid[cell] = -1;
  }
  for (const [row, col, type] of garden.cabbages) {
    const cell = row * garden.cols + col;
    if (grid[cell] || !garden.pigs.some((pig) => pig[4] === type && cellsFrom(garden, pig, 1).includes(cell)))
      return undefined;
    grid[cell] = type;
  }
  return { grid, pigs: garden.pigs };
}

function tapped(garden: Garden, state: State, index: number): State | undefined {
  const pig = state.pigs[index];
  if (!pig) return undefined;
  const [row, col, dir, length, type] = pig;
  const way = cellsFrom(garden, pig, 1);
  const stop = way.findIndex((cell) => state.grid[cell] && state.grid[cell] !== type);
  if (stop === 0) return undefined;
  const walked = stop < 0 ? way : way.slice(0, stop);
  const grid = state.grid.slice();
  const grown = length + walked.filter((cell) => grid[cell]).length;
  for (const cell of [...bodyOf(garden, pig), ...walked]) grid[cell] = 0;
  const pigs = [...state.pigs];
  const moved: PigPlan = [row + stop * forwards[dir].y, col + stop * forwards[dir].x, dir, grown, type];
  pigs[index] = stop < 0 ? undefined : moved;
  if (stop > 0) for (const cell of bodyOf(garden, moved)) grid[cell] = -1;
  return { grid, pigs };
}

const isWon = ({ pigs }: State) => !pigs.some(Boolean);

/** Whoever can leave does; breadth first over the taps that stop on the grid. */
function solve(garden: Garden, start: State) {
  const queue = [{ state: start, taps: [] as number[], stops: 0 }];
  const seen = new Set<string>();
  for (let { state, taps, stops } of queue) {
    for (let i = 0; i < state.pigs.length; i++) {
      const next = tapped(garden, state, i);
      if (next && !next.pigs[i]) [state, taps, i] = [next, [...taps, i], -1];
    }
    if (isWon(state)) return { taps, stops };
    const key = state.pigs.join('|');
    if (seen.has(key) || seen.size > 60) continue;
    seen.add(key);
    for (const i of state.pigs.keys()) {
      const next = tapped(garden, state, i);
      if (next) queue.push({ state: next, taps: [...taps, i], stops: stops + 1 });
    }
  }
  return undefined;
}

function blindChance(garden: Garden, start: State, dice: Dice, tries: number): number {
  const play = (state: State): boolean => {
    for (const i of dice.mix([...state.pigs.keys()])) {
      const next = tapped(garden, state, i);
      if (next) return play(next);
    }
    return isWon(state);
  };
  return Array.from({ length: tries }, () => play(start)).filter(Boolean).length / tries;
}

/** A pig or a cabbage more, perhaps in place of others. */
function changed(garden: Garden, types: number, dice: Dice): Garden {
  const upTo = (count: number) => dice.between(0, count - 1, 1);
  const without = <T>(list: T[], chance: number) =>
    dice.chance(chance) ? list.toSpliced(upTo(list.length), 1) : [...list];
  const next = { ...garden, pigs: without(garden.pigs, 0.3), cabbages: without(garden.cabbages, 0.3) };
  if (!next.pigs.length || dice.chance(0.75))
    next.pigs.push([upTo(garden.rows), upTo(garden.cols), upTo(4), dice.pick([2, 2, 2, 3]), 1 + upTo(types)]);
  else {
    const pig = dice.pick(next.pigs);
    const cell = dice.pick(cellsFrom(garden, pig, 1));
    next.cabbages.push([Math.floor(cell / garden.cols), cell % garden.cols, pig[4]]);
  }
  return next;
}

/** Anneals towards a garden that needs its stops and punishes haste, with `count` pigs and as many cabbages. */
function anneal(from: Garden, count: number, [, , , types, stops, chance]: Plan, dice: Dice): Garden {
  let now = { garden: from, worth: -1000 };
  let best = now;
  for (let round = 0; round < 70000; round++) {
    const garden = changed(now.garden, types, dice);
    const least = now.worth + 0.7 * Math.log(dice.random());
    const start = startOf(garden);
    const answer = start && solve(garden, start);
    if (!answer) continue;
    const colours = new Set(garden.cabbages.map(([, , type]) => type)).size;
    const headings = new Set(garden.pigs.map(([, , dir]) => dir)).size;
    const off = 1.5 * Math.abs(garden.pigs.length - count) + Math.abs(garden.cabbages.length - count);
    let worth = 1.5 * colours + headings - off - 6 * Math.abs(answer.stops - stops);
    if (worth < least) continue;
    worth -= 5 * Math.abs(Math.log((blindChance(garden, start, dice, 40) + 0.1) / (chance + 0.1)));
    if (worth >= least) now = { garden, worth };
    if (worth >= best.worth) best = { garden, worth };
  }
  return best.garden;
}

/** Knots are found while there is still room, and the rest is filled in around them. */
function grow(plan: Plan, dice: Dice): Garden {
  const [, rows, cols] = plan;
  let garden: Garden = { rows, cols, pigs: [], cabbages: [], rocks: [] };
  for (const share of [0.16, 0.2, 0.24]) garden = anneal(garden, Math.round(share * rows * cols), plan, dice);
  return garden;
}

export function make() {
  const levels = plans.map((plan, i) => {
    const dice = new Dice(seeded(seedOf('pigArchCabbage', i)));
    const garden = grow(plan, dice);
    const start = startOf(garden)!;
    const { taps, stops } = solve(garden, start)!;
    // A rock in a pig's way would keep it there for good.
    const trodden = garden.pigs.flatMap((pig) => cellsFrom(garden, pig, 1 - pig[3]));
    const quiet = dice.mix([...start.grid.keys()].filter((cell) => !trodden.includes(cell)));
    const rocks = quiet.slice(0, plan[6]).map((cell) => [Math.floor(cell / garden.cols), cell % garden.cols]);
    const blindWins = blindChance(garden, start, dice, 400);
    return [i + 1, { idea: plan[0], ...garden, rocks, stops, blindWins, solution: taps.map(String) }];
  });
  return Object.fromEntries(levels);
}
