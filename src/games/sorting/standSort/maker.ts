/*
 * Builds the stage boards by number: two hand-written lessons come first, then one dealt board for
 * each plan.
 */
import { makeStacks, stackLesson, stackPlans } from '../common/makers/stacks';
import type { StackLevel } from '../common/stacks/board';
import { StandSortLevelConfigJson } from './StandSortLevelConfig.json';

export function make(): Record<number, StackLevel> {
  const plans = stackPlans(
    'uneven 3×5, room 3×5, buried 3×5, tight 4×6, half 4×5, runs 4×6, clear 5×5, tight 5×7',
    0.3,
    0.95,
  );
  const boards = [
    stackLesson('each animal stands on its own kind', 4, '112', '221', ''),
    stackLesson('towers need not be full, and no drum is spare', 5, '11232', '22', '33'),
    ...plans.map((plan, i) => makeStacks(`standSort ${i}`, plan, 6)),
  ];
  // Pairs boards with config entries by position, so a board inserted earlier shifts all later
  // ones to another prefabId.
  return Object.fromEntries(StandSortLevelConfigJson.map(({ prefabId }, i) => [prefabId, boards[i]]));
}
