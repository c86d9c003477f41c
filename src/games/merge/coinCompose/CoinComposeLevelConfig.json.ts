/*
 * Declares the looping card merging game for the catalogue, with the single level record 211201
 * and its own bundle.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const CoinComposeLevelConfigJson = levelRecords(
  { folder: 'coinCompose', bundle: 'bundleCoinCompose' },
  '211201',
);

export default {
  gameType: 112,
  icon: ['grape', '=numbers', 'pig-face'],
  isLoop: true,
  config: CoinComposeLevelConfigJson,
} satisfies GameList;
