/*
 * Gives each level its task by number, and a general one where the table has no entry, as for 3.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const tasks: Record<number, string> = {
  1: '拖动管道接好，再点放水',
  2: '双击橙色管道，可以转向',
  4: '灰色管道不能动，借它过水',
  5: '绿色管道不能转向',
  6: '管道不够长？借木槽送水',
  7: '管道都挂好了，转对方向就行',
  8: '紫色管道只能转一次',
  9: '只剩直管道，借灰色弯管拐弯',
};

export const texts: LevelWords = (level) => ({
  task: tasks[level] ?? '接好管道，给乌龟送水',
  successTip: ['小乌龟有水啦！', '管道接得真顺！', '小乌龟乐开花啦！', '水送到啦，真及时！'],
  gameTip: '',
});
