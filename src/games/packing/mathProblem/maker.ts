import { Draws } from '../../../core/services/Draws';
import { type Random, seeded, seedOf } from '../../../engine/random';
import type { Cell } from '../../../kits/grids/cells';
import { carelessWins, scatter, shortest, solve } from '../../../kits/makers/slideMerge';
import { readBoard, type SlideMergeLevel, writeLevel } from '../../../kits/slideMerge/levels';
import { coverOf, type SlideBoard } from '../../../kits/slideMerge/model';

const firstPrefab = 82001;
const levelCount = 160;

type Made = SlideMergeLevel & { idea: string };

/** A sort of boards. Neighbours in the list are of different sorts. */
interface Idea {
  name: string;
  /** The level that shows it first. */
  from: number;
  /** The sizes through which blocks grow, lines and columns. None is narrower or lower than the one before. A board takes the last of them. */
  sizes: string;
  levels: [least: number, most: number];
  blocks: [least: number, most: number];
  /** From the smallest block that is there to the last, at least so many sizes. */
  chain: number;
}

const sort = (
  from: number,
  name: string,
  sizes: string,
  levels: Idea['levels'],
  blocks: Idea['blocks'],
  chain = 3,
): Idea => ({ from, name, sizes, levels, blocks, chain });

const ideas: readonly Idea[] = [
  sort(5, 'every merge grows: keep room for it', '11 12 22 23 33', [3, 5], [3, 10]),
  sort(6, 'many small blocks: stop one with another', '11 11 11 11 11 11 11 12 22', [4, 9], [5, 20]),
  sort(7, 'bars are hard to get past each other', '12 12 12 12 22 24', [4, 6], [4, 12]),
  sort(9, 'towers need room above and below', '11 21 21 21 22 32 33', [5, 7], [5, 14]),
  sort(11, 'a long chain that ends large', '11 11 11 11 11 12 12 22 33', [6, 9], [5, 20], 6),
  sort(15, 'bars that widen to slabs', '11 11 12 12 12 23 23 33', [6, 8], [7, 18]),
  sort(24, 'big squares wall the small ones in', '11 11 11 22 22 22 33', [6, 7], [7, 18]),
  sort(34, 'bars of three cut the board in two', '11 11 11 12 13 13 23 33', [6, 8], [8, 20]),
  sort(46, 'towers of three close whole lanes', '11 11 11 21 31 31 32 33', [6, 8], [9, 22]),
  sort(59, 'a crowd of bars with small ones between', '11 11 12 12 12 12 22 23 33', [8, 9], [12, 22]),
  sort(72, 'a crowd of towers with small ones between', '11 11 21 21 21 21 22 32 33', [8, 9], [12, 22]),
  sort(86, 'a crowd in which squares come early', '11 11 11 12 22 22 22 23 33', [8, 9], [13, 24]),
  sort(100, 'a crowd with bars of two and of three', '11 11 11 12 12 13 13 23 33', [8, 9], [13, 24]),
  sort(115, 'towers that swell into blocks', '11 11 11 21 21 21 32 32 33', [7, 9], [10, 22]),
  sort(130, 'beams as long as the board', '11 11 11 12 12 14 14 24', [7, 8], [10, 22]),
  sort(146, 'nothing stays small', '11 12 12 22 22 23 33', [6, 7], [8, 18]),
];

/** The first levels teach a thing at a time. */
const lessons: readonly (readonly [sizes: string, board: string, idea: string])[] = [
  ['11 11 11', '..b/.../.../a.a', 'two alike merge'],
  ['11 11 11', 'a.b./..../..../..a.', 'get in line first'],
  ['11 12 22', 'bb../..../..../...a/a...', 'merged blocks grow'],
  ['11 12 22 33', 'a.cc/..cc/..../bb.a', 'find room for what grows'],
];

const sizesOf = (text: string): Cell[] => text.split(' ').map(([x, y]) => ({ x: Number(x), y: Number(y) }));

