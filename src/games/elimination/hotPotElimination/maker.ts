/*
 * Turns a short table into the level records, numbered from 1 in the order of the rows. Each row
 * gives the grid, the food ids, the number of pots and how the deal is segmented.
 */
import type { HotPotLevel } from './model';

/** Many kinds on a small ring make digging necessary; long segments bury what is wanted in the queue. */
const stages: [
  rows: number,
  columns: number,
  foods: number[],
  pots: number,
  segments: number[],
  panels: number,
  idea: string,
][] = [
  [4, 4, [1, 2, 3], 4, [], 5, 'three of a kind into the pot'],
  [6, 5, [1, 2, 3, 4, 5, 6, 7], 14, [11], 5, 'park a food to pull its line'],
  [5, 5, [8, 9, 10, 11, 2, 5, 1], 9, [], 5, 'park what the next pot wants'],
  [7, 6, [3, 4, 6, 7, 8, 9, 10, 11, 12], 20, [10], 5, 'long lines: dig from the nearer end'],
  [6, 5, [12, 1, 4, 5, 7, 9, 10, 6], 12, [8], 4, 'one panel fewer'],
  [7, 6, [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12], 24, [10, 8], 5, 'the whole menu'],
];

export const make = (): Record<number, HotPotLevel> =>
  Object.fromEntries(
    stages.map(([x, y, foods, pots, segments, panels, idea], stage) => {
      // Segments may cover fewer pots than there are, but not more. The pots are then spread over
      // the foods, earlier ones first: 4 pots and 3 foods give 2, 1 and 1.
      if (segments.reduce((sum, count) => sum + count, 0) > pots) throw new Error('分段数比总火锅数大!');
      const hotPotLevelCfgs = foods.map((id, i) => ({ id, num: Math.ceil((pots - i) / foods.length) }));
      return [
        stage + 1,
        { rowColsCfg: { x, y }, hotPotLevelCfgs, segments, panels, locked: 2, idea, solution: [{ bot: 20 }] },
      ];
    }),
  );
