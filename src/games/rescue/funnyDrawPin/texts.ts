/*
 * Gives a level its words by number: its own task if it has one, otherwise one that, like the
 * success line, depends on whether the shark is to be beaten.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const tasks: Record<number, string> = {
  1: '抽出金针，放清水救小鱼',
  2: '抽掉滑道上的针，水就直落',
  3: '岩浆能赶走鲨鱼，毒液不行',
  4: '水碰到岩浆，也会变岩浆',
  5: '金针还能推回去',
  6: '岩浆太少？用水来变',
};
const againstShark = [3, 6, 7, 9];
/** Where the tip's next pin, pulled while something still flows, loses. */
const hasty = [4, 9, 10];

export const texts: LevelWords = (level) => ({
  task: tasks[level] ?? (againstShark.includes(level) ? '把岩浆引到鲨鱼身上' : '把清水引给小鱼'),
  successTip: againstShark.includes(level) ? '鲨鱼被打败啦！' : '小鱼得救啦！',
  gameTip: '',
  ...(hasty.includes(level) && { gameAnswer: '等先放的流完，再抽下一根。' }),
});
