/*
 * Describes ten boards for `makeStacks` and the rules by which they are solved. `lanePuzzle` wraps
 * the common stack puzzle so that a completed lane empties at once, as in the game, where four
 * alike drive out.
 */
import { makeStacks, type StackPlan } from '../../../kits/makers/timedStacks';
import { isFinished, type StackMove, type Stacks } from '../../../kits/stackSort/model';
import { type Puzzle, puzzleOf } from '../../../kits/stackSort/solve';

/** Runs are never split, and a full lane of one kind is free again. */
function lanePuzzle({ capacity = 4 }: StackPlan): Puzzle<StackMove> {
  const puzzle = puzzleOf({
    capacity,
    isWholeRun: true,
    // Winning means that no car is left. This can be reached only because `next` below clears
    // finished lanes.
    isWon: (lanes: Stacks) => lanes.every(({ length }) => !length),
  });
  return {
    ...puzzle,
    // With a capacity of 4, a move that ends in [1, 1, 1, 1] yields [] for that lane, while [2, 1,
    // 1, 1] stays as it is.
    *next(lanes) {
      for (const [move, after] of puzzle.next(lanes))
        yield [move, after.map((lane) => (isFinished(lane, capacity) ? [] : lane))];
    },
  };
}

/**
 * Plans without a `capacity` are solved with lanes of 4.
 */
export const make = () =>
  makeStacks(
    'carSort',
    [
      { idea: 'four alike drive out', kinds: 3, empty: [4, 4] },
      { idea: 'four alike drive out', kinds: 6, empty: [4, 4], easiest: 0.3 },
      { idea: 'one free lane', kinds: 4, empty: [4], easiest: 0.35, fair: 0.8 },
      { idea: 'one free lane', kinds: 5, empty: [4], easiest: 0.4, fair: 0.7 },
      { idea: 'room in bits', kinds: 5, spread: 1, easiest: 0.25, fair: 0.8 },
      { idea: 'one kind, two convoys', kinds: 5, twins: 2, empty: [4], easiest: 0.4, fair: 0.8, wary: 0.9 },
      { idea: 'lanes of five', kinds: 6, capacity: 5, empty: [5, 5], easiest: 0.3, fair: 0.7 },
      { idea: 'room in bits', kinds: 7, spread: 1, easiest: 0.25, fair: 0.7 },
      { idea: 'lanes of five, one free', kinds: 5, capacity: 5, empty: [5], easiest: 0.3, fair: 0.6 },
      { idea: 'lanes of five, room in bits', kinds: 7, capacity: 5, spread: 1, easiest: 0.25, fair: 0.6 },
    ],
    true,
    lanePuzzle,
  );
