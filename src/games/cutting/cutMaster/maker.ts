/*
 * Makes the data of all shops together with a solution for each. For every shop it works out what
 * each of the six layouts earns, sets the need so that just the intended number of them is enough,
 * and refuses a shop in which a lucky draw could change that. It then cuts the outlines as the
 * player would, to learn where the shares lie and which is the smallest.
 */
import { area } from '../../../engine/geometry';
import type { Solved } from '../../../kits/gameBundle';
import type { Spot } from '../../../kits/replay/solution';
import { type FoodName, placedOutline, type Served } from '../common/kitchen/foods';
import { heartOf } from '../common/kitchen/pieces';
import { type Stroke, sliced } from '../common/kitchen/slicing';
import { CutMasterLevelConfigJson } from './CutMasterLevelConfig.json';
import type { ShopLevel } from './level';
import { board, zonesY, zoneX } from './things';

const good = (food: FoodName, radius = 205, x = 0, turn = 0): Served => ({ food, radius, at: [x, board.y], turn });
/**
 * Runs from 228 above the board's middle to 228 below it, within the 240 that the board reaches,
 * so that both ends count as inside.
 */
const down = (x: number): Stroke => [
  [x, board.y + 228],
  [x, board.y - 228],
];
const across = (y: number): Stroke => [
  [-300, board.y + y],
  [300, board.y + y],
];

/** `sold` is for the smallest, the middle and the largest share; in the first shop it is for the zones. */
interface Shop extends Omit<ShopLevel, 'need' | 'type' | 'unit' | 'guide'> {
  /**
   * Names the shop's lesson and stays in the level data, while cuts and winning are taken out.
   */
  idea: string;
  cuts: readonly Stroke[];
  unit?: string;
  /** How many of the six ways to lay out the shares earn enough. */
  winning: number;
}

// The first line of talk is passed while the level loads, so the second is seen first.
const shops: readonly Shop[] = [
  {
    idea: 'threeShares',
    goods: [good('melon')],
    cuts: [down(-80), down(75)],
    prices: [10, 5, 30],
    sold: [
      [1, 2],
      [9, 12],
      [13, 16],
    ],
    winning: 6,
    talk: ['每个价格区\n都要放一份', '先把西瓜\n切成三份吧！'],
  },
  {
    idea: 'largestSellsBest',
    goods: [good('pizza')],
    cuts: [down(-120), down(-10)],
    prices: [30, 5, 10],
    sold: [
      [2, 3],
      [6, 7],
      [15, 16],
    ],
    winning: 2,
    talk: ['好卖的那份\n该卖多贵呢？', '最大的一份\n卖得最多！'],
  },
  {
    idea: 'wholeOrder',
    goods: [good('salmon', 290)],
    cuts: [down(-30), down(130)],
    prices: [20, 35, 5],
    sold: [
      [2, 3],
      [8, 9],
      [15, 15],
    ],
    winning: 1,
    talk: ['三份都摆对\n钱才够数', '越是大份\n买的人越多！'],
  },
  {
    idea: 'smallestSellsBest',
    goods: [good('heartCake', 215)],
    cuts: [down(-120), down(-10)],
    prices: [8, 18, 38],
    sold: [
      [15, 15],
      [8, 9],
      [2, 3],
    ],
    winning: 1,
    talk: ['越是小份\n买的人越多', '今天的客人\n个个都怕胖！'],
  },
  {
    idea: 'middleSellsBest',
    goods: [good('cheese', 225)],
    cuts: [across(70), across(-50)],
    prices: [40, 10, 25],
    sold: [
      [8, 9],
      [15, 15],
      [2, 3],
    ],
    winning: 1,
    talk: ['最大的一份\n最难卖出去', '不大不小的\n最抢手！'],
  },
  {
    idea: 'twoGoods',
    goods: [good('goldBar', 190, -130), good('jade', 150, 215)],
    cuts: [down(-200)],
    prices: [50, 90, 20],
    sold: [
      [2, 3],
      [8, 9],
      [15, 15],
    ],
    unit: '万',
    winning: 1,
    talk: ['个头越大\n越有人抢', '客人不识货\n只看个头！'],
  },
  {
    idea: 'hollowAndMiddle',
    goods: [good('sausage', 215)],
    cuts: [
      [
        [-300, board.y + 150],
        [300, board.y - 90],
      ],
    ],
    prices: [28, 45, 12],
    sold: [
      [2, 3],
      [15, 15],
      [8, 9],
    ],
    winning: 1,
    talk: ['最大的一份\n比最小的好卖', '最好卖的\n是中间那份！'],
  },
];

/** The zones of the smallest, the middle and the largest share. */
const layouts = ['012', '021', '102', '120', '201', '210'].map((zones) => [...zones].map(Number));

/**
 * Ranks the layouts by their takings, draws the need from that ranking, and lets the best layout
 * tell the solution where each share goes. Only the first shop is of type 1 and has a guide.
 */
function makeLevel(index: number): ShopLevel & Solved {
  const { cuts, winning, unit = '元', ...shop } = shops[index];
  const type = index ? 2 : 1;
  // Here zones[rank] is the zone of the share of that rank, and end picks the low or the high
  // sales. In the second shop the layout 1, 2, 0 takes at least 5 × 2 + 10 × 6 + 30 × 15 = 520.
  const takings = (zones: number[], end: 0 | 1) =>
    zones.reduce((sum, zone, rank) => sum + shop.prices[zone] * shop.sold[type === 1 ? zone : rank][end], 0);
  // In the first shop sales go by zone, so all layouts take 445; the sort is stable and leaves 012
  // in front.
  const ranked = [...layouts].sort((a, b) => takings(b, 0) - takings(a, 0));
  // The last layout that should win must do so even with the lowest draws. In the second shop two
  // should win, with at least 520 and 500, so the need is 500.
  const need = 10 * Math.floor(takings(ranked[winning - 1], 0) / 10);
  // The others must fall short even with the highest draws: in the second shop the best of them
  // reaches 385. Where all six win, nothing is left to check.
  if (ranked.slice(winning).some((zones) => takings(zones, 1) >= need))
    throw new Error(`Luck decides shop ${index + 1}.`);
  // Each cut works on what the cuts before it left. Exactly three shares must come out, for a
  // layout names three zones; twoGoods needs one cut, since the second good stays whole. Sorting
  // by area gives the ranks.
  const shares = cuts
    .reduce((all, cut) => sliced(all, cut), shop.goods.map(placedOutline))
    .sort((a, b) => area(a) - area(b));
  const ways = shares.map((share, rank): Spot[] => {
    const { x, y } = heartOf(share);
    return [
      [Math.round(x), Math.round(y)],
      [zoneX(ranked[0][rank]), zonesY],
    ];
  });
  // The cuts come before the ways, for the shares that are dragged exist only after them.
  return {
    ...shop,
    type,
    unit,
    need,
    ...(!index && { guide: [cuts[0], ways[0]] }),
    solution: [...cuts, ...ways].map((drag) => ({ drag })),
  };
}

/**
 * Records and shops are matched by position, so a new level number needs a shop at the same place.
 */
export const make = () =>
  Object.fromEntries(CutMasterLevelConfigJson.map(({ prefabId }, i) => [prefabId, makeLevel(i)]));
