import { seeded, seedOf } from '../../../engine';
import { type Cell, isSameCell } from '../../../kits/grids/cells';
import { CellLayout } from '../../../kits/grids/underFinger';
import { Dice } from '../../../kits/makers/Dice';
import { type BurrowLevel, flips, wordOf } from './board';

const seed = 69;

/** Each idea makes two gardens with the same answer, five levels apart: the later one has another outline. */
const drawn = {
  one: {
    ideas: ['a tap flips a cross', 'a cross with an arm missing'],
    boards: ['.o. ooo .o.', '.o. .oo .o.'],
    taps: '[2,2]',
  },
  // From here on crosses overlap: what a tap turns back, the next one turns up again.
  block: {
    ideas: ['the middle and the corners mend each other', 'a block with arms'],
    boards: ['ooo ooo ooo', 'oooo ooo. oooo o.o.'],
    taps: '[1,1] [1,3] [2,2] [3,1] [3,3]',
  },
  field: {
    ideas: ['crosses above a block', 'crosses above a block with arms'],
    boards: ['ooooo ooooo oo.oo .ooo. .ooo. .ooo.', 'ooooo ooooo oo.oo ooooo .ooo. ooooo .o.o.'],
    taps: '[1,3] [2,1] [2,5] [4,2] [4,4] [5,3] [6,2] [6,4]',
  },
};

/**
 * A jigsaw of crosses that never overlap, so its outline shows where they lie: first whole and in a figure that
 * repeats itself, later with arms missing and others grown over the edge.
 */
const jigsaws = {
  three: { ideas: ['crosses side by side', 'crosses with arms missing'], lines: 5, columns: 5, taps: 3 },
  five: {
    ideas: ['crosses cut off by the edge', 'a dead end belongs to its neighbour'],
    lines: 5,
    columns: 5,
    taps: 5,
  },
};
type Plan = (typeof jigsaws)[keyof typeof jigsaws];

/** Whether so many taps can do it, overlapping or not. The first burrow that is off needs one of the taps around it. */
function canSolve(burrows: readonly Cell[], left: number, taps: Cell[] = []): boolean {
  const off = burrows.find((cell) => taps.filter((tap) => flips(tap, cell)).length % 2 === 0);
  if (!off || !left) return !off;
  return burrows.some((tap) => flips(tap, off) && !taps.includes(tap) && canSolve(burrows, left - 1, [...taps, tap]));
}

/** Lays crosses where the fewest fit: how many whole jigsaws there are, and how many wrong ways a player can go. */
function layCrosses(burrows: readonly Cell[], open = burrows): { wholes: number; wrong: number } {
  if (!open.length) return { wholes: 1, wrong: 0 };
  const fits = burrows.filter((tap) => burrows.every((cell) => !flips(tap, cell) || open.includes(cell)));
  const [fewest] = open.map((cell) => fits.filter((tap) => flips(tap, cell))).sort((a, b) => a.length - b.length);
  const found = { wholes: 0, wrong: 0 };
  for (const tap of fewest) {
    const { wholes, wrong } = layCrosses(
      burrows,
      open.filter((cell) => !flips(tap, cell)),
    );
    found.wholes += wholes;
    found.wrong += wrong + (wholes ? 0 : 1);
  }
  return found;
}

function hangsTogether(burrows: readonly Cell[]): boolean {
  const reached = new Set([burrows[0]]);
  for (const cell of reached) for (const other of burrows) if (flips(cell, other)) reached.add(other);
  return reached.size === burrows.length;
}

const reachOf = (burrows: readonly Cell[], axis: 'x' | 'y') => Math.max(...burrows.map((b) => b[axis])) + 1;

const overlap = (a: Cell, b: Cell) => Math.abs(a.x - b.x) + Math.abs(a.y - b.y) < 3;

