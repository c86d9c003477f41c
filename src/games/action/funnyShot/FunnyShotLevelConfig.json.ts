/*
 * Enters the game in the catalogue with six levels, 19001 to 19006, that share one task text.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const FunnyShotLevelConfigJson = levelRecords({ folder: 'funnyShot' }, '19001-19006', () => ({
  task: '移动挡板，把水杯装满',
}));

export default {
  gameType: 11,
  title: '弹射满杯',
  icon: ['berry', '=balls', 'cup-with-straw'],
  config: FunnyShotLevelConfigJson,
} satisfies GameList;
