/*
 * Enters the game in the catalogue with its type, title, icons and the records of its level range.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const KingLineLevelConfigJson = levelRecords({ folder: 'kingLine' }, '57011-57050');

export default {
  gameType: 130,
  title: '连线之王',
  icon: ['grape', 'fish', 'cat-face'],
  config: KingLineLevelConfigJson,
} satisfies GameList;
