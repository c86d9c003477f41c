/*
 * Lists the search boards for the catalogue: records for the ids 208401-208410 under game type 84,
 * with title and icon.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const SearchMasterLevelConfigJson = levelRecords({ folder: 'searchMaster' }, '208401-208410');

export default {
  gameType: 84,
  title: '暗中寻物',
  icon: ['sun', 'backpack', 'flashlight'],
  config: SearchMasterLevelConfigJson,
} satisfies GameList;