/** A letter tells the level of the block that covers its cell. */
function lesson([sizeText, picture, idea]: (typeof lessons)[number]): Made {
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
  return { idea, ...writeLevel(board, start, shortest(board, start)!) };
}

interface Draft {
  level: SlideMergeLevel;
  /** The share of careless players who lose. */
  lost: number;
}

/** A longer answer is a chore. */
const mostSwipes = 38;
/** On emptier boards nothing is ever in the way. */
const leastCover = 0.55;
/** Fuller ones can hardly ever be won. */
const mostCover = 0.84;

function draft(idea: Idea, random: Random): Draft | undefined {
  const draws = new Draws(random);
  const sizes = sizesOf(idea.sizes).slice(-draws.getRandomNum(...idea.levels));
  const columns = draws.getRandomNum(3, 6);
  // Screens are tall.
  const lines = Math.max(4, columns + draws.getRandomNum(0, 2));
  const scattered = scatter({ lines, columns, sizes }, draws.getRandomNum(...idea.blocks), random);
  if (!scattered) return undefined;
  const covered = coverOf({ lines, columns, sizes }, scattered).filter((block) => block >= 0).length;
  if (covered < leastCover * lines * columns || covered > mostCover * lines * columns) return undefined;
  // The chain begins with the smallest block that is there.
  const unused = Math.min(...scattered.map((block) => block!.level)) - 1;
  const board: SlideBoard = { lines, columns, sizes: sizes.slice(unused) };
  if (board.sizes.length < idea.chain) return undefined;
  const blocks = scattered.map((block) => ({ ...block!, level: block!.level - unused }));
  const solution = blocks.length <= 6 ? shortest(board, blocks, 8000) : solve(board, blocks, random, 2);
  if (!solution || solution.length < 3 || solution.length > mostSwipes) return undefined;
  const lost = 1 - carelessWins(board, blocks, random) / 20;
  return { level: writeLevel(board, blocks, solution), lost };
}

const draftsPerIdea = 160;
const mostSeeds = 9000;

function draftsOf(idea: Idea, number: number): Draft[] {
  const drafts: Draft[] = [];
  for (let seed = 0; drafts.length < draftsPerIdea && seed < mostSeeds; seed++) {
    const made = draft(idea, seeded(seedOf('mathProblem', number, seed)));
    if (made) drafts.push(made);
  }
  return drafts;
}

/** From 0 to 1: harder from level to level, with a breather after every ten. */
const hardnessOf = (level: number) => (level / levelCount) * (0.85 + 0.15 * (((level - 1) % 10) / 9));

export function make(): Record<number, Made> {
  const drafts = new Map(ideas.map((idea, i) => [idea, draftsOf(idea, i)]));
  const levels = lessons.map(lesson);
  while (levels.length < levelCount) {
    const number = levels.length + 1;
    const fresh = ideas.find(({ from }) => from === number);
    const hardness = hardnessOf(number) * (fresh ? 0.6 : 1);
    const before = levels[levels.length - 1].grid.join();
    // Both keep rising: the length of the answer, and how many lose who don't look ahead.
    const options = (fresh ? [fresh] : ideas.filter(({ from }) => from < number)).flatMap((idea) => {
      const waited = levels.length - levels.findLastIndex((level) => level.idea === idea.name);
      return drafts.get(idea)!.map((draft) => ({
        idea,
        draft,
        off:
          Math.abs(draft.level.solution.length - (4 + 30 * hardness)) +
          16 * Math.abs(draft.lost - 0.9 * hardness ** 0.8) +
          (draft.level.grid.join() === before ? 2 : 0) +
          (waited === 1 ? 20 : -0.4 * Math.min(waited, 10)),
      }));
    });
    const { idea, draft } = options.reduce((a, b) => (b.off < a.off ? b : a));
    const pool = drafts.get(idea)!;
    pool.splice(pool.indexOf(draft), 1);
    levels.push({ idea: idea.name, ...draft.level });
  }
  return Object.fromEntries(levels.map((level, i) => [firstPrefab + i, level]));
}
