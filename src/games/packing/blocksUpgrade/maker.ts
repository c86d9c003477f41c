/*
 * Makes the boards of the game from a table of wishes. For each row makeStage scatters blocks,
 * drops boards for which no solution is found and keeps, out of 40 solved ones, the one whose
 * careless wins come closest to the wish, with a bonus for long answers on small boards. The
 * random numbers are seeded by stage and attempt, so another run gives the same boards.
 */
import { seeded, seedOf } from '../../../engine/random';
import { carelessWins, scatter, shortest, solve } from '../../../kits/makers/slideMerge';
import { type SlideMergeLevel, writeLevel } from '../../../kits/slideMerge/levels';
import type { SlideBoard } from '../../../kits/slideMerge/model';

interface Stage {
  blocks: number;
  levels: number;
  grid: [lines: number, columns: number];
  /** The sizes of the last levels, lines and columns; those before cover one cell. */
  sizes: string;
  /** How many of 100 careless players shall win: the fewer, the harder. */
  wins: number;
}

const stage = (blocks: number, levels: number, grid: [number, number], sizes: string, wins: number): Stage => ({
  blocks,
  levels,
  grid,
  sizes,
  wins,
});

/**
 * Two digits to a size: the last five levels cover 1 by 2, 1 by 2, 2 by 2, 2 by 2 and 3 by 3
 * cells.
 */
const growing = '12 12 22 22 33';

/** A short board and a long one for each level of the game. */
const stages: Stage[] = [
  stage(9, 8, [6, 5], growing, 100),
  stage(29, 13, [8, 7], growing, 96),
  stage(11, 10, [6, 5], growing, 94),
  stage(21, 13, [7, 6], growing, 88),
  stage(15, 11, [6, 6], growing, 86),
  stage(21, 13, [6, 6], growing, 82),
  stage(4, 3, [4, 3], '12 22 33', 78),
  stage(29, 13, [7, 7], growing, 76),
  stage(6, 4, [3, 4], '12 22 33', 70),
  stage(21, 13, [6, 6], growing, 70),
  stage(6, 6, [4, 4], '12 12 22 33', 62),
  stage(21, 13, [6, 6], growing, 64),
  stage(4, 3, [4, 3], '12 22 33', 54),
  stage(29, 14, [7, 7], growing, 58),
  stage(6, 4, [3, 4], '12 22 33', 44),
  stage(21, 15, [6, 6], growing, 50),
  stage(6, 6, [3, 4], '12 12 12 22', 34),
  stage(21, 15, [6, 6], growing, 36),
];

const candidates = 40;

/** What a stage asks for. */
export function ideaOf(number: number): string {
  // The first match below wins, so the tests must stay ordered from few blocks to many.
  const { blocks, levels, grid, wins } = stages[number - 1];
  if (number === 1) return 'merge from the smallest up';
  if (blocks <= 6)
    return wins > 55 ? 'a tiny board: keep room for what grows' : 'a tiny board on which hasty merges often jam';
  if (blocks <= 15) return 'get pairs in line past other blocks';
  if (levels > 13) return 'a longer chain in a crowd';
  // 7 by 6 makes 42 cells and counts as roomy; 6 by 6 makes exactly 36 and does not.
  return grid[0] * grid[1] > 36 ? 'find the pairs in a crowd' : 'a crowd with little room to grow';
}

function makeStage({ blocks: count, levels, grid, sizes, wins }: Stage, number: number): SlideMergeLevel {
  const last = sizes.split(' ').map(([x, y]) => ({ x: Number(x), y: Number(y) }));
  // With 8 levels and five sizes given, the first three levels cover one cell. There must be at
  // least as many levels as sizes.
  const board: SlideBoard = {
    lines: grid[0],
    columns: grid[1],
    sizes: [...Array(levels - last.length).fill({ x: 1, y: 1 }), ...last],
  };
  let best: { level: SlideMergeLevel; off: number } | undefined;
  for (let found = 0, seed = 0; found < candidates; seed++) {
    // scatter, solve and carelessWins draw from this one sequence, so an extra draw in one of them
    // shifts what the later ones get.
    const random = seeded(seedOf('blocksUpgrade', number, seed));
    const blocks = scatter(board, count, random);
    if (!blocks) continue;
    const isSmall = count <= 6;
    const solution = isSmall ? shortest(board, blocks, 30_000) : solve(board, blocks, random, 4);
    if (!solution) continue;
    found++;
    // Of two boards that are equally hard, a small one is the better puzzle with the longer answer.
    const won = [1, 2, 3, 4, 5].reduce((sum) => sum + carelessWins(board, blocks, random), 0);
    // Lower is better and may be negative: with 70 wished, 66 won and 5 swipes, a small board
    // scores 4 - 10 = -6. On a tie the earlier seed stays.
    const off = Math.abs(won - wins) - (isSmall ? 2 * solution.length : 0);
    if (!best || off < best.off) best = { level: writeLevel(board, blocks, solution), off };
  }
  return best!.level;
}

export const make = (): Record<number, SlideMergeLevel> =>
  Object.fromEntries(stages.map((one, i) => [i + 1, { idea: ideaOf(i + 1), ...makeStage(one, i + 1) }]));
