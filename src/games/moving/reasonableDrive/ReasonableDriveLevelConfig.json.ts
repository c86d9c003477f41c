/*
 * Registers the game's title, icon, task and its one level, 85001, whose record is made by
 * levelRecords.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const ReasonableDriveLevelConfigJson = levelRecords({ folder: 'reasonableDrive' }, '85001');

export default {
  gameType: 102,
  title: '合理出车',
  icon: ['sun', 'motorway', 'bus'],
  config: ReasonableDriveLevelConfigJson,
  task: '看清车顶箭头，点车开出小镇',
} satisfies GameList;
