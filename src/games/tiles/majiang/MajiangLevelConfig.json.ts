/*
 * Describes the mahjong game for the catalogue, with level records built from one folder, one
 * bundle and the key '1'.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const MajiangLevelConfigJson = stageRecords({ folder: 'Majiang', bundle: 'bundleMajiang' }, '1');

export default {
  gameType: 134,
  icon: ['peach', '=mahjong', 'fox'],
  isLoop: true,
  oneGame: true,
  config: MajiangLevelConfigJson,
} satisfies GameList;
