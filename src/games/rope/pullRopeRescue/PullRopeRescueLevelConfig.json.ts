/*
 * Registers levels 83001 to 83025 and the game's catalogue entry, which passes on that same set of
 * records as its config.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const PullRopeRescueLevelConfigJson = levelRecords({ folder: 'pullRopeRescue' }, '83001-83025');

export default {
  gameType: 100,
  icon: ['leaf', '=rope', 'gorilla'],
  config: PullRopeRescueLevelConfigJson,
  task: '拉好绳子，把猛兽隔开',
} satisfies GameList;
