import { type Random, seeded, seedOf } from '../../engine/random';
import { runLength, type StackMove, type Stacks, writeMove } from '../stackSort/model';
import { type Puzzle, search } from '../stackSort/solve';
import { type StackLevel, stackPuzzle } from '../timedStacks/model';
import { Dice } from './Dice';
import { forgives, hastyWins, positionsAfter } from './hastyStacks';
import { refine } from './refine';

export interface StackPlan {
  idea: string;
  kinds: number;
  capacity?: number;
  /** The sizes of the holders that start empty. */
  empty?: number[];
  /** The sizes of short holders that start full, in place of as many pieces on the others. */
  dressed?: number[];
  /** Further holders, over which the pieces are spread: the room lies in bits on top of them all. */
  spread?: number;
  /** So many kinds fill two holders. */
  twins?: number;
  spares?: number;
  /** The largest share of careless players that may win. */
  easiest?: number;
  /** The share that shall win of those who take what looks like progress, instead of as few as possible. */
  luck?: number;
  /** The least share of players that must win because they look two moves ahead. */
  fair?: number;
  /** The least share of players that must win because they keep out of dead ends. */
  wary?: number;
}

/** Far apart first, so that few kinds are easy to tell. */
const kindOrder = [0, 2, 5, 3, 6, 7, 1, 8, 4, 10];

/** The sizes of the holders that start with pieces. */
function filledSizes({ kinds, capacity = 4, spread = 0, twins = 0, dressed = [] }: StackPlan): number[] {
  const moved = dressed.reduce((sum, size) => sum + size, 0) / capacity;
  return [...Array<number>(kinds + twins + spread - moved).fill(capacity), ...dressed];
}

function deal(plan: StackPlan, dice: Dice): Stacks {
  const { kinds, capacity = 4, empty = [], spread = 0, twins = 0 } = plan;
  const used = dice.mix(kindOrder.slice(0, Math.max(kinds, 6))).slice(0, kinds);
  const pieces = dice.mix([...used, ...used.slice(0, twins)].flatMap((kind) => Array<number>(capacity).fill(kind)));
  const heights = filledSizes(plan);
  for (let room = spread * capacity; room > 0; room--)
    heights[dice.pick([...heights.keys()].filter((i) => heights[i] > 1))]--;
  return [...heights.map((height) => pieces.splice(0, height)), ...empty.map(() => [])];
}

/** Chooses among the positions that a move leads to, none of which has been seen. */
type Choice = (options: Stacks[], isNew: (stacks: Stacks) => boolean) => Stacks | undefined;

/** The share of such players who win by moves that lead somewhere new. */
function winners(puzzle: Puzzle<StackMove>, start: Stacks, dice: Dice, players: number, choose: Choice): number {
  let wins = 0;
  for (let player = 0; player < players; player++) {
    const seen = new Set<string>();
    const isNew = (stacks: Stacks) => !seen.has(puzzle.key(stacks));
    let stacks: Stacks | undefined = start;
    while (stacks && !puzzle.isWon(stacks)) {
      seen.add(puzzle.key(stacks));
      stacks = choose(dice.mix(positionsAfter(puzzle, stacks)).filter(isNew), isNew);
    }
    if (stacks) wins++;
  }
  return wins / players;
}

/** The share of players who win by any moves. */
const carelessShare = (puzzle: Puzzle<StackMove>, start: Stacks, dice: Dice, players: number) =>
  winners(puzzle, start, dice, players, ([first]) => first);

/** The share of players who win by taking the move after which the next one can leave the most order and room. */
function carefulShare(puzzle: Puzzle<StackMove>, start: Stacks, dice: Dice, players: number): number {
  const worth = (stacks: Stacks) =>
    puzzle.isWon(stacks) ? 100 : stacks.filter(({ length }) => !length).length / 2 - puzzle.estimate(stacks);
  return winners(puzzle, start, dice, players, (options, isNew) => {
    const promise = (stacks: Stacks) =>
      puzzle.isWon(stacks) ? 100 : Math.max(...positionsAfter(puzzle, stacks).filter(isNew).map(worth));
    return options.map((stacks) => ({ stacks, promise: promise(stacks) })).sort((a, b) => b.promise - a.promise)[0]
      ?.stacks;
  });
}

