import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { themes } from './themes';

const praise = ['不可思议！', '手到擒来！', '寻宝高手！', '太厉害了！', '真有办法！'];

export const texts: LevelWords = (level) => ({
  successTip: praise,
  gameTip: `拖动${themes[Math.floor((level - 1) / 5)].called}的手从洞口进入迷宫找到目标物品。`,
});
