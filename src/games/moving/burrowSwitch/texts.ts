/*
 * Supplies a burrowSwitch level's words: shared praise, and a tip listing the board's solution in
 * order.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { BurrowLevel } from './board';

const praise = ['太简单了！', '干得不错！', '真聪明！', '太厉害了！', '大师！高手！'];

export const texts: LevelWords<BurrowLevel> = (_level, _prefabId, board) => ({
  successTip: praise,
  gameTip: `点击${board.solution.join('、')}。`,
});
