/*
 * Offers the catalogue a looping game of type 110, joining its icons and task line to the records
 * for stages '1-10'.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { stageRecords } from '../../../core/catalogue/levelRecords';

export const AnimalsEliminateLevelConfigJson = stageRecords({ folder: 'saveAnimals', bundle: 'bundle2' }, '1-10');

export default {
  gameType: 110,
  icon: ['mint', 'crocodile', 'tiger-face'],
  isLoop: true,
  config: AnimalsEliminateLevelConfigJson,
  task: '三只同类上跑道就消除，别撞上',
} satisfies GameList;
