/*
 * Enters the game in the catalogue as a looping one, with records for stages 1-10 that name its
 * folder and bundle.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const PackMacaronsLevelConfigJson = stageRecords(
  { folder: 'packMacarons', bundle: 'bundlePackMacarons' },
  '1-10',
);

export default {
  gameType: 176,
  icon: ['berry', '=macaron', 'cupcake'],
  isLoop: true,
  config: PackMacaronsLevelConfigJson,
} satisfies GameList;
