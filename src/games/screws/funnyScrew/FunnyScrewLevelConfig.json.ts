/*
 * Declares game type 19 for the catalogue, with level records built from the range 27801-27838
 * under the folder funnyScrew.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const FunnyScrewLevelConfigJson = levelRecords({ folder: 'funnyScrew' }, '27801-27838');

export default {
  gameType: 19,
  icon: ['peach', 'mushroom', '=screw'],
  config: FunnyScrewLevelConfigJson,
} satisfies GameList;
