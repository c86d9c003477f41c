/*
 * Lists the game in the catalogue with ten levels, 76001 to 76010, which all share one task text.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const CirclePuzzleLevelConfigJson = levelRecords({ folder: 'circlePuzzle' }, '76001-76010', () => ({
  task: '转动圆盘，让花瓣回到同色的圆里',
}));

export default {
  gameType: 93,
  title: '转盘拼花',
  icon: ['sky', '=ring', 'panda'],
  config: CirclePuzzleLevelConfigJson,
} satisfies GameList;
