import { seeded, seedOf } from '../../../../engine/random';
import { Dice } from '../../../../kits/makers/Dice';
import type { Stacks } from '../../../../kits/stackSort/model';
import { type Puzzle, search } from '../../../../kits/stackSort/solve';

export interface Draft<M> {
  puzzle: Puzzle<M>;
  start: Stacks;
}

interface Order<M, D> {
  seed: string;
  /** Nothing for a deal that came out wrong. */
  deal: (dice: Dice) => D | undefined;
  /** Whether a solved deal shows the level's idea. */
  fits?: (draft: D, solution: M[]) => boolean;
  /** From 0 to 1: how seldom a hasty player shall win. */
  hardness: number;
  /** How many fair deals are compared at most. */
  sample?: number;
  /** How many times as many, and as many players, for a board that deserves it. */
  effort?: number;
  /** With fewer first moves there is nothing to choose. */
  starts?: number;
  /** How many deals are drawn before the first fair one. */
  patience?: number;
}

const quickly = { most: 4000, haste: 4 };

/** Neither of the first two moves can spoil it. */
function isFair<M>(puzzle: Puzzle<M>, start: Stacks, starts: number): boolean {
  const firsts = [...puzzle.next(start)].map(([, after]) => after);
  const isOpen = (stacks: Stacks) => search(puzzle, stacks, quickly) !== undefined;
  return (
    firsts.length >= starts &&
    firsts.every(isOpen) &&
    firsts.every((first) => [...puzzle.next(first)].every(([, second]) => isOpen(second)))
  );
}

/** The share of players who win by always taking a move that looks like progress, and never going back. */
function hastyShare<M>(puzzle: Puzzle<M>, start: Stacks, dice: Dice, players = 24): number {
  const wins = () => {
    const seen = new Set<string>();
    for (let stacks = start; seen.size < 120; ) {
      if (puzzle.isWon(stacks)) return true;
      seen.add(puzzle.key(stacks));
      const left = puzzle.estimate(stacks);
      const all = [...puzzle.next(stacks)].map(([, after]) => after).filter((after) => !seen.has(puzzle.key(after)));
      if (!all.length) break;
      const better = all.filter((after) => puzzle.estimate(after) < left);
      stacks = dice.pick(better.length ? better : all);
    }
    return false;
  };
  return Array.from({ length: players }, wins).filter(Boolean).length / players;
}

/** Of a few fair deals the one that is as hard as asked for, with a short solution. */
export function choose<M, D extends Draft<M>>(order: Order<M, D>): D & { moves: M[] } {
  const best = chooseIfFair(order);
  if (!best) throw new Error(`No fair board for ${order.seed}.`);
  return best;
}

/** As `choose`, or nothing where no deal is fair. */
export function chooseIfFair<M, D extends Draft<M>>({
  seed,
  deal,
  fits,
  hardness,
  sample = 8,
  effort = 1,
  starts = 2,
  patience = 40_000,
}: Order<M, D>): (D & { moves: M[] }) | undefined {
  const dice = new Dice(seeded(seedOf(seed)));
  let best: { draft: D; moves: M[]; off: number } | undefined;
  for (let tries = 0, found = 0; found < effort * sample && tries < (best ? 300 * effort : patience); tries++) {
    const draft = deal(dice);
    if (!draft) continue;
    const { puzzle, start } = draft;
    if (!search(puzzle, start, quickly)?.length || !isFair(puzzle, start, starts)) continue;
    const moves = search(puzzle, start, { most: 8000, haste: 1 }) ?? search(puzzle, start)!;
    if (fits && !fits(draft, moves)) continue;
    found++;
    const off = Math.abs(1 - hardness - hastyShare(puzzle, start, dice, 24 * effort));
    if (!best || off < best.off) best = { draft, moves, off };
    if (off < 0.05) break;
  }
  return best && { ...best.draft, moves: best.moves };
}

/** 1 to `count`. */
export const upTo = (count: number): number[] => Array.from({ length: count }, (_, i) => i + 1);

/** Cuts a row of items into stacks of uneven heights between 1 and `capacity`. */
export function spread(items: readonly number[], count: number, capacity: number, dice: Dice): number[][] {
  const heights = Array<number>(count).fill(1);
  for (let left = items.length - count; left > 0; left--)
    heights[dice.pick(heights.flatMap((height, i) => (height < capacity ? [i] : [])))]++;
  const row = [...items];
  return heights.map((height) => row.splice(0, height));
}

/** So many items of each kind, mixed in runs of up to `run`. */
export function mixedRuns(
  counts: readonly (readonly [kind: number, count: number])[],
  run: number,
  dice: Dice,
): number[] {
  const runs: number[][] = [];
  for (const [kind, count] of counts)
    for (let left = count; left > 0; ) {
      const length = Math.min(left, dice.between(1, run, 1));
      runs.push(Array<number>(length).fill(kind));
      left -= length;
    }
  return dice.mix(runs).flat();
}
