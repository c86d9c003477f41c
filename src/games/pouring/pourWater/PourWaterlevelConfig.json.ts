/*
 * Builds the catalogue entry of the pouring game from the range 1 to 20, marked as looping.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const PourWaterLevelConfigJson = stageRecords({ folder: 'pourWater', bundle: 'bundlePourWater' }, '1-20');

export default {
  gameType: 108,
  icon: ['sky', '=tubes'],
  isLoop: true,
  config: PourWaterLevelConfigJson,
} satisfies GameList;
