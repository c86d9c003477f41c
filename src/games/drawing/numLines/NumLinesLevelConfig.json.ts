/*
 * Enters the game in the catalogue with the level numbers 209201 to 209215, one for each draft in
 * maker.ts.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const NumLinesLevelConfigJson = levelRecords({ folder: 'numLines' }, '209201-209215');

export default {
  gameType: 92,
  title: '数字连线',
  icon: ['grape', '=numbers', 'house'],
  config: NumLinesLevelConfigJson,
  task: '拖入运算块，算出小屋的数',
} satisfies GameList;
