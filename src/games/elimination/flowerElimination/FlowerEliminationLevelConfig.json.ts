/*
 * Builds the records for stages 1 to 4 from their folder and bundle, and exports them within the
 * game's catalogue entry.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const FlowerEliminationLevelConfigJson = stageRecords(
  { folder: 'flowerElimination', bundle: 'bundleFlowerElimination' },
  '1-4',
);

export default {
  gameType: 164,
  icon: ['leaf', 'sunflower', 'tulip'],
  isLoop: true,
  config: FlowerEliminationLevelConfigJson,
} satisfies GameList;
