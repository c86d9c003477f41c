/*
 * Describes the game for the catalogue: type 106, icon, task text and the records of stages '1-40'
 * from their own bundle.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const SaveAnimalsLevelConfigJson = stageRecords(
  { folder: 'rescueAnimals', bundle: 'bundleSaveAnimals' },
  '1-40',
);

export default {
  gameType: 106,
  icon: ['leaf', 'bomb', 'crocodile'],
  isLoop: true,
  config: SaveAnimalsLevelConfigJson,
  task: '点动物，让它们都跑出去',
} satisfies GameList;
