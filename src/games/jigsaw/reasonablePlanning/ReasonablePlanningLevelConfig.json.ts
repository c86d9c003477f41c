/*
 * Declares the cat seating game for the catalogue: level records 71001 to 71005, the icon and the
 * task line.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const ReasonablePlanningLevelConfigJson = levelRecords({ folder: 'reasonablePlanning' }, '71001-71005');

export default {
  gameType: 94,
  icon: ['mint', 'house', 'cat-face'],
  config: ReasonablePlanningLevelConfigJson,
  task: '安顿所有小猫，相邻会打架',
} satisfies GameList;
