/*
 * Writes the tips: level 1 spells out its opening, and the general rule stays as its second tip.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const leave = (count: number) => `每次拿完，让剩下的\n正好是${count}的倍数。\n最后给对方留${count}个就赢！`;

export const texts: LevelWords = (level) => {
  const tip = leave(level <= 3 ? 4 : 3);
  return { gameTip: level === 1 ? '开局先拿2个，再和对方\n每轮一起凑满4个。\n皇冠就是你的了！' : tip, gameTip2: tip };
};
