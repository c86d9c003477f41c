/*
 * Builds the catalogue entry for stages 1 to 44, two for each of the 22 rows in maker.ts.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const BunchWoolLevelConfigJson = stageRecords({ folder: 'bunchWool', bundle: 'bundleBunchWool' }, '1-44');

export default {
  gameType: 129,
  icon: ['berry', 'yarn', '=sheep'],
  isLoop: true,
  config: BunchWoolLevelConfigJson,
} satisfies GameList;
