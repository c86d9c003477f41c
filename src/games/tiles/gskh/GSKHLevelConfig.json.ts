/*
 * Builds the records of stages 1 to 8 and enters the game in the catalogue as type 156.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const GSKHLevelConfigJson = stageRecords({ folder: 'GSKH', bundle: 'bundleGSKH' }, '1-8');

export default {
  gameType: 156,
  icon: ['leaf', '=mahjong', 'cherry-blossom'],
  isLoop: true,
  config: GSKHLevelConfigJson,
} satisfies GameList;
