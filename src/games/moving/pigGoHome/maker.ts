/*
 * Makes the boards of all levels from fixed dice. For each level it drafts pens by driving random
 * pigs into an empty grid until that is full, drops drafts that lack variety, and solves the rest
 * by trying every order of taps. The board whose chance under random tapping lies nearest to the
 * plan's is kept, along with its solution. Drafting and solving both work on the one grid in
 * PGHData, so each starts by resetting it, and neither may run in the middle of the other.
 */
import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import type { LookName } from './art';
import { type Entrant, fits, occupy, terminalOf } from './entering';
import type { PigLevel } from './level';
import { PGHData } from './PGHData';
import { PigGoHomeLevelConfigJson } from './PigGoHomeLevelConfig.json';
import { entrantsOf, type Pen, placeOf, type Queue, type Side, sides } from './pen';

/**
 * Another number here changes the boards of every level.
 */
const seed = 86;
/** How many boards are compared for a level. */
const candidates = 120;
/** Smaller cells are hard to hit. */
const smallestCell = 82;

interface Plan {
  idea: string;
  look: LookName;
  rows: number;
  cols: number;
  /** How long pigs may be. */
  cells: readonly number[];
  /**
   * Left out, pigs may come from all four sides.
   */
  sides?: readonly Side[];
  /** The most pigs of one queue; one level with queues has at least one. */
  queue?: number;
  wolf?: boolean;
  /** How often somebody who taps at random would win. */
  luck: number;
}

/** New things come alone at first: the order, long pigs, queues, the wolf. */
const plans: readonly Plan[] = [
  { idea: 'who crosses the way of another goes first', look: 'farm', rows: 2, cols: 3, cells: [2], luck: 0.5 },
  { idea: 'carts of different lengths', look: 'beach', rows: 3, cols: 3, cells: [3, 2, 1], luck: 0.3 },
  { idea: 'a queue at one gate', look: 'harvest', rows: 4, cols: 3, cells: [2], queue: 2, luck: 0.2 },
  { idea: 'the wolf takes who is left out', look: 'winter', rows: 4, cols: 3, cells: [2, 3], wolf: true, luck: 0.12 },
  { idea: 'lone piglets among the carts', look: 'farm', rows: 4, cols: 4, cells: [2, 3, 1], luck: 0.07 },
  { idea: 'queues among long and short carts', look: 'dusk', rows: 5, cols: 4, cells: [2, 3], queue: 2, luck: 0.04 },
  { idea: 'queues with the wolf near', look: 'beach', rows: 4, cols: 4, cells: [2], queue: 2, wolf: true, luck: 0.02 },
  {
    idea: 'a cart of four among shorter ones',
    look: 'harvest',
    rows: 5,
    cols: 4,
    cells: [2, 3, 4],
    sides: ['top', 'left', 'bottom'],
    luck: 0.01,
  },
  {
    idea: 'lone piglets among queues of carts',
    look: 'winter',
    rows: 5,
    cols: 4,
    cells: [2, 1, 3],
    queue: 2,
    luck: 0.004,
  },
  {
    idea: 'queues, long carts and the wolf',
    look: 'dusk',
    rows: 5,
    cols: 4,
    cells: [2, 3],
    queue: 2,
    wolf: true,
    luck: 0.001,
  },
];

/** Fills a pen pig by pig: whoever fits in that order will fit again. */
function draft(
  { look, rows, cols, cells, sides: open = sides, queue = 1, wolf }: Plan,
  dice: Dice,
): PigLevel | undefined {
  // The shared grid still holds the previous draft or solve, so it must be emptied first.
  PGHData.init(rows, cols);
  const queues = new Map<string, [Side, number, ...number[]]>();
  // Only refusals count, and they add up over the whole draft: 60 in all, not in a row.
  for (let misses = 0; misses < 60; ) {
    const side = dice.pick(open);
    const line = dice.between(0, (side === 'top' || side === 'bottom' ? cols : rows) - 1, 1);
    const length = dice.pick(cells);
    const key = `${side} ${line}`;
    const before = queues.get(key) ?? [side, line];
    // A pen with just this one pig is enough to get its gate and direction; what is already
    // occupied comes from the shared grid.
    const [[pig]] = entrantsOf({ rows, cols, queues: [[side, line, length]] });
    const terminal = terminalOf(pig);
    // In a pen four wide, a cart of 3 waiting at the left gives cells of 702 / 7.75, about 90; a
    // cart of 2 at the right as well would give 702 / 9.7, about 72, and is refused. The list
    // holds this queue both with and without the new pig, which does no harm because placeOf takes
    // the longer one.
    const hasRoom = () =>
      placeOf({ rows, cols, wolf, queues: [...queues.values(), [...before, length]] }).cell >= smallestCell;
    // The first two entries are side and line, so the pigs start at the third: a queue of two pigs
    // has length 4.
    if (before.length - 2 >= queue || !fits(pig, terminal) || !hasRoom()) {
      misses++;
      continue;
    }
    occupy(pig, terminal);
    queues.set(key, [...before, length]);
  }
  // A 0 is a free cell. Only pens filled to the last cell are kept.
  if (PGHData.grid.includes(0)) return undefined;
  // From the upper left round the pen, so that their order tells nothing.
  const order = (one: Queue) => 10 * sides.indexOf(one[0]) + one[1];
  const level: PigLevel = { look, rows, cols, queues: [...queues.values()].sort((a, b) => order(a) - order(b)) };
  if (wolf) level.wolf = true;
  return level;
}

