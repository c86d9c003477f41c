/*
 * Gives each level the same praises and a tip naming its theme's hero, except levels 6 to 10,
 * which say just "the character".
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import type { LabyrinthLevel } from './level';
import { themes } from './themes';

const praise = ['不可思议！', '手到擒来！', '寻宝高手！', '太厉害了！', '真有办法！'];

/** The second five levels name nobody. */
export const texts: LevelWords<LabyrinthLevel> = (level, _prefabId, { theme }) => ({
  successTip: praise,
  gameTip: `拖动${level > 5 && level <= 10 ? '角色' : themes[theme].called}的手从洞口进入迷宫找到目标物品。`,
});
