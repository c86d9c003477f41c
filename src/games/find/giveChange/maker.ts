import { noteValue, priceOf } from './GoodsConfig';
import { type ChangeLevel, fullDrawer } from './things';

type Basket = Pick<ChangeLevel, 'goods' | 'payMoneyNum' | 'drawer'> & { idea: string };

/** What the drawer holds when something has run out. Twos are no use where small coins could stand in for them. */
const noTens = [10, 50, 100, 0, 0, 2000, 5000, 10000];
const largeOnly = [0, 0, 0, 0, 0, 2000, 5000, 10000];
const twos = [0, 0, 200, 500, 1000, 2000, 5000, 10000];
const twoMao = [20, 50, 100, 500, 1000, 2000, 5000, 10000];
const allTwos = [20, 0, 200, 500, 1000, 2000, 5000, 10000];

/** What each customer buys and pays, and what the drawer lacks then. */
const baskets: readonly Basket[] = [
  { idea: 'whole yuan, one note', goods: [4, 3], payMoneyNum: 1 },
  { idea: 'one of his notes stays as change', goods: [16, 30, 3], payMoneyNum: 2 },
  { idea: 'no tens: sixty is three twenties', goods: [6, 20], payMoneyNum: 1, drawer: noTens },
  { idea: 'half a yuan', goods: [7, 26], payMoneyNum: 1 },
  { idea: 'nothing to give back', goods: [5, 20, 30, 26], payMoneyNum: 1 },
  { idea: 'mao', goods: [10, 27], payMoneyNum: 1 },
  { idea: 'no tens, and no note may stay', goods: [5, 6], payMoneyNum: 2, drawer: largeOnly },
  { idea: 'twos for ones', goods: [20, 21], payMoneyNum: 1, drawer: twos },
  { idea: 'two mao for one', goods: [12, 4, 29], payMoneyNum: 2, drawer: twoMao },
  { idea: 'twos for ones, in yuan and mao', goods: [12, 25, 20], payMoneyNum: 2, drawer: allTwos },
];

/** The fewest pieces of the drawer that make up a sum. */
function piecesFor(sum: number, drawer: readonly number[]): number[] | undefined {
  const ways: (number[] | undefined)[] = [[]];
  for (let part = 10; part <= sum; part += 10)
    for (const fen of drawer) {
      const rest = fen && ways[part - fen];
      if (rest && rest.length + 1 < (ways[part]?.length ?? Number.POSITIVE_INFINITY)) ways[part] = [fen, ...rest];
    }
  return ways[sum];
}

/** The moves that leave exactly the change on the desk, with the fewest pieces moved. */
function changeMoves({ goods, payMoneyNum, drawer = fullDrawer }: Basket): string[] {
  const change = payMoneyNum * noteValue - priceOf(goods);
  const ways = Array.from({ length: payMoneyNum + 1 }, (_, taken) => {
    const given = piecesFor(change - (payMoneyNum - taken) * noteValue, drawer);
    return given && [...Array<string>(taken).fill('take'), ...given.sort((a, b) => b - a).map((fen) => `give ${fen}`)];
  });
  return ways.filter((way) => way !== undefined).reduce((best, way) => (way.length < best.length ? way : best));
}

export const make = () =>
  Object.fromEntries(
    baskets.map((basket, i) => {
      const scans = [{ wait: 0.5 }, ...basket.goods.map(() => 'scan'), { wait: 0.6 }];
      const solution = [...scans, ...changeMoves(basket), 'sure'];
      return [209101 + i, { ...basket, customer: i, ...(i === 0 && { guide: true }), solution }];
    }),
  );
