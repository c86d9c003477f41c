import { makePackingStages, segments } from '../../../kits/makers/packingGrid';
import { FruitType } from './FruitPackageEvent';
import { settings } from './settings';

/** Each level warms up with a short stage, then asks for more. */
export const make = () =>
  makePackingStages(settings, [
    [
      'three kinds, the first boxes load from the front',
      {
        levelConfig: [
          [FruitType.Apple, 3],
          [FruitType.Banana, 3],
          [FruitType.Grapes, 2],
        ],
        boxGroupNum: [3],
      },
    ],
    ['a reserve behind the grid', segments([6, 3], [3, 3], [6, 3])],
    [
      'five fruits, a few boxes at a time',
      {
        levelConfig: [
          [FruitType.Pear, 2],
          [FruitType.Watermelon, 2],
          [FruitType.Strawberry, 2],
          [FruitType.Blueberries, 2],
          [FruitType.Pineapple, 2],
        ],
        boxGroupNum: [5],
      },
    ],
    ['new fruits come up from behind', segments([6, 3], [6, 4], [4, 4])],
    ['every box another fruit', segments([4, 4], [4, 4], [4, 4])],
    ['three bands of fruit', segments([6, 4], [6, 3], [6, 4])],
    ['four fruits, all in sight', segments([10, 4])],
    ['an easy front hides five fruits', segments([6, 3], [4, 4], [8, 5])],
    ['one deep heap of three', segments([15, 3])],
    ['four fruits first, then relief', segments([9, 4], [4, 4], [6, 3])],
    ['a full tray of four fruits', segments([12, 4])],
    ['four fruits, five, and four again', segments([6, 4], [5, 5], [4, 4], [6, 4])],
    [
      'red fruits only',
      {
        levelConfig: [
          [FruitType.Apple, 3],
          [FruitType.Strawberry, 3],
          [FruitType.Cherries, 3],
          [FruitType.Watermelon, 3],
        ],
      },
    ],
    ['bands of five single boxes', segments([5, 5], [5, 5], [5, 5], [8, 4])],
    ['five fruits, all in sight', segments([10, 5])],
    ['two deep heaps', segments([10, 3], [10, 4])],
    [
      'one common fruit among rare ones',
      {
        levelConfig: [
          [FruitType.Tangerine, 4],
          [FruitType.Grapes, 2],
          [FruitType.Kiwi, 2],
          [FruitType.Eggplant, 2],
          [FruitType.Banana, 1],
        ],
      },
    ],
    ['five fruits three times', segments([6, 5], [6, 5], [4, 4], [6, 5])],
    ['a full tray of five fruits', segments([12, 5])],
    ['the whole market', segments([8, 4], [5, 5], [6, 4], [7, 5])],
  ]);
