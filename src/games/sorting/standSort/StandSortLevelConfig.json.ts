/*
 * Lists the ten levels 202701 to 202710, which share one task text, under game type 27 with title
 * and icons.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const StandSortLevelConfigJson = levelRecords({ folder: 'standSort' }, '202701-202710', () => ({
  task: '让同样的动物叠罗汉',
}));

export default {
  gameType: 27,
  title: '动物叠叠乐',
  icon: ['sun', 'panda', 'monkey-face'],
  config: StandSortLevelConfigJson,
} satisfies GameList;
