/*
 * Enters the game in the catalogue with fifteen levels, whose ids are the ones the maker gives out
 * from 62001 on.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const PavingFillLevelConfigJson = levelRecords({ folder: 'pavingFill' }, '62001-62015');

export default {
  gameType: 75,
  icon: ['peach', '=numbers', '=sheep'],
  config: PavingFillLevelConfigJson,
  task: '从数字拖出同样格数的草坪',
} satisfies GameList;