/** Crosses in a figure that is its own mirror image, or looks the same upside down. */
function layTaps({ lines, columns, taps: count }: Plan, cells: readonly Cell[], dice: Dice): Cell[] | undefined {
  const turns = dice.mix([true, false])[0];
  const taps: Cell[] = [];
  for (const { x, y } of dice.mix([...cells])) {
    const twin = { x: turns ? lines - 1 - x : x, y: columns - 1 - y };
    const both = isSameCell(twin, { x, y }) ? [twin] : [{ x, y }, twin];
    if (both.length > 1 && overlap(both[0], both[1])) continue;
    if (taps.length + both.length > count || both.some((tap) => taps.some((other) => overlap(tap, other)))) continue;
    taps.push(...both);
  }
  return taps.length === count ? taps : undefined;
}

function jigsaw(plan: Plan, dice: Dice): BurrowLevel[] {
  const { lines, columns, taps: count } = plan;
  const { cells } = new CellLayout(lines, columns, 1);
  const wider = new CellLayout(lines + 1, columns + 1, 1).cells;
  const isGood = (burrows: Cell[]) =>
    (['x', 'y'] as const).every((axis) => new Set(burrows.map((b) => b[axis])).size === reachOf(burrows, axis)) &&
    hangsTogether(burrows) &&
    layCrosses(burrows).wholes === 1;
  let best: { taps: Cell[]; whole: Cell[]; torn: Cell[]; value: number } | undefined;
  for (let tries = 0; tries < 4000; tries++) {
    const taps = layTaps(plan, cells, dice);
    if (!taps) continue;
    const all = wider.filter((cell) => taps.some((tap) => flips(tap, cell)));
    const whole = all.filter(({ x, y }) => x < lines && y < columns);
    if (all.length === whole.length || !isGood(whole) || reachOf(whole, 'x') < lines || reachOf(whole, 'y') < columns)
      continue;
    for (let tears = 0; tears < 12; tears++) {
      const arms = dice.mix(whole.filter((cell) => !taps.some((tap) => isSameCell(tap, cell))));
      const torn = all.filter((cell) => !arms.slice(0, Math.ceil(count * 0.9)).includes(cell));
      if (!isGood(torn)) continue;
      // The first garden leads the eye, the second leaves some ways to go wrong.
      const value = layCrosses(torn).wrong - 2 * layCrosses(whole).wrong;
      if (value <= (best?.value ?? -99) || canSolve(whole, count - 1) || canSolve(torn, count - 1)) continue;
      best = { taps, whole, torn, value };
    }
  }
  if (!best) throw new Error(`No garden was found for "${plan.ideas[0]}".`);
  const { taps, whole, torn } = best;
  const solution = cells.filter((cell) => taps.some((tap) => isSameCell(tap, cell))).map(wordOf);
  return [whole, torn].map((burrows, late) => ({
    idea: plan.ideas[late],
    board: Array.from({ length: reachOf(burrows, 'x') }, (_, x) =>
      Array.from({ length: reachOf(burrows, 'y') }, (_, y) =>
        burrows.some((b) => isSameCell(b, { x, y })) ? 'o' : '.',
      ).join(''),
    ),
    solution,
  }));
}

function draw({ ideas, boards, taps }: (typeof drawn)[keyof typeof drawn]): BurrowLevel[] {
  const solution = taps.split(' ');
  return boards.map((text, late) => {
    const board = text.split(' ');
    const burrows = board.flatMap((line, x) => [...line].flatMap((sign, y) => (sign === 'o' ? [{ x, y }] : [])));
    if (canSolve(burrows, solution.length - 1)) throw new Error(`Fewer taps do for "${ideas[late]}".`);
    return { idea: ideas[late], board, solution };
  });
}

export function make(): Record<string, BurrowLevel> {
  const diceOf = (number: number) => new Dice(seeded(seedOf(seed, 'board', number)));
  const pairs = [
    draw(drawn.one),
    jigsaw(jigsaws.three, diceOf(2)),
    jigsaw(jigsaws.five, diceOf(3)),
    draw(drawn.block),
    draw(drawn.field),
  ];
  return Object.fromEntries(pairs.flatMap((two, i) => two.map((level, late) => [57001 + i + 5 * late, level])));
}
