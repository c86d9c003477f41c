/*
 * Describes the game for the catalogue; `satisfies` checks the entry against `GameList` without
 * widening its type.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const SharkRescueLevelConfigJson = levelRecords({ folder: 'sharkRescue' }, '201401-201420');

export default {
  gameType: 14,
  title: '鲨口脱险',
  icon: ['sky', 'ring-buoy', 'shark'],
  config: SharkRescueLevelConfigJson,
  task: '推开鲨鱼，把潜水艇开出去',
} satisfies GameList;
