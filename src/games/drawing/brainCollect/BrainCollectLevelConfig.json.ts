/*
 * Enters the collecting game in the catalogue, with its title, icons and task, and the level
 * records 95001 to 95040.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const BarinCollectLevelConfigJson = levelRecords({ folder: 'BrainCollect' }, '95001-95040');

export default {
  gameType: 139,
  title: '画圈收集',
  icon: ['berry', 'pencil', 'red-apple'],
  config: BarinCollectLevelConfigJson,
  task: '画绳把要的东西收进篮子',
} satisfies GameList;
