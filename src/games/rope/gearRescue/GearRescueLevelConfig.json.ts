/*
 * Lists levels 210301 to 210312 from the folder gearRescue under game type 103, together with the
 * icon's parts.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const GearRescueLevelConfigJson = levelRecords({ folder: 'gearRescue' }, '210301-210312');

export default {
  gameType: 103,
  icon: ['grape', '=gear', 'pig-face'],
  config: GearRescueLevelConfigJson,
} satisfies GameList;
