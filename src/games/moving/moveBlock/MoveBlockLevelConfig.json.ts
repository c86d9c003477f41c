/*
 * Describes the block game for the catalogue: the levels 79001 to 79005, which share one task
 * text.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const MoveBlockLevelConfigJson = levelRecords({ folder: 'moveBlock' }, '79001-79005', () => ({
  task: '顺着胶带的箭头，滑走所有拼图',
}));

export default {
  gameType: 96,
  title: '移动方块',
  icon: ['sky', 'sunflower', 'puzzle-piece'],
  config: MoveBlockLevelConfigJson,
} satisfies GameList;
