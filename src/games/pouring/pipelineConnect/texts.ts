/*
 * Gives the levels their praise, tips and tasks by level number, except that the charging tip goes
 * by prefab id.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { oneByOne } from '../common/pipes/needs';

const praise = [
  '堪称奇迹！',
  '一接就通！',
  '心灵手巧！',
  '滴水不漏！',
  '水到渠成！',
  '思路清晰！',
  '妙不可言！',
  '干得漂亮！',
  '管道大师！',
];

/** Where something new begins, the plaque says so. */
const tasks: Readonly<Record<number, string>> = {
  1: '把水龙头拖到漏斗上',
  3: '送去想要的，水龙头还能拔下来',
  4: '齿轮会改变流过的液体',
  5: '把水管向上拉到出口',
  6: '分岔的管道两边都会流',
  7: '更强的液体能把水顶回去',
  8: '得救以后就不怕了，先救谁？',
  9: '水管不够长，借中间的管道',
  11: '从红圈画到黄圈，再开闸',
  14: '水流进绿管，会从别的口流出',
  17: '赶在时间用完前画好管道',
  21: '看牌子，要什么就送什么',
};

/**
 * The praises cover levels 1 to 9 and later levels share one fallback. Levels without a task get
 * no task field, not an empty one.
 */
export const texts: LevelWords = (level, prefabId) => ({
  successTip: praise[level - 1] ?? '不可思议！',
  gameTip: prefabId === 17091 ? '连接线路，给机器人充电！' : '',
  ...(tasks[level] && { task: tasks[level] }),
  ...([8, 15, 18].includes(level) && { gameAnswer: oneByOne }),
});
