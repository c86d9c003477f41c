/*
 * Gathers the levels of three engines in one table keyed by prefabId. Level numbers start at 1, so
 * circle plan 0 is level 11 and reads config entry 10.
 */
import { catMouseLevels } from './catMouse/plans';
import { boardOf } from './circle/boards';
import { circlePlans } from './circle/plans';
import { countingLevels } from './scenes/plans';
import { TwoPersonGameLevelConfigJson } from './TwoPersonGameLevelConfig.json';

const grounds = ['meadow', 'beach', 'autumn', 'snow', 'dusk'] as const;

const circleLevels = () =>
  circlePlans.map((plan, i) => [11 + i, { ground: grounds[i % 5], ...boardOf(plan) }] as const);

export const make = () =>
  Object.fromEntries(
    [...catMouseLevels(), ...circleLevels(), ...countingLevels()].map(([level, data]) => [
      TwoPersonGameLevelConfigJson[level - 1].prefabId,
      data,
    ]),
  );
