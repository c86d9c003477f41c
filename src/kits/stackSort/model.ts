/** The kinds of the items in one stack, from the bottom up. */
export type Stack = readonly number[];
export type Stacks = readonly Stack[];

/** What a game of stacks allows. The top run of equal items goes onto an empty stack or onto its own kind. */
export interface StackRules {
  readonly capacity: number;
  /** How much each stack takes, where some take less. Such stacks have places. */
  readonly sizes?: readonly number[];
  /** The whole run or nothing. Otherwise as much of it goes as there is room for. */
  readonly isWholeRun?: boolean;
  /** A stack that gives nothing and takes nothing, such as a finished or a locked one. */
  readonly isClosed?: (stack: Stack, index: number, stacks: Stacks) => boolean;
  /** A stack that only receives. */
  readonly isSink?: (index: number) => boolean;
  /** `isClosed` goes by a stack's place. Otherwise two positions count as one when only stacks have swapped places. */
  readonly hasPlaces?: boolean;
  readonly isWon: (stacks: Stacks) => boolean;
}

export type StackMove = readonly [from: number, to: number];

/** How many equal items lie on top. */
export function runLength(stack: Stack): number {
  let length = 0;
  while (length < stack.length && stack[stack.length - 1 - length] === stack[stack.length - 1]) length++;
  return length;
}

/** How many items move; 0 when the move is not allowed. */
export function movable(rules: StackRules, stacks: Stacks, [from, to]: StackMove): number {
  const source = stacks[from];
  const target = stacks[to];
  if (from === to || !source.length || rules.isSink?.(from)) return 0;
  if (target.length && target[target.length - 1] !== source[source.length - 1]) return 0;
  if (rules.isClosed?.(source, from, stacks) || rules.isClosed?.(target, to, stacks)) return 0;
  const run = runLength(source);
  const room = (rules.sizes?.[to] ?? rules.capacity) - target.length;
  return rules.isWholeRun && run > room ? 0 : Math.min(run, room);
}

/** The stacks after `count` items have moved. */
export function afterMove(stacks: Stacks, [from, to]: StackMove, count: number): Stacks {
  const moved = stacks[from].slice(stacks[from].length - count);
  return stacks.with(from, stacks[from].slice(0, -count)).with(to, [...stacks[to], ...moved]);
}

const isPure = (stack: Stack) => runLength(stack) === stack.length;

/** Every kind lies in one stack of its own. */
export function isSorted(stacks: Stacks): boolean {
  const filled = stacks.filter(({ length }) => length);
  return filled.every(isPure) && new Set(filled.map(([kind]) => kind)).size === filled.length;
}

/** Full of one kind. */
export const isFinished = (stack: Stack, capacity: number): boolean => stack.length === capacity && isPure(stack);

/** Solutions are written as "3>5": stacks in their order, counted from 0. */
export const readMove = (word: string): StackMove => word.split('>').map(Number) as [number, number];
export const writeMove = (move: StackMove): string => move.join('>');
