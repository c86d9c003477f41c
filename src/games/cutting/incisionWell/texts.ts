/*
 * Picks the praise for a win by level number, so level 7 gets the third, and gives every board the
 * same hint.
 */
import type { LevelWords } from '../../../core/catalogue/levelRecords';

const praises = ['分毫不差！', '手就是秤！', '好眼力！', '童叟无欺！', '刚刚好！'];

export const texts: LevelWords = (level) => ({
  successTip: praises[level % praises.length],
  gameTip: '每次少切一点，放到秤上称一称，加起来凑够目标就行。',
});
