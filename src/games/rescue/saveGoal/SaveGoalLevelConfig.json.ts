/*
 * Describes the game for the catalogue: type 98, title, icon, task text and the level records made
 * from '81001'.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const SaveGoalLevelConfigJson = levelRecords({ folder: 'saveGoal' }, '81001');

export default {
  gameType: 98,
  title: '守住球门',
  icon: ['leaf', 'goal-net', 'boy'],
  config: SaveGoalLevelConfigJson,
  task: '画一条线，别让球进门',
} satisfies GameList;
