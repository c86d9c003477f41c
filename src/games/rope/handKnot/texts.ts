/*
 * Supplies the level's texts, with a game tip worked out from the board being played.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { orderTip, type Tangle } from '../common/loops/tangle';

export const texts: LevelWords<Tangle> = (_, _prefabId, board) => ({
  successTip: ['心灵手巧！', '线圈全解开啦！', '再乱也难不倒你！'],
  task: '点纽扣，先解没被穿过的线圈',
  gameTip: orderTip(board, '纽扣'),
});
