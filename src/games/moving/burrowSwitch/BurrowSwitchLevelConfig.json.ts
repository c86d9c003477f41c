/*
 * Lists the ten levels, 57001 to 57010, and describes the game for the catalogue: type, title,
 * icons and task.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const BurrowSwitchLevelConfigJson = levelRecords({ folder: 'burrowSwitch' }, '57001-57010');

export default {
  gameType: 69,
  title: '地洞开关',
  icon: ['peach', 'hole', 'hamster'],
  config: BurrowSwitchLevelConfigJson,
  task: '点洞连四周一起翻，让动物都探头',
} satisfies GameList;
