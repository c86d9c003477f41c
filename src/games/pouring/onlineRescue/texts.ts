import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import { needs } from '../common/pipes/needs';
import { isDrawn, themeOf } from './runs';

/** Where something new begins, the plaque says so in place of the goal. */
const lessons: Readonly<Record<number, string>> = {
  1: '把水管拖到漏斗上',
  2: '从红圈画到黄圈，再开闸',
  5: '插好的水管还能拔下来',
  7: '管道都画好，水就会自己流',
  8: '齿轮会改变流过的液体',
  12: '水流进绿管，会从别的口流出',
  13: '把水管向上拉到出口',
  18: '分岔的管道两边都会流',
  22: '绿管能穿过墙',
  23: '更强的液体能把水顶回去',
  28: '得救以后就不怕了，先救谁？',
  33: '水管不够长，借中间的管道',
  37: '时间很紧，选最近的路',
};

export const texts: LevelWords = (level) => {
  const [, goal] = needs[themeOf(level)];
  return {
    successTip: '不可思议！',
    gameTip: `合理连接管道，${goal}！`,
    task: lessons[level] ?? `${isDrawn(level) ? '画管道' : '接水管'}，${goal}`,
  };
};
