import type { Stacks } from '../../../kits/stackSort/model';

export { readStacks, rulesFor, writeStacks } from '../common/stacks/board';

/** One level as it stands in `levels.json`. */
export interface ChuanchuanSortLevel {
  /** A text for each stack: the kinds of its items from the bottom up, counted from 1 in the level's theme, ten as "a". */
  stacks: string[];
  solution: string[];
}

/** As many items of each kind as a stack holds, so that every stack can be finished. */
export const capacityOf = (stacks: Stacks): number => Math.max(...stacks.map(({ length }) => length));
