/*
 * Builds the scene of a classSort level from its data, as chains or as stacks, and reads the moves
 * of its solutions.
 */
import type { Node } from '../../../engine';
import type { Solution } from '../../../kits/replay/solution';
import { stackWords } from '../../../kits/stackSort/stackBoard';
import { chainLevel, chainWords } from '../common/chains/level';
import type { ChainLevel } from '../common/chains/model';
import type { StackLevel } from '../common/stacks/board';
import { stackLevel } from '../common/stacks/level';
import { birdTheme, chainThemes } from './art';
import { firstPrefab, groupOf } from './groups';

/** The birds that the main line has first. */
const mainLineFirst = 26608;
/** The chains that a festival has first. */
const festivalFirst = 26655;

export type ClassSortLevel = ChainLevel | StackLevel;

export function classSortLevel(data: ClassSortLevel, prefabId: number): Node {
  // Prefab 26601 is level 1, 26608 level 8 and 26655 level 55.
  const level = prefabId - firstPrefab + 1;
  // Stacks must be dealt with first: the group birds has no entry in chainThemes, so the cast
  // below holds only for levels whose group has chains.
  if ('stacks' in data) return stackLevel(data, birdTheme(level), level, level === 6 || prefabId === mainLineFirst);
  return chainLevel(
    data,
    chainThemes[groupOf(level) as keyof typeof chainThemes](level),
    level,
    level <= 2 || prefabId === festivalFirst,
  );
}

/** Only moves of chains name a depth. */
export const classSortWords = (move: string): Solution => (move.includes('.') ? chainWords : stackWords)(move);
