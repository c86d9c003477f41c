/*
 * Registers the game as type 152, with level records built for the range 1-10 in the bundle
 * `bundleCarSort`.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const CarSortLevelConfigJson = stageRecords({ folder: 'carSort', bundle: 'bundleCarSort' }, '1-10');

export default {
  gameType: 152,
  icon: ['leaf', 'taxi', 'police-car'],
  isLoop: true,
  config: CarSortLevelConfigJson,
} satisfies GameList;
