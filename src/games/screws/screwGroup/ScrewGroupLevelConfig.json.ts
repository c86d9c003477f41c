/*
 * Lists stages 1 to 6 as level records and puts them into the catalogue entry with its type and
 * icons.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const ScrewGroupLevelConfigJson = stageRecords({ folder: 'screwGroup', bundle: 'bundleScrewGroup' }, '1-6');

export default {
  gameType: 135,
  icon: ['mint', '=nut', 'wrench'],
  isLoop: true,
  config: ScrewGroupLevelConfigJson,
} satisfies GameList;
