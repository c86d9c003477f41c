import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import type { BurrowLevel } from './board';
import levels from './levels.json';

const praise = ['太简单了！', '干得不错！', '真聪明！', '太厉害了！', '大师！高手！'];

export const texts: LevelWords = (level, prefabId) => ({
  successTip: praise[(level - 1) % praise.length],
  gameTip: `点击${(levels as Record<number, BurrowLevel>)[prefabId].solution.join('、')}。`,
});
