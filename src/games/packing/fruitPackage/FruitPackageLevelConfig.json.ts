/*
 * Numbers the stages of the fruit game and exports the catalogue entry that carries them.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

/**
 * The ranges name 18 + 5 × 8 + 2 = 60 stages, with repeats, out of the 20 that `make` in maker.ts
 * lists. Adding or moving a stage there shifts what these numbers mean.
 */
export const FruitPackageLevelConfigJson = stageRecords(
  { folder: 'fruitPackage', bundle: 'bundleFruit' },
  '1-18,11-18,11-18,11-18,11-18,11-18,19-20',
);

export default {
  gameType: 118,
  icon: ['leaf', 'red-apple', 'package'],
  isLoop: true,
  config: FruitPackageLevelConfigJson,
} satisfies GameList;
