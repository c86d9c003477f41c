import { seeded, seedOf } from '../../engine/random';
import { runLength, type StackMove, type Stacks, writeMove } from '../stackSort/model';
import { type Puzzle, search } from '../stackSort/solve';
import { type StackLevel, stackPuzzle } from '../timedStacks/model';
import { Dice } from './Dice';

export interface StackPlan {
  idea: string;
  kinds: number;
  capacity?: number;
  /** The sizes of the holders that start empty. */
  empty?: number[];
  /** Further holders, over which the pieces are spread: the room lies in bits on top of them all. */
  spread?: number;
  /** So many kinds fill two holders. */
  twins?: number;
  spares?: number;
  /** The largest share of careless players that may win. */
  easiest?: number;
}

/** Far apart first, so that few kinds are easy to tell. */
const kindOrder = [0, 2, 5, 3, 6, 7, 1, 8, 4, 10];

function deal({ kinds, capacity = 4, empty = [], spread = 0, twins = 0 }: StackPlan, dice: Dice): Stacks {
  const used = dice.mix(kindOrder.slice(0, Math.max(kinds, 6))).slice(0, kinds);
  const pieces = dice.mix([...used, ...used.slice(0, twins)].flatMap((kind) => Array<number>(capacity).fill(kind)));
  const heights = Array<number>(kinds + twins + spread).fill(capacity);
  for (let room = spread * capacity; room > 0; room--)
    heights[dice.pick([...heights.keys()].filter((i) => heights[i] > 1))]--;
  return [...heights.map((height) => pieces.splice(0, height)), ...empty.map(() => [])];
}

/** The share of players who win by any moves that lead somewhere new. */
function carelessShare(puzzle: Puzzle<StackMove>, start: Stacks, dice: Dice, players: number): number {
  let wins = 0;
  for (let player = 0; player < players; player++) {
    const seen = new Set<string>();
    let stacks: Stacks | undefined = start;
    while (stacks && !puzzle.isWon(stacks)) {
      seen.add(puzzle.key(stacks));
      stacks = dice.mix([...puzzle.next(stacks)]).find(([, after]) => !seen.has(puzzle.key(after)))?.[1];
    }
    if (stacks) wins++;
  }
  return wins / players;
}

/** Whether the board can still be won after any first two moves. */
function forgives(puzzle: Puzzle<StackMove>, start: Stacks): boolean {
  const after = (stacks: Stacks) => [...puzzle.next(stacks)].map(([, next]) => next);
  const firsts = after(start);
  const openings = new Map([...firsts, ...firsts.flatMap(after)].map((stacks) => [puzzle.key(stacks), stacks]));
  return [...openings.values()].every((stacks) => search(puzzle, stacks, { most: 1500, haste: 5 }));
}

/** Of a batch of boards for each plan, the forgiving one that the fewest careless players win. Batches grow. */
export function makeStacks<P extends StackPlan>(
  game: string,
  plans: readonly P[],
  isWholeRun = false,
  ownPuzzle?: (plan: P) => Puzzle<StackMove>,
) {
  const levels = plans.map((plan, i) => {
    const dice = new Dice(seeded(seedOf(game, i)));
    const { idea, kinds, twins = 0, spread = 0, capacity = 4, empty = [], spares = 1, easiest = 1 } = plan;
    const filled = Array<number>(kinds + twins + spread).fill(capacity);
    const sizes = empty.some((size) => size < capacity) ? [...filled, ...empty] : undefined;
    const puzzle = ownPuzzle?.(plan) ?? stackPuzzle({ capacity, sizes }, isWholeRun);
    /** The best of many boards owes part of that to luck, so a limit is tested once more. */
    const isProven = (stacks: Stacks) => easiest === 1 || carelessShare(puzzle, stacks, dice, 100) <= easiest;
    for (let batch = 0; batch < 300; batch++) {
      const best = Array.from({ length: i ? 20 + Math.round((30 * i) / plans.length) : 3 }, () => deal(plan, dice))
        .filter((stacks) => stacks.every((stack) => runLength(stack) < capacity - 1))
        .filter((stacks) => search(puzzle, stacks, { most: 1500, haste: 5 }))
        .map((stacks) => ({ stacks, share: carelessShare(puzzle, stacks, dice, 12) }))
        .sort((a, b) => a.share - b.share)
        .find(({ stacks, share }) => share <= easiest && forgives(puzzle, stacks) && isProven(stacks));
      const moves = best && search(puzzle, best.stacks);
      if (!best || !moves) continue;
      const { stacks, share } = best;
      const seconds = 30 * Math.ceil((45 + 5 * moves.length) / 30);
      const level: StackLevel = { stacks, capacity, sizes, spares, seconds, solution: moves.map(writeMove) };
      return [i + 1, { idea, carelessWins: Math.round(100 * share), ...level }];
    }
    throw new Error(`No board for stage ${i + 1} of ${game}.`);
  });
  return Object.fromEntries(levels);
}
