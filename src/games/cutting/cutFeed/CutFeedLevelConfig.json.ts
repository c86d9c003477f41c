/*
 * Lists the game's levels and its entry in the catalogue; the ids pass over 15003, which leaves
 * 25, one for each of the maker's plans.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const CutFeedLevelConfigJson = levelRecords({ folder: 'cutFeed' }, '15001-15002,15004-15026', (_, prefabId) =>
  prefabId === 15010 ? { push: 7 } : {},
);

export default {
  gameType: 7,
  title: '切果装箱',
  icon: ['sun', 'cheese-wedge', 'hamster'],
  config: CutFeedLevelConfigJson,
  task: '切下没有虫子的部分，装满箱子',
} satisfies GameList;
