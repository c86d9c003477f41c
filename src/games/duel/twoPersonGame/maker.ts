import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { circleBoardFor, type Feature } from '../common/circleCat/drafts';
import { catMouseLevels } from './catMouse/plans';
import { type FieldPlan, fieldFor } from './circle/fields';
import { type MazePlan, mazeFor } from './circle/mazes';
import { countingLevels } from './scenes/plans';
import { TwoPersonGameLevelConfigJson } from './TwoPersonGameLevelConfig.json';

const grounds = ['meadow', 'beach', 'autumn', 'snow', 'dusk'] as const;

/** After first steps mazes and open fields, in turns: on each of them one first block makes sure of the runner. */
const circles: readonly (readonly Feature[] | FieldPlan | MazePlan)[] = [
  ['first steps'],
  { idea: 'a maze: one block for two ways out', rows: 7, cols: 6, ways: [9, 12], exits: 3, luck: [1, 1] },
  { idea: 'a field with few obstacles', rows: 6, cols: 6, stones: 10, luck: [0.82, 0.92] },
  { idea: 'a maze: the nearest way out can wait', rows: 7, cols: 6, ways: [11, 14], exits: 4, luck: [0.3, 0.7] },
  { idea: 'a field with a hole', rows: 7, cols: 7, stones: 16, holes: 1, luck: [0.75, 0.85] },
  {
    idea: 'a maze with a hole in its middle',
    rows: 7,
    cols: 7,
    hole: true,
    ways: [12, 16],
    exits: 4,
    luck: [0.3, 0.6],
  },
  { idea: 'a field, not in its middle', rows: 6, cols: 6, stones: 9, offCentre: true, luck: [0.7, 0.82] },
  {
    idea: 'a maze: the first block is not beside it',
    rows: 7,
    cols: 6,
    far: true,
    ways: [11, 14],
    exits: 4,
    luck: [0.3, 0.6],
  },
  { idea: 'a field with holes', rows: 7, cols: 7, stones: 16, holes: 2, far: true, luck: [0.6, 0.85] },
  {
    idea: 'a maze: not beside it, and a hole',
    rows: 7,
    cols: 7,
    hole: true,
    far: true,
    ways: [16, 20],
    exits: 5,
    luck: [0.2, 0.5],
  },
];

const firstSteps = (features: readonly Feature[], dice: Dice) =>
  circleBoardFor({ features, rate: 0.92, mostRows: 7, isDuel: true }, dice, new Set());

const circleLevels = () =>
  circles.map((plan, i) => {
    const dice = new Dice(seeded(seedOf(2111, i)));
    const board = 'ways' in plan ? mazeFor(plan, dice) : 'idea' in plan ? fieldFor(plan, dice) : firstSteps(plan, dice);
    return [11 + i, { ground: grounds[i % 5], ...board }] as const;
  });

export const make = () =>
  Object.fromEntries(
    [...catMouseLevels(), ...circleLevels(), ...countingLevels()].map(([level, data]) => [
      TwoPersonGameLevelConfigJson[level - 1].prefabId,
      data,
    ]),
  );
