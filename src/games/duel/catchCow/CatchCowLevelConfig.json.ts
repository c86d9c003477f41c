import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

/**
 * Makes the catalogue entry of this game, with its level records built from the range 53001 to
 * 53010.
 */
export const CatchCowLevelConfigJson = levelRecords({ folder: 'catchCow' }, '53001-53010');

export default {
  gameType: 64,
  title: '套牛高手',
  icon: ['peach', '=knot', 'cow-face'],
  config: CatchCowLevelConfigJson,
} satisfies GameList;
