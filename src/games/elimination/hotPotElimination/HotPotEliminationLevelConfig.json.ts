/*
 * Lists the game in the catalogue as type 140, with three icons and the stage records '1-6' that
 * name its bundle.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const HotPotEliminationLevelConfigJson = stageRecords(
  { folder: 'hotPotElimination', bundle: 'bundleHotPotElimination' },
  '1-6',
);

export default {
  gameType: 140,
  icon: ['berry', 'mushroom', 'pot-of-food'],
  isLoop: true,
  config: HotPotEliminationLevelConfigJson,
} satisfies GameList;
