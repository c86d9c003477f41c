/*
 * Lists the game for the catalogue with its five level records, 59001 to 59005, which the level
 * maker pairs by position with its drafts.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const DigRescueLevelConfigJson = levelRecords({ folder: 'digRescue' }, '59001-59005');

export default {
  gameType: 90,
  title: '挖渠救援',
  icon: ['peach', 'pick', 'pig-face'],
  config: DigRescueLevelConfigJson,
} satisfies GameList;
