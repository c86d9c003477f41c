/*
 * Lists the tapping boards for the catalogue: ids 208101-208110 under game type 81, with one task
 * line for the game.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const SeekerMasterLevelConfigJson = levelRecords({ folder: 'seekerMaster' }, '208101-208110');

export default {
  gameType: 81,
  title: '找物高手',
  icon: ['mint', 'top-hat', 'fox'],
  config: SeekerMasterLevelConfigJson,
  task: '看清题目，把它们都点出来',
} satisfies GameList;
