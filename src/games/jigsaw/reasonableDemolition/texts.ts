import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praise = ['拆得干干净净！', '金牌拆迁队长！', '路线规划得真好！'];
/** What the levels that bring something new say over the board. */
const tasks: Record<number, string> = {
  2: '每开上去一次，就拆掉一层',
  3: '最多爬上比脚下高两层的楼',
  4: '朝没有路的一边滑，可拆脚下一层',
};

export const texts: LevelWords = (level) => ({
  successTip: praise,
  gameTip: '每开上去一次，就拆掉一层；最多爬上比脚下高两层的楼。',
  ...(tasks[level] && { task: tasks[level] }),
});
