/*
 * Builds the quiz's level records and describes the game for the game list; the ids are those of
 * the bundle's levels.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const BurnBrainProblemLevelConfigJson = levelRecords({ folder: 'burnBrainProblem' }, '73001-73003');

export default {
  gameType: 88,
  title: '烧脑难题',
  icon: ['sun', 'light-bulb', 'rabbit-face'],
  config: BurnBrainProblemLevelConfigJson,
  task: '二选一，帮它渡过难关',
} satisfies GameList;