/** So many moves ahead a wary player sees that nothing leads on any more. */
const sight = 3;
/** The share of players who win by any moves but those into a dead end that they see. */
function waryShare(puzzle: Puzzle<StackMove>, start: Stacks, dice: Dice, players: number): number {
  return winners(puzzle, start, dice, players, (options, isNew) => {
    const leadsOn = (stacks: Stacks, moves: number): boolean =>
      !moves ||
      puzzle.isWon(stacks) ||
      positionsAfter(puzzle, stacks).some((after) => isNew(after) && leadsOn(after, moves - 1));
    return options.find((stacks) => leadsOn(stacks, sight)) ?? options[0];
  });
}

/** A forgiving board that about as many plain players win as the plan says. */
function refined(plan: StackPlan & { luck: number }, puzzle: Puzzle<StackMove>, random: Random) {
  const { luck, capacity = 4 } = plan;
  const players = 60;
  const best = refine(
    (dice) => deal(plan, dice),
    (stacks, least) => {
      if (stacks.some((stack) => runLength(stack) >= capacity - 1)) return undefined;
      const wins = hastyWins(puzzle, stacks, random, players, players * (luck + least));
      const off = Math.abs(wins / players - luck);
      return wins && off <= least && forgives(puzzle, stacks) ? off : undefined;
    },
    random,
    { enough: 0.05, starts: 5 },
  );
  if (!best) throw new Error(`No board for ${plan.idea}.`);
  return { stacks: best.board, share: hastyWins(puzzle, best.board, random, 100) / 100 };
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
    const { idea, capacity = 4, empty = [], spares = 1, easiest = 1 } = plan;
    const all = [...filledSizes(plan), ...empty];
    const sizes = all.some((size) => size < capacity) ? all : undefined;
    const puzzle = ownPuzzle?.(plan) ?? stackPuzzle({ capacity, sizes }, isWholeRun);
    /** The best of many boards owes part of that to luck, so a limit is tested once more. */
    const isProven = (stacks: Stacks) => easiest === 1 || carelessShare(puzzle, stacks, dice, 100) <= easiest;
    const { fair = 0, wary = 0 } = plan;
    const isFair = (stacks: Stacks) =>
      (!fair || carefulShare(puzzle, stacks, dice, 50) >= fair) &&
      (!wary || waryShare(puzzle, stacks, dice, 100) >= wary);
    const levelFor = (stacks: Stacks, share: number, moves: StackMove[], shortest = moves) => {
      const seconds = 30 * Math.ceil((45 + 5 * moves.length) / 30);
      const level: StackLevel = { stacks, capacity, sizes, spares, seconds, solution: shortest.map(writeMove) };
      return [i + 1, { idea, carelessWins: Math.round(100 * share), ...level }];
    };
    if (plan.luck !== undefined) {
      const { stacks, share } = refined({ ...plan, luck: plan.luck }, puzzle, dice.random);
      return levelFor(stacks, share, search(puzzle, stacks)!, search(puzzle, stacks, { haste: 1, most: 300_000 }));
    }
    for (let batch = 0; batch < 300; batch++) {
      const best = Array.from({ length: i ? 20 + Math.round((30 * i) / plans.length) : 3 }, () => deal(plan, dice))
        .filter((stacks) => stacks.every((stack) => runLength(stack) < capacity - 1))
        .filter((stacks) => search(puzzle, stacks, { most: 1500, haste: 5 }))
        .map((stacks) => ({ stacks, share: carelessShare(puzzle, stacks, dice, 12) }))
        .sort((a, b) => a.share - b.share)
        .find(
          ({ stacks, share }) => share <= easiest && isFair(stacks) && forgives(puzzle, stacks) && isProven(stacks),
        );
      const moves = best && search(puzzle, best.stacks);
      if (best && moves) return levelFor(best.stacks, best.share, moves);
    }
    throw new Error(`No board for stage ${i + 1} of ${game}.`);
  });
  return Object.fromEntries(levels);
}
