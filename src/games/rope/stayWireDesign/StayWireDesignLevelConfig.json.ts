/*
 * Registers the wire game as type 105 and builds its level records from the range 88001 to 88020.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const StayWireDesignLevelConfigJson = levelRecords({ folder: 'stayWireDesign' }, '88001-88020');

export default {
  gameType: 105,
  title: '拉线造型',
  icon: ['sky', 'triangular-ruler', 'cat-face'],
  config: StayWireDesignLevelConfigJson,
} satisfies GameList;
