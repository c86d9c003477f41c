/*
 * Ties the level records 209101 to 209110 in the giveChange folder to game type 91 for the
 * catalogue.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const GiveChangeLevelConfigJson = levelRecords({ folder: 'giveChange' }, '209101-209110');

export default {
  gameType: 91,
  icon: ['leaf', '=coins', 'convenience-store'],
  config: GiveChangeLevelConfigJson,
  task: '扫码，收钱，找对零钱',
} satisfies GameList;
