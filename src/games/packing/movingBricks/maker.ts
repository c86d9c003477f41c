import { makePackingStages, segments } from '../../../kits/makers/packingGrid';
import { BrickType } from './MovingBricksEvent';
import { settings } from './settings';

/** Each level warms up with a short stage, then asks for more. */
export const make = () =>
  makePackingStages(settings, [
    [
      'three kinds, the first carts load from the front',
      {
        levelConfig: [
          [BrickType.Red, 3],
          [BrickType.Yellow, 3],
          [BrickType.Blue, 2],
        ],
        boxGroupNum: [3],
      },
    ],
    ['a second layer behind the stack', segments([6, 3], [3, 3], [6, 3])],
    ['every cart another brick', segments([4, 4], [4, 4], [3, 3])],
    ['three kinds, then four', segments([7, 3], [9, 4])],
    ['a full stack of four', segments([12, 4])],
    ['an easy front hides five kinds', segments([6, 3], [4, 4], [9, 5])],
    [
      'one common brick among rare ones',
      {
        levelConfig: [
          [BrickType.Orange, 4],
          [BrickType.Green, 2],
          [BrickType.Blue, 2],
          [BrickType.Purple, 2],
          [BrickType.Grey, 1],
        ],
      },
    ],
    ['five kinds first, then four', segments([7, 5], [6, 4], [7, 4])],
    ['five kinds, all in sight', segments([11, 5])],
    ['the whole yard', segments([8, 4], [5, 5], [4, 4], [7, 5])],
  ]);
