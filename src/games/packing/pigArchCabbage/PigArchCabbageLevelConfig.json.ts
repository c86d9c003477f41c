/*
 * Ties the game's folder, bundle, stage range, icons and type number together into one entry for
 * the list of games.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const PigArchCabbageLevelConfigJson = stageRecords(
  { folder: 'pigArchCabbage', bundle: 'bundlePigArchCabbage' },
  '1-6',
);

export default {
  gameType: 171,
  icon: ['mint', 'leafy-green', 'pig-face'],
  isLoop: true,
  config: PigArchCabbageLevelConfigJson,
} satisfies GameList;
