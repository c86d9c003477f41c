import { Draws } from '../../../core/Draws';
import { type Random, seeded, seedOf } from '../../../engine/random';
import type { Cell } from '../../../kits/grids/cells';
import { carelessWins, scatter, shortest, solve } from '../../../kits/makers/slideMerge';
import { readBoard, type SlideMergeLevel, writeLevel } from '../../../kits/slideMerge/levels';
import { coverOf, type SlideBoard } from '../../../kits/slideMerge/model';

const firstPrefab = 82001;
const levelCount = 160;

/** A sort of boards. Neighbours in the list are of different sorts. */
interface Idea {
  /** The sizes through which blocks grow, lines and columns. A board takes the last of them. */
  sizes: string;
  levels: [least: number, most: number];
  blocks: [least: number, most: number];
}

const ideas: readonly Idea[] = [
  // Few blocks in a narrow place, and all of them grow.
  { sizes: '11 12 22 23 33', levels: [3, 5], blocks: [3, 9] },
  // Many small ones.
  { sizes: '11 11 11 11 11 11 11 12 22', levels: [4, 9], blocks: [5, 16] },
  // Bars, which are hard to get past each other.
  { sizes: '12 12 12 12 22 24', levels: [3, 6], blocks: [4, 10] },
  // A long chain that ends large.
  { sizes: '11 11 11 11 11 12 12 22 33', levels: [5, 9], blocks: [5, 14] },
  // Towers.
  { sizes: '11 21 21 21 22 32 33', levels: [3, 7], blocks: [4, 11] },
];

/** The first levels teach a thing at a time: merge, get in line, grow, find room. */
const lessons: readonly (readonly [sizes: string, board: string])[] = [
  ['11 11 11', '..b/.../.../a.a'],
  ['11 11 11', 'a.b./..../..../..a.'],
  ['11 12 22', 'bb../..../..../...a/a...'],
  ['11 12 22 33', 'a.cc/..cc/..../bb.a'],
];

const sizesOf = (text: string): Cell[] => text.split(' ').map(([x, y]) => ({ x: Number(x), y: Number(y) }));

/** A letter tells the level of the block that covers its cell. */
function lesson([sizeText, picture]: (typeof lessons)[number]): SlideMergeLevel {
  const sizes = sizesOf(sizeText);
  const rows = picture.split('/');
  const blocks: SlideMergeLevel['blocks'] = [];
  rows.forEach((row, x) => {
    [...row].forEach((letter, y) => {
      const level = letter.charCodeAt(0) - 96;
      if (level > 0 && rows[x - 1]?.[y] !== letter && !(sizes[level - 1].y > 1 && row[y - 1] === letter))
        blocks.push([level, x, y]);
    });
  });
  const level: SlideMergeLevel = {
    grid: [rows.length, rows[0].length],
    sizes: sizes.map(({ x, y }) => [x, y]),
    blocks,
    solution: [],
  };
  const { board, blocks: start } = readBoard(level);
  return writeLevel(board, start, shortest(board, start)!);
}

interface Draft {
  level: SlideMergeLevel;
  /** Swipes of the answer, and the more the fewer careless players win. */
  hardness: number;
}

/** A longer answer is a chore. */
const mostSwipes = 24;
/** On emptier boards nothing is ever in the way. */
const leastCover = 0.55;

function draft(idea: Idea, random: Random): Draft | undefined {
  const draws = new Draws(random);
  const sizes = sizesOf(idea.sizes).slice(-draws.getRandomNum(...idea.levels));
  const columns = draws.getRandomNum(3, 6);
  // Screens are tall.
  const lines = Math.max(4, columns + draws.getRandomNum(0, 2));
  const scattered = scatter({ lines, columns, sizes }, draws.getRandomNum(...idea.blocks), random);
  if (!scattered) return undefined;
  const covered = coverOf({ lines, columns, sizes }, scattered).filter((block) => block >= 0).length;
  if (covered < leastCover * lines * columns) return undefined;
  // The chain begins with the smallest block that is there.
  const unused = Math.min(...scattered.map((block) => block!.level)) - 1;
  const board: SlideBoard = { lines, columns, sizes: sizes.slice(unused) };
  if (board.sizes.length < 3) return undefined;
  const blocks = scattered.map((block) => ({ ...block!, level: block!.level - unused }));
  const solution = blocks.length <= 6 ? shortest(board, blocks, 20_000) : solve(board, blocks, random, 4);
  if (!solution || solution.length < 3 || solution.length > mostSwipes) return undefined;
  const lost = 1 - (carelessWins(board, blocks, random) + carelessWins(board, blocks, random)) / 40;
  return { level: writeLevel(board, blocks, solution), hardness: solution.length + 30 * lost };
}

const draftsPerIdea = 1500;

function draftsOf(idea: Idea, number: number): Draft[] {
  const drafts: Draft[] = [];
  for (let seed = 0; drafts.length < draftsPerIdea; seed++) {
    const made = draft(idea, seeded(seedOf('mathProblem', number, seed)));
    if (made) drafts.push(made);
  }
  return drafts;
}

/** Harder from level to level, with a breather after every ten. */
const wanted = (level: number) => (4 + (44 * level) / levelCount) * (0.85 + 0.15 * (((level - 1) % 10) / 9));

export function make(): Record<number, SlideMergeLevel> {
  const drafts = ideas.map(draftsOf);
  const levels = lessons.map(lesson);
  while (levels.length < levelCount) {
    const number = levels.length + 1;
    const pool = drafts[number % ideas.length];
    const before = levels[levels.length - 1].grid.join();
    const off = ({ level, hardness }: Draft) =>
      Math.abs(hardness - wanted(number)) + (level.grid.join() === before ? 5 : 0);
    const best = pool.reduce((a, b) => (off(b) < off(a) ? b : a));
    pool.splice(pool.indexOf(best), 1);
    levels.push(best.level);
  }
  return Object.fromEntries(levels.map((level, i) => [firstPrefab + i, level]));
}
