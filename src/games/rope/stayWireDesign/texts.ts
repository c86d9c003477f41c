/*
 * Names the board's sign in the task; the praise is the same for all levels.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { WireLevel } from './level';
import { signs } from './signs';

export const texts: LevelWords<WireLevel> = (_, _prefabId, board) => ({
  successTip: ['真漂亮！', '跟图上一模一样！', '拉得真准！', '好一双巧手！'],
  task: `把钉子拖到空位，拉出${signs[board.sign][0]}`,
});
