import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praise = ['拆得干干净净！', '金牌拆迁队长！', '路线规划得真好！'];
/** What the levels that bring something new say over the board. */
const tasks: Record<number, string> = {
  2: '每开上去一次，就拆掉一层',
  3: '最多爬上比脚下高两层的楼',
  4: '朝没有路的一边滑，可拆脚下一层',
  5: '一步步爬上去，别把台阶拆光',
  6: '去哪一边，都要经过路口',
  7: '中间低，两头高，两头都要爬上去',
  8: '三层楼上不去？先站高一点',
  9: '最高的楼有六层，台阶要留好',
};

export const texts: LevelWords = (level) => ({
  successTip: praise,
  gameTip: '每开上去一次，就拆掉一层；最多爬上比脚下高两层的楼。',
  ...(tasks[level] && { task: tasks[level] }),
});
