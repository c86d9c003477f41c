import { afterMove, runLength, type Stack, type StackMove, type Stacks } from '../../../kits/stackSort/model';
import { type Puzzle, search } from '../../../kits/stackSort/solve';
import { coveredNum, SCContainerMaxNum } from './SCGameUtil';

/** Added to the colour of a covered item, so that no run reaches into it. */
export const cover = 100;

const isSingle = (stack: Stack) => runLength(stack) === stack.length;

/** How many items of the source's top run go over. Only between two one-coloured stacks is a run split. */
export function movingCount(source: Stack, target: Stack): number {
  const run = runLength(source);
  if (!target.length) return run;
  if (source.at(-1) !== target.at(-1)) return 0;
  const free = SCContainerMaxNum - target.length;
  if (run <= free) return run;
  return isSingle(source) && isSingle(target) ? free : 0;
}

const uncovered = (stack: Stack) => (stack.length === coveredNum ? stack.map((item) => item % cover) : stack);

/** `targets` has a colour for each open container, or 0. */
function coinPuzzle(targets: readonly number[]): Puzzle<StackMove> {
  const isDone = (stack: Stack, i: number) =>
    stack.length === SCContainerMaxNum && stack[0] === targets[i] && isSingle(stack);
  /** The runs that are not at home. */
  const estimate = (stacks: Stacks) => {
    let runs = 0;
    for (const [i, stack] of stacks.entries())
      for (let at = 0; at < stack.length; at++) if (stack[at] !== (at ? stack[at - 1] : targets[i])) runs++;
    return runs;
  };
  /** A lone run goes home, or out of another colour's home. */
  const isWorthMoving = (color: number, from: number, to: number) =>
    targets[from] !== color && (targets[to] === color || (!!targets[from] && !targets[to]));
  return {
    isWon: (stacks) => stacks.every((stack, i) => !targets[i] || isDone(stack, i)),
    key: (stacks) =>
      stacks
        .map((stack, i) => String.fromCharCode(200 + targets[i], ...stack))
        .sort()
        .join(''),
    estimate,
    next(stacks) {
      const moves: { move: StackMove; after: Stacks; left: number }[] = [];
      for (const [from, source] of stacks.entries()) {
        if (!source.length || isDone(source, from)) continue;
        for (const [to, target] of stacks.entries()) {
          const count = from !== to && movingCount(source, target);
          if (!count || (!target.length && isSingle(source) && !isWorthMoving(source[0], from, to))) continue;
          const moved = afterMove(stacks, [from, to], count);
          const after = moved.with(from, uncovered(moved[from]));
          moves.push({ move: [from, to], after, left: estimate(after) });
        }
      }
      // The search tries the last one first.
      return moves.sort((a, b) => b.left - a.left).map(({ move, after }) => [move, after]);
    },
  };
}

/** The moves of a player who doesn't think long; nothing when they don't win. */
export const quickSolution = (stacks: Stacks, targets: readonly number[]) =>
  search(coinPuzzle(targets), stacks, { most: 500, haste: 6 });

/** Deals again until such a player wins; where nothing is found, the last deal has to do. */
export function dealToWin(targets: readonly number[], deal: () => Stack[]) {
  for (let tries = 1; ; tries++) {
    const stacks = deal();
    const solution = quickSolution(stacks, targets);
    if (solution || tries === 200) return { stacks, solution: solution ?? [] };
  }
}