/**
 * What solve remembers about one state of the board.
 */
interface Play {
  /** The share of random plays that win from here. */
  luck: number;
  /** The queue whose first pig goes in next. */
  best: number;
}

/** Looks at every order of taps. */
export function solve(pen: Pen): { luck: number; solution: string[] } {
  // Counts the pigs gone from each queue and goes down every order recursively. With one queue
  // from the top in column 0 and two from the left in rows 0 and 1, all carts of 2 in a pen of 2
  // by 3, starting with the first loses, and each other start wins half the time: (0 + 1/2 + 1/2)
  // / 3 gives a luck of 1/3.
  const queues = entrantsOf(pen);
  const known = new Map<string, Play>();
  PGHData.init(pen.rows, pen.cols);
  const after = (gone: readonly number[], grid: readonly number[], i: number, pig: Entrant) => {
    // Works on a copy, because occupy changes the shared grid and the caller still needs its own
    // for the other branches.
    PGHData.grid = [...grid];
    occupy(pig, terminalOf(pig));
    return [gone.map((count, at) => count + Number(at === i)), PGHData.grid] as const;
  };
  const play = (gone: readonly number[], grid: readonly number[]): Play => {
    // The counts alone would not do: the same pigs can end up in other cells when they go in
    // another order.
    const key = `${gone}|${grid.join('')}`;
    const seen = known.get(key);
    if (seen) return seen;
    const fronts = queues.map((queue, i) => ({ i, pig: queue[gone[i]] })).filter(({ pig }) => pig);
    // Deeper calls leave their own grid behind, so this state's has to be put back before fits
    // looks at it.
    PGHData.grid = [...grid];
    // Who does not fit now never will.
    const isLost = fronts.some(({ pig }) => !fits(pig, terminalOf(pig)));
    // With nobody left to go in, the board is won. A lost one keeps luck 0 and best -1.
    const found: Play = { luck: fronts.length ? 0 : 1, best: -1 };
    if (!isLost) {
      let most = 0;
      for (const { i, pig } of fronts) {
        const { luck } = play(...after(gone, grid, i, pig));
        found.luck += luck / fronts.length;
        // Strictly greater, so on a tie the earlier queue stays the best.
        if (luck > most) [most, found.best] = [luck, i];
      }
    }
    known.set(key, found);
    return found;
  };
  let gone: readonly number[] = queues.map(() => 0);
  let grid: readonly number[] = PGHData.grid;
  const { luck } = play(gone, grid);
  const solution: string[] = [];
  // Pigs are numbered from 1 across all queues: queues of 2, 1 and 2 pigs start at 1, 3 and 4.
  const firsts = queues.map((_, i) => queues.slice(0, i).reduce((sum, queue) => sum + queue.length, 1));
  // Follows the best choice from state to state, answered from the remembered ones. It stops at
  // -1, when all are in or nothing can be won.
  for (let { best } = play(gone, grid); best >= 0; { best } = play(gone, grid)) {
    solution.push(String(firsts[best] + gone[best]));
    [gone, grid] = after(gone, grid, best, queues[best][gone[best]]);
  }
  return { luck, solution };
}

/** Nobody likes a board on which all pigs stand on one side. */
const isVaried = ({ queues, rows }: Pen, { queue = 1, cells }: Plan) =>
  new Set(queues.map(([side]) => side)).size >= Math.min(3, rows) &&
  (queue === 1 || queues.some((one) => one.length > 3)) &&
  cells.every((length) => queues.some(([, , ...all]) => all.includes(length)));

export function make(): Record<string, PigLevel & { solution: string[] }> {
  const levels: Record<string, PigLevel & { solution: string[] }> = {};
  for (const [i, { prefabId }] of PigGoHomeLevelConfigJson.entries()) {
    // Plans and config entries go together by position, so each entry needs its plan here.
    const plan = plans[i];
    // Dice of its own for each level: a changed plan leaves the boards of the others as they are.
    const dice = new Dice(seeded(seedOf(seed, 'pen', i + 1)));
    const found = [];
    for (let tries = 0; tries < 40000 && found.length < candidates; tries++) {
      const level = draft(plan, dice);
      if (!level || !isVaried(level, plan)) continue;
      const { luck, solution } = solve(level);
      // Compares by factor, not by difference: for a plan of 0.5, lucks of 0.25 and 1 are equally
      // far, both by ln 2.
      found.push({ level, solution, far: Math.abs(Math.log(luck / plan.luck)) });
    }
    found.sort((a, b) => a.far - b.far);
    const [best] = found;
    if (!best) throw new Error(`Level ${i + 1}: no pen was found.`);
    // The first level also names the pig to tap first, taken from its solution.
    levels[prefabId] = {
      idea: plan.idea,
      ...best.level,
      ...(i === 0 && { guide: Number(best.solution[0]) }),
      solution: best.solution,
    };
  }
  return levels;
}
