/*
 * Lists the weighing game for the catalogue, with its type, title, icons, task line and twenty
 * board records.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

/**
 * The order counts: the maker pairs records and orders by index, so 42016 takes the eleventh
 * order.
 */
export const IncisionWellLevelConfigJson = levelRecords({ folder: 'incisionWell' }, '42001-42010,42016-42025');

export default {
  gameType: 53,
  title: '切得刚好',
  icon: ['peach', 'balance-scale', 'watermelon'],
  config: IncisionWellLevelConfigJson,
  task: '切好放上秤，别差太多',
} satisfies GameList;
