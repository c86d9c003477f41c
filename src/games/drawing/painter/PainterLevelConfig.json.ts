/*
 * Lists the five levels 63001 to 63005, the numbers maker.ts gives its boards, under game type 76.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const PainterLevelConfigJson = levelRecords({ folder: 'painter' }, '63001-63005');

export default {
  gameType: 76,
  title: '小小刷匠',
  icon: ['grape', 'paintbrush', 'sunflower'],
  config: PainterLevelConfigJson,
  task: '滑动屏幕，刷满所有地砖',
} satisfies GameList;
