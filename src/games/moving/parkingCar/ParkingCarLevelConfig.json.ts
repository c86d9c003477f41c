/*
 * Describes the game for the catalogue as type 157, with level records for the range 99001 to
 * 99015.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const ParkingCarLevelConfigJson = levelRecords({ folder: 'parkingCar' }, '99001-99015');

export default {
  gameType: 157,
  icon: ['mint', '=cone', 'taxi'],
  config: ParkingCarLevelConfigJson,
  task: '按顺序点小车，全部停进车位',
} satisfies GameList;
