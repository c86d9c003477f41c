/*
 * Pairs a recipe and a theme with each level of the catalogue by position and makes the boards
 * from them, stored under their prefab ids.
 */
import { makeBoard, type Recipe } from '../common/pipes/makers/makeBoard';
import { hoses, mazes } from '../common/pipes/makers/recipes';
import type { ThemeName } from '../common/pipes/needs';
import { PipelineConnectLevelConfigJson } from './PipelineConnectLevelConfig.json';

/**
 * The order is the order of the levels: the first pair goes to 17001 and the twenty-first to
 * 17091. Moving a row changes the boards of the levels it passes.
 */
const plan: readonly (readonly [Recipe, ThemeName])[] = [
  [{ ...hoses.plug, teaches: true, guided: true }, 'frogs'],
  [{ ...hoses.match, teaches: true }, 'penguins'],
  [hoses.replug, 'cows'],
  [{ ...hoses.convert, teaches: true }, 'fish'],
  [{ ...hoses.pull, guided: true }, 'robots'],
  [hoses.fork, 'pigs'],
  [{ ...hoses.well, teaches: true }, 'dragons'],
  [hoses.order, 'rabbits'],
  [hoses.relay, 'flowers'],
  [hoses.gears, 'excavators'],
  [{ ...mazes.around, teaches: true, guided: true }, 'ducks'],
  [{ ...hoses.replug, idea: 'four tangled pipes', sources: 4, receivers: 4, kinds: 3, turns: 3 }, 'pets'],
  [hoses.split, 'astronauts'],
  [mazes.splitter, 'elephants'],
  [{ ...hoses.order, receivers: 3, kinds: 3, sources: 4 }, 'pandas'],
  [hoses.gearPull, 'bears'],
  [mazes.three, 'whales'],
  [hoses.gearOrder, 'horses'],
  [hoses.works, 'monkeys'],
  [{ ...hoses.works, shared: 'order' }, 'firemen'],
  [{ ...hoses.works, receivers: 3, kinds: 2, pulled: 'both' }, 'robots'],
];

/**
 * There has to be a pair for each record, since spreading a missing one throws.
 */
export const make = () =>
  Object.fromEntries(
    PipelineConnectLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeBoard(...plan[i], prefabId)]),
  );
