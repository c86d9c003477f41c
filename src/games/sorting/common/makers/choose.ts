import { seeded, seedOf } from '../../../../engine/random';
import { Dice } from '../../../../kits/makers/Dice';
import { forgives, hastyWins, positionsAfter } from '../../../../kits/makers/hastyStacks';
import { refine } from '../../../../kits/makers/refine';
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
}

const quickly = { most: 4000, haste: 4 };

/** There is a choice, and neither of the first two moves can spoil it. */
const isFair = <M>(puzzle: Puzzle<M>, start: Stacks, starts: number, effort?: typeof quickly): boolean =>
  positionsAfter(puzzle, start).length >= starts && forgives(puzzle, start, effort);

/** The same game, in which positions that count as one are one and the same object. */
function unified<M>(puzzle: Puzzle<M>): Puzzle<M> {
  const positions = new Map<string, Stacks>();
  const keys = new Map<Stacks, string>();
  const one = (stacks: Stacks) => {
    const key = puzzle.key(stacks);
    const known = positions.get(key);
    if (known) return known;
    positions.set(key, stacks);
    keys.set(stacks, key);
    return stacks;
  };
  return {
    ...puzzle,
    *next(stacks) {
      for (const [move, after] of puzzle.next(stacks)) yield [move, one(after)];
    },
    key: (stacks) => keys.get(stacks) ?? puzzle.key(stacks),
  };
}

/** Of a few fair deals the one that is as hard as asked for, with a short solution. */
export function choose<M, D extends Draft<M>>({
  seed,
  deal,
  fits,
  hardness,
  sample = 8,
  effort = 1,
  starts = 2,
}: Order<M, D>): D & { moves: M[] } {
  const dice = new Dice(seeded(seedOf(seed)));
  let best: { draft: D; moves: M[]; off: number } | undefined;
  for (let tries = 0, found = 0; found < effort * sample && tries < (best ? 300 * effort : 40_000); tries++) {
    const draft = deal(dice);
    if (!draft) continue;
    const { puzzle, start } = draft;
    if (!search(puzzle, start, quickly)?.length || !isFair(puzzle, start, starts, quickly)) continue;
    const moves = search(puzzle, start, { most: 8000, haste: 1 }) ?? search(puzzle, start)!;
    if (fits && !fits(draft, moves)) continue;
    found++;
    const off = Math.abs(1 - hardness - hastyWins(puzzle, start, dice.random, 24 * effort) / (24 * effort));
    if (!best || off < best.off) best = { draft, moves, off };
    if (off < 0.05) break;
  }
  if (!best) throw new Error(`No fair board for ${seed}.`);
  return { ...best.draft, moves: best.moves };
}

interface RefinedOrder<M, D> extends Pick<Order<M, D>, 'seed' | 'deal' | 'hardness' | 'starts'> {
  fits?: (draft: D) => boolean;
  /** How many deals are drawn before the first fair one. */
  patience?: number;
  /** How often all begins anew, if no board comes near enough. */
  rounds?: number;
}

/**
 * A fair board, changed bit by bit until as few hasty players win it as asked for, or nearly: `off` is by how much their
 * share differs. Nothing where no deal is fair.
 */
export function chooseRefined<M, D extends Draft<M>>({
  seed,
  deal,
  fits,
  hardness,
  starts = 2,
  patience = 1000,
  rounds = 1,
}: RefinedOrder<M, D>): (D & { moves: M[]; off: number }) | undefined {
  const random = seeded(seedOf(seed));
  const share = 1 - hardness;
  const offOf = (draft: D, least: number) => {
    const { puzzle, start } = draft;
    const game = unified(puzzle);
    /** Nothing where it is more than `least` off; a board that nobody wins may have no answer at all. */
    const measure = (players: number) => {
      const wins = hastyWins(game, start, random, players, players * (share + least));
      const off = Math.abs(wins / players - share);
      return wins && off <= least ? off : undefined;
    };
    if (measure(30) === undefined || !(fits?.(draft) ?? true)) return undefined;
    if (!isFair(puzzle, start, starts)) return undefined;
    // Of hundreds of boards some look hard by chance.
    return measure(150);
  };
  const best = refine(deal, offOf, random, { enough: near, patience: [patience, 80], starts: rounds });
  if (!best) return undefined;
  const { puzzle, start } = best.board;
  const moves = search(puzzle, start, { most: 8000, haste: 1 }) ?? search(puzzle, start)!;
  return { ...best.board, moves, off: best.off };
}
const near = 0.05;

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
