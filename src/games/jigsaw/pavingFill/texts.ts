/*
 * Gives each level its praise and hint, and a task of its own where the table has one.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praise = ['不可思议！', '堪称奇迹！', '无人能及！', '有点东西！', '还不错嘛！'];

/** What is new about a level, and holds wherever it is played. */
const tasks: Readonly<Record<number, string>> = {
  2: '往斜角拖，能拖出正方形',
  3: '数字总在草坪的一角',
  4: '数字1占一格，点一下就好',
  6: '问号有几格？看看还剩多少',
  7: '全是2，却只有一种铺法',
  8: '同样的菜，占同样多的格子',
  9: '全是6，先铺哪一块？',
  10: '铺满草坪，看看开出什么花',
  11: '全是问号！每个问号一块草坪',
  12: '两根萝卜，格子多一倍',
  13: '这次花儿会开成谁？',
  14: '每块草坪都是正方形',
  15: '铺满整座花园，看谁飞来',
};

/**
 * Spreading false adds nothing, so levels 1 and 5 get no task here.
 */
export const texts: LevelWords = (level) => ({
  ...(level in tasks && { task: tasks[level] }),
  successTip: praise,
  gameTip: level > 5 ? '拖动带标记的格子，多试几次，铺满整张地图。' : '',
});
