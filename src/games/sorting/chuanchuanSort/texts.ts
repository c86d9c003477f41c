import type { LevelWords } from '../../../flow/catalogue/levelRecords';
import { themeOf, tipOf } from './themes';

export const texts: LevelWords = (level) => ({
  successTip: '太棒了，全都分好啦！',
  gameTip: tipOf(themeOf[level - 1]),
});
