/*
 * Lists the game for the catalogue with ten level records, 11227 to 11236, whose folder is
 * 'rescue', not this directory's name.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const ExtremeRescueLevelConfigJson = levelRecords({ folder: 'rescue' }, '11227-11236');

export default {
  gameType: 83,
  title: '极限救援',
  icon: ['peach', 'honeybee', 'dog-face'],
  config: ExtremeRescueLevelConfigJson,
  task: '画一条线，保护它5秒',
} satisfies GameList;
