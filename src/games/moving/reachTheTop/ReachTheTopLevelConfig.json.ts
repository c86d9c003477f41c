/*
 * Sets up the records of levels 103001 to 103010, all with the same task, and registers them as
 * one game.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const ReachTheTopLevelConfigJson = levelRecords({ folder: 'reachTheTop' }, '103001-103010', () => ({
  task: '看准时机起跳，一层层登顶',
}));

export default {
  gameType: 177,
  icon: ['sky', 'snow-capped-mountain', 'rabbit-face'],
  config: ReachTheTopLevelConfigJson,
} satisfies GameList;
