/*
 * Lists the levels 66001 to 66005 for the catalogue; the maker pairs these records with its cases
 * by position.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const MysterySolverLevelConfigJson = levelRecords({ folder: 'mysterySolver' }, '66001-66005');

export default {
  gameType: 79,
  title: '解谜高手',
  icon: ['grape', 'magnifying-glass-tilted-left', 'fox'],
  config: MysterySolverLevelConfigJson,
} satisfies GameList;
