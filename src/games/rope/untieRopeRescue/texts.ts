import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import { orderTip, type Tangle } from '../common/loops/tangle';
import levels from './levels.json';

export const texts: LevelWords = (_, prefabId) => ({
  successTip: '得救啦！',
  task: '点绳扣，先解没被穿过的绳圈',
  gameTip: orderTip((levels as Record<number, Tangle>)[prefabId]),
});
