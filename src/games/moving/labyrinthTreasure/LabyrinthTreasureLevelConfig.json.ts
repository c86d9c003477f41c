/*
 * Gives levelRecords one folder, the level ids and the same task for each level, then exports the
 * game's entry. The ids are not in numeric order: 50016-50020 stand before 50011-50015.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const LabyrinthTreasureLevelConfigJson = levelRecords(
  { folder: 'labyrinthTreasure' },
  '50001-50010,50016-50020,50011-50015,50021-50035',
  () => ({ task: '把手伸进迷宫，抓到宝物再松开' }),
);

export default {
  gameType: 61,
  title: '迷宫寻宝',
  icon: ['sun', 'gem-stone', 'camel'],
  config: LabyrinthTreasureLevelConfigJson,
} satisfies GameList;
