/*
 * Lists the river puzzles of game type 77 with their title, icon and task; maker.ts walks the same
 * records.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const LogicalChallengLevelConfigJson = levelRecords({ folder: 'logicalChalleng' }, '207701-207710');

export default {
  gameType: 77,
  title: '逻辑挑战',
  icon: ['mint', 'canoe', 'wolf'],
  config: LogicalChallengLevelConfigJson,
  task: '把大家都送到旗子那边',
} satisfies GameList;
