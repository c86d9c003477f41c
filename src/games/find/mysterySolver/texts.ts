import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import levels from './levels.json';

export const texts: LevelWords = (_, prefabId) => ({
  successTip: '眼力惊人！',
  task: `${(levels as Record<number, { title: string }>)[prefabId].title}：找出8条线索`,
  gameTip: '',
});
