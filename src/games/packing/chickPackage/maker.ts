import { makePackingStages, segments } from '../../../kits/makers/packingGrid';
import { ChickType } from './ChickPackageEvent';
import { settings } from './settings';

/** Each level warms up with a short stage, then asks for more. */
export const make = () =>
  makePackingStages(settings, [
    [
      'three kinds, the first trucks load from the front',
      {
        levelConfig: [
          [ChickType.Yellow, 3],
          [ChickType.Red, 3],
          [ChickType.Blue, 2],
        ],
        boxGroupNum: [3],
      },
    ],
    ['more chicks wait behind the pen', segments([6, 3], [4, 4], [6, 4])],
    ['a full pen of four colours', segments([12, 4])],
    ['four colours, then five', segments([6, 4], [6, 4], [7, 5])],
    ['five colours, all in sight', segments([11, 5])],
    ['the whole brood', segments([8, 4], [5, 5], [4, 4], [7, 5])],
  ]);
