/*
 * Supplies praise, a tip and a written answer for each prescription, and a different task where a
 * coupon is among the prices.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { Prescription } from './prescriptions';

const praises = '对症下药，药到病除！ 你太棒啦！ 妙手回春！ 心中有数！ 神医在世！ 算得真准！ 好一副良药！'.split(' ');

/** The herbs that make up the prescription. */
function answer({ prices, unit, solution }: Prescription): string {
  // Boxes count from 1. Herbs are listed with their amounts, while a coupon of -5 is worded as 5
  // off.
  const amounts = solution.map((box) => prices[Number(box) - 1]);
  const herbs = amounts.filter((amount) => amount > 0).map((amount) => `${amount}${unit}`);
  const off = amounts.find((amount) => amount < 0);
  return `这次抓：${herbs.join('、')}${off ? `，\n再用一张减${-off}${unit}的优惠券` : ''}。`;
}

export const texts: LevelWords<Prescription> = (_level, _prefabId, board) => ({
  successTip: praises,
  gameTip: '精密计算每件药材的价格或质量。',
  gameAnswer: answer(board),
  ...(board.prices.some((price) => price < 0) && { task: '优惠券能减价，凑出药方的数' }),
});
