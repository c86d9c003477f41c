/*
 * Supplies the wording of a level; levels without an entry in `tasks` get no `task` key at all.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const tasks: Readonly<Record<number, string>> = {
  3: '顺着箭头算，先到的先算',
  6: '路口的运算块，两条路都算',
  8: '拖块算出小屋的数，可留空格',
};

export const texts: LevelWords = (level) => ({
  ...(level in tasks && { task: tasks[level] }),
  gameTip: '',
  successTip: ['算得分毫不差！', '小屋的数字对上啦！', '心算小能手！', '数字都听你的！'],
});
