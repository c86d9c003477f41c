/*
 * Enters the game in the catalogue with its type number, its icons and the records of stages 1 to
 * 6.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const ChickPackageLevelConfigJson = stageRecords({ folder: 'chick', bundle: 'bundleChick' }, '1-6');

export default {
  gameType: 128,
  icon: ['sun', 'baby-chick', 'pickup-truck'],
  isLoop: true,
  config: ChickPackageLevelConfigJson,
} satisfies GameList;
