import { noteValue, priceOf } from './GoodsConfig';
import { denominations } from './things';

/** What each customer buys, and the notes that are paid beyond those needed. */
const baskets: [idea: string, goods: number[], spare?: number][] = [
  ['whole yuan, one note', [4, 3]],
  ['several notes', [28, 29, 30]],
  ['a note too many', [22, 25, 19], 1],
  ['two halves make a yuan', [7, 8, 9]],
  ['half a yuan of change', [13, 5, 6, 16]],
  ['mao', [10, 11, 12]],
  ['the change lies there already', [22, 17, 30], 2],
  ['large sums', [15, 13]],
  ['five items', [4, 13, 23, 12, 6]],
  ['the last mao counts', [14, 26, 27]],
];

export function make() {
  const levels = baskets.map(([idea, goods, spare = 0], i) => {
    const price = priceOf(goods);
    const needed = Math.ceil(price / noteValue);
    const solution: (string | { wait: number })[] = [{ wait: 0.5 }, ...goods.map(() => 'scan'), { wait: 0.6 }];
    solution.push(...Array<string>(needed).fill('take'));
    let change = needed * noteValue - price;
    for (const { fen } of [...denominations].reverse())
      for (; change >= fen; change -= fen) solution.push(`give ${fen}`);
    const level = { idea, goods, payMoneyNum: needed + spare, customer: i, ...(i === 0 && { guide: true }) };
    return [209101 + i, { ...level, solution: [...solution, 'sure'] }];
  });
  return Object.fromEntries(levels);
}
