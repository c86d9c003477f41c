/*
 * Describes game type 97 for the catalogue: its title, icon, task line and the records of levels
 * 209701 to 209710.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const ReasonableDemolitionLevelConfigJson = levelRecords({ folder: 'reasonableDemolition' }, '209701-209710');

export default {
  gameType: 97,
  title: '合理拆迁',
  icon: ['peach', 'hammer', 'brick'],
  config: ReasonableDemolitionLevelConfigJson,
  task: '滑动推土机，拆光所有楼房',
} satisfies GameList;
