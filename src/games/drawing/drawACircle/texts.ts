/*
 * Supplies each level's words, with the task taken from its theme and a tip from level 25 on.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { themes } from './themes';

/**
 * The theme must be a key of themes; an unknown one throws when its task is read.
 */
export const texts: LevelWords<{ theme: string }> = (level, _prefabId, { theme }) => ({
  task: themes[theme].task,
  successTip: ['圈得真准，一个也不差！', '这一圈画得漂亮！', '眼尖手稳！', '要的全在圈里啦！'],
  // The first levels show their stroke instead.
  gameTip: level <= 24 ? '' : '从一根木桩画到另一根，\n圈住所有想要的东西。\n绳子可以拐进去，\n把不要的留在外面。',
});
