/*
 * Supplies the level's words: the shared praises on success, and a hint to slide tiles and watch
 * their numbers.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';
import { praises } from '../../../core/catalogue/praises';

export const texts: LevelWords = () => ({
  successTip: praises,
  gameTip: '滑动代表角色的方块提升自己完成目标。仔细观察方块上的数字。',
});
