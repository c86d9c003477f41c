/*
 * Enters the game in the catalogue as type 155, with stage records for '1-10', two for each
 * pattern in maker.ts.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const PaPaQuanLevelConfigJson = stageRecords({ folder: 'paPaQuan', bundle: 'bundlePaPaQuan' }, '1-10');

export default {
  gameType: 155,
  icon: ['grape', '=bands'],
  isLoop: true,
  config: PaPaQuanLevelConfigJson,
} satisfies GameList;
