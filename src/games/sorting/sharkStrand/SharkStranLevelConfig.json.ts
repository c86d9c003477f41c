/*
 * Makes the records of stages 1 to 10 and puts them into the game's catalogue entry, with its
 * icons.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const SharkStrandLevelConfigJson = stageRecords({ folder: 'sharkStrand', bundle: 'bundleSharkStrand' }, '1-10');

export default {
  gameType: 160,
  icon: ['peach', 'palm-tree', 'shark'],
  isLoop: true,
  config: SharkStrandLevelConfigJson,
} satisfies GameList;
