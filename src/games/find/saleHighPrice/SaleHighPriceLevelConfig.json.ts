/*
 * Lists nine levels for the catalogue, 100001 to 100008 and 100010, with the task they share.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const SaleHighPriceLevelConfigJson = levelRecords({ folder: 'saleHighPrice' }, '100001-100008,100010');

export default {
  gameType: 159,
  icon: ['sun', 'rock', 'money-bag'],
  config: SaleHighPriceLevelConfigJson,
  task: '打磨宝贝，在最值钱时卖出',
} satisfies GameList;
