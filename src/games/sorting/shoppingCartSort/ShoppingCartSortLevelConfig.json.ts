/*
 * Builds the records for stages 1 to 6 and hands them to the catalogue entry for game type 121,
 * with its icons.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const ShoppingCartSortLevelConfigJson = stageRecords(
  { folder: 'shoppingCartSort', bundle: 'bundleShoppingCartSort' },
  '1-6',
);

export default {
  gameType: 121,
  icon: ['peach', 'cup-with-straw', 'shopping-cart'],
  isLoop: true,
  config: ShoppingCartSortLevelConfigJson,
} satisfies GameList;
