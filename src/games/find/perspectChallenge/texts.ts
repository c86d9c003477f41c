/*
 * Shows the board's title as the task, with one tip for all levels.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { praises } from '../../../core/catalogue/praises';

export const texts: LevelWords<{ title: string }> = (_level, _prefabId, board) => ({
  successTip: praises,
  task: board.title,
  gameTip: '移动放大镜，仔细观察，找出所有目标。目标太小时，连续点击放大镜可以再次放大。',
});
