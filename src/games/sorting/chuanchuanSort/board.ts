import { isSorted, type StackRules, type Stacks } from '../../../kits/stackSort/model';

/** One level as it stands in `levels.json`. */
export interface ChuanchuanSortLevel {
  /** A text for each stack: the kinds of its items from the bottom up, counted from 1 in the level's theme, ten as "a". */
  stacks: string[];
  solution: string[];
}

export const readStacks = (stacks: readonly string[]): Stacks =>
  stacks.map((stack) => [...stack].map((kind) => Number.parseInt(kind, 36)));
export const writeStacks = (stacks: Stacks): string[] =>
  stacks.map((stack) => stack.map((kind) => kind.toString(36)).join(''));

/** As many items of each kind as a stack holds, so that every stack can be finished. */
export const capacityOf = (stacks: Stacks): number => Math.max(...stacks.map(({ length }) => length));

export const rulesFor = (capacity: number): StackRules => ({ capacity, isWholeRun: true, isWon: isSorted });
