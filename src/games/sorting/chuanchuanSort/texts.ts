/*
 * Gives each level its words, with the task taken from the board's idea.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { StackLevel } from '../common/stacks/board';
import { taskOf } from './ideas';
import { themeOf, tipOf } from './themes';

/**
 * Levels count from 1, themeOf from 0.
 */
export const texts: LevelWords<StackLevel> = (level, _prefabId, board) => ({
  successTip: ['太棒了，全都分好啦！', '整整齐齐，真舒服！', '理得井井有条！', '再乱也难不倒你！'],
  task: taskOf(board.idea),
  gameTip: tipOf(themeOf[level - 1]),
});
