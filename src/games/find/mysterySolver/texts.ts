/*
 * Supplies a level's wording; the task line quotes the board's title.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

export const texts: LevelWords<{ title: string }> = (_, _prefabId, board) => ({
  successTip: '眼力惊人！',
  task: `${board.title}：找出8条线索`,
  gameTip: '',
});
