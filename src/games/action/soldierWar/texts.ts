/*
 * Gives ten levels their words: praise goes by the level's number from 1, the tip stays the same.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praise = [
  '旗开得胜！',
  '越战越勇！',
  '有勇有谋！',
  '绕得真妙！',
  '英雄诞生啦！',
  '势如破竹！',
  '步步为营！',
  '所向无敌！',
  '百战百胜！',
  '你就是大将军！',
];

export const texts: LevelWords = (level) => ({
  successTip: praise[level - 1],
  gameTip: '从小英雄出发，按数字从小到大，\n把敌人一个个连起来。',
});
