import { makePackingStages, segments } from '../../../kits/makers/packingGrid';
import { SharkType } from './SharkStrandEvent';
import { settings } from './settings';

/** Each level warms up with a short stage, then asks for more. */
export const make = () =>
  makePackingStages(settings, [
    [
      'three kinds, the first boats load from the front',
      {
        levelConfig: [
          [SharkType.Blue, 3],
          [SharkType.Red, 3],
          [SharkType.Yellow, 2],
        ],
        boxGroupNum: [3],
      },
    ],
    ['more sharks lie up the beach', segments([6, 3], [3, 3], [6, 3])],
    [
      'five kinds, a few boats at a time',
      {
        levelConfig: [
          [SharkType.Blue, 2],
          [SharkType.Red, 2],
          [SharkType.Green, 2],
          [SharkType.Purple, 2],
          [SharkType.Orange, 2],
        ],
        boxGroupNum: [5],
      },
    ],
    ['three shoals', segments([6, 4], [6, 4], [6, 4])],
    ['a full beach of four kinds', segments([10, 4])],
    ['a great shoal behind a small one', segments([5, 5], [12, 4])],
    ['a full beach of five kinds', segments([10, 5])],
    ['four kinds, then five', segments([6, 4], [6, 4], [9, 5])],
    ['five kinds with a reserve', segments([11, 5])],
    ['the spring tide', segments([7, 5], [6, 4], [5, 5], [8, 4])],
  ]);
