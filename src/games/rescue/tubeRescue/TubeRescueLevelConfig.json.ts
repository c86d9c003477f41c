/*
 * Builds the level records of tubeRescue from one range of ids and lists them under game type 143.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const TubeRescueLevelConfigJson = levelRecords({ folder: 'tubeRescue' }, '214301-214315');

export default {
  gameType: 143,
  icon: ['sky', '=pipe', 'turtle'],
  config: TubeRescueLevelConfigJson,
} satisfies GameList;
