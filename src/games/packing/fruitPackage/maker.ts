import { makePackingStages, segments } from '../../../kits/makers/packingGrid';
import type { PackingLevel } from '../../../kits/packingGrid/deal';
import { FruitType } from './FruitPackageEvent';
import { settings } from './settings';

type Fruit = Exclude<keyof typeof FruitType, 'None'>;

/** So many boxes of each fruit; the pieces of the first `early` boxes lie in front, group behind group. */
const basket = (boxes: Partial<Record<Fruit, number>>, ...early: number[]): PackingLevel => ({
  levelConfig: Object.entries(boxes).map(([fruit, count]) => [FruitType[fruit as Fruit], count]),
  ...(early.length && { boxGroupNum: early }),
});

/** Whoever packs these has to think more often which fruit may wait. */
const tricky = (level: PackingLevel): PackingLevel => ({ ...level, deals: 12 });

/** Each level greets with a set of fruit, and asks for more in its second stage. Those from the sixth on come again. */
export const make = () =>
  makePackingStages(settings, [
    ['three kinds, the first boxes load from the front', basket({ Apple: 2, Banana: 2, Grapes: 2 }, 3)],
    ['four fruits, a few boxes at a time', basket({ Apple: 2, Banana: 2, Grapes: 2, Tangerine: 2 }, 4)],
    ['nothing but green fruits', tricky(basket({ Pear: 2, Kiwi: 1, Melon: 1, Avocado: 1 }))],
    ['twice as many green ones', tricky(basket({ Pear: 2, Kiwi: 2, Melon: 2, Avocado: 2 }, 5))],
    [
      'six kinds, one box of each',
      tricky(basket({ Tomato: 1, Starfruit: 1, DragonFruit: 1, Avocado: 1, Lemon: 1, Peach: 1 })),
    ],
    ['four single boxes hide four others', tricky(segments([4, 4], [4, 4]))],
    [
      'seven kinds, one box of each',
      tricky(basket({ Lemon: 1, Banana: 1, Pineapple: 1, Melon: 1, Pear: 1, Mango: 1, Coconut: 1 }, 4)),
    ],
    ['two bands of five single boxes', tricky(segments([5, 5], [5, 5]))],
    ['one common berry among rare ones', tricky(basket({ Strawberry: 3, Blueberries: 1, Cherries: 1, Grapes: 1 }))],
    [
      'a rich harvest: more berries than the tray shows',
      tricky(basket({ Blueberries: 4, Strawberry: 4, Cherries: 3, Grapes: 3 }, 5, 5)),
    ],
    ['red fruits only', tricky(basket({ Apple: 2, Strawberry: 2, Cherries: 1, Watermelon: 1 }))],
    ['an easy front hides six kinds', tricky(segments([3, 3], [6, 6]))],
    ['orange and gold', tricky(basket({ Tangerine: 2, Mango: 2, Starfruit: 1, Pineapple: 1 }))],
    ['a full front hides four single boxes', tricky(segments([6, 5], [4, 4]))],
    ['purple fruits only', tricky(basket({ Grapes: 2, Blueberries: 2, DragonFruit: 2 }))],
    ['a full tray, and more below it', tricky(segments([5, 4], [5, 4], [4, 3]))],
    ['from the far south', tricky(basket({ Coconut: 2, Pineapple: 2, Mango: 1, Kiwi: 1, Banana: 1 }))],
    ['five single boxes hide six others', tricky(segments([5, 5], [6, 6]))],
    ['a full tray of five fruits', segments([12, 5])],
    ['the whole market', segments([8, 4], [5, 5], [6, 4], [7, 5])],
  ]);
