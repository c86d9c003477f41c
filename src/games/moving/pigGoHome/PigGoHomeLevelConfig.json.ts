/*
 * Makes the level records for the range 208601-208610 and joins them with the game's type, icons
 * and task.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const PigGoHomeLevelConfigJson = levelRecords({ folder: 'pigGoHome' }, '208601-208610');

export default {
  gameType: 86,
  icon: ['leaf', 'hut', 'pig-face'],
  config: PigGoHomeLevelConfigJson,
  task: '按顺序点小猪，让它们都进圈',
} satisfies GameList;
