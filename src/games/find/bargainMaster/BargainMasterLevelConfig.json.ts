/*
 * Registers the records of the range 207301-207310 as game type 73; maker.ts matches them to its
 * plans by position.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const BargainMasterLevelConfigJson = levelRecords({ folder: 'bargainMaster' }, '207301-207310');

export default {
  gameType: 73,
  icon: ['sun', 'money-bag', 'melon'],
  config: BargainMasterLevelConfigJson,
} satisfies GameList;
