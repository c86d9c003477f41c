import { isSorted, type StackRules, type Stacks } from '../../../../kits/stackSort/model';

/** A board of stacks as it stands in `levels.json`. */
export interface StackLevel {
  idea: string;
  /** A text for each stack: the kinds of its items from the bottom up, counted from 1 in the level's theme. */
  stacks: string[];
  capacity: number;
  solution: string[];
}

export const readStacks = (stacks: readonly string[]): Stacks =>
  stacks.map((stack) => [...stack].map((kind) => Number.parseInt(kind, 36)));
export const writeStacks = (stacks: Stacks): string[] =>
  stacks.map((stack) => stack.map((kind) => kind.toString(36)).join(''));

export const rulesFor = (capacity: number): StackRules => ({ capacity, isWholeRun: true, isWon: isSorted });
