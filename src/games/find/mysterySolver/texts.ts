import type { LevelWords } from '../../../flow/catalogue/levelRecords';

export const texts: LevelWords<{ title: string }> = (_, _prefabId, board) => ({
  successTip: '眼力惊人！',
  task: `${board.title}：找出8条线索`,
  gameTip: '',
});
