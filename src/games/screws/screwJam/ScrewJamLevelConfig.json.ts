/*
 * Offers the ten stages of the game to the catalogue as one looping entry, with its title and
 * icon.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const ScrewJamLevelConfigJson = stageRecords({ folder: 'screwJam', bundle: 'bundleScrewJam' }, '1-10');

export default {
  gameType: 180,
  title: '螺丝装盒',
  icon: ['sky', '=screw', 'toolbox'],
  isLoop: true,
  config: ScrewJamLevelConfigJson,
} satisfies GameList;
