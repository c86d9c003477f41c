import { makePackingStages, segments } from '../../../kits/makers/packingGrid';
import type { PackingLevel } from '../../../kits/packingGrid/deal';
import { FruitType } from './FruitPackageEvent';
import { settings } from './settings';

type Fruit = Exclude<keyof typeof FruitType, 'None'>;

/** So many boxes of each fruit; the pieces of the first `early` boxes lie in front. */
const basket = (boxes: Partial<Record<Fruit, number>>, early?: number): PackingLevel => ({
  levelConfig: Object.entries(boxes).map(([fruit, count]) => [FruitType[fruit as Fruit], count]),
  ...(early && { boxGroupNum: [early] }),
});

/** Few columns of large fruit. */
const wide = (columns: number, level: PackingLevel): PackingLevel => ({ ...level, mapLine: columns, mapRow: columns });

/** Each level greets with a set of fruit, and asks for more in its second stage. Those from the sixth on come again. */
export const make = () =>
  makePackingStages(settings, [
    ['three kinds, the first boxes load from the front', basket({ Apple: 2, Banana: 2, Grapes: 2 }, 3)],
    ['four fruits, a few boxes at a time', basket({ Apple: 2, Banana: 2, Grapes: 2, Tangerine: 2 }, 4)],
    ['nothing but green fruits', basket({ Pear: 2, Kiwi: 2, Melon: 2 })],
    ['a fourth green one comes from behind', basket({ Pear: 3, Kiwi: 2, Melon: 2, Avocado: 2 }, 5)],
    ['vegetables in four wide columns', wide(4, basket({ Tomato: 2, Carrot: 2, Eggplant: 2 }))],
    ['a reserve behind four columns', wide(4, basket({ Tomato: 3, Carrot: 2, Eggplant: 2, Avocado: 2 }, 4))],
    ['sunny fruits, every box another', basket({ Lemon: 1, Banana: 1, Pineapple: 1, Melon: 1, Pear: 1 })],
    ['five sunny fruits, all in sight', basket({ Lemon: 2, Banana: 2, Pineapple: 2, Melon: 2, Pear: 2 }, 5)],
    ['one common berry among rare ones', basket({ Strawberry: 4, Blueberries: 1, Cherries: 1, Grapes: 1 })],
    ['two common berries among rare ones', basket({ Blueberries: 4, Strawberry: 4, Cherries: 1, Grapes: 1 })],
    ['red fruits only', basket({ Apple: 2, Strawberry: 2, Cherries: 2, Watermelon: 2 })],
    ['an easy front hides five fruits', segments([5, 3], [8, 5])],
    ['five wide columns of orange fruits', wide(5, basket({ Tangerine: 3, Mango: 3, Carrot: 2 }))],
    ['four fruits, five, and three', wide(5, segments([4, 4], [5, 5], [4, 3]))],
    ['purple fruits, all in sight', basket({ Grapes: 3, Blueberries: 3, Eggplant: 3 })],
    ['a deep heap of four', segments([14, 4])],
    ['from the far south', basket({ Coconut: 2, Pineapple: 2, Mango: 2, Kiwi: 2, Banana: 1 })],
    ['bands of five single boxes', segments([5, 5], [5, 5], [4, 4])],
    ['a full tray of five fruits', segments([12, 5])],
    ['the whole market', segments([8, 4], [5, 5], [6, 4], [7, 5])],
  ]);
