/*
 * One catalogue entry for game type 173, whose levels 217301 to 217320 share a single task text.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const NumLineLevelConfigJson = levelRecords({ folder: 'numLine' }, '217301-217320', () => ({
  task: '按数字顺序一笔连完，别交叉',
}));

export default {
  gameType: 173,
  title: '数字一笔连',
  icon: ['mint', '=numbers', 'frog'],
  config: NumLineLevelConfigJson,
} satisfies GameList;
