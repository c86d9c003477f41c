import { makePackingStages, segments } from '../../../kits/makers/packingGrid';
import { settings } from './settings';

/** Each level warms up with a short stage, then asks for more. */
export const make = () =>
  makePackingStages(settings, [
    [
      'a small court, the first cars load from the front',
      {
        levelConfig: [
          [1, 3],
          [2, 3],
          [3, 2],
        ],
        boxGroupNum: [3],
        mapLine: 5,
        mapRow: 5,
      },
    ],
    ['six queues and latecomers', { ...segments([6, 3], [4, 4], [6, 4]), mapLine: 6, mapRow: 6 }],
    ['five narrow queues', { ...segments([8, 4]), mapLine: 5, mapRow: 5 }],
    ['the great carpet', segments([7, 4], [5, 5], [9, 4])],
    ['five houses in six queues', { ...segments([11, 5]), mapLine: 6, mapRow: 6 }],
    ['the whole court', segments([9, 5], [7, 4], [10, 5])],
  ]);
