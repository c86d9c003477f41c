/*
 * Describes game type 149 for the catalogue: its icon, its task line and the records of levels
 * 214901 to 214920.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const PiecingShapeLevelConfigJson = levelRecords({ folder: 'piecingShape' }, '214901-214920');

export default {
  gameType: 149,
  icon: ['grape', '=hexes', 'honeybee'],
  config: PiecingShapeLevelConfigJson,
  task: '用彩色图块填满蜂巢',
} satisfies GameList;
