import type { Run } from '../../src/kits/replay/playOut';
import type { Move, Solution, Touch } from '../../src/kits/replay/solution';

interface Counted extends Required<Pick<Run, 'instead'>>, Pick<Run, 'words'> {
  /** The moves that haven't begun yet. Waits and bots aren't among them. */
  left: readonly Move[];
}

/** Counts the moves of a solution as they begin, for a run that is given its `words` and `instead`. */
export function movesLeft(solution: Solution, words: Run['words']): Counted {
  const left = solution.filter((move) => typeof move === 'string' || 'tap' in move || 'drag' in move);
  // The touches that a word is turned into aren't moves of the solution.
  const begin = (move: Move) => void (move === left[0] && left.shift());
  return {
    left,
    words:
      words &&
      ((move: string) => {
        begin(move);
        return words(move);
      }),
    instead: (touch: Touch) => {
      begin(touch);
      return touch;
    },
  };
}
