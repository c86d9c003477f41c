/*
 * Ties the levels 67001 to 67009 to their folder and gives the game list this game's type, title,
 * icons and task.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const ReasonedChargeLevelConfigJson = levelRecords({ folder: 'lifeJieMi' }, '67001-67009');

export default {
  gameType: 80,
  title: '合理充电',
  icon: ['leaf', 'electric-plug', 'mobile-phone'],
  config: ReasonedChargeLevelConfigJson,
  task: '让所有手机都充上电',
} satisfies GameList;
