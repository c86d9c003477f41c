/*
 * Describes the pharmacy game for the game list and builds its records for 11001-11020, with a
 * push setting on levels 1 and 2.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const FillMedicineLevelConfigJson = levelRecords({ folder: 'fillMedicine' }, '11001-11020', (level) =>
  level <= 2 ? { push: 3 } : {},
);

export default {
  gameType: 3,
  title: '小小药房',
  icon: ['mint', 'herb', 'sneezing-face'],
  config: FillMedicineLevelConfigJson,
  task: '点药材上秤，凑出药方上的数',
} satisfies GameList;
