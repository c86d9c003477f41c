import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import type { WireLevel } from './level';
import levels from './levels.json';
import { signs } from './signs';

export const texts: LevelWords = (_, prefabId) => ({
  successTip: '真漂亮！',
  task: `把钉子拖到空位，拉出${signs[(levels as Record<number, WireLevel>)[prefabId].sign][0]}`,
});
