/*
 * Registers the levels 41001 to 41032, one for each of the 32 plans in the maker, under game type
 * 51.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const ObserveChallengeLevelConfigJson = levelRecords({ folder: 'observeChallenge' }, '41001-41032');

export default {
  gameType: 51,
  icon: ['sun', 'crayon', 'owl'],
  config: ObserveChallengeLevelConfigJson,
} satisfies GameList;
