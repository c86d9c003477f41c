import { afterMove, isFinished, movable, runLength, type StackMove, type Stacks } from '../stackSort/model';
import { type Puzzle, puzzleOf } from '../stackSort/solve';

export interface StackLevel {
  /** The open holders. */
  stacks: Stacks;
  /** So many of a kind complete a holder. */
  capacity: number;
  /** How much each holder takes, where some take less. */
  sizes?: number[];
  /** Empty holders that a tool opens. */
  spares: number;
  seconds: number;
  solution: string[];
}

/** Every holder is to be complete or empty. */
export function stackPuzzle(
  { capacity, sizes }: Pick<StackLevel, 'capacity' | 'sizes'>,
  isWholeRun: boolean,
): Puzzle<StackMove> {
  const isClosed = (stack: Stacks[number]) => isFinished(stack, capacity);
  const isWon = (stacks: Stacks) => stacks.every((stack) => !stack.length || isClosed(stack));
  const rules = { capacity, sizes, isWholeRun, isClosed, isWon };
  const puzzle = puzzleOf(rules);
  if (!sizes) return puzzle;
  return {
    ...puzzle,
    key: (stacks) =>
      stacks
        .map((stack, i) => String.fromCharCode(sizes[i], ...stack))
        .sort()
        .join('|'),
    *next(stacks) {
      for (const [from, source] of stacks.entries())
        for (const [to, target] of stacks.entries()) {
          if (!target.length && runLength(source) === source.length && sizes[to] <= sizes[from]) continue;
          const count = movable(rules, stacks, [from, to]);
          if (count) yield [[from, to], afterMove(stacks, [from, to], count)];
        }
    },
  };
}
