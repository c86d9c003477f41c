import { seeded, seedOf } from '../../../engine';
import { Dice } from '../../../kits/makers/Dice';
import { circleBoardFor, type Feature } from '../common/circleCat/drafts';
import { catMouseLevels } from './catMouse/plans';
import { type MazePlan, mazeFor } from './circle/mazes';
import { countingLevels } from './scenes/plans';
import { TwoPersonGameLevelConfigJson } from './TwoPersonGameLevelConfig.json';

const grounds = ['meadow', 'beach', 'autumn', 'snow', 'dusk'] as const;

/** Boards on which chance strews obstacles, and mazes, in turns. */
const circles: readonly (readonly Feature[] | MazePlan)[] = [
  ['first steps'],
  { idea: 'a maze: one block for two ways out', rows: 7, cols: 6, ways: [9, 12], exits: 3, luck: [1, 1] },
  ['broken ring'],
  { idea: 'a maze: the nearest way out can wait', rows: 7, cols: 6, ways: [11, 14], exits: 4, luck: [0.3, 0.7] },
  ['hole'],
  {
    idea: 'a maze with a hole in its middle',
    rows: 7,
    cols: 7,
    hole: true,
    ways: [12, 16],
    exits: 4,
    luck: [0.3, 0.6],
  },
  ['off-centre'],
  {
    idea: 'a maze: the first block is not beside it',
    rows: 7,
    cols: 6,
    far: true,
    ways: [11, 14],
    exits: 4,
    luck: [0.3, 0.6],
  },
  ['holes'],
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

function circleLevels() {
  const used = new Set<string>();
  return circles.map((plan, i) => {
    const dice = new Dice(seeded(seedOf(2111, i)));
    const open = { rate: 0.92 - 0.035 * i, mostRows: i < 2 ? 7 + 2 * i : 11, isDuel: true, ...(i && { turns: 6 }) };
    const board = 'idea' in plan ? mazeFor(plan, dice) : circleBoardFor({ ...open, features: plan }, dice, used);
    return [11 + i, { ground: grounds[i % 5], ...board }] as const;
  });
}

export const make = () =>
  Object.fromEntries(
    [...catMouseLevels(), ...circleLevels(), ...countingLevels()].map(([level, data]) => [
      TwoPersonGameLevelConfigJson[level - 1].prefabId,
      data,
    ]),
  );
