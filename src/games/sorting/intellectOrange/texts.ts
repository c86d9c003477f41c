/*
 * Gives a level its praises, its hint and, where the table has one, its own task.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praises = ['算得真准！', '满分！', '数学小天才！'];

/** What is new about a level. */
const tasks: Readonly<Record<number, string>> = {
  2: '橘子不够？角上的两边都算',
  3: '盒子里的橘子，也能挪走',
  4: '小盒子放不下，换个角试试',
  5: '橘子这么少，都放哪儿好？',
  6: '篮子空了，挪一挪就一样多',
  7: '角上够多了，却放错了角',
  8: '只有一种放法，找得到吗？',
  9: '两边都满了，还得挪一挪',
  10: '篮子空了，也只有一种放法',
};

/**
 * Level 1 is not in the table; spreading false then adds no task key.
 */
export const texts: LevelWords = (level) => ({
  ...(level in tasks && { task: tasks[level] }),
  successTip: praises,
  gameTip: '角上的盒子两边都算：\n橘子不够，就多放角上，\n橘子太多，就从角上挪走。',
});
