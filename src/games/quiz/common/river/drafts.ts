/*
 * Makes puzzles for the crossing rules and turns those with an answer into levels. `draft` rolls
 * the numbers and hands them to the builder for its rule; `solved` asks the solver, and `halfDone`
 * does both for a crossing already begun. A `Found` keeps puzzle and answer together, which
 * `hardness` rates and `levelOf` writes out. A passenger's id is its place in `passengers`, so the
 * order the builders give is also the numbering in the solution.
 */
import type { Dice } from '../../../../kits/makers/Dice';
import { type Puzzle, RCGameType, RCKindPlayerType, type RiverLevel, type Traveller } from './RCDef';
import { type Answer, isBankSafe, movesOf, solve } from './solver';

const { 类1, 类2 } = RCKindPlayerType;
/**
 * A fresh copy for each place, so that a change to one passenger doesn't reach its likes.
 */
const times = (count: number, one: Traveller): Traveller[] => Array.from({ length: count }, () => ({ ...one }));

/** For each guardian how many it has to look after. */
export const pairing = (seats: number, wards: readonly number[]): Puzzle => ({
  mode: RCGameType.配对,
  seats,
  passengers: wards.flatMap((count, group) => [{ kind: 类1, group }, ...times(count, { kind: 类2, group })]),
});

export const weighing = (seats: number, limit: number, weights: readonly number[]): Puzzle => ({
  mode: RCGameType.称重,
  seats,
  limit,
  passengers: weights.map((weight) => ({ weight })),
});

/** How many there are of each link of the food chain: dragon, chaser, chased, food. */
export const restraint = (seats: number, keepers: number, chain: readonly number[]): Puzzle => ({
  mode: RCGameType.克制,
  seats,
  passengers: [
    ...times(keepers, { isSupervisor: true }),
    ...chain.flatMap((count, i) => times(count, { group: i + 1 })),
  ],
});

/**
 * The supervisors come first: with two of them and two others, ids 0 and 1 watch 2 and 3.
 */
export const watching = (mode: RCGameType, seats: number, supervisors: number, others: number): Puzzle => ({
  mode,
  seats,
  passengers: [...times(supervisors, { isSupervisor: true }), ...times(others, {})],
});

/** Any puzzle of that rule; it need not have an answer. */
export function draft(mode: RCGameType, dice: Dice): Puzzle {
  const count = (low: number, high: number) => dice.between(low, high, 1);
  const list = (length: number, one: () => number) => Array.from({ length }, one);
  const seats = count(2, 3);
  // Sorting as text is enough for single digits: 1, 0, 2 becomes 2, 1, 0.
  if (mode === RCGameType.配对)
    return pairing(
      seats,
      list(count(2, 5), () => dice.pick([1, 1, 1, 2, 0]))
        .sort()
        .reverse(),
    );
  // A count of 0 leaves a link out without renumbering the rest, so chasers stay group 2 when
  // there is no dragon.
  if (mode === RCGameType.克制)
    return restraint(seats, dice.pick([1, 1, 2]), [dice.pick([0, 0, 1, 2]), count(1, 3), count(1, 2), count(1, 3)]);
  if (mode !== RCGameType.称重) return watching(mode, seats, count(2, 6), count(1, 7));
  // From 60 to 120. The weights stop at the limit, so nobody is too heavy to cross alone.
  const limit = 10 * count(6, 12);
  return weighing(
    seats,
    limit,
    list(count(3, 7), () => dice.between(15, limit, 5)).sort((a, b) => a - b),
  );
}

export interface Found extends Answer {
  puzzle: Puzzle;
}

/** The banks have room for ten. */
export function solved(puzzle: Puzzle): Found | undefined {
  // Larger puzzles count as unsolved and spare the solver the work.
  const answer = puzzle.passengers.length <= 10 ? solve(puzzle) : undefined;
  return answer && { puzzle, ...answer };
}

/** A crossing that somebody has begun: some are across already, and one of those has to come back. */
export function halfDone(mode: RCGameType, length: number, dice: Dice, drag?: Puzzle['drag']): Found | undefined {
  const whole = draft(mode, dice);
  const passengers = whole.passengers.map((one) => (dice.chance(0.3) ? { ...one, across: true } : one));
  // First those across, then those who aren't. `across` is true or missing here; a false would
  // match neither side.
  const banks = [true, undefined].map((side) => passengers.filter((one) => one.across === side));
  // Cheap tests before the solver: for a length of 5 at most 7 passengers, and both banks occupied
  // and safe at the outset.
  if (passengers.length > length + 2 || !banks.every((bank) => bank.length && isBankSafe(whole, bank)))
    return undefined;
  const found = solved({ ...whole, passengers, drag });
  // Whoever began across can board only on the far side, so a trip that carries one brings
  // somebody back.
  const fetches = found?.trips.some(({ ids }) => ids.some((id) => passengers[id].across));
  return fetches && found?.trips.length === length ? found : undefined;
}

export const hardness = ({ trips, risk, puzzle }: Found): number =>
  trips.length * (0.4 + risk) + 0.15 * puzzle.passengers.length;

/**
 * Indexed by the number of the game type, so the order has to follow that of `RCGameType`.
 */
const ideas = [
  'keep couples together',
  'mind the load',
  'mind the food chain',
  'leave nobody unwatched',
  'never be outnumbered',
];

export function levelOf(
  { puzzle, trips }: Found,
  cast: number,
  idea = `${puzzle.seats} seats`,
): RiverLevel & { idea: string } {
  return { ...puzzle, cast, idea: `${ideas[puzzle.mode]}: ${idea}`, solution: movesOf(trips) };
}
