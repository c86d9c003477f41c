import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { FunnyMoveLevel } from './board';

/** What looks like a fault until it is known, where a board is about it. */
const tasks: Record<string, string> = {
  'a cart is in the way': '推车一起动，但上不了餐布',
  'two plates side by side': '餐布挨着，也不能直接跨过去',
};

export const texts: LevelWords<FunnyMoveLevel> = (_level, _prefabId, { idea }) => ({
  task: tasks[idea!],
  successTip: ['真是天才！', '大家都吃上啦！', '配合得真好！'],
  gameTip: '滑动屏幕使角色移动至他们需要的终点！将挡路的阻碍挪开。',
});
