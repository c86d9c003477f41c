/** What lies on each other: kinds as numbers from 1, from the bottom up. */
export type Stack = readonly number[];
export type Stacks = readonly Stack[];

/** Cups, skewers, shelves, columns: the top run of equal things moves onto equal ones or into an empty stack. */
export interface StackRules {
  /** How many things a stack holds, the same for all or one by one. */
  capacity: number | readonly number[];
  /** A run that finds too little room stays where it is. Otherwise as much of it moves as there is room. */
  wholeRuns?: boolean;
  /** Stacks that only take, each with the kind it has to be filled with. Anything else in them loses. */
  sinks?: Readonly<Record<number, number>>;
  /** Stacks that are closed for now. */
  locked?: readonly number[];
  /** Nobody takes anything from a stack that is full of one kind. */
  keepsFull?: boolean;
  isSolved: (stacks: Stacks, rules: StackRules) => boolean;
}

export const capacityOf = ({ capacity }: StackRules, stack: number): number =>
  typeof capacity === 'number' ? capacity : capacity[stack];

/** How many equal things lie on top. */
export function runOf(stack: Stack): number {
  let run = 0;
  while (run < stack.length && stack[stack.length - 1 - run] === stack.at(-1)) run++;
  return run;
}

export const isOneKind = (stack: Stack): boolean => runOf(stack) === stack.length;

export const isFull = (rules: StackRules, stacks: Stacks, stack: number): boolean =>
  stacks[stack].length === capacityOf(rules, stack) && isOneKind(stacks[stack]);

/** Whether anything can be taken from a stack. */
export function gives(rules: StackRules, stacks: Stacks, from: number): boolean {
  if (!stacks[from].length || rules.locked?.includes(from) || rules.sinks?.[from] !== undefined) return false;
  return !(rules.keepsFull && isFull(rules, stacks, from));
}

/** How many things go from one stack to another; 0 when the move is refused. */
export function movedBy(rules: StackRules, stacks: Stacks, from: number, to: number): number {
  if (from === to || !gives(rules, stacks, from) || rules.locked?.includes(to)) return 0;
  const target = stacks[to];
  if (target.length && target.at(-1) !== stacks[from].at(-1)) return 0;
  const run = runOf(stacks[from]);
  const room = capacityOf(rules, to) - target.length;
  return rules.wholeRuns && run > room ? 0 : Math.min(run, room);
}

/** The stacks after `count` things have gone from one to another. */
export function afterMove(stacks: Stacks, from: number, to: number, count: number): Stacks {
  const next = [...stacks];
  next[to] = [...stacks[to], ...stacks[from].slice(-count)];
  next[from] = stacks[from].slice(0, -count);
  return next;
}

/** Something lies in a sink that doesn't belong there. */
export const isLost = ({ sinks = {} }: StackRules, stacks: Stacks): boolean =>
  Object.entries(sinks).some(([stack, kind]) => stacks[Number(stack)].some((thing) => thing !== kind));

// ── When a board is solved ──

/** Every stack is empty or full of one kind. */
export const allFull = (stacks: Stacks, rules: StackRules): boolean =>
  stacks.every((stack, i) => !stack.length || isFull(rules, stacks, i));

/** Every kind lies in a stack of its own. */
export function allTogether(stacks: Stacks): boolean {
  const filled = stacks.filter((stack) => stack.length);
  return filled.every(isOneKind) && new Set(filled.map(([kind]) => kind)).size === filled.length;
}

/** Every sink is full of what it wants. */
export const sinksFull = (stacks: Stacks, rules: StackRules): boolean =>
  !isLost(rules, stacks) && Object.keys(rules.sinks ?? {}).every((stack) => isFull(rules, stacks, Number(stack)));
