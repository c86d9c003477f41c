/*
 * Lists the game in the catalogue; its levels 61001 to 61005 share one task text and match the
 * maker's five boards.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const TrainGohomeLevelConfigJson = levelRecords({ folder: 'trainGohome' }, '61001-61005', () => ({
  task: '画铁轨送火车回家，别撞车',
}));

export default {
  gameType: 74,
  title: '火车回家',
  icon: ['sky', 'house', 'locomotive'],
  config: TrainGohomeLevelConfigJson,
} satisfies GameList;
