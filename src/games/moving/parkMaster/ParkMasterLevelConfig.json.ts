/*
 * Lists levels 72001 to 72006 for the catalogue, with one task line for all and a shared title and
 * icon.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const ParkMasterLevelConfigJson = levelRecords({ folder: 'parkMaster' }, '72001-72006', () => ({
  task: '点小车开进空位，停到同色车位',
}));

export default {
  gameType: 87,
  title: '停车高手',
  icon: ['sky', '=cone', 'automobile'],
  config: ParkMasterLevelConfigJson,
} satisfies GameList;
