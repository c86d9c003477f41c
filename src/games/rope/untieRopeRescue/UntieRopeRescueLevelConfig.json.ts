/*
 * Registers the rope rescue as type 85 and builds its level records from the range 70001 to 70006.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const UntieRopeRescueLevelConfigJson = levelRecords({ folder: 'untieRopeRescue' }, '70001-70006');

export default {
  gameType: 85,
  title: '解绳救援',
  icon: ['grape', '=knot', 'pig-face'],
  config: UntieRopeRescueLevelConfigJson,
} satisfies GameList;
