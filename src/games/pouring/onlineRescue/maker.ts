/*
 * Makes one board for each level of the catalogue, stored under its prefab id. The position in the
 * catalogue, counted from one, is the level number: it decides between the hose plan and the maze
 * plan, then the recipe within that plan, and separately the theme. The recipes are spread from
 * the shared ones and then changed, so fields written after a spread win and the shared recipes
 * stay as they are.
 */
import { makeBoard, type Recipe } from '../common/pipes/makers/makeBoard';
import { hoses, mazes } from '../common/pipes/makers/recipes';
import { OnlineRescueLevelConfigJson } from './OnlineRescueLevelConfig.json';
import { isDrawn, themeOf } from './runs';

const tangle = { ...hoses.replug, idea: 'four tangled pipes', sources: 4, receivers: 4, kinds: 3, turns: 3 };
const orderOfThree = { ...hoses.order, receivers: 3, kinds: 3, sources: 4 };
const pulledOrder: Recipe = { ...orderOfThree, idea: 'order, pulled hoses', pulled: 'upper' };
const wellOfThree = { ...hoses.well, sources: 3, receivers: 3, kinds: 3 };
const allPulled: Recipe = { ...hoses.gears, idea: 'every hose pulled', pulled: 'both' };
const orderedWorks: Recipe = { ...hoses.works, idea: 'the whole works, in order', shared: 'order' };
const fourGears: Recipe = { ...hoses.works, idea: 'three converters', relayForks: true, converters: 3 };

/** From each level on: its idea comes first alone, then takes turns with the others named. */
const hosePlan: readonly (readonly [from: number, first: Recipe, ...later: Recipe[]])[] = [
  [1, { ...hoses.plug, sources: 3, turns: 3, teaches: true, guided: true }, { ...hoses.match, teaches: true }],
  [5, hoses.replug, { ...hoses.match, sources: 3, turns: 3 }],
  [8, { ...hoses.convert, teaches: true }],
  [10, { ...hoses.pull, guided: true }, { ...hoses.convert, sources: 2, kinds: 2 }],
  [13, hoses.fork, { ...hoses.pull, receivers: 3, turns: 3 }, { ...hoses.replug, turns: 3 }],
  [
    18,
    { ...hoses.well, teaches: true },
    { ...hoses.fork, receivers: 4, kinds: 3, sources: 4 },
    { ...hoses.convert, sources: 2, kinds: 2, receivers: 3 },
  ],
  [23, hoses.order, wellOfThree, tangle],
  [
    30,
    hoses.relay,
    orderOfThree,
    { ...hoses.convert, sources: 3, kinds: 2, relays: 3, receivers: 3 },
    { ...hoses.relay, relays: 3, kinds: 3 },
    tangle,
  ],
  [40, hoses.gears, wellOfThree, hoses.gears, orderOfThree],
  [50, hoses.split, { ...tangle, pulled: 'upper' }, hoses.gears, hoses.split],
  [61, hoses.gearPull, pulledOrder, hoses.split, hoses.gearPull],
  [73, hoses.gearOrder, { ...tangle, kinds: 4 }, hoses.gearPull, hoses.gearOrder],
  [85, allPulled, hoses.gearOrder, pulledOrder, { ...hoses.split, receivers: 4, kinds: 3 }],
  [96, hoses.works, allPulled, { ...hoses.gearOrder, pulled: 'upper' }, hoses.works],
  [108, fourGears, hoses.works, { ...hoses.works, pulled: 'lower' }],
  [120, orderedWorks, fourGears, orderedWorks, { ...orderedWorks, pulled: 'upper' }],
];

/**
 * Its first row has to start no later than level 2, the first drawn level, or the lookup finds no
 * row.
 */
const mazePlan: typeof hosePlan = [
  [2, { ...mazes.around, teaches: true, guided: true }],
  [4, { ...mazes.two, teaches: true }],
  [7, { ...mazes.splitter, teaches: true }],
  [
    9,
    { ...mazes.tunnel, teaches: true },
    { ...mazes.around, columns: 4, rows: 5, open: 0.1 },
    mazes.two,
    mazes.splitter,
    { ...mazes.two, columns: 5 },
  ],
  [
    22,
    mazes.crossed,
    mazes.tunnel,
    { ...mazes.two, columns: 5, rows: 6 },
    { ...mazes.splitter, columns: 5, rows: 6, open: 0.1 },
    mazes.crossed,
    { ...mazes.tunnel, rows: 6, devices: [2, 2] },
  ],
  [44, mazes.three, mazes.crossed, mazes.three, { ...mazes.tunnel, rows: 6, taps: 2, jars: 2, devices: [2, 2] }],
  [77, mazes.cutSplit, mazes.three, mazes.cutSplit, mazes.crossed],
  [102, mazes.chain, mazes.cutSplit, mazes.chain, { ...mazes.three, devices: [3, 2] }],
];

/**
 * Hose example: the row from 13 covers the hose levels 13, 15 and 16, which get its first recipe,
 * then later[0], then later[1]; level 18 opens the next row.
 */
function recipeOf(level: number): Recipe {
  // The last row that starts at or below the level wins, so the rows have to stay in rising order.
  const [from, first, ...later] = (isDrawn(level) ? mazePlan : hosePlan).findLast(([start]) => start <= level)!;
  let earlier = 0;
  // Levels of the other kind are skipped, so a drawn level uses up no turn of the hose recipes.
  for (let other = from; other < level; other++) if (isDrawn(other) === isDrawn(level)) earlier++;
  // A row without later recipes may cover just one level of its kind: a second one would take a
  // remainder by zero and get undefined.
  return earlier ? later[(earlier - 1) % later.length] : first;
}

/**
 * Integer keys are listed in rising order whatever the order of insertion, so the result does not
 * keep the playing order.
 */
export const make = () =>
  Object.fromEntries(
    OnlineRescueLevelConfigJson.map(({ prefabId }, i) => [
      prefabId,
      makeBoard(recipeOf(i + 1), themeOf(i + 1), prefabId),
    ]),
  );
