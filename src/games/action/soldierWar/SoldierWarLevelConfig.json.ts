/*
 * Describes the game for the game list: its type, title, icon, task and the records of levels
 * 52001 to 52010.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const SoldierWarLevelConfigJson = levelRecords({ folder: 'soldierWar' }, '52001-52010');

export default {
  gameType: 63,
  title: '勇士出征',
  icon: ['leaf', 'shield', 'guard'],
  config: SoldierWarLevelConfigJson,
  task: '连线出战，只能打比你弱的',
} satisfies GameList;
