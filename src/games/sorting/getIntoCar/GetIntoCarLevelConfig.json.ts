/*
 * Builds the stage records once and passes that same object on as the config of the catalogue
 * entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const GetIntoCarLevelConfigJson = stageRecords({ folder: 'getIntoCar', bundle: 'bundleGetIntoCar' }, '1-6');

export default {
  gameType: 161,
  icon: ['grape', 'crown', 'bus'],
  isLoop: true,
  config: GetIntoCarLevelConfigJson,
} satisfies GameList;
