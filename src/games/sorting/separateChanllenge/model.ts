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

/** The moves that the rules allow, or those of them that are worth it. */
function* moves(stacks: Stacks, isWorth = (_move: StackMove) => true): Generator<[StackMove, Stacks]> {
  for (const [from, source] of stacks.entries())
    for (const [to, target] of stacks.entries()) {
      const count = source.length && from !== to && movingCount(source, target);
      if (!count || !isWorth([from, to])) continue;
      const moved = afterMove(stacks, [from, to], count);
      yield [[from, to], moved.with(from, uncovered(moved[from]))];
    }
}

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
      const isWorth = ([from, to]: StackMove) => {
        const source = stacks[from];
        if (isDone(source, from)) return false;
        return stacks[to].length > 0 || !isSingle(source) || isWorthMoving(source[0], from, to);
      };
      const found = [...moves(stacks, isWorth)].map(([move, after]) => ({ move, after, left: estimate(after) }));
      // The search tries the last one first.
      return found.sort((a, b) => b.left - a.left).map(({ move, after }) => [move, after]);
    },
  };
}

/** The moves of a player who doesn't think long; nothing when they don't win. */
const quickSolution = (stacks: Stacks, targets: readonly number[]) =>
  search(coinPuzzle(targets), stacks, { most: 500, haste: 6 });

/** Deals again until such a player wins; where nothing is found, the last deal has to do. */
export function dealToWin(targets: readonly number[], deal: () => Stack[]) {
  for (let tries = 1; ; tries++) {
    const stacks = deal();
    const solution = quickSolution(stacks, targets);
    if (solution || tries === 200) return { stacks, solution: solution ?? [] };
  }
}

/** So few positions are left once coins can at most go to and fro. */
const few = 10;

/** Whether the last few positions that any moves still lead to are all lost. */
export function isHopeless(start: Stacks, targets: readonly number[]): boolean {
  const { key, isWon } = coinPuzzle(targets);
  const places: Stacks[] = [start.map(uncovered)];
  const seen = new Set(places.map(key));
  for (const stacks of places) {
    if (isWon(stacks) || places.length > few) return false;
    for (const [, after] of moves(stacks)) {
      if (seen.has(key(after))) continue;
      seen.add(key(after));
      places.push(after);
    }
  }
  return true;
}
