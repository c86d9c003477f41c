/*
 * Describes the game for the catalogue and gives it stage records for levels 1 to 6, as many as
 * maker.ts has shapes.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const MajhongLineLevelConfigJson = stageRecords({ folder: 'MajhongLine', bundle: 'bundleMajhongLine' }, '1-6');

export default {
  gameType: 114,
  icon: ['berry', '=mahjong', 'link'],
  isLoop: true,
  place: 115,
  config: MajhongLineLevelConfigJson,
} satisfies GameList;
