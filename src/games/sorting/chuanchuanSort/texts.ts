import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import type { StackLevel } from '../common/stacks/board';
import { taskOf } from './ideas';
import levels from './levels.json';
import { themeOf, tipOf } from './themes';

export const texts: LevelWords = (level, prefabId) => ({
  successTip: '太棒了，全都分好啦！',
  task: taskOf((levels as Record<number, StackLevel>)[prefabId].idea),
  gameTip: tipOf(themeOf[level - 1]),
});
