/*
 * Makes boards by trial: `draft` throws together a random one with the wanted features,
 * `playPlainly` plays it many times with the simple blocking rule, and `circleBoardFor` keeps the
 * draft whose share of wins is nearest to the wish. The dice passed in and the set `used` are
 * shared between calls, so the order of calls decides which boards come out.
 */
import { seeded } from '../../../../engine';
import { stepCounts } from '../../../../kits/graphs/links';
import { Dice } from '../../../../kits/makers/Dice';
import type { CircleLevel } from './board';
import { bestBlock, CatchSDAILogic, HexGrid } from './hex';

export type Board = Omit<CircleLevel, 'ground'>;

/** How often the plain player wins the board. */
export function playPlainly(
  { rows, cols, start, obscaleCount, stones = [], holes = [], first }: Board,
  isDuel: boolean,
  games: number,
): number {
  // Seeded by the number of games, so the same board and count give the same rate again.
  const dice = new Dice(seeded(games));
  const grid = new HexGrid(rows, cols, isDuel);
  const exits = grid.exits(holes, isDuel);
  const pool = grid.cells.filter((cell) => cell !== start && !stones.includes(cell) && !holes.includes(cell));
  let wins = 0;
  for (let game = 0; game < games; game++) {
    // Holes are not among the closed cells, because the runner may step into them and so escape.
    const runner = new CatchSDAILogic(grid, [...stones, ...dice.mix(pool).slice(0, obscaleCount)], start);
    // `first` counts for the opening block alone. The loop then ends in one of two ways: the
    // runner has no open neighbour, which is a win, or it stands on an exit.
    let next = first;
    do {
      runner.close(next ?? bestBlock(runner, exits, holes));
      next = undefined;
    } while (runner.searchBestPath(dice.random) && !exits.includes(runner.cell));
    if (!exits.includes(runner.cell)) wins++;
  }
  return wins / games;
}

/** What a board can have; an idea is one of them, or a mix. */
export type Feature = 'first steps' | 'open' | 'narrow' | 'hole' | 'holes' | 'off-centre' | 'broken ring' | 'bare';

const sizes = [
  [7, 7],
  [9, 7],
  [9, 8],
  [9, 9],
  [11, 8],
  [11, 9],
  [13, 9],
] as const;

function draft(features: readonly Feature[], mostRows: number, dice: Dice): Board | undefined {
  const has = (feature: Feature) => features.includes(feature);
  const [rows, cols] = has('narrow')
    ? [dice.between(9, mostRows, 1), dice.pick([6, 7])]
    : dice.pick(sizes.filter(([r]) => r <= mostRows));
  const grid = new HexGrid(rows, cols);
  // The die matters only for even widths: 8 columns give column 4 or 3, while 9 give 4 either way.
  const middle = grid.indexOf({ row: Math.floor(rows / 2), col: Math.floor((cols - dice.between(0, 1, 1)) / 2) });
  const around = (from: number, least: number, most: number) => {
    const steps = stepCounts(grid.links, [from]);
    return dice.mix(grid.cells.filter((cell) => steps[cell] >= least && steps[cell] <= most && !grid.isEdge(cell)));
  };
  const start = has('off-centre') ? around(middle, 2, 3)[0] : middle;
  if (has('first steps')) {
    // Nothing is left to chance where a hand points at a cell.
    const stones = around(start, 2, 4).slice(0, dice.between(5, 9, 1));
    // The stones lie at least two steps from the start, so the cell to its right, which the hand
    // shows, is free.
    return { rows, cols, start, obscaleCount: 0, stones, guide: [start + 1] };
  }
  const holeCount = has('holes') ? dice.between(2, 4, 1) : Number(has('hole'));
  const holes = around(start, 2, 3).slice(0, holeCount);
  const ring = has('broken ring') ? around(start, 2, 2).filter((cell) => !holes.includes(cell)) : [];
  const stones = ring.slice(0, dice.between(4, 7, 1));
  // An edge right beside the start would let the runner out after a single block, so such a draft
  // is dropped.
  if (holes.length < holeCount || stepCounts(grid.links, grid.exits(holes, false))[start] < 2) return undefined;
  const obscaleCount = has('bare') ? 0 : dice.between(2, has('broken ring') ? 4 : 14, 1);
  // Spreading a length of 0 adds nothing, so empty lists leave no key behind.
  return { rows, cols, start, obscaleCount, ...(stones.length && { stones }), ...(holes.length && { holes }) };
}

interface Wish {
  features: readonly Feature[];
  /** How often the plain player shall win. */
  rate: number;
  /**
   * At least 9 for 'narrow' and 7 otherwise.
   */
  mostRows: number;
}

/** The board that comes nearest to the wish and is not among those `used`, with its solution. */
export function circleBoardFor({ features, rate, mostRows }: Wish, dice: Dice, used: Set<string>) {
  const missOf = (board: Board) => Math.abs(playPlainly(board, false, 120) - rate);
  const drafts = Array.from({ length: 16 }, () => draft(features, mostRows, dice))
    .filter((board): board is Board => board !== undefined && !used.has(JSON.stringify(board)))
    .map((board) => ({ board, miss: missOf(board) }));
  // At least one draft must be left, since `reduce` throws on an empty list.
  const { board } = drafts.reduce((best, one) => (one.miss < best.miss ? one : best));
  used.add(JSON.stringify(board));
  const wins = playPlainly(board, false, 600);
  // Three deviations below what twenty runs should bring.
  const bot = Math.floor(20 * wins - 3 * Math.sqrt(20 * wins * (1 - wins)));
  // A rate of 0.8 gives `wins` 80 and `bot` 10, from 16 less about 5.4, rounded down.
  return { idea: features.join(' + '), ...board, wins: Math.round(100 * wins), solution: [{ bot }] };
}
