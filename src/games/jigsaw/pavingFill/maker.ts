import { type Point, seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { touchWord } from '../common/table/Table';
import { cellsOf, layoutOf, type Plot } from './things';

interface Plan {
  idea: string;
  size: readonly [line: number, row: number];
  /** The numbers that may occur. */
  numbers: readonly number[];
  /** No number stands within the field. */
  atEdge?: boolean;
  suits?(counts: readonly number[], plots: readonly Plot[]): boolean;
}

const upTo = (most: number) => Array.from({ length: most - 1 }, (_, i) => i + 2);
const has = (number: number, times: number) => (counts: readonly number[]) =>
  counts.filter((count) => count === number).length === times;
const isWide = ([line, column, farLine, farColumn]: Plot) => Math.abs(farColumn - column) > Math.abs(farLine - line);

// biome-ignore format: one level to a line
const plans: readonly Plan[] = [
  { idea: 'strips', size: [3, 3], numbers: upTo(3) },
  { idea: 'a square', size: [4, 3], numbers: upTo(4), suits: has(4, 1) },
  { idea: 'nothing but fours', size: [4, 4], numbers: [4] },
  { idea: 'six lies or stands', size: [5, 4], numbers: upTo(6), suits: (counts, plots) => new Set(plots.filter((_, i) => counts[i] === 6).map(isWide)).size === 2 },
  { idea: 'all at the edge', size: [5, 5], numbers: upTo(6), atEdge: true },
  { idea: 'one giant', size: [6, 5], numbers: [2, 3, 12], suits: has(12, 1) },
  { idea: 'nothing but twos', size: [6, 4], numbers: [2] },
  { idea: 'each number once', size: [7, 5], numbers: upTo(8), suits: (counts) => new Set(counts).size === counts.length },
  { idea: 'nothing but sixes', size: [6, 6], numbers: [6] },
  { idea: 'large plots first', size: [7, 6], numbers: upTo(10), suits: (counts) => counts.length < 11 },
  { idea: 'nothing but threes', size: [7, 6], numbers: [3] },
  { idea: 'chains of forced plots', size: [8, 6], numbers: upTo(8) },
  { idea: 'a wide field, all at the edge', size: [8, 6], numbers: upTo(12), atEdge: true },
  { idea: 'two giants', size: [9, 7], numbers: [2, 3, 4, 12], suits: has(12, 2) },
  { idea: 'the whole garden', size: [9, 7], numbers: upTo(8) },
];

/** A rectangle by its upper left and lower right cell, with the indexes of all. */
interface Rectangle {
  first: Point;
  last: Point;
  cells: number[];
}

function rectanglesOf({ size: [line, row], numbers }: Plan): Rectangle[] {
  const { cells } = layoutOf({ line, row });
  const spans = cells.flatMap((first) =>
    cells.filter(({ x, y }) => x >= first.x && y >= first.y).map((last) => ({ first, last })),
  );
  return spans
    .map(({ first, last }) => {
      const covered = cellsOf([first.x, first.y, last.x, last.y]);
      return { first, last, cells: covered.map(({ x, y }) => x * row + y) };
    })
    .filter((one) => numbers.includes(one.cells.length));
}

/** Cuts the field from the upper left on; the number stands in any corner of its plot. */
function draft(dice: Dice, { size: [line, row], atEdge, suits }: Plan, all: readonly Rectangle[]): Plot[] | undefined {
  const isTaken = Array<boolean>(line * row).fill(false);
  const plots: Plot[] = [];
  for (let cell = 0; cell >= 0; cell = isTaken.indexOf(false)) {
    const free = all.filter(({ cells }) => cells[0] === cell && !cells.some((one) => isTaken[one]));
    if (!free.length) return undefined;
    const { first, last, cells } = dice.pick(free);
    const corners = [first.x, last.x].flatMap((x) => [first.y, last.y].map((y) => ({ x, y })));
    const allowed = corners.filter(({ x, y }) => !atEdge || !(x % (line - 1)) || !(y % (row - 1)));
    if (!allowed.length) return undefined;
    const { x, y } = dice.pick(allowed);
    plots.push([x, y, first.x + last.x - x, first.y + last.y - y]);
    for (const one of cells) isTaken[one] = true;
  }
  const counts = plots.map((plot) => cellsOf(plot).length);
  return !suits || suits(counts, plots) ? plots : undefined;
}

/** How many wrong rectangles tempt at the start; −1 for a board with a second answer. */
function temptations(plots: readonly Plot[], { size: [line, row] }: Plan, all: readonly Rectangle[]): number {
  const numbers = new Map(plots.map((plot) => [plot[0] * row + plot[1], cellsOf(plot).length]));
  const choices = all.filter(({ first, last, cells }) => {
    const [number, ...more] = cells.filter((cell) => numbers.has(cell));
    const isCorner = [first.x, last.x].some((x) => [first.y, last.y].some((y) => x * row + y === number));
    return isCorner && !more.length && numbers.get(number) === cells.length;
  });
  const isTaken = Array<boolean>(line * row).fill(false);
  const answers = (): number => {
    const cell = isTaken.indexOf(false);
    if (cell < 0) return 1;
    let found = 0;
    for (const { cells } of choices) {
      if (found > 1 || cells[0] !== cell || cells.some((one) => isTaken[one])) continue;
      for (const one of cells) isTaken[one] = true;
      found += answers();
      for (const one of cells) isTaken[one] = false;
    }
    return found;
  };
  return answers() === 1 ? choices.length - plots.length : -1;
}

/** Of so many boards with one answer, the one with the most wrong turns. */
const drafts = 40;

function plotsOf(plan: Plan, dice: Dice): Plot[] {
  const all = rectanglesOf(plan);
  const found: { plots: Plot[]; hardness: number }[] = [];
  for (let attempt = 0; attempt < 300_000 && found.length < drafts; attempt++) {
    const plots = draft(dice, plan, all);
    const hardness = plots ? temptations(plots, plan, all) : -1;
    if (plots && hardness >= 0) found.push({ plots, hardness });
  }
  if (!found.length) throw new Error(`No board for "${plan.idea}".`);
  return found.sort((a, b) => b.hardness - a.hardness)[0].plots;
}

export function make() {
  const levels = plans.map((plan, i) => {
    const [line, row] = plan.size;
    const layout = layoutOf({ line, row });
    const plots = plotsOf(plan, new Dice(seeded(seedOf('pavingFill', i))));
    const solution = plots.map(([x, y, farX, farY]) =>
      touchWord(layout.middleOf({ x, y }), layout.middleOf({ x: farX, y: farY })),
    );
    return [62001 + i, { idea: plan.idea, line, row, plots, guide: !i || undefined, solution }];
  });
  return Object.fromEntries(levels);
}
