/*
 * Makes the records 1 to 6 of the battery game and wraps them in its catalogue entry, marked as
 * looping.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const LightBulbLevelConfigJson = stageRecords({ folder: 'lightBulb', bundle: 'bundleLightBulb' }, '1-6');

export default {
  gameType: 131,
  icon: ['mint', 'light-bulb', 'battery'],
  isLoop: true,
  config: LightBulbLevelConfigJson,
} satisfies GameList;
