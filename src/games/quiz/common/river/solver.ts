/*
 * Searches breadth-first for the shortest way to bring everybody across, with sets of passengers
 * as bit masks. The solver first judges each set with the rules of the puzzle's mode, then walks
 * through states made of who is across and on which side the boat lies. The trips it finds can
 * then be turned into move strings, the form in which a solution is replayed.
 */
import { type Passenger, type Puzzle, RCGameType } from './RCDef';
import { escapes, fights, isWatched, loadOf, meal, uncovered } from './rules';

export function isBankSafe({ mode }: Puzzle, bank: readonly Passenger[]): boolean {
  if (mode === RCGameType.配对) return !uncovered(bank).length;
  if (mode === RCGameType.克制) return !meal(bank);
  if (mode === RCGameType.抓捕) return !escapes(bank);
  return mode === RCGameType.称重 || !fights(bank).length;
}

/**
 * Weight is judged by the load alone, and a missing limit counts as 0. Balance isn't judged
 * aboard.
 */
function isBoatSafe(puzzle: Puzzle, aboard: readonly Passenger[]): boolean {
  if (puzzle.mode === RCGameType.称重) return loadOf(aboard) <= (puzzle.limit ?? 0);
  if (puzzle.mode === RCGameType.克制) return isWatched(aboard);
  return puzzle.mode === RCGameType.平衡 || isBankSafe(puzzle, aboard);
}

/** One crossing with these passengers, or one passenger carried over by hand. */
export interface Trip {
  ids: readonly number[];
  byHand?: boolean;
}

export interface Answer {
  trips: Trip[];
  /** The share of loads along the way that lose at once. */
  risk: number;
}

/** The fewest trips that bring everybody across. */
export function solve(puzzle: Puzzle): Answer | undefined {
  const { passengers, seats, mode } = puzzle;
  const all = 2 ** passengers.length - 1;
  // Bit i stands for passenger i, so set 5 is passengers 0 and 2. The tables double in size with
  // each passenger.
  const ids = Array.from({ length: all + 1 }, (_, set) => passengers.flatMap((_, i) => (set & (1 << i) ? [i] : [])));
  const groups = ids.map((set) => set.map((i) => passengers[i]));
  const isSafe = groups.map((group) => isBankSafe(puzzle, group));
  const loads = ids.flatMap((set, load) => (load && set.length <= seats ? [load] : []));
  const floats = new Set(loads.filter((load) => isBoatSafe(puzzle, groups[load])));
  const first = passengers.reduce((set, { across }, i) => (across ? set | (1 << i) : set), 0);
  const states = [{ across: first, isOut: false, trips: [] as Trip[], risks: 0 }];
  const seen = new Set([2 * first]);
  // New states are appended while this loop runs, so they come up in order of their trips, and the
  // first with everybody across has the fewest.
  for (const { across, isOut, trips, risks } of states) {
    if (across === all) return { trips, risk: risks / trips.length };
    // Those on the boat's bank: of three passengers with 0 across and the boat not out, 7 ^ 1 = 6,
    // which is 1 and 2.
    const here = isOut ? across : all ^ across;
    const open = loads.filter((load) => (load & here) === load);
    // Balance is judged at the arrival, all else at the departure.
    const there = (load: number) => (all ^ here) | (mode === RCGameType.平衡 ? load : 0);
    const good = open.filter((load) => floats.has(load) && isSafe[here ^ load] && isSafe[there(load)]);
    const reach = (load: number, byHand: boolean) => {
      const [after, out] = [across ^ load, byHand ? isOut : !isOut];
      if (seen.has(2 * after + +out)) return;
      seen.add(2 * after + +out);
      // With 8 possible loads and 2 good ones this is 0.75; the answer takes the mean over its
      // trips.
      const risk = open.length ? 1 - good.length / open.length : 0;
      states.push({ across: after, isOut: out, trips: [...trips, { ids: ids[load], byHand }], risks: risks + risk });
    };
    for (const load of good) reach(load, false);
    if (puzzle.drag !== 'across') continue;
    // By hand they go singly and only to the far side; the boat stays, and both banks must be safe
    // afterwards.
    for (const one of ids[all ^ across].map((i) => 1 << i))
      if (isSafe[across | one] && isSafe[all ^ (across | one)]) reach(one, true);
  }
  return undefined;
}

/** Trips as moves; who crosses twice in a row stays aboard. */
export function movesOf(trips: readonly Trip[]): string[] {
  // Trips [0, 1] and [1] become +0 +1 go -0 go -1. A trip by hand in between makes them get off
  // first.
  const rides = (trip: Trip | undefined, id: number) => trip && !trip.byHand && trip.ids.includes(id);
  return trips.flatMap(({ ids, byHand }, i) =>
    byHand
      ? [`>${ids[0]}`]
      : [
          ...ids.filter((id) => !rides(trips[i - 1], id)).map((id) => `+${id}`),
          'go',
          ...ids.filter((id) => !rides(trips[i + 1], id)).map((id) => `-${id}`),
        ],
  );
}
