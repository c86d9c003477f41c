/*
 * Exports the records of levels 101001 to 101005, and a game entry that joins them with type, icon
 * and task.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const AirdropRescueLevelConfigJson = levelRecords({ folder: 'airdropRescue' }, '101001-101005');

export default {
  gameType: 162,
  icon: ['sky', 'parachute', 'package'],
  config: AirdropRescueLevelConfigJson,
  task: '投下一箱，就拖进营地',
} satisfies GameList;
