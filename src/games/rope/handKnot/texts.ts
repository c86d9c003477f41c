import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import { orderTip, type Tangle } from '../common/loops/tangle';
import levels from './levels.json';

export const texts: LevelWords = (_, prefabId) => ({
  successTip: '心灵手巧！',
  task: '点纽扣，先解没被穿过的线圈',
  gameTip: orderTip((levels as Record<number, Tangle>)[prefabId], '纽扣'),
});
