/*
 * Picks a level's words by its kind; one that is neither diary nor hidden role gets an empty hint
 * and no task.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { isDiary, isHiddenRole } from './FindFaultLevelConfig.json';

export const texts: LevelWords = (level) => ({
  successTip: isDiary(level) ? '中华文化，博大精深。' : '你的眼力真好！',
  gameTip: isHiddenRole(level) ? '仔细观察，\n左右滑动每一层，\n拼出和剪影一样的角色。' : '',
  ...(isDiary(level) && { task: '点一点写错的字' }),
  ...(isHiddenRole(level) && { task: '左右滑动，拼出剪影里的角色' }),
});
