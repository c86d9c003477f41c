/*
 * Builds the level records from a folder and a range of ids, and enters them in the catalogue with
 * title, icons and task.
 */
import type { GameList } from '../../../core/catalogue/GameList';
import { levelRecords } from '../../../core/catalogue/levelRecords';

export const ContainmentRescueLevelConfigJson = levelRecords({ folder: 'containmentRescue' }, '217801-217815');

export default {
  gameType: 178,
  title: '围栏救援',
  icon: ['leaf', 'wood', 'wolf'],
  config: ContainmentRescueLevelConfigJson,
  task: '钉下木桩，隔开猎手和小动物',
} satisfies GameList;
