/*
 * Describes the tile game for the catalogue as a looping game of type 113, with its level records
 * attached.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const MjongComposeLevelConfig = levelRecords({ folder: 'mjongCompose', bundle: 'bundleMjongCompose' }, '1');

export default {
  gameType: 113,
  icon: ['mint', '=mahjong', 'panda'],
  isLoop: true,
  firstUnlock: true,
  config: MjongComposeLevelConfig,
} satisfies GameList;
