import { area } from '../../../engine/geometry';
import type { Solved } from '../../../kits/gameBundle';
import { type FoodName, placedOutline } from '../common/kitchen/foods';
import { carry, type Stroke, sliced } from '../common/kitchen/slicing';
import { IncisionWellLevelConfigJson } from './IncisionWellLevelConfig.json';
import type { WeighingLevel } from './level';
import { board, places } from './things';

type Good = readonly [food: FoodName, price: number, turn?: number];

/** What has to be seen, the goods with their whole prices, what is asked for, and how far it may be missed. */
const orders: readonly (readonly [idea: string, goods: Good[], need: number, offset: number, unit?: string])[] = [
  ['half', [['melon', 20]], 10, 1.2],
  ['countSquares', [['chocolate', 25]], 10, 1],
  ['quarter', [['pizza', 40]], 10, 1],
  ['thinTip', [['cheese', 36]], 9, 0.8],
  ['half', [['salmon', 8]], 4, 0.15, 'kg'],
  ['third', [['mooncake', 30]], 10, 0.5],
  [
    'twoPrices',
    [
      ['orange', 6],
      ['heartCake', 40],
    ],
    16,
    0.6,
  ],
  ['thinTip', [['pizzaSlice', 18, 90]], 6, 0.25],
  ['uneven', [['ham', 5]], 2, 0.06, 'kg'],
  ['thinTip', [['goldBar', 80]], 18, 0.8, '万'],
  [
    'moreThanOne',
    [
      ['melon', 16],
      ['kiwi', 12],
    ],
    21,
    0.2,
  ],
  ['hollow', [['cheeseMoon', 50, 90]], 15, 0.5],
  ['countSquares', [['chocolateSteps', 60]], 23, 0.5],
  ['uneven', [['gingerMan', 28]], 12, 0.22],
  [
    'twoPrices',
    [
      ['jade', 88],
      ['goldBar', 30],
    ],
    52,
    1.8,
    '万',
  ],
  ['hollow', [['sausage', 6]], 2.5, 0.04, 'kg'],
  ['uneven', [['star', 45]], 13, 0.75],
  [
    'moreThanOne',
    [
      ['waffle', 22],
      ['doughnut', 17],
    ],
    33,
    0.12,
  ],
  ['uneven', [['goldCrown', 99]], 37, 1.35, '万'],
  [
    'threePrices',
    [
      ['kiwi', 7],
      ['flower', 19],
      ['cake', 43],
    ],
    50.5,
    // Kiwi and cake alone make 50, which must not do.
    0.45,
  ],
];

/** The game's first board, and the one with which the main line introduces it: a hand shows the gesture. */
const taught: readonly number[] = [42001, 42003];

function makeLevel(index: number): WeighingLevel & Solved {
  const [idea, listed, need, offset, unit = '元'] = orders[index];
  const [radius, pitch] = [
    [215, 0],
    [148, 330],
    [100, 216],
  ][listed.length - 1];
  const goods = listed.map(([food, price, turn], i) => ({
    food,
    price,
    turn,
    radius,
    at: [pitch * (i - (listed.length - 1) / 2), board.y - 14] as const,
  }));
  // Goods go on whole while they fit; the rest is cut off the next one.
  const whole = [];
  let rest = need;
  while (goods[whole.length].price < rest) rest -= goods[whole.push(goods[whole.length]) - 1].price;
  const good = goods[whole.length];
  const outline = placedOutline(good);
  const [top, bottom] = [board.y + board.height / 2 - 8, board.y - board.height / 2 + 8];
  const tries = Array.from({ length: 2 * radius * 4 }, (_, i) => {
    const x = good.at[0] - radius + i / 4;
    const stroke: Stroke = [
      [x, top],
      [x, bottom],
    ];
    return sliced([outline], stroke).map((piece) => ({
      stroke,
      piece,
      miss: Math.abs((good.price * area(piece)) / area(outline) - rest),
    }));
  }).flat();
  const { stroke, piece } = tries.reduce((best, one) => (one.miss < best.miss ? one : best));
  const toScales = carry(piece, places[1]);
  return {
    idea,
    goods,
    need,
    offset,
    unit,
    ...(taught.includes(IncisionWellLevelConfigJson[index].prefabId) && { teaches: true }),
    ...(!index && { guide: toScales.drag }),
    // It takes a slow hand to cut so exactly.
    solution: [{ drag: stroke, for: 3 }, toScales, ...whole.map((one) => carry(placedOutline(one), places[0]))],
  };
}

export const make = () =>
  Object.fromEntries(IncisionWellLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeLevel(i)]));
