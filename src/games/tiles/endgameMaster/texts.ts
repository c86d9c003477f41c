/*
 * Gives each level its texts; levels count from 1, and the winning line that make turns into a
 * solution is also the tip.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

/** The player's winning moves of each level. */
export const winningLines = [
  '3-不出-小王-4-大王-55-4',
  'A-不出-大王-对Q-对10-A',
  '2-对3-对Q-不出-对5',
  '55-不出-4-K-K-3',
  'A-王炸-AAA3-4',
];

const praise = [
  '你的牌打的也太好了！',
  '打得不错！',
  '你的牌打的也太好了！',
  '打得不错！',
  '得得得得得得得得得得得得！',
];

export const texts: LevelWords = (level) => ({
  task: '斗地主残局，先出完牌就赢',
  successTip: praise[level - 1],
  gameTip: winningLines[level - 1],
  isTipWay: true,
});
