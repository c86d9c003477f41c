import { makePackingStages, segments } from '../../../kits/makers/packingGrid';
import { RoleType } from './GetIntoCarEvent';
import { settings } from './settings';

/** Each level warms up with a short stage, then asks for more. */
export const make = () =>
  makePackingStages(settings, [
    [
      'a small court, the first cars load from the front',
      {
        levelConfig: [
          [RoleType.Prince, 3],
          [RoleType.Princess, 3],
          [RoleType.King, 2],
        ],
        boxGroupNum: [3],
        mapLine: 5,
        mapRow: 5,
      },
    ],
    ['latecomers', { ...segments([6, 3], [4, 4], [5, 4]), mapLine: 5, mapRow: 5 }],
    ['five narrow queues', { ...segments([8, 4]), mapLine: 5, mapRow: 5 }],
    ['six long queues', { ...segments([7, 4], [5, 5], [7, 4]), mapLine: 7, mapRow: 6 }],
    ['five houses in six queues', { ...segments([11, 5]), mapLine: 6, mapRow: 6 }],
    ['the whole court', segments([9, 5], [7, 4], [10, 5])],
  ]);
