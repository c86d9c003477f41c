/*
 * Describes the game to the list of games: type number, icons, task and the records of levels
 * 213201 to 213220.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const JigsawClassifyLevelConfigJson = levelRecords({ folder: 'jigsawClassify' }, '213201-213220');

export default {
  gameType: 132,
  icon: ['sun', 'puzzle-piece', 'fox'],
  config: JigsawClassifyLevelConfigJson,
  task: '一盒一种颜色，装满才算',
} satisfies GameList;
