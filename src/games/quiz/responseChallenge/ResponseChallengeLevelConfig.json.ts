/*
 * Catalogue entry of the game, with the records for levels 58001 to 58005 built by levelRecords
 * from one shared folder.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const ResponseChallengeLevelConfigJson = levelRecords({ folder: 'responseChallenge' }, '58001-58005');

export default {
  gameType: 70,
  title: '反应挑战',
  icon: ['sky', 'stopwatch', 'automobile'],
  config: ResponseChallengeLevelConfigJson,
  task: '看准时机点一下，别撞上管子',
} satisfies GameList;
