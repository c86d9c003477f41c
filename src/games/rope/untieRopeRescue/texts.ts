/*
 * Gives praise and task, and takes the hint from orderTip, which gets the board's tangle.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { orderTip, type Tangle } from '../common/loops/tangle';

export const texts: LevelWords<Tangle> = (_, _prefabId, board) => ({
  successTip: ['得救啦！', '绳子全解开啦！', '自由啦，快跑！'],
  task: '点绳扣，先解没被穿过的绳圈',
  gameTip: orderTip(board),
});
