/*
 * Plays whole shops through tryLevel, and checks drawSales on its own. A solution is a list of
 * drags: the two cuts come first and are the same in each row, then the ways that carry the shares
 * into zones. A row compares the result and the toasts told on the way.
 */
import { expect, test, vi } from 'vitest';
import { GameTypeDef } from '../../../core/catalogue/GameTypeDef';
import { CommonTipSystem } from '../../../core/services/CommonTipSystem';
import { tryLevel } from '../../../kits/makers/trial';
import type { Spot } from '../../../kits/replay/solution';
import { CutMasterTexturePlus } from './CutMasterTexturePlus';
import { type ShopLevel, shopLevel } from './level';
import { drawSales } from './sales';
import { board, zonesY, zoneX } from './things';

/**
 * Low and high are equal in each range, so no luck is involved. The need is exactly what the best
 * layout takes: 5 × 1 + 10 × 2 + 30 × 4 = 145.
 */
const shop: ShopLevel = {
  goods: [{ food: 'chocolate', radius: 200, at: [0, board.y] }],
  type: 2,
  prices: [5, 10, 30],
  sold: [
    [1, 1],
    [2, 2],
    [4, 4],
  ],
  need: 145,
  unit: '元',
  talk: ['…'],
};
/**
 * The board reaches 240 up and down from its middle, so both ends lie 20 inside it; a cut that
 * ends outside the chopping area does not count.
 */
const cuts = [-120, -10].map((x): Spot[] => [
  [x, board.y + 220],
  [x, board.y - 220],
]);
/**
 * One point in each share: left of the cut at -120, between the cuts, and right of the cut at -10.
 */
const [small, middle, large] = [-160, -65, 100].map((x): Spot => [x, board.y]);
const [a, b, c] = [0, 1, 2].map((i): Spot => [zoneX(i), zonesY]);

// With the largest share in the cheapest zone the shop takes 30 × 1 + 10 × 2 + 5 × 4 = 70 and
// loses. Where a share is refused or leaves its zone, only two zones stay filled and there is no
// result, hence undefined.
test.each<[string, Spot[][], boolean | undefined, string[]]>([
  [
    'exactly the target wins',
    [
      [small, a],
      [middle, b],
      [large, c],
    ],
    true,
    [],
  ],
  [
    'the largest share in a cheap zone loses',
    [
      [small, c],
      [middle, b],
      [large, a],
    ],
    false,
    [],
  ],
  [
    'a taken zone refuses',
    [
      [small, a],
      [middle, a],
      [large, c],
    ],
    undefined,
    ['该位置已有物品'],
  ],
  [
    'moving on frees a zone',
    [
      [small, c],
      [c, a],
      [middle, b],
      [large, c],
    ],
    true,
    [],
  ],
  ['a share let go on its own zone leaves it', [[small, a], [a], [middle, b], [large, c]], undefined, []],
])('%s', (_, ways, win, toasts) => {
  // Fresh for each row: the new mock implementation replaces the one before it, so toasts of
  // earlier rows do not land here.
  const told: unknown[] = [];
  vi.spyOn(CommonTipSystem, 'showCommonTip').mockImplementation((text) => void told.push(text));
  // A hasty finger: each of its moves is long.
  const solution = [...cuts, ...ways].map((drag) => ({ drag, for: 0.05 }));
  const level = () => shopLevel(shop, 1);
  expect(tryLevel({ kind: GameTypeDef.CutMaster, folder: 'cutMaster', level, solution, seconds: 5 }).win).toBe(win);
  expect(told).toEqual(toasts);
});

// The level is built beforehand, not inside the callback, so that its share can still be looked up
// after the trial. The finger moves by only 3 and 2.
test('a good that is tapped near its rim stays on the board', () => {
  const level = shopLevel(shop, 1);
  const tap: Spot[] = [
    [90, board.y + 90],
    [93, board.y + 92],
  ];
  const solution = [{ drag: tap, for: 0.1 }];
  tryLevel({ kind: GameTypeDef.CutMaster, folder: 'cutMaster', level: () => level, solution, seconds: 0.1 });
  const { x, y } = level.first(CutMasterTexturePlus)!.node;
  expect([x, y]).toEqual([0, 0]);
});

// The draw takes the low end, so totals are known. With equal shares 5, 5 the places 0 and 1 both
// match and the last draw, 2, is used. The three smallest draws are then 1, 1, 2, so 2 gets the
// interval 7, while 4 is not among them and falls back to 1.
test.each([
  ['type 1 goes by zone', 1, [9, 5, 1], [1, 2, 4], [3, 5, 7]],
  ['type 2 goes by price', 2, [9, 5, 1], [4, 2, 1], [7, 5, 3]],
  ['equal shares take the higher place', 2, [5, 5, 9], [2, 2, 4], [7, 7, 1]],
  ['other types sell nothing', 3, [1, 5, 9], [0, 0, 0], [1, 1, 1]],
])('%s', (_, type, shares, totals, intervals) => {
  const sales = drawSales(type, shares, shop.sold, [3, 5, 7], (low) => low);
  expect(sales).toEqual(totals.map((totalNum, i) => ({ totalNum, timeDelta: intervals[i] })));
});
