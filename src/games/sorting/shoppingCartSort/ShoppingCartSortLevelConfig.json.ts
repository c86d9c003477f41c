import { stageRecords } from '../../../flow/levelRecords';

export const ShoppingCartSortLevelConfigJson = stageRecords(
  { folder: 'shoppingCartSort', bundle: 'bundleShoppingCartSort' },
  '1-6',
);

export default { gameType: 121, config: ShoppingCartSortLevelConfigJson };
