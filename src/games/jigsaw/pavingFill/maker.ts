/*
 * Makes the level records, one for each plan. The rectangles that suit a plan are laid at random
 * until they fill the field; each such draft is then solved, to make sure that it has one answer
 * and to count its wrong turns. The hardest of the boards found goes into the record, along with
 * the drags that solve it. The dice are seeded for each level, so the same plans give the same
 * boards again.
 */
import { type Point, seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { touchWord } from '../common/table/Table';
import { cellsOf, layoutOf, type PavingFillLevel, type Plot, plantOf, type Sign } from './things';

interface Plan {
  idea: string;
  size: readonly [line: number, row: number];
  /** The numbers that may occur. */
  numbers: readonly number[];
  /** No number stands within the field. */
  atEdge?: boolean;
  suits?(counts: readonly number[], plots: readonly Plot[]): boolean;
  /** What stands in place of some numbers. */
  signs?(counts: readonly number[]): (Sign | undefined)[];
  /** The player is told that all plots are squares. */
  isSquared?: boolean;
  /** What the lawns show once they are whole: no plot lies across two of its colours. */
  flowers?: readonly string[];
}

/**
 * upTo(4) gives 2, 3 and 4; a 1 occurs only where least is set to 1.
 */
const upTo = (most: number, least = 2) => Array.from({ length: most - least + 1 }, (_, i) => i + least);
const has = (number: number, times: number) => (counts: readonly number[]) =>
  counts.filter((count) => count === number).length === times;
const isSquare = ([line, column, farLine, farColumn]: Plot) =>
  Math.abs(farColumn - column) === Math.abs(farLine - line);

/** A "?" on the largest plots. */
const hidden = (times: number) => (counts: readonly number[]) => {
  // For the counts 3, 12, 4 and times = 1 the limit is 12, and only that plot is hidden. Equal
  // counts at the limit are hidden together.
  const least = counts.toSorted((a, b) => b - a)[times - 1];
  return counts.map((count) => (count >= least ? '?' : undefined));
};
/** Each of these numbers is a plant of its own. */
const planted = (signs: Readonly<Record<number, Sign>>) => (counts: readonly number[]) =>
  counts.map((count) => signs[count]);
const hasAll = (numbers: readonly number[]) => (counts: readonly number[]) =>
  numbers.every((number) => counts.filter((count) => count === number).length > 1);

/**
 * Each string is one line of the field and must be exactly row long, since isPlot joins them and
 * reads them by cell index. The dot counts as a colour too, so no plot crosses the outline.
 */
const heart = ['.......', '.rr.rr.', 'rrrrrrr', 'rrrrrrr', '.rrrrr.', '..rrr..', '...r...'];
const cat = ['o.....o', 'oo...oo', 'ooooooo', 'onooono', 'ooooooo', 'ooonooo', '.ooooo.'];
const butterfly = ['pp...pp', 'ppp.ppp', 'pppnppp', '.ppnpp.', '..pnp..', '.ppnpp.', 'ppp.ppp', 'pp...pp'];
/** Few enough plots, and not many that are only tapped. */
const isCalm = (most: number) => (counts: readonly number[]) =>
  counts.length <= most && counts.filter((count) => count === 1).length < 6;

// biome-ignore format: one level to a line
const plans: readonly Plan[] = [
  { idea: 'strips', size: [3, 3], numbers: upTo(3) },
  { idea: 'a square is drawn aslant', size: [4, 3], numbers: upTo(4), suits: (counts, plots) => has(4, 1)(counts) && isSquare(plots[counts.indexOf(4)]) },
  { idea: 'nothing but fours', size: [4, 4], numbers: [4] },
  { idea: 'a 1 is tapped', size: [5, 4], numbers: [1, 2, 3, 4, 6], suits: has(1, 3) },
  { idea: 'all at the edge', size: [5, 5], numbers: upTo(6), atEdge: true },
  { idea: 'a "?" gets what is left', size: [6, 5], numbers: [2, 3, 4, 9, 12], suits: (counts) => counts.filter((count) => count > 4).length === 1, signs: hidden(1) },
  { idea: 'nothing but twos', size: [6, 4], numbers: [2] },
  { idea: 'the same plant, the same number', size: [6, 5], numbers: [3, 4, 6], suits: hasAll([3, 4]), signs: planted({ 3: 'carrot', 4: 'corn' }) },
  { idea: 'nothing but sixes', size: [6, 6], numbers: [6] },
  { idea: 'the flowers grow into a heart', size: [7, 7], numbers: upTo(10, 1), suits: isCalm(17), flowers: heart },
  { idea: 'nothing but "?"', size: [5, 5], numbers: [1, 2, 3, 4, 6], signs: (counts) => counts.map(() => '?') },
  { idea: 'two plants, twice as many', size: [7, 6], numbers: [2, 3, 4, 6, 8], suits: hasAll([3, 6]), signs: planted({ 3: 'carrot', 6: 'carrot 2' }) },
  { idea: 'what will the flowers show?', size: [7, 7], numbers: upTo(10, 1), suits: isCalm(18), flowers: cat },
  { idea: 'nothing but squares', size: [7, 7], numbers: [1, 4, 9, 16], isSquared: true, suits: (counts) => counts.includes(9) && isCalm(12)(counts), signs: (counts) => counts.map(() => '?') },
  { idea: 'the whole garden', size: [8, 7], numbers: upTo(10, 1), suits: isCalm(22), flowers: butterfly, signs: planted({ 2: 'carrot', 4: 'carrot 2', 3: 'corn' }) },
];

/** A rectangle by its upper left and lower right cell, with the indexes of all. */
interface Rectangle {
  first: Point;
  last: Point;
  cells: number[];
}

/**
 * Pairs each cell with those neither above nor left of it, which gives all rectangles, 36 on a
 * field of 3 by 3. Their cells run line by line, so cells[0] is the upper left one; draft and
 * temptations rely on that.
 */
function rectanglesOf([line, row]: Plan['size']): Rectangle[] {
  const { cells } = layoutOf({ line, row });
  const spans = cells.flatMap((first) =>
    cells.filter(({ x, y }) => x >= first.x && y >= first.y).map((last) => ({ first, last })),
  );
  return spans.map(({ first, last }) => {
    const covered = cellsOf([first.x, first.y, last.x, last.y]);
    return { first, last, cells: covered.map(({ x, y }) => x * row + y) };
  });
}

const isSquareOne = ({ first, last }: Rectangle) => last.x - first.x === last.y - first.y;

function isPlot({ numbers, isSquared, flowers = [] }: Plan, one: Rectangle): boolean {
  const { cells } = one;
  if (isSquared && !isSquareOne(one)) return false;
  const colours = new Set(flowers.length ? cells.map((cell) => flowers.join('')[cell]) : []);
  return numbers.includes(cells.length) && colours.size < 2;
}

/** Cuts the field from the upper left on; the number stands in any corner of its plot. */
function draft(
  dice: Dice,
  { size: [line, row], atEdge, suits, flowers }: Plan,
  all: readonly Rectangle[],
): Plot[] | undefined {
  const isTaken = Array<boolean>(line * row).fill(false);
  const plots: Plot[] = [];
  // All cells before the first free one are taken, so that one must be the upper left of its plot.
  // On a full field indexOf gives −1, which ends the loop. Where nothing fits, the draft is
  // dropped and boardOf tries again.
  for (let cell = 0; cell >= 0; cell = isTaken.indexOf(false)) {
    const free = all.filter(({ cells }) => cells[0] === cell && !cells.some((one) => isTaken[one]));
    if (!free.length) return undefined;
    const picked = dice.pick(free);
    // The outline of a picture leaves scraps enough.
    const other = flowers ? dice.pick(free) : picked;
    const { first, last, cells } = other.cells.length > picked.cells.length ? other : picked;
    const corners = [first.x, last.x].flatMap((x) => [first.y, last.y].map((y) => ({ x, y })));
    // x % (line - 1) is 0 only on the first and the last line: of 5 lines, 0 and 4 pass and 2 does
    // not.
    const allowed = corners.filter(({ x, y }) => !atEdge || !(x % (line - 1)) || !(y % (row - 1)));
    if (!allowed.length) return undefined;
    const { x, y } = dice.pick(allowed);
    // First plus last minus the number is the opposite corner: from 0, 1 to 2, 3 with the number
    // at 0, 3 it gives 2, 1.
    plots.push([x, y, first.x + last.x - x, first.y + last.y - y]);
    for (const one of cells) isTaken[one] = true;
  }
  const counts = plots.map((plot) => cellsOf(plot).length);
  return !suits || suits(counts, plots) ? plots : undefined;
}

type Signed = Pick<PavingFillLevel, 'plots' | 'signs'>;

/**
 * How many wrong rectangles tempt at the start; −1 for a board with a second answer. Of what a sign hides, it takes
 * no number for granted.
 */
function temptations({ plots, signs = [] }: Signed, [, row]: Plan['size'], all: readonly Rectangle[]): number {
  const owners = new Map(plots.map(([line, column], i) => [line * row + column, i]));
  // Collects each rectangle that could pass for a plot: exactly one number in it, at a corner, and
  // a size that fits.
  const choices = all.flatMap(({ first, last, cells }) => {
    const [number, ...more] = cells.filter((cell) => owners.has(cell));
    const isCorner = [first.x, last.x].some((x) => [first.y, last.y].some((y) => x * row + y === number));
    if (!isCorner || more.length) return [];
    const owner = owners.get(number)!;
    const plant = signs[owner] ? plantOf(signs[owner]) : undefined;
    // A shown count must be met exactly. A sign only gives a divisor: "?" takes any size, "carrot
    // 2" any even one.
    if (plant ? cells.length % plant.times : cells.length !== cellsOf(plots[owner]).length) return [];
    // A "carrot 2" on 6 cells makes each 3, so a "carrot" must then cover 3.
    return [{ cells, plant: plant?.name, each: cells.length / (plant?.times ?? 1) }];
  });
  const isTaken = Array<boolean>(Math.max(...all.map(({ cells }) => cells.at(-1)!)) + 1).fill(false);
  const known = new Map<string, number>();
  // Tries each choice on the first free cell and counts the ways to fill the field. As a choice
  // holds just one number, a full field uses each number once. The search gives up after a second
  // answer, so a result above 1 is no exact count.
  const answers = (): number => {
    const cell = isTaken.indexOf(false);
    if (cell < 0) return 1;
    let found = 0;
    for (const { cells, plant, each } of choices) {
      if (found > 1 || cells[0] !== cell || cells.some((one) => isTaken[one])) continue;
      const before = plant && known.get(plant);
      if (plant && (before ?? each) !== each) continue;
      if (plant) known.set(plant, each);
      for (const one of cells) isTaken[one] = true;
      found += answers();
      for (const one of cells) isTaken[one] = false;
      // Only the call that first fixed the plant's number takes it back; otherwise a plot laid
      // earlier would lose its say.
      if (plant && !before) known.delete(plant);
    }
    return found;
  };
  // The choices include the right rectangle of each plot; without those the wrong ones remain: 9
  // choices for 4 plots make 5.
  return answers() === 1 ? choices.length - plots.length : -1;
}

/** Of so many boards with one answer, the one with the most wrong turns. */
const drafts = 40;

function boardOf(plan: Plan, dice: Dice): Signed {
  const all = rectanglesOf(plan.size);
  // Boards are cut from these alone but tested against a wider set, since a player may also draw
  // shapes the plan leaves out.
  const fit = all.filter((one) => isPlot(plan, one));
  const found: { board: Signed; hardness: number }[] = [];
  for (let attempt = 0; attempt < 300_000 && found.length < drafts; attempt++) {
    const plots = draft(dice, plan, fit);
    if (!plots) continue;
    const board = { plots, signs: plan.signs?.(plots.map((plot) => cellsOf(plot).length)) };
    const hardness = temptations(board, plan.size, plan.isSquared ? all.filter(isSquareOne) : all);
    // Who draws other shapes than he was told to shall not find another answer either.
    const isSure = !plan.isSquared || temptations({ plots }, plan.size, all) >= 0;
    if (hardness >= 0 && isSure) found.push({ board, hardness });
  }
  if (!found.length) throw new Error(`No board for "${plan.idea}".`);
  return found.sort((a, b) => b.hardness - a.hardness)[0].board;
}

export function make() {
  const levels = plans.map((plan, i) => {
    const [line, row] = plan.size;
    const layout = layoutOf({ line, row });
    // The seed hangs on the place in the list, so putting a plan in between changes the boards and
    // ids of those after it.
    const { plots, signs } = boardOf(plan, new Dice(seeded(seedOf('pavingFill', i))));
    const solution = plots.map(([x, y, farX, farY]) =>
      touchWord(layout.middleOf({ x, y }), layout.middleOf({ x: farX, y: farY })),
    );
    const { idea, flowers } = plan;
    // With undefined instead of false the key drops out when written as JSON. Inside the signs an
    // undefined becomes null there, which the level's type allows for.
    return [62001 + i, { idea, line, row, plots, signs, flowers, guide: !i || undefined, solution }];
  });
  return Object.fromEntries(levels);
}
