/*
 * Gives the game's entry for the catalogue: its type, its icon and the level records made from a
 * range of numbers.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const CutRopeRescueLevelConfigJson = levelRecords({ folder: 'cutRopeRescue' }, '30161-30288');

export default {
  gameType: 35,
  icon: ['sky', 'scissors', 'rabbit-face'],
  config: CutRopeRescueLevelConfigJson,
} satisfies GameList;
