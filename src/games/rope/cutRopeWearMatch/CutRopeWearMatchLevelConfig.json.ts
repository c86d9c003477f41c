/*
 * Lists the game in the catalogue under type 71, with level records for the ids 59001 to 59005.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const CutRopeWearMatchLevelConfigJson = levelRecords({ folder: 'cutRopeWearMatch' }, '59001-59005');

export default {
  gameType: 71,
  title: '剪绳穿搭',
  icon: ['berry', 'dress', 'scissors'],
  config: CutRopeWearMatchLevelConfigJson,
} satisfies GameList;
