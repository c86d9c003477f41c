import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import type { DemolitionLevel } from './things';

const praise = ['拆得干干净净！', '金牌拆迁队长！', '路线规划得真好！'];
const names = { up: '上', down: '下', left: '左', right: '右' };
/** What the levels that bring something new say over the board. */
const tasks: Record<number, string> = {
  2: '每开上去一次，就拆掉一层',
  3: '最多爬上比脚下高两层的楼',
  4: '朝没有路的一边滑，可拆脚下一层',
};

export const texts: LevelWords<DemolitionLevel> = (level, _prefabId, { way }) => {
  return {
    successTip: praise[(level - 1) % praise.length],
    gameTip: `依次滑动：${way.map((one) => names[one]).join('、')}`,
    isTipWay: true,
    ...(tasks[level] && { task: tasks[level] }),
  };
};
